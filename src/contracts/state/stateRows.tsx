/*
 * Draws the form rows for starting, finishing, pausing and cancelling a contract. The groups keep
 * no state of their own: they show the values of the draft they are given and report an edit
 * through `enter`. `refusalOf` checks the same draft and `sendChange` sends it, so a row must
 * write its field in the form that those two read.
 */
import { StyleSheet } from 'react-native';
import { SingleChooseBtn } from '../../kit/buttons/SingleChooseBtn';
import { ChipsRow, ChooseRow, DateRow, SumRow, SwitchRow, TextRow } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { dayjs } from '../../services/values/dates';
import { yuanOf } from '../../services/values/money';
import { isMaternityCare } from '../../shared/contract/isMaternityCare';
import { WorkDayRow } from '../WorkDayRow';
import type { StateDraft } from './stateChange';
import type { ContractRecord } from '../../shared/contract/records';

/**
 * `enter` gets just the fields that changed, so whoever holds the draft has to merge them in;
 * putting them in its place would lose what the other rows have entered.
 */
interface StateRowsProps {
  draft: StateDraft;
  enter: (fields: Partial<StateDraft>) => void;
  contract: ContractRecord;
}

export function StartRows({ draft, enter, contract }: StateRowsProps) {
  const worker = getAuntCallName();
  // Six years after the stored start: 2024-03-01 08:00 allows days up to 2030-03-01 08:00. An
  // `effectTime` of 0, null or '' becomes undefined, which dayjs takes as now; 0 itself would
  // count from 1970, and null would give an invalid date.
  const latest = dayjs(contract.effectTime || undefined).add(6, 'year');
  // `startRefusal` skips wage and work days by this same check. The two must agree, or the user
  // would be refused for a field that has no row here.
  const isMaternity = isMaternityCare(contract);
  return (
    <FormRows>
      <DateRow
        label="上户时间"
        required
        mode="datetime"
        format="YYYY-MM-DD"
        placeholder="请选择上户时间"
        max={latest.format('YYYY-MM-DD HH:mm')}
        value={draft.effectDay}
        onChange={(effectDay) => enter({ effectDay })}
      />
      <ChooseRow
        label="服务人员"
        required
        value={contract.auntName}
        placeholder={`请选择${worker}`}
      />
      {isMaternity && <ChooseRow label="合同金额(元)" value={yuanOf(contract.contractMoney)} />}
      {!isMaternity && (
        <SumRow
          label={`${worker}工资(元/月)`}
          required
          maxLength={9}
          value={draft.auntSalary}
          onChange={(auntSalary) => enter({ auntSalary })}
        />
      )}
      {!isMaternity && (
        <WorkDayRow workDay={draft.workDay} onChoose={(workDay) => enter({ workDay })} />
      )}
      {!isMaternity && (
        <SumRow
          label="客户服务费(元)"
          placeholder="请输入客户服务费"
          maxLength={9}
          value={draft.customerMidFee}
          onChange={(customerMidFee) => enter({ customerMidFee })}
        />
      )}
      <SumRow
        label="家政员服务费(元)"
        placeholder="家政员上户服务费"
        maxLength={9}
        value={draft.auntMidFee}
        onChange={(auntMidFee) => enter({ auntMidFee })}
      />
    </FormRows>
  );
}

/**
 * One day serves both cases: `sendChange` sends `endDay` as `continueTime` for a renewal and as
 * `downTime` otherwise, so ticking the box keeps the day already chosen.
 */
export const FinishRows = ({ draft, enter }: StateRowsProps) => (
  <FormRows>
    <SingleChooseBtn
      title="是否续约"
      checked={draft.isContinued}
      click={() => enter({ isContinued: !draft.isContinued })}
      style={styles.tick}
    />
    <DateRow
      label={draft.isContinued ? '续约到' : '下户时间'}
      required
      placeholder="请选择时间"
      value={draft.endDay}
      onChange={(endDay) => enter({ endDay })}
    />
  </FormRows>
);

export const PauseRows = ({ draft, enter }: StateRowsProps) => (
  <FormRows>
    <SwitchRow
      label="合同期限是否延续"
      value={draft.isPostponed}
      onChange={(isPostponed) => enter({ isPostponed })}
    />
  </FormRows>
);

/** Stored with the contract by their codes. */
const reasons = [
  { text: '家政员态度不好', value: '1' },
  { text: '家政员客户没处好', value: '2' },
  { text: '客户自己原因', value: '3' },
];

/**
 * Unlike the fees at the start, `backFee` is sent as typed, without passing through `fenToSend`.
 * It may stay empty; once filled, `refusalOf` tests it with `isSum`.
 */
export const CancelRows = ({ draft, enter }: StateRowsProps) => (
  <>
    <FormRows>
      <ChipsRow
        label="取消原因"
        isBelow
        columns={2}
        options={reasons}
        value={draft.cancelReasonState}
        onChange={(cancelReasonState) => enter({ cancelReasonState })}
      />
      <SumRow
        label="退费金额（元）"
        placeholder="请输入退费金额"
        maxLength={9}
        value={draft.backFee}
        onChange={(backFee) => enter({ backFee })}
      />
    </FormRows>
    <Text style={[viewStyle.text.note, styles.note]}>
      给客户退费的金额，将在每天的资金流水中形成记录
    </Text>
    <FormRows>
      <TextRow
        label="备注"
        grows
        blurOnSubmit={false}
        placeholder="请备注一下取消原因吧"
        value={draft.cancelReason}
        onChange={(cancelReason) => enter({ cancelReason })}
      />
    </FormRows>
  </>
);

const { space, height } = viewStyle;

const styles = StyleSheet.create({
  tick: { height: height.formRow, paddingHorizontal: space.edge },
  note: { marginTop: space.block, paddingHorizontal: space.edge },
});
