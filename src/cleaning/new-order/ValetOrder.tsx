import { useState } from 'react';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { AddRowButtons } from '../../kit/form/AddRowButtons';
import { ChooseRow, NotesRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { SwitchBtn } from '../../kit/buttons/SwitchBtn';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLoad } from '../../kit/useLoad';
import { MessageTips } from '../../services/MessageTips';
import { yuanOf } from '../../services/money';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { countPackages, queryOfflineAccount } from '../clients/api';
import { balanceOf } from '../clients/balanceOf';
import { ClientBars } from './ClientBars';
import { ClientRows } from './ClientRows';
import { optionalRows } from './optionalRows';
import { ProjectRows } from './ProjectRows';
import { useValetDraft } from './useValetDraft';
import { useValetPayment } from './useValetPayment';
import { addressFields, refusalOf, withOpenCode } from './valetDraft';

/** Orders a service for a client, and books its payment. */
export function ValetOrder({ navigation, route }: ScreenProps<'ValetOrder'>) {
  const { draft, change, isTyped } = useValetDraft(route.params);
  const { submit, dialog } = useValetPayment(draft, navigation);
  const [added, setAdded] = useState<string[]>([]);
  useAskToLeave(navigation, { isTyped });

  const clientId = draft.client?.id;
  const account = useLoad(
    async () => (clientId ? queryOfflineAccount(clientId) : null),
    [clientId],
    { quiet: true },
  );
  const { value: packages } = useLoad(
    async () => (clientId ? countPackages(clientId) : null),
    [clientId],
    { quiet: true },
  );
  const balance = balanceOf(account.value);

  function confirm() {
    const refusal = refusalOf(draft, balance);
    if (refusal) MessageTips.showTips(refusal);
    else submit();
  }
  function switchBalance(usesBalance: boolean) {
    change({ usesBalance });
    if (account.state === 'failed') account.load();
  }
  const chooseAccount = () =>
    pageTool.navigate(navigation, 'SelectPayType', {
      selectedValue: draft.account,
      onSelectPayType: (chosen) => change({ account: withOpenCode(chosen) }),
    });
  const row = { draft, change, navigation };

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '确定', click: confirm }]} />}>
      <ClientBars
        client={draft.client}
        packages={packages ?? 0}
        navigation={navigation}
        onAddress={(address) => change(addressFields(address))}
      />
      <ClientRows {...row} />
      <ProjectRows {...row} isRepeated={!!route.params.orderId} />
      <FormRows>
        <SwitchBtn
          title="使用账户余额"
          viceTitle={`账户余额：${yuanOf(balance)}`}
          switchStatus={draft.usesBalance}
          switch={switchBalance}
        />
        {!draft.usesBalance && (
          <ChooseRow
            required
            label="支付方式"
            value={draft.account?.payTypeName}
            onPress={chooseAccount}
          />
        )}
      </FormRows>
      <FormRows>
        <NotesRow
          label="服务提醒（服务人员可见）"
          placeholder="提醒服务人员服务注意事项，如需提前和客户联系"
          maxLength={100}
          value={draft.serviceRemark}
          onChange={(serviceRemark) => change({ serviceRemark })}
        />
      </FormRows>
      {added.length > 0 && (
        <FormRows>
          {optionalRows
            .filter(({ label }) => added.includes(label))
            .map(({ label, Row }) => (
              <Row key={label} {...row} />
            ))}
        </FormRows>
      )}
      <AddRowButtons
        title="增加以下内容"
        columns={3}
        rows={optionalRows.filter(({ label }) => !added.includes(label))}
        onAdd={({ label }) => setAdded([...added, label])}
      />
      {dialog}
    </FormPage>
  );
}
