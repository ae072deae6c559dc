import type { ClueInfo, ServiceProduct } from '../../shared/lead/records';
import { dayjs, timeOn } from '../../services/values/dates';
import { isSame } from '../../services/values/isSame';
import { timeTool } from '../../services/publicTool/timeTool';
import type { Id } from '../../services/request/sent';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { fenToSend, typedYuan } from '../../services/values/typedNumber';
import { isMaternityCare } from '../../shared/contract/isMaternityCare';
import type { ContractBody, ContractProduct } from '../records';
import type { ContractRecord, CustomContent } from '../../shared/contract/records';

interface Period {
  effectTime: string;
  expireTime: string;
}

/**
 * A contract as the form holds it: money in yuan as typed, days as
 * "YYYY-MM-DD". The form shows the later fields only once they are there.
 */
export interface ContractDraft {
  customerPhone: string;
  customerName: string;
  customerIdcard: string;
  /** Whose number that is, as far as it is known. */
  idcardName: string;
  productId?: Id | null;
  productName?: string | null;
  /** Agreed as one amount instead of fee, salary and days. */
  isMonthWoman: boolean;
  /** Without one of its own a contract lasts as long as is usual for its service, from the day on which that was chosen. */
  period?: Period;
  agreedOn?: string;
  auntId?: Id | null;
  auntName?: string | null;
  customerMidFee: string;
  auntSalary: string;
  contractMoney: string;
  workDay: number;

  remark?: string;
  liveIn?: number | string;
  dueTime?: string;
  grentSalaryDay?: string;
  remindDayInterval?: number | string;
  sideAgreement?: string;
  auntMidFee?: string;
  deposit?: string;
  balancePayment?: string;
  restDays?: string;
  customContentList?: CustomContent[];
}

const USUAL_DAYS = 21;

const empty: ContractDraft = {
  customerPhone: '',
  customerName: '',
  customerIdcard: '',
  idcardName: '',
  isMonthWoman: false,
  customerMidFee: '',
  auntSalary: '',
  contractMoney: '',
  workDay: USUAL_DAYS,
};

const dayOf = (time: dayjs.Dayjs) => time.format('YYYY-MM-DD');
export const today = () => dayOf(dayjs());

export function usualPeriod(isMonthWoman = false, from = today()): Period {
  const start = dayjs(from);
  const end = isMonthWoman ? start.add(25, 'day') : start.add(1, 'year').subtract(1, 'day');
  return { effectTime: from, expireTime: dayOf(end) };
}

/** A chosen service brings its own period. */
export const serviceOf = ({ id, name }: ServiceProduct): Partial<ContractDraft> => ({
  productId: id,
  productName: name,
  period: undefined,
  agreedOn: today(),
});

/** Several services leave the choice to the user. */
export const onlyServiceOf = (products?: ServiceProduct[] | null): Partial<ContractDraft> =>
  products?.length === 1 ? serviceOf(products[0]!) : {};

const draftOfLead = (lead?: ClueInfo | null): ContractDraft => ({
  ...empty,
  customerPhone: lead?.customerPhone ?? '',
  customerName: lead?.customerName ?? '',
  remark: lead?.remark || undefined,
  ...onlyServiceOf(lead?.productList),
});

/** A value that was given, even 0. */
const held = <Value>(value: Value | '' | null | undefined): Value | undefined =>
  value === '' || value === null ? undefined : value;
const heldYuan = (fen?: number | '' | null) =>
  held(fen) === undefined ? undefined : typedYuan(fen);

