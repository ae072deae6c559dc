import { getAuntCallName } from '../../services/login/auntCallName';
import type { ContractRecord } from '../../shared/contract/records';

/** What can be done with a contract besides writing it. The first four are operations of the bookkeeping form. */
export enum ContractDetailAction {
  receiveFromCustomer = 0,
  payCustomer = 1,
  payWorker = 2,
  receiveFromWorker = 3,
  sign = 5,
  remind = 6,
  exchange = 7,
  changeState = 8,
  inviteEvaluation = 11,
  complain = 12,
  more = 99,
}

/** The actions that have no button of their own. A signature is kept with the lead, if there is one. */
export function moreActions({ bizId }: ContractRecord) {
  return [
    { text: '邀请客户评价', value: ContractDetailAction.inviteEvaluation },
    { text: '添加投诉', value: ContractDetailAction.complain },
    { text: '添加定时提醒', value: ContractDetailAction.remind },
    { text: '向客户支出', value: ContractDetailAction.payCustomer },
    { text: `向${getAuntCallName()}收钱`, value: ContractDetailAction.receiveFromWorker },
    ...(bizId ? [{ text: '添加客户手写签名', value: ContractDetailAction.sign }] : []),
  ];
}
