/*
 * Draws one lead of the recruitment column as a card: its products and how many workers have taken
 * it, four labelled lines, then its id and day. Pressing the card or the uncovered delete button
 * hands the lead to the caller, who does the rest. Only the phone button acts by itself and calls
 * the customer.
 */
import { productNames } from '../../shared/lead/clueTexts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { swipeMenus, SwipeRow } from '../../kit/list/SwipeRow';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { ClueInfo } from '../../shared/lead/records';
import { telTool } from '../../services/publicTool/telTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { wageText } from '../../shared/lead/wage';
import { placeText } from './columnTexts';

interface ColumnCardProps {
  clue: ClueInfo;
  onOpen: (clue: ClueInfo) => void;
  /**
   * Runs at the press, with no question before it. The card does not hide itself, so the caller
   * has to take the lead out of its list.
   */
  onDelete: (clue: ClueInfo) => void;
}

/** A customer's demand as workers see it. A swipe uncovers the way to take it off the column. */
export function ColumnCard({ clue, onOpen, onDelete }: ColumnCardProps) {
  // Rows open and close each by itself.
  const [menus] = useState(swipeMenus);
  const { grabAuntCount, requireParam, remark, recruitTime, dealUserName, customerPhone } = clue;
  // `||` replaces empty texts as well as missing ones, so a lead without `requireParam` still gets
  // a full line, such as 均可 for living in. The labels keep the four texts different from one
  // another, which they must be because each serves as its own key below.
  const lines = [
    `住家类型：${requireParam?.homeRequire || '均可'}`,
    `地点：${placeText(clue)}`,
    `工资：${wageText(requireParam ?? {}) || '面议'}`,
    `客户备注：${remark || '无'}`,
  ];
  // The count of takers goes through `Number` for the tag: "3" reads 3人已抢单, while null becomes 0
  // and a missing count NaN. Neither is above 0, so both read 待抢单. The phone button lies inside
  // the card's touchable but takes its own press, so calling does not open the lead.
  return (
    <SwipeRow menus={menus} friction={0.5}>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.delete}
        onPress={() => {
          onDelete(clue);
        }}
      >
        <Text style={styles.deleteText}>删除</Text>
      </TouchableOpacity>
      <TouchableOpacity activeOpacity={1} style={styles.card} onPress={() => onOpen(clue)}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.title}>
            {productNames(clue, '、')}
          </Text>
          <Text style={styles.tag}>
            {Number(grabAuntCount) > 0 ? `${grabAuntCount}人已抢单` : '待抢单'}
          </Text>
          <View style={styles.arrow}>
            <RowArrow />
          </View>
        </View>
        {lines.map((line) => (
          <Text key={line} numberOfLines={1} style={styles.line}>
            {line}
          </Text>
        ))}
        <View style={styles.foot}>
          <Text style={text.hint}>编号：{clue.id}</Text>
          <Text numberOfLines={1} style={text.hint}>
            {recruitTime ? timeTool.YYYY_MM_DD(recruitTime) : ''}发布 {dealUserName}
          </Text>
        </View>
        {!!customerPhone && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="打电话"
            style={styles.call}
            onPress={() => void telTool.call(customerPhone)}
          >
            <Icon iconCode={glyphs.roundPhone} style={styles.glyph} />
          </TouchableOpacity>
        )}
      </TouchableOpacity>
    </SwipeRow>
  );
}

const { text, space, radius, font, background } = viewStyle;

/**
 * The phone button is laid over the card, outside the flow of the texts. Each line therefore keeps
 * 48 free on its right: 40 for the button and 8 between them. A change to the button's width has
 * to be made in `line` too, or long texts run beneath it.
 */
const styles = StyleSheet.create({
  delete: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 100,
    backgroundColor: font.color.red,
  },
  deleteText: { fontSize: 16, color: font.color.white },
  card: { padding: space.edge, backgroundColor: background.white },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  title: { ...text.title, flexShrink: 1, color: font.color.main },
  tag: {
    ...text.tag,
    paddingHorizontal: 6,
    borderRadius: radius.tag,
    color: font.color.orange,
    backgroundColor: background.hint,
  },
  arrow: { marginLeft: 'auto' },
  line: { ...text.note, marginTop: space.line, marginRight: 48 },
  foot: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    columnGap: space.gap,
    marginTop: space.gap,
  },
  call: {
    position: 'absolute',
    top: 48,
    right: space.edge,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: background.mainThemeColor10,
  },
  glyph: { fontSize: 20, color: font.color.main },
});
