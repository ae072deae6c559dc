import { useState } from 'react';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { AddRowButtons } from '../../kit/form/AddRowButtons';
import { NotesRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { SwitchBtn } from '../../kit/buttons/SwitchBtn';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { AccountRow } from '../../shared/books/AccountRow';
import { countPackages } from '../clients/api';
import { useOrderSources } from '../orders/useOrderSources';
import { ClientBars } from './ClientBars';
import { ClientRows } from './ClientRows';
import { optionalRows } from './optionalRows';
import { ProjectRows } from './ProjectRows';
import { useValetOrder } from './useValetOrder';
import { addressFields, withOpenCode } from './valetDraft';

/** Orders a service for a client, and books its payment. */
export function ValetOrder({ navigation, route }: ScreenProps<'ValetOrder'>) {
  const { draft, enter, submit, balance, dialog } = useValetOrder(navigation, route.params);
  const [added, setAdded] = useState<string[]>([]);
  const clientId = draft.client?.id;
  const { value: packages } = useLoad(countPackages, clientId && [clientId], { quiet: true });
  const sources = useOrderSources(draft.orderSource, (orderSource) => enter({ orderSource }));
  const row = { draft, enter, navigation };

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '确定', click: submit }]} />}>
      <ClientBars
        client={draft.client}
        packages={packages}
        navigation={navigation}
        onAddress={(address) => enter(addressFields(address))}
      />
      <ClientRows {...row} />
      <ProjectRows {...row} isRepeated={!!route.params.orderId} />
      <FormRows>
        <SwitchBtn
          title="使用账户余额"
          viceTitle={`账户余额：${balance.text}`}
          switchStatus={draft.usesBalance}
          switch={(usesBalance) => {
            enter({ usesBalance });
            balance.askAgain();
          }}
        />
        {!draft.usesBalance && (
          <AccountRow
            required
            navigation={navigation}
            label="支付方式"
            value={draft.account}
            onChange={(account) => enter({ account: withOpenCode(account) })}
          />
        )}
      </FormRows>
      <FormRows>
        <NotesRow
          label="服务提醒（服务人员可见）"
          placeholder="提醒服务人员服务注意事项，如需提前和客户联系"
          maxLength={100}
          value={draft.serviceRemark}
          onChange={(serviceRemark) => enter({ serviceRemark })}
        />
      </FormRows>
      {added.length > 0 && (
        <FormRows>
          {optionalRows
            .filter(({ label }) => added.includes(label))
            .map(({ label, Row }) => (
              <Row key={label} {...row} sources={sources} />
            ))}
        </FormRows>
      )}
      <AddRowButtons
        title="增加以下内容"
        columns={3}
        rows={optionalRows.filter(({ label }) => !added.includes(label))}
        onAdd={({ label }) => setAdded((held) => [...held, label])}
      />
      {dialog}
    </FormPage>
  );
}
