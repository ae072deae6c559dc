/*
 * Draws one customer as a radio row: who it is, where they live, and what was last said to them if
 * anything was. The texts are put together by two plain functions from the lead record, and the
 * cell holds no state. Which row is marked is decided by the parent, which passes the chosen lead
 * down and receives the tapped one.
 */
import { noteLines, productNames } from '../../shared/lead/clueTexts';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { joined } from '../../services/values/joined';
import { timeTool } from '../../services/publicTool/timeTool';
import type { ClueInfo } from '../../shared/lead/records';

interface ChooseClueCellProps {
  item: ClueInfo;
  /**
   * Receives the whole lead, not its id. The cell is memoised, so a handler that is new at each
   * render would make every row draw again; a state setter keeps its identity.
   */
  onClick: (lead: ClueInfo) => void;
  /**
   * An empty object means that nothing is chosen. Memo compares it by identity, so a new choice
   * redraws the rows, which moves the mark from the old one to the new.
   */
  chooseClue: Partial<ClueInfo>;
}

/** "李女士(微网站)*1234 月嫂 保洁" */
export function customerLine(clue: ClueInfo) {
  const { customerName, source, customerPhone } = clue;
  // Shows the last four digits behind a star; a shorter number appears whole. String() makes slice
  // work for a numeric value too.
  const phone = customerPhone ? `*${String(customerPhone).slice(-4)}` : '';
  // Missing parts take their brackets or star with them. The space before the products stays, so a
  // lead with a name alone ends in a blank.
  return `${customerName ?? ''}${source ? `(${source})` : ''}${phone} ${productNames(clue)}`;
}

/** What was said last, and when by whom. */
function lastWords({ lastFollow }: ClueInfo): [what: string, when: string] | undefined {
  // Undefined makes the cell leave out the whole follow-up line.
  if (!lastFollow) return undefined;
  const { content, picUrlList, addTime, addUserName } = lastFollow;
  // Pictures mark a change of the lead's data, so a fixed text replaces the content, and the time
  // goes through shortTime in place of friendShortTime. In both cases -- stands for a time that
  // cannot be shown, and a missing name leaves a leading blank.
  return picUrlList?.length
    ? ['更改了线索资料', `${addUserName ?? ''} ${timeTool.shortTime(addTime, 'MM-DD') || '--'}`]
    : [
        noteLines(content).join(''),
        `${addUserName ?? ''} ${timeTool.friendShortTime(addTime, 'MM-DD') || '--'}`,
      ];
}

/** One customer to choose from. */
export const ChooseClueCell = memo(function ChooseClueCell(props: ChooseClueCellProps) {
  const { item, onClick, chooseClue } = props;
  // Compared by id, so the mark holds when the list was loaded again and the records are new
  // objects. The ids must be of the same type, as this is a strict comparison.
  const isChosen = chooseClue.id === item.id;
  const follow = lastWords(item);
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      style={styles.row}
      onPress={() => onClick(item)}
    >
      <View style={styles.texts}>
        <Text numberOfLines={2} style={viewStyle.text.row}>
          {customerLine(item)}
        </Text>
        <View style={styles.line}>
          <Icon iconCode={glyphs.map} style={styles.glyph} />
          <Text numberOfLines={1} style={styles.text}>
            {joined([item.district, item.address, item.houseNumber], '') || '无'}
          </Text>
        </View>
        {follow && (
          <View style={styles.line}>
            <Icon iconCode={glyphs.editFile} style={styles.glyph} />
            <Text numberOfLines={1} style={[styles.text, styles.follow]}>
              {follow[0]}
            </Text>
            <Text numberOfLines={1} style={styles.when}>
              {follow[1]}
            </Text>
          </View>
        )}
      </View>
      <ChoiceMark isOn={isChosen} />
    </TouchableOpacity>
  );
});

/**
 * Feeds the styles below while the module loads, so the order of the two matters.
 */
const { space, grey, font } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    padding: space.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
    backgroundColor: viewStyle.background.white,
  },
  texts: { flex: 1, gap: space.line },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.line },
  glyph: { fontSize: 12, color: grey.hint },
  text: { ...viewStyle.text.body, flexShrink: 1, color: font.color.c666 },
  follow: { maxWidth: '70%', marginRight: space.line },
  when: { ...viewStyle.text.hint, flexShrink: 0, maxWidth: '50%' },
});
