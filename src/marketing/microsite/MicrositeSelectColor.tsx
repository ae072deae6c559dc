import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Grid } from '../../kit/Grid';
import { Icon } from '../../look/Icon';
import { NoDataView } from '../../kit/list/NoDataView';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import type { MicrositeColor } from '../../shared/microsite/api';

/** The colour of the site, which shared résumés have as well. */
export function MicrositeSelectColor({ navigation, route }: ScreenProps<'MicrositeSelectColor'>) {
  const { colors = [], selectedColor, callback } = route.params;
  const [taken, setTaken] = useState<MicrositeColor['id']>();
  const isInUse = ({ id, themeColor }: MicrositeColor) =>
    taken === undefined ? !!themeColor && themeColor === selectedColor : id === taken;

  function take({ id, themeColor, bgColor }: MicrositeColor) {
    // A second tap may come on the way back.
    if (!navigation.isFocused()) return;
    setTaken(id);
    if (!callback) return;
    callback('themeColor', themeColor ?? '');
    callback('bgColor', bgColor ?? '');
    goBack(navigation);
  }

  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.panel}>
      <Text style={text.title}>
        主题色
        <Text style={text.hint}>{`(同时影响微网站、${getAuntCallName()}简历)`}</Text>
      </Text>
      {colors.length === 0 && <NoDataView content="暂无主题色" />}
      <Grid columns={4} gap={space.edge}>
        {colors.map((color) => (
          <TouchableOpacity
            key={color.id}
            accessibilityRole="button"
            accessibilityLabel={color.name ?? undefined}
            accessibilityState={{ selected: isInUse(color) }}
            style={styles.color}
            onPress={() => take(color)}
          >
            <View style={[styles.swatch, { backgroundColor: color.themeColor ?? undefined }]}>
              {isInUse(color) && (
                <>
                  <Text style={styles.used}>正在使用</Text>
                  <View style={styles.mark}>
                    <Icon iconCode={glyphs.tick} style={styles.tick} />
                  </View>
                </>
              )}
            </View>
            <Text numberOfLines={1} style={text.hint}>
              {color.name}
            </Text>
          </TouchableOpacity>
        ))}
      </Grid>
    </ScrollView>
  );
}

const { text, space, radius, font, background } = viewStyle;
const SWATCH = 64;
const MARK = 16;

const styles = StyleSheet.create({
  panel: {
    marginTop: space.block,
    padding: space.edge,
    rowGap: space.edge,
    backgroundColor: background.white,
  },
  color: { alignItems: 'center', rowGap: space.line },
  swatch: { width: SWATCH, height: SWATCH, borderRadius: radius.card, overflow: 'hidden' },
  used: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    fontSize: 10,
    lineHeight: 18,
    textAlign: 'center',
    color: font.color.white,
    backgroundColor: background.white_0_3,
  },
  mark: {
    position: 'absolute',
    top: 4,
    right: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    backgroundColor: background.white,
  },
  tick: { fontSize: 12, color: font.color.main },
});
