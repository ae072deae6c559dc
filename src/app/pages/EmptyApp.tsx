/*
 * Draws a full page with a 44-high bar, holding a back control and a title, above a centred
 * picture and a line of text. The page keeps no state: the navigation prop serves only the back
 * control, which passes it to goBack. The styles are built once when the module loads, including
 * the bar's top margin from navBarToStatusBar(), so later renders reuse that value.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { emptyPictures } from '../../kit/list/emptyPictures';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { navBarToStatusBar } from '../../look/device';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';

/** Stands in for a first route that the stack does not hold. */
export function EmptyApp({ navigation }: ScreenProps<'EmptyApp'>) {
  // The empty View at the end of the bar balances the back control: with space-between and only
  // two children, the title would sit against the right edge.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <TouchableOpacity
          style={[styles.side, styles.back]}
          onPress={() => goBack(navigation)}
          accessibilityRole="button"
          accessibilityLabel="返回"
        >
          <Icon iconCode={glyphs.back} style={styles.arrow} />
        </TouchableOpacity>
        <Text style={styles.title}>暂无应用页面</Text>
        <View style={styles.side} />
      </View>
      <View style={styles.body}>
        <Image source={{ uri: emptyPictures.contracts }} style={styles.picture} />
        <Text style={styles.text}>敬请期待</Text>
      </View>
    </View>
  );
}

const { white, c333 } = viewStyle.font.color;

/**
 * The body's paddingBottom of 120 lifts its centred content by half of that, 60, above the true
 * middle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  bar: {
    height: 44,
    marginTop: navBarToStatusBar(),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  side: { width: 44, height: 44 },
  back: { marginLeft: 5, alignItems: 'center', justifyContent: 'center' },
  arrow: { fontSize: 25, color: c333 },
  title: { fontSize: 18, color: c333 },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 120 },
  picture: { width: 160, height: 146 },
  text: { marginTop: 30, fontSize: 16, color: c333 },
});
