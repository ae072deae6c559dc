import { useState } from 'react';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ChooseRow, DateRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/useSend';
import { changeAssignAunt } from '../api';
import { WorkDayRow } from '../WorkDayRow';
import { assignmentOf, newExchange, refusalOf, type Exchange } from './exchange';

const yuan = { keyboardType: 'numeric', maxLength: 9 } as const;

/** Sends another worker to the customer of a contract. */
export function ExchangeAunt({ navigation, route }: ScreenProps<'ExchangeAunt'>) {
  const { isMonthWoman } = route.params;
  const [exchange, setExchange] = useState(newExchange);
  const [isSaved, setSaved] = useState(false);
  const enter = (fields: Partial<Exchange>) => setExchange((held) => ({ ...held, ...fields }));
  useAskToLeave(navigation, isSaved ? newExchange : exchange);

  const chooseWorker = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      showBottomButton: true,
      showAddNewBtn: 1,
      callBack: ([chosen]) => chosen && enter({ auntId: chosen.auntId, auntName: chosen.name }),
    });
  function choosePeriod(start: string, end?: string) {
    const expireDay = end || start;
    enter({ effectDay: start, expireDay });
    if (start > expireDay) MessageTips.showTips('结束时间必须大于开始时间');
  }

  const { send } = useSend(
    () => changeAssignAunt(assignmentOf(exchange, route.params)),
    {
      loading: '保存中...',
      done: '更换成功',
      failed: (failure) => failureText(failure) || '更换失败,请稍后重试',
    },
    () => {
      setSaved(true);
      leaveWhenShown(navigation);
    },
  );
  function save() {
    const refusal = refusalOf(exchange, route.params);
    if (refusal) MessageTips.showTips(refusal);
    else void send();
  }

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: save }]} />}>
      <FormRows>
        <ChooseRow
          label="服务人员"
          required
          value={exchange.auntName}
          placeholder="请选择阿姨"
          onPress={chooseWorker}
        />
        {!isMonthWoman && (
          <TextRow
            {...yuan}
            label="家政员工资(元/月)"
            required
            value={exchange.auntSalary}
            onChange={(auntSalary) => enter({ auntSalary })}
          />
        )}
        {!isMonthWoman && (
          <WorkDayRow workDay={exchange.workDay} onChoose={(workDay) => enter({ workDay })} />
        )}
        {!isMonthWoman && (
          <TextRow
            {...yuan}
            label="家政员服务费(元)"
            placeholder="家政员上户需要支出的服务费"
            value={exchange.auntMidFee}
            onChange={(auntMidFee) => enter({ auntMidFee })}
          />
        )}
        {isMonthWoman && (
          <TextRow
            {...yuan}
            label="合同金额(元)"
            placeholder="请输入合同金额"
            value={exchange.contractMoney}
            onChange={(contractMoney) => enter({ contractMoney })}
          />
        )}
        <DateRow
          label="上下户时间"
          required
          isPeriod
          placeholder="请选择上下户时间"
          value={exchange.effectDay}
          end={exchange.expireDay}
          onChange={choosePeriod}
        />
      </FormRows>
    </FormPage>
  );
}
