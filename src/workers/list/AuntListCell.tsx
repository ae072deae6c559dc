import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Image, Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { resized, SIZE_240 } from '../../kit/theme/pictures';
import { viewStyle } from '../../kit/theme/viewStyle';
import { isSame } from '../../services/isSame';
import { avatarOf } from '../avatarOf';
import { getAuntStateColor } from '../getAuntStateColor';
import type { AuntCellSortTypeEnum, AuntRecord } from '../records';
import { factsLine, sortLine } from './auntRowTexts';

export interface AuntListCellProps {
  item: AuntRecord;
  /** Chooses the line at the foot. */
  sortType?: AuntCellSortTypeEnum;
  onClick?: (aunt: AuntRecord) => void;
  /** The button stands only with its handler, as that of `onPhone`. */
  onShare?: (aunt: AuntRecord) => void;
  onPhone?: (aunt: AuntRecord) => void;
}

/** One worker of a list. Rows are many: pass handlers that stay the same. */
export const AuntListCell = memo(function AuntListCell({
  item,
  sortType,
  onClick,
  onShare,
  onPhone,
}: AuntListCellProps) {
  const { identity, jobIntensionsList, jobStatus, description } = item;
  const stateColor = getAuntStateColor(jobStatus);
  return (
    <TouchableOpacity style={styles.card} disabled={!onClick} onPress={() => onClick?.(item)}>
      <View style={styles.top}>
        <Image source={{ uri: resized(avatarOf(item), SIZE_240) }} style={styles.photo} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {identity?.name}
            </Text>
            {isSame(item.lqResume?.syncState, 0) && <Text style={styles.update}>更新</Text>}
            {isSame(item.followFlag, 1) && <Icon iconCode={glyphs.heart} style={styles.followed} />}
          </View>
          <Text numberOfLines={1} style={styles.text}>
            {factsLine(item)}
          </Text>
          {!!jobIntensionsList?.length && (
            <View style={styles.jobs}>
              <Text numberOfLines={1} style={styles.jobsText}>
                {jobIntensionsList.join(',')}
              </Text>
            </View>
          )}
        </View>
        <View style={styles.state}>
          {isSame(item.warningCommentFlag, 1) && (
            <Icon iconCode={glyphs.warning} style={styles.warning} />
          )}
          <View style={[styles.badge, { borderColor: stateColor }]}>
            <Text numberOfLines={1} style={[styles.badgeText, { color: stateColor }]}>
              {jobStatus || '待岗中'}
            </Text>
          </View>
        </View>
      </View>
      {!!description?.description && (
        <Text numberOfLines={1} style={styles.description}>
          {description.description}
        </Text>
      )}
      <View style={styles.foot}>
        <Text numberOfLines={1} style={styles.sortLine}>
          {sortLine(item, sortType)}
        </Text>
        {onShare && <FootButton title="分享" onPress={() => onShare(item)} />}
        {onPhone && <FootButton title="打电话" isFilled onPress={() => onPhone(item)} />}
      </View>
    </TouchableOpacity>
  );
});

interface FootButtonProps {
  title: string;
  isFilled?: boolean;
  onPress: () => void;
}

const FootButton = ({ title, isFilled, onPress }: FootButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    hitSlop={{ top: 8, bottom: 8 }}
    style={[styles.button, isFilled && styles.filled]}
    onPress={onPress}
  >
    <Text style={[styles.buttonText, isFilled && styles.filledText]}>{title}</Text>
  </TouchableOpacity>
);

const { main, c333, c666, c999, white } = viewStyle.font.color;

const styles = StyleSheet.create({
  card: { paddingTop: 14, paddingHorizontal: 14, backgroundColor: white },
  top: { flexDirection: 'row' },
  photo: { width: 76, height: 76, borderRadius: 6, backgroundColor: viewStyle.background.F5F5F5 },
  facts: { flex: 1, alignItems: 'flex-start', gap: 5, marginHorizontal: 12 },
  line: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  name: { flexShrink: 1, fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: c333 },
  update: {
    marginLeft: 6,
    paddingHorizontal: 4,
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 15,
    color: white,
    backgroundColor: '#35B74E',
  },
  followed: { marginLeft: 6, fontSize: 16, color: main },
  text: { fontSize: 13, lineHeight: 18, color: c666 },
  jobs: {
    maxWidth: '100%',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: viewStyle.border.color.E0E0E0,
  },
  jobsText: { fontSize: 12, lineHeight: 18, color: c999 },
  state: { alignItems: 'flex-end', justifyContent: 'space-between' },
  warning: { fontSize: 20, lineHeight: 24, color: '#E80D0D' },
  badge: { marginTop: 'auto', paddingHorizontal: 6, borderWidth: 1, borderRadius: 3 },
  badgeText: { fontSize: 12, lineHeight: 18 },
  description: { marginTop: 10, fontSize: 13, lineHeight: 18, color: c999 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 48,
    marginTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: viewStyle.border.color.E0E0E0,
  },
  sortLine: { flex: 1, fontSize: 12, color: c999 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 64,
    height: 28,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: main,
  },
  filled: { backgroundColor: main },
  buttonText: { fontSize: 13, color: main },
  filledText: { color: white },
});
