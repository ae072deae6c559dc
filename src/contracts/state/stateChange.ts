import { timeOn } from '../../services/values/dates';
import { timeTool } from '../../services/publicTool/timeTool';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { fenToSend, readSum, typedYuan } from '../../services/values/typedNumber';
import { isSum } from '../../services/values/checks';
import { isSame } from '../../services/values/isSame';
import { isMaternityCare } from '../../shared/contract/isMaternityCare';
import { queryContract, startService, updateContractState } from '../api';
import { ChangeContractStateOperation as Operation } from '../contractState';

type Params = NonNullable<ParamsOf<'ChangeContractState'>>;

/** What the forms of all operations hold. Sums are yuan as typed, days "YYYY-MM-DD". */
export interface StateDraft {
  effectDay: string;
  auntSalary: string;
  customerMidFee: string;
  auntMidFee: string;
  /** 0 until chosen. */
  workDay: number;
  isContinued: boolean;
  endDay: string;
  isPostponed: boolean;
  cancelReasonState: string;
  backFee: string;
  cancelReason: string;
}

const dayOf = timeTool.YYYY_MM_DD;

export function draftOf({ contractInfo, evaluatAuntList }: Params): StateDraft {
  return {
    effectDay: dayOf(contractInfo?.effectTime),
    auntSalary: typedYuan(contractInfo?.auntSalary),
    customerMidFee: typedYuan(contractInfo?.customerMidFee),
    auntMidFee: typedYuan(contractInfo?.auntMidFee),
    workDay: Number(contractInfo?.workDay ?? 0),
    isContinued: false,
    endDay: dayOf(evaluatAuntList?.[0]?.expireTime),
    isPostponed: false,
    cancelReasonState: '',
    backFee: '',
    cancelReason: '',
  };
}

/** To which state of the contract each operation leads. */
const ends = {
  [Operation.start]: 1,
  [Operation.finish]: 4,
  [Operation.pause]: 3,
  [Operation.cancel]: 2,
};

function startRefusal(draft: StateDraft, { contractInfo }: Params) {
  if (!draft.effectDay) return '请选择上户时间';
  if (!contractInfo?.auntId) return '请选择服务人员';
  if (!isMaternityCare(contractInfo)) {
    if (!draft.auntSalary.trim()) return '请输入家政员工资';
    if (readSum(draft.auntSalary) === 'unreadable') return '请输入正确的家政员工资';
    if (draft.workDay === 0) return '请选择工作天数';
    if (Number.isNaN(draft.workDay)) return '请输入正确的工作天数';
  }
  // The start is stored alone, as for a child that is born long after the signing. That of a paused
  // contract may go on for as long as it has rested.
  const end = !isSame(contractInfo.state, ends[Operation.pause]) && dayOf(contractInfo.expireTime);
  return end && draft.effectDay > end
    ? `合同期限到${end}为止，请先在“修改合同”中更正合同期限`
    : undefined;
}

/** The service ends no earlier than it has started, and is renewed for longer than it lasts already. */
function finishRefusal(draft: StateDraft, { contractInfo, evaluatAuntList }: Params) {
  const { endDay, isContinued } = draft;
  if (!endDay) return '请选择下户时间';
  const end = dayOf(contractInfo?.expireTime);
  if (isContinued && end && endDay <= end) return `续约时间必须晚于合同到期日${end}`;
  const start = dayOf(evaluatAuntList?.[0]?.effectTime ?? contractInfo?.effectTime);
  return endDay < start ? '结束时间不能早于开始时间' : undefined;
}

/** Why the change can't be sent yet. */
export function refusalOf(draft: StateDraft, params: Params): string | undefined {
  switch (params.operationType) {
    case Operation.start:
      return startRefusal(draft, params);
    case Operation.finish:
      return finishRefusal(draft, params);
    case Operation.cancel:
      if (isSame(params.contractInfo.state, ends[Operation.cancel])) {
        return '合同已取消，退费请到“换人/收支”核对';
      }
      return !draft.backFee || isSum(draft.backFee, 1) ? undefined : '退款金额只能是正整数';
    default:
      return undefined;
  }
}

export function sendChange(draft: StateDraft, params: Params): Promise<unknown> {
  const { operationType, contractId: id = '', contractInfo } = params;
  const endTime = `${draft.endDay} 23:59:59`;
  switch (operationType) {
    case Operation.start:
      return startService({
        contractId: id,
        auntId: contractInfo.auntId ?? '',
        auntMidFee: fenToSend(draft.auntMidFee) ?? 0,
        auntSalary: fenToSend(draft.auntSalary) ?? 0,
        customerMidFee: fenToSend(draft.customerMidFee) ?? 0,
        workDay: draft.workDay,
        effectTime: timeOn(draft.effectDay),
      });
    case Operation.finish:
      return updateContractState({
        id,
        state: 4,
        ...(draft.isContinued
          ? { isContinue: '1', continueTime: endTime }
          : { isContinue: '0', downTime: endTime }),
      });
    case Operation.pause:
      return updateContractState({ id, state: 3, postponeState: draft.isPostponed ? 1 : 0 });
    default: {
      const { cancelReasonState, backFee, cancelReason } = draft;
      return updateContractState({ id, state: 2, cancelReasonState, backFee, cancelReason });
    }
  }
}

/** Whether the contract tells that it has changed, where only the answer was lost. */
export async function foundChanged(draft: StateDraft, params: Params): Promise<unknown> {
  const { operationType, contractId = '', contractInfo } = params;
  const end = ends[operationType as Operation];
  // One that was renewed stays in service.
  const isChanged = (contract?: Params['contractInfo'] | null) =>
    draft.isContinued ? dayOf(contract?.expireTime) === draft.endDay : isSame(contract?.state, end);
  if (isChanged(contractInfo)) return undefined;
  return isChanged(await queryContract(contractId)) || undefined;
}
