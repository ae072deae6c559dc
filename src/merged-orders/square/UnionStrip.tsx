/*
 * Draws the user's alliances as a row of tiles that scrolls sideways, or a single centred tile for
 * founding one when there are none. The list and both callbacks come from the parent; nothing is
 * loaded or kept here. One test, whether an alliance is the user's own, decides both the label of
 * its tile and whether another may still be founded.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { umeng } from '../../services/nativeAPI/umeng';
import { shortened } from '../../services/values/graphemes';
import { heDanPictures } from '../pictures';
import type { UnionEntry } from '../records';

const MOST_OWN = 3;
const LONGEST_NAME = 5;

/** Whether the user has founded the alliance. */
export const isOwnUnion = ({ memberType }: Pick<UnionEntry, 'memberType'>) => !Number(memberType);

/**
 * A missing or empty name is shown as '-'.
 */
const shortName = ({ unionName }: UnionEntry) => shortened(unionName || '-', LONGEST_NAME);

interface UnionStripProps {
  unions: readonly UnionEntry[];
  onOpen: (union: UnionEntry) => void;
  onCreate: () => void;
}

/** The user's alliances side by side, with a place to found another. */
export function UnionStrip({ unions, onOpen, onCreate }: UnionStripProps) {
  // Only founded alliances count, not joined ones. `Number` turns 0, '0' and null into 0 and a
  // missing type into NaN, and `!` makes all of these true, while 1 gives false. With two founded
  // and five joined, 2 < 3 still allows another; the third founded one removes the tile.
  const canCreate = unions.filter(isOwnUnion).length < MOST_OWN;
  // No check of `canCreate` is needed here: with no alliances the count is 0, which is below the
  // limit.
  if (!unions.length) {
    return (
      <View style={[styles.strip, styles.lone]}>
        <CreateTile onPress={onCreate} />
      </View>
    );
  }
  const createAnother = () => {
    onCreate();
    umeng.onEventWithMap('createUnionFirstClick', {});
  };
  return (
    <View style={styles.strip}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
      >
        {canCreate && <CreateTile onPress={createAnother} />}
        {unions.map((union) => (
          <UnionTile key={union.id} union={union} onPress={() => onOpen(union)} />
        ))}
      </ScrollView>
    </View>
  );
}

const CreateTile = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.tile} onPress={onPress}>
    <View style={styles.create}>
      <Icon iconCode={glyphs.plus} style={styles.plus} />
    </View>
    <Text style={text.note}>点击创建</Text>
    <Text numberOfLines={1} style={styles.label}>
      我的合单联盟
    </Text>
  </TouchableOpacity>
);

/**
 * The badge appears only for an amount that `Number` reads as other than 0, so a missing amount, 0
 * and '0' leave it out. The double negation matters: a bare 0 would be rendered as a child. The
 * picture and badge share an inner `View`, because the badge is placed against its parent's
 * corner.
 */
const UnionTile = ({ union, onPress }: { union: UnionEntry; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.tile} onPress={onPress}>
    <View>
      <Image source={{ uri: union.headImgUrl || heDanPictures.avatar }} style={styles.picture} />
      {!!Number(union.todayAmount) && (
        <View style={styles.badge}>
          <Text numberOfLines={1} style={styles.count}>
            {union.todayAmount}
          </Text>
        </View>
      )}
    </View>
    <Text numberOfLines={1} style={text.note}>
      {shortName(union)}
    </Text>
    <Text style={styles.label}>{isOwnUnion(union) ? '我的' : '我加入的'}</Text>
  </TouchableOpacity>
);

const { text, grey, font, background } = viewStyle;

/**
 * The strip is 120 high with or without alliances, so what lies below does not jump when the first
 * one appears. Tiles are 80 wide after a padding of 4: in a 360 wide window four end at 324, and a
 * fifth is cut off, which shows that the row scrolls.
 */
const styles = StyleSheet.create({
  strip: {
    height: 120,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
    backgroundColor: background.white,
  },
  lone: { alignItems: 'center', justifyContent: 'center' },
  tiles: { alignItems: 'center', paddingHorizontal: 4 },
  tile: { alignItems: 'center', width: 80 },
  create: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    marginBottom: 4,
    borderRadius: 24,
    backgroundColor: background.mainThemeColor10,
  },
  plus: { fontSize: 22, color: font.color.main },
  picture: { width: 48, height: 48, marginBottom: 4, borderRadius: 24 },
  badge: {
    position: 'absolute',
    top: -2,
    right: -6,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 18,
    height: 18,
    paddingHorizontal: 3,
    borderRadius: 9,
    backgroundColor: font.color.red,
  },
  count: { fontSize: 11, lineHeight: 14, color: font.color.white },
  label: { fontSize: 11, lineHeight: 16, color: font.color.c999 },
});
