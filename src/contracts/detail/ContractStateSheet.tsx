/*
 * Shows the states of a contract as rows, with a tick at the present one and a stamp of when and
 * by whom a state was recorded. Pressing a row reports an operation to the owner or just closes
 * the sheet; nothing is changed or sent here. The stamps and the tick are worked out from detail
 * on each render, so they follow the record when the owner passes a new one.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { timeTool } from '../../services/publicTool/timeTool';
import { ChangeContractStateOperation } from '../contractState';
import type { ContractRecord } from '../../shared/contract/records';

interface ContractStateSheetProps {
  visible: boolean;
  /**
   * Supplies the present state and the list of state records behind the stamps.
   */
  detail: ContractRecord;
  onCancel: () => void;
  /** An operation was chosen; the owner hides the sheet. */
  onChange: (operation: ChangeContractStateOperation) => void;
}

/**
 * Operations are a numbering of their own, apart from the state numbers given to the rows below.
 * Keep the two arguments of row distinct.
 */
const { start, finish, pause, cancel } = ChangeContractStateOperation;

/** When the contract came into the state, and by whom. */
function stampOf({ contractStateRecordList }: ContractRecord, state: number): string {
  // Takes the first record with this state, so if a state was entered more than once, the order of
  // the list decides which stamp shows. A missing list or state gives no record, and the name then
  // falls back to empty text.
  const record = contractStateRecordList?.find((each) => isSame(each.state, state));
  return `${timeTool.YYYY_MM_DD_HH_mm_ss(record?.optTime)}${record?.optUserName ?? ''}`;
}

/** What has become of a contract, and what it can be brought to. */
export function ContractStateSheet(props: ContractStateSheetProps) {
  // Hiding is up to the owner, both after onCancel and after onChange.
  const { visible, detail, onCancel, onChange } = props;
  // Ties a state to the operation that leads to it. A null state counts as 0, so such a contract
  // has its tick at the signed row. The operation is compared with undefined rather than tested
  // for truth, so one numbered 0 would still be reported.
  const row = (title: string, state: number, operation?: ChangeContractStateOperation) => (
    <StateRow
      title={title}
      stamp={stampOf(detail, state)}
      isPresent={isSame(detail.state ?? 0, state)}
      onPress={() => (operation === undefined ? onCancel() : onChange(operation))}
    />
  );
  // The signed row has no operation, so pressing it merely closes the sheet. For a contract in
  // state 3 the pause row has the tick, and pressing it still reports pause.
  return (
    <EntrySheet visible={visible} onClose={onCancel}>
      <View style={styles.panel}>
        {row('已签约', 0)}
        <Line />
        {row('开始服务', 1, start)}
        <Line />
        {row('完成服务', 4, finish)}
        <Text style={styles.caption}>其他操作：</Text>
        <View style={styles.halves}>
          {row('暂停服务', 3, pause)}
          <View style={styles.divider} />
          {row('取消合同', 2, cancel)}
        </View>
        <TouchableOpacity accessibilityRole="button" style={styles.cancel} onPress={onCancel}>
          <Text style={text.row}>取消</Text>
        </TouchableOpacity>
      </View>
    </EntrySheet>
  );
}

interface StateRowProps {
  title: string;
  /**
   * Empty text leaves out the line with the brackets.
   */
  stamp: string;
  isPresent: boolean;
  onPress: () => void;
}

/**
 * The present state is marked twice: by the tick for the eye and by the selected flag for screen
 * readers.
 */
const StateRow = ({ title, stamp, isPresent, onPress }: StateRowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ selected: isPresent }}
    style={styles.row}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <Text style={text.row}>{title}</Text>
      {!!stamp && <Text style={styles.stamp}>{`（${stamp}）`}</Text>}
    </View>
    {isPresent && <Icon iconCode={glyphs.tick} style={styles.tick} />}
  </TouchableOpacity>
);

const { text, space, radius, grey, height } = viewStyle;

/**
 * A border counts towards the height in React Native, so the cancel button adds space.gap to its
 * height to keep a full listRow for the text below the grey strip. The rows grow, which lets the
 * two in halves fill the width between them.
 */
const styles = StyleSheet.create({
  panel: {
    paddingBottom: viewStyle.bottomSafeHeight,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: viewStyle.background.white,
  },
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height.listRow2,
    paddingHorizontal: space.edge,
  },
  texts: { flex: 1 },
  stamp: { ...text.hint, marginLeft: -6 },
  tick: { fontSize: 20, color: viewStyle.font.color.main },
  caption: {
    ...text.note,
    paddingVertical: space.line,
    paddingHorizontal: space.edge,
    backgroundColor: grey.page,
  },
  halves: { flexDirection: 'row' },
  divider: { width: StyleSheet.hairlineWidth, backgroundColor: grey.line },
  cancel: {
    alignItems: 'center',
    justifyContent: 'center',
    height: height.listRow + space.gap,
    borderTopWidth: space.gap,
    borderTopColor: grey.page,
  },
});
