import { useLayoutEffect } from 'react';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useLoad } from '../../kit/loading/useLoad';
import { unlessStale } from '../../services/failure';
import type { Navigation, ScreenProps } from '../../services/navigation/navigation';
import { fenToSend } from '../../services/values/typedNumber';
import { addReceipt } from '../../shared/books/api';
import { A_CONTRACT, BY_HAND, CUSTOMER, PAID } from '../../shared/books/books';
import { ChangeContractStateOperation as Operation } from '../contractState';
import { CancelRows, FinishRows, PauseRows, StartRows } from './stateRows';
import { queryCostDetails } from '../api';
import { presentFirst, workersOf } from '../detail/chooseWorker';
import { useSeenContract } from '../useSeenContract';
import { draftOf, foundChanged, refusalOf, sendChange, type StateDraft } from './stateChange';

const forms = {
  [Operation.start]: { title: '开始服务', Rows: StartRows },
  [Operation.finish]: { title: '完成服务', Rows: FinishRows },
  [Operation.pause]: { title: '暂停合同', Rows: PauseRows },
  [Operation.cancel]: { title: '取消合同', Rows: CancelRows },
};

const CLOSING = 1000;

/** Starts, finishes, pauses or cancels a contract. */
export function ChangeContractState({ navigation, route }: ScreenProps<'ChangeContractState'>) {
  const { operationType, contractInfo } = route.params;
  // Opened by an address, the operation is a text and the contract is missing.
  const operation = Number(operationType);
  const isKnown = operation in forms;
  useLeaveIf(navigation, !isKnown);
  if (!isKnown) return <ListEmptyView noDataTipText="没有可修改的状态" />;
  const params = { ...route.params, operationType: operation, contractInfo: contractInfo ?? {} };
  return <StateForm navigation={navigation} params={params} />;
}

interface StateFormProps {
  navigation: Navigation;
  params: ScreenProps<'ChangeContractState'>['route']['params'];
}

function StateForm({ navigation, params: opened }: StateFormProps) {
  const { contractInfo, evaluatAuntList, callback } = opened;
  const { seen, stillSeen } = useSeenContract(contractInfo);
  const operation: Operation = opened.operationType;
  const isFinishing = operation === Operation.finish;
  const costs = useLoad(queryCostDetails, isFinishing && contractInfo.id && [contractInfo.id], {
    quiet: true,
  });
  const workers = presentFirst(workersOf(costs.value), seen.auntId);
  // Who serves since the contract was read anew stays as long as it runs.
  const known = seen === contractInfo ? evaluatAuntList : [seen];
  const params = {
    ...opened,
    contractInfo: seen,
    evaluatAuntList: workers.length ? workers : known,
  };
  const { title, Rows } = forms[operation];
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const isCancelling = operation === Operation.cancel;
  const { values, enter, submit } = useForm(navigation, {
    start: draftOf(params),
    // It only offers the day: the service ends without it, too.
    record: { ...costs, read: () => costs.read()?.catch(unlessStale(() => {})) },
    refusal: (draft) => refusalOf(draft, params),
    async send(draft) {
      // Opened by an address, it has shown nothing of the contract.
      if (contractInfo.id) await stillSeen();
      return sendChange(draft, params);
    },
    found: (draft) => foundChanged(draft, params),
    then: {
      // 0 is no refund.
      send: (draft) =>
        isCancelling && fenToSend(draft.backFee) ? bookRefund(draft, params) : undefined,
      lacks: (maybe) =>
        `合同已取消，但退费${maybe}没有记账${maybe && '，重新保存可能会重复'}，请到“换人/收支”核对`,
    },
    loading: '更新中...',
    done: '修改成功',
    check: isCancelling ? '请核对合同状态，退费请到“换人/收支”核对' : undefined,
    tell: (_, answer) => void setTimeout(() => callback?.(answer), CLOSING),
  });

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '确定', click: submit }]} />}>
      <Rows draft={values} contract={seen} enter={enter} />
    </FormPage>
  );
}

const bookRefund = (
  { backFee, cancelReason }: StateDraft,
  { contractId, contractInfo }: StateFormProps['params'],
) =>
  addReceipt({
    amount: fenToSend(backFee) ?? 0,
    bizNo: contractId,
    bizType: A_CONTRACT,
    inOutType: PAID,
    itemName: '返还给客户',
    payType: BY_HAND,
    remark: cancelReason,
    userId: contractInfo.customerId ?? '',
    userType: CUSTOMER,
  });