const draftOfContract = (contract: ContractRecord): ContractDraft => ({
  customerPhone: contract.customerPhone ?? '',
  customerName: contract.customerName ?? '',
  customerIdcard: contract.customerIdcard ?? '',
  idcardName: contract.customerName ?? '',
  productId: contract.productId || contract.itemId,
  productName: contract.productName,
  isMonthWoman: isMaternityCare(contract),
  period: {
    effectTime: timeTool.YYYY_MM_DD(contract.effectTime),
    expireTime: timeTool.YYYY_MM_DD(contract.expireTime),
  },
  auntId: contract.auntId,
  auntName: contract.auntName,
  customerMidFee: typedYuan(contract.customerMidFee),
  auntSalary: typedYuan(contract.auntSalary),
  contractMoney: typedYuan(contract.contractMoney),
  workDay: Number(contract.workDay ?? 0),
  remark: contract.remark || undefined,
  liveIn: held(contract.liveIn),
  dueTime: timeTool.YYYY_MM_DD(contract.dueTime) || undefined,
  grentSalaryDay: held(contract.grentSalaryDay)?.toString(),
  remindDayInterval: held(contract.remindDayInterval),
  sideAgreement: contract.sideAgreement || undefined,
  auntMidFee: heldYuan(contract.auntMidFee),
  deposit: heldYuan(contract.deposit),
  balancePayment: heldYuan(contract.balancePayment),
  restDays: Number(contract.restDays) ? String(contract.restDays) : undefined,
  customContentList: contract.customContentList?.length
    ? contract.customContentList.map(({ title, content }) => ({
        title: title ?? '',
        content: content ?? '',
      }))
    : undefined,
});

type Params = NonNullable<ParamsOf<'ContractAdd'>>;

/**
 * What stands in the form: what was entered, over what it began with. The lead
 * and the services on offer may come at any time, and replace nothing that was entered.
 */
export function draftOf(
  { clueId, contract, auntId, auntName }: Params,
  lead: ClueInfo | null | undefined,
  offered: ContractProduct[],
  entered: Partial<ContractDraft>,
  openedOn: string,
): ContractDraft {
  const begun = clueId
    ? draftOfLead(lead)
    : contract
      ? draftOfContract(contract)
      : { ...empty, ...(offered[0] && serviceOf(offered[0])) };
  const draft = { ...begun, agreedOn: openedOn, ...entered };
  const service = offered.find(({ id }) => isSame(id, draft.productId));
  const isMonthWoman = begun.isMonthWoman || (!contract && isMaternityCare(service));
  // Amounts typed for another kind of service don't count while their rows are gone.
  const { contractMoney, customerMidFee, auntSalary, workDay } = begun;
  const unseen = isMonthWoman ? { customerMidFee, auntSalary, workDay } : { contractMoney };
  const hasPeriod = !!clueId || !!draft.productId;
  return {
    ...draft,
    ...unseen,
    isMonthWoman,
    auntId: draft.auntId ?? auntId,
    auntName: draft.auntName || auntName,
    period: draft.period ?? (hasPeriod ? usualPeriod(isMonthWoman, draft.agreedOn) : undefined),
  };
}

const ADDRESSED = /(?:女士|先生)$/;

/** Whether a name is that of the person known by another one, which may have been completed: 李女士 to 李梅, not to 李先生. */
const isStill = (name: string, known: string) =>
  name.trim().startsWith(known.trim().replace(ADDRESSED.test(name.trim()) ? '' : ADDRESSED, ''));

const fenOrNothing = (text?: string) => fenToSend(text) || '';

/** A draft without refusal, as the back end wants it. */
export const bodyOf = (
  draft: ContractDraft,
  contractType: number,
  contract?: ContractRecord,
): ContractBody => ({
  customerName: draft.customerName,
  customerPhone: draft.customerPhone,
  customerIdcard: isStill(draft.customerName, draft.idcardName) ? draft.customerIdcard : '',
  customerMidFee: fenToSend(draft.customerMidFee) ?? 0,
  productId: draft.productId!,
  auntId: draft.auntId!,
  auntMidFee: fenOrNothing(draft.auntMidFee),
  contractMoney: fenToSend(draft.contractMoney) ?? 0,
  auntSalary: fenToSend(draft.auntSalary) ?? 0,
  effectTime: timeOn(draft.period!.effectTime, '00:00:00', contract?.effectTime),
  expireTime: timeOn(draft.period!.expireTime, '23:59:59', contract?.expireTime),
  remark: draft.remark ?? '',
  liveIn: draft.liveIn,
  restDays: Number(draft.restDays) || '',
  sideAgreement: draft.sideAgreement ?? '',
  enclosureList: [],
  deposit: fenOrNothing(draft.deposit),
  balancePayment: fenOrNothing(draft.balancePayment),
  dueTime: draft.dueTime ? timeOn(draft.dueTime) : '',
  grentSalaryDay: Number(draft.grentSalaryDay) || '',
  contractType,
  workDay: draft.workDay || USUAL_DAYS,
  remindDayInterval: draft.remindDayInterval,
  customContentList: draft.customContentList?.length ? draft.customContentList : undefined,
});
