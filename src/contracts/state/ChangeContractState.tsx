import { useLayoutEffect, useState } from 'react';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLeaveIf } from '../../kit/useLeaveIf';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { fenFromYuan } from '../../services/money';
import { leaveWhenShown, type Navigation, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { addReceipt } from '../api';
import { ChangeContractStateOperation as Operation } from '../contractState';
import { CancelRows, FinishRows, PauseRows, StartRows } from './stateRows';
import { draftOf, refusalOf, sendChange, type StateDraft } from './stateChange';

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

function StateForm({ navigation, params }: StateFormProps) {
  const { contractId, contractInfo, callback } = params;
  const operation: Operation = params.operationType;
  const [preset] = useState(() => draftOf(params));
  const [entered, setEntered] = useState<Partial<StateDraft>>({});
  const [isSaved, setSaved] = useState(false);
  const draft = { ...preset, ...entered };
  const { title, Rows } = forms[operation];

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useAskToLeave(navigation, isSaved ? {} : entered);

  const bookRefund = () =>
    addReceipt({
      amount: fenFromYuan(draft.backFee),
      bizNo: contractId,
      bizType: 2,
      inOutType: 2,
      itemName: '返还给客户',
      payType: 5,
      remark: draft.cancelReason,
      userId: contractInfo.customerId ?? '',
      userType: 1,
    }).catch((failure) => MessageTips.showTips(failureText(failure)));

  const { send } = useSend(
    () => sendChange(draft, params),
    { loading: '更新中...', done: '修改成功' },
    (answer) => {
      setSaved(true);
      if (operation === Operation.cancel && draft.backFee) void bookRefund();
      setTimeout(() => callback?.(answer), CLOSING);
      leaveWhenShown(navigation, CLOSING);
    },
  );
  function confirm() {
    const refusal = refusalOf(draft, params);
    if (refusal) MessageTips.showTips(refusal);
    else void send();
  }

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '确定', click: confirm }]} />}>
      <Rows
        draft={draft}
        contract={contractInfo}
        enter={(fields) => setEntered((held) => ({ ...held, ...fields }))}
      />
    </FormPage>
  );
}
