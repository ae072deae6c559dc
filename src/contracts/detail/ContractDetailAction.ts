import { getAuntCallName } from '../../services/auntCallName';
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
  const actions: [ContractDetailAction, string][] = [
    [ContractDetailAction.inviteEvaluation, '邀请客户评价'],
    [ContractDetailAction.complain, '添加投诉'],
    [ContractDetailAction.remind, '添加定时提醒'],
    [ContractDetailAction.payCustomer, '向客户支出'],
    [ContractDetailAction.receiveFromWorker, `向${getAuntCallName()}收钱`],
  ];
  if (bizId) actions.push([ContractDetailAction.sign, '添加客户手写签名']);
  return actions.map(([action, text]) => ({ text, value: String(action) }));
}
