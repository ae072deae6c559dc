import type { ComponentType } from 'react';
import { ChipsRow, ChooseRow, DateRow, NotesRow, SumRow, TextRow } from '../../kit/form/rows';
import { getAuntCallName } from '../../services/login/auntCallName';
import { dayjs } from '../../services/values/dates';
import { componentTool } from '../../kit/menus/componentTool';
import { AmountRow } from './AmountRow';
import { amountOf, type AmountField } from './amounts';
import type { ContractDraft } from './contractDraft';
import type { DraftProps } from './useContractForm';

interface AddedRow {
  /** Of the button that adds it. */
  label: string;
  /** What the added row starts with. */
  initial: Partial<ContractDraft>;
  Row: ComponentType<DraftProps>;
}

const RemarkRow = ({ draft, enter }: DraftProps) => (
  <TextRow
    label="备注"
    grows
    blurOnSubmit={false}
    placeholder="合同备注,客户不可见"
    value={draft.remark}
    onChange={(remark) => enter({ remark })}
  />
);

const LODGING = '1';
const lodgings = [
  { text: '提供住宿', value: LODGING },
  { text: '不提供住宿', value: '0' },
  { text: '均可', value: '2' },
];

const LodgingRow = ({ draft, enter }: DraftProps) => (
  <ChipsRow
    label="住宿"
    columns={3}
    options={lodgings}
    value={draft.liveIn}
    onChange={(liveIn) => enter({ liveIn })}
  />
);

const DeliveryRow = ({ draft, enter }: DraftProps) => (
  <DateRow
    label="预产期"
    placeholder="请选择预产期"
    min={dayjs().subtract(5, 'year').format('YYYY-MM-DD')}
    max={dayjs().add(5, 'year').format('YYYY-MM-DD')}
    value={draft.dueTime}
    onChange={(dueTime) => enter({ dueTime })}
  />
);

const SalaryDayRow = ({ draft, enter }: DraftProps) => (
  <SumRow
    isWhole
    label="工资发放日"
    unit="日"
    placeholder={`${getAuntCallName()}发工资的日期(1-31)`}
    maxLength={2}
    value={draft.grentSalaryDay}
    onChange={(grentSalaryDay) => enter({ grentSalaryDay })}
  />
);

const NEVER = '不提醒';
const intervals = [NEVER, '3', '5', '7', '10', '15', '20', '30'].map((text) => ({ text }));

function ReminderRow({ draft: { remindDayInterval }, enter }: DraftProps) {
  const days = Number(remindDayInterval);
  return (
    <ChooseRow
      label="定时提醒间隔(天)"
      value={days ? `${days}天` : NEVER}
      onPress={() =>
        componentTool.showSelectList({
          dataSource: intervals,
          value: { text: days ? String(days) : NEVER },
          needTick: true,
          // A host may answer without a choice.
          onSelect: (chosen?: { text: string }) =>
            chosen && enter({ remindDayInterval: chosen.text === NEVER ? '0' : chosen.text }),
        })
      }
    />
  );
}

const ClausesRow = ({ draft, enter }: DraftProps) => (
  <NotesRow
    label="自定义条款"
    placeholder="模板合同之外，客户要求的自定义的条款内容"
    maxLength={1000}
    value={draft.sideAgreement}
    onChange={(sideAgreement) => enter({ sideAgreement })}
  />
);

const RestDaysRow = ({ draft, enter }: DraftProps) => (
  <SumRow
    isWhole
    label="月休息天数"
    unit="天"
    placeholder="请输入月休息天数"
    maxLength={2}
    value={draft.restDays}
    onChange={(restDays) => enter({ restDays })}
  />
);

const amountRow = (field: AmountField): AddedRow => ({
  get label() {
    return amountOf(field).title;
  },
  initial: { [field]: '' },
  Row: (props) => <AmountRow field={field} {...props} />,
});

/** What a contract may say besides, in the order of the form. */
export const addedRows = {
  remark: { label: '备注', initial: { remark: '' }, Row: RemarkRow },
  liveIn: { label: '住宿情况', initial: { liveIn: LODGING }, Row: LodgingRow },
  dueTime: { label: '预产期', initial: { dueTime: '' }, Row: DeliveryRow },
  grentSalaryDay: { label: '工资发放日', initial: { grentSalaryDay: '10' }, Row: SalaryDayRow },
  remindDayInterval: {
    label: '定期提醒间隔',
    initial: { remindDayInterval: '' },
    Row: ReminderRow,
  },
  sideAgreement: { label: '自定义条款', initial: { sideAgreement: '' }, Row: ClausesRow },
  auntMidFee: amountRow('auntMidFee'),
  deposit: amountRow('deposit'),
  balancePayment: amountRow('balancePayment'),
  restDays: { label: '月休息天数', initial: { restDays: '' }, Row: RestDaysRow },
} satisfies Partial<Record<keyof ContractDraft, AddedRow>>;

/** Those that the user can add, in the order of their buttons. */
export const offeredFields = [
  'remark',
  'auntMidFee',
  'deposit',
  'balancePayment',
  'liveIn',
  'dueTime',
  'grentSalaryDay',
  'remindDayInterval',
  'sideAgreement',
] as const;
