/*
 * Draws a table of actions as rows of icon buttons. A press is first reported to umeng and then
 * handed to the parent as a bare action name, so what an action does is decided outside. The panel
 * also reports its measured height upwards, for placing things above it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { umeng } from '../../services/nativeAPI/umeng';

/**
 * These names tie the table below to the handlers of the screen; they are also the React keys, so
 * each may stand only once in a row.
 */
export type MoreAction = 'contract' | 'photos' | 'receive' | 'pay' | 'remind';

/**
 * Each inner list is one row of action, title and glyph. A row must not be empty, since its first
 * action serves as the row's key.
 */
const rows: [MoreAction, string, string][][] = [
  [
    ['contract', '添加合同', glyphs.signContract],
    ['photos', '添加照片', glyphs.picture],
    ['receive', '向客户收钱', glyphs.receive],
    ['pay', '向客户支出', glyphs.pay],
  ],
  [['remind', '添加提醒', glyphs.reminder]],
];

interface MorePanelProps {
  onPress: (action: MoreAction) => void;
  /**
   * Called after layout, and again whenever the layout changes, so the parent need not know how
   * many rows there are.
   */
  onHeight: (height: number) => void;
}

/** What else can be added to a lead, under the bar of the follow-ups. */
export const MorePanel = ({ onPress, onHeight }: MorePanelProps) => (
  <View style={styles.panel} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
    {rows.map((items) => (
      <View key={items[0]![0]} style={styles.row}>
        {items.map(([action, title, glyph]) => (
          <TouchableOpacity
            key={action}
            accessibilityRole="button"
            style={styles.item}
            onPress={() => {
              // The visible title is what gets reported, "添加合同" for contract, so rewording a
              // button also changes the type under which its presses are counted.
              umeng.onEventWithMap('clueContetPlus', { type: title });
              onPress(action);
            }}
          >
            <View style={styles.square}>
              <Icon iconCode={glyph} style={styles.glyph} />
            </View>
            <Text numberOfLines={1} style={viewStyle.text.note}>
              {title}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    ))}
  </View>
);

const { space, radius, font, grey, background } = viewStyle;
const SQUARE = 56;

/**
 * Four items of 25% fill a row, 100 each on a width of 400. Items do not shrink by default, so a
 * fifth would run off the edge and belongs in a new row.
 */
const styles = StyleSheet.create({
  panel: { gap: space.edge, paddingVertical: space.edge, backgroundColor: grey.page },
  row: { flexDirection: 'row' },
  item: { width: '25%', alignItems: 'center', gap: space.line },
  square: {
    width: SQUARE,
    height: SQUARE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  glyph: { fontSize: 26, color: font.color.c666 },
});
