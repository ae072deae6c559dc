import { StyleSheet } from 'react-native';
import { SingleChooseBtn } from '../../kit/buttons/SingleChooseBtn';
import { ChooseRow } from '../../kit/form/ChooseRow';
import { FormRows } from '../../kit/form/FormPage';
import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { SwitchItem } from '../../kit/form/items/SwitchItem';
import { TextInputItem } from '../../kit/form/items/TextInputItem';
import { TimePicker } from '../../kit/pickers/TimePicker';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/auntCallName';
import { dayjs } from '../../services/dates';
import type { ContractRecord } from '../records';
import { WorkDayRow } from '../WorkDayRow';
import type { StateDraft } from './stateChange';

interface StateRowsProps {
  draft: StateDraft;
  enter: (fields: Partial<StateDraft>) => void;
  contract: ContractRecord;
}

const yuan = { keyboardType: 'numeric', maxLength: 9 } as const;

export function StartRows({ draft, enter, contract }: StateRowsProps) {
  const worker = getAuntCallName();
  const latest = dayjs(contract.effectTime || undefined).add(6, 'year');
  return (
    <FormRows>
      <TimePicker
        labelText="上户时间"
        require
        mode="datetime"
        format="YYYY-MM-DD"
        placeholder="请选择上户时间"
        maxDate={latest.format('YYYY-MM-DD HH:mm')}
        value={draft.effectDay}
        onSelect={(effectDay) => enter({ effectDay })}
      />
      <ChooseRow
        label="服务人员"
        required
        value={contract.auntName}
        placeholder={`请选择${worker}`}
      />
      <TextInputItem
        {...yuan}
        labelText={`${worker}工资(元/月)`}
        require
        value={draft.auntSalary}
        onTextChange={(auntSalary) => enter({ auntSalary })}
      />
      <WorkDayRow workDay={draft.workDay} onChoose={(workDay) => enter({ workDay })} />
      <TextInputItem
        {...yuan}
        labelText="客户服务费(元)"
        placeholder="请输入客户服务费"
        value={draft.customerMidFee}
        onTextChange={(customerMidFee) => enter({ customerMidFee })}
      />
      <TextInputItem
        {...yuan}
        labelText="家政员服务费(元)"
        placeholder="家政员上户服务费"
        value={draft.auntMidFee}
        onTextChange={(auntMidFee) => enter({ auntMidFee })}
      />
    </FormRows>
  );
}

export const FinishRows = ({ draft, enter }: StateRowsProps) => (
  <FormRows>
    <SingleChooseBtn
      title="是否续约"
      checked={draft.isContinued}
      click={() => enter({ isContinued: !draft.isContinued })}
      style={styles.tick}
    />
    <TimePicker
      labelText={draft.isContinued ? '续约到' : '下户时间'}
      require
      placeholder="请选择时间"
      value={draft.endDay}
      onSelect={(endDay) => enter({ endDay })}
    />
  </FormRows>
);

export const PauseRows = ({ draft, enter }: StateRowsProps) => (
  <FormRows>
    <SwitchItem
      labelText="合同期限是否延续"
      value={draft.isPostponed}
      onSelect={(isPostponed) => enter({ isPostponed })}
    />
  </FormRows>
);

const reasons = ['家政员态度不好', '家政员客户没处好', '客户自己原因'].map((text, index) => ({
  text,
  value: String(index + 1),
}));

export const CancelRows = ({ draft, enter }: StateRowsProps) => (
  <>
    <FormRows>
      <SelectBoxFormLine
        labText="取消原因"
        dataSource={reasons}
        value={draft.cancelReasonState}
        lineLimitSize={2}
        onSelect={({ value }) => enter({ cancelReasonState: value })}
      />
      <TextInputItem
        {...yuan}
        labelText="退费金额（元）"
        placeholder="请输入退费金额"
        value={draft.backFee}
        onTextChange={(backFee) => enter({ backFee })}
      />
    </FormRows>
    <Text style={[viewStyle.text.note, styles.note]}>
      给客户退费的金额，将在每天的资金流水中形成记录
    </Text>
    <FormRows>
      <TextInputItem
        labelText="备注"
        placeholder="请备注一下取消原因吧"
        value={draft.cancelReason}
        onTextChange={(cancelReason) => enter({ cancelReason })}
      />
    </FormRows>
  </>
);

const { space, height } = viewStyle;

const styles = StyleSheet.create({
  tick: { height: height.formRow, paddingHorizontal: space.edge },
  note: { marginTop: space.block, paddingHorizontal: space.edge },
});
