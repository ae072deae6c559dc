import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Text, TouchableOpacity } from '../../look/primitives';
import { StateTag } from '../../kit/StateTag';
import { viewStyle } from '../../look/viewStyle';
import { telTool } from '../../services/publicTool/telTool';
import type { Id } from '../../services/request/sent';
import type { ClueInfo } from '../../shared/lead/records';
import { POOL } from './clueBoxes';
import { contractLine, demandLine, followLines, nextFollowLine, tagOf } from './clueRowTexts';

export interface ClueListCellProps {
  item: ClueInfo;
  /** The box of the customers tab in which the row stands. */
  pageIndex?: number;
  onClick: (lead: ClueInfo) => void;
  /** Tells of a call, once the row has opened the phone's dialler. In the pool it opens none. */
  callPhone: (id: Id, dealUserId: Id | null | undefined, pageIndex?: number) => void;
  addFollow: (lead: ClueInfo, pageIndex?: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** One lead of a list. Rows are many: pass handlers that stay the same. */
export const ClueListCell = memo(function ClueListCell({
  item,
  pageIndex,
  onClick,
  callPhone,
  addFollow,
  style,
}: ClueListCellProps) {
  const isInPool = pageIndex === POOL;
  const tag = tagOf(item, pageIndex);
  const follow = followLines(item);
  const contract = contractLine(item);
  const call = async () => {
    if (!item.customerPhone) return;
    if (!isInPool && !(await telTool.call(item.customerPhone))) return;
    callPhone(item.id, item.dealUserId, pageIndex);
  };

  return (
    <TouchableOpacity
      style={[styles.card, isInPool && styles.pooled, style]}
      onPress={() => onClick(item)}
    >
      <View style={styles.top}>
        <Text numberOfLines={1} style={styles.name}>
          {item.customerName}
        </Text>
        <Text numberOfLines={1} style={styles.demand}>
          {demandLine(item)}
        </Text>
        {!!tag.text && <StateTag {...tag} />}
      </View>
      {!!item.address && <Line text={`地址：${item.address}`} />}
      {follow && (
        <>
          <Line text={follow.what} />
          {!!item.remark && <Line text={`备注：${item.remark}`} />}
          {!!contract && <Line text={contract} />}
          <Text numberOfLines={1} style={styles.when}>
            {follow.when}
          </Text>
        </>
      )}
      <View style={styles.foot}>
        <Text numberOfLines={1} style={styles.next}>
          {nextFollowLine(item)}
        </Text>
        <View style={styles.buttons}>
          <Button
            outlined
            title={isInPool ? '分配给' : '写跟进'}
            onPress={() => addFollow(item, pageIndex)}
            style={styles.button}
          />
          <Button
            isFinal={isInPool}
            title={isInPool ? '我来跟进' : '打电话'}
            onPress={call}
            style={styles.button}
          />
        </View>
      </View>
    </TouchableOpacity>
  );
});

const Line = ({ text: line }: { text: string }) => (
  <Text numberOfLines={1} style={styles.line}>
    {line}
  </Text>
);

const { text, space, radius, font, background } = viewStyle;

const styles = StyleSheet.create({
  card: {
    gap: space.line,
    padding: space.edge,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  pooled: { backgroundColor: background.E5E5E5 },
  top: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.page, flexShrink: 0, maxWidth: 100 },
  demand: { ...text.body, flexShrink: 1, color: font.color.c666 },
  line: { ...text.body, color: font.color.c666 },
  when: { ...text.hint },
  // On a narrow phone the buttons stand below the time.
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.gap,
    marginTop: space.line,
  },
  next: { ...text.note, color: font.color.main },
  buttons: { flexDirection: 'row', gap: space.gap, marginLeft: 'auto' },
  button: { minWidth: 76 },
});
