import { ChooseRow, PhoneRow, PlaceRow, TextRow } from '../../kit/form/rows';
import { placeFields } from '../pieces/addressText';
import { FormRows } from '../../kit/form/FormPage';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { clientFields, type ValetDraft } from './valetDraft';

export interface ValetRowProps {
  draft: ValetDraft;
  enter: (fields: Partial<ValetDraft>) => void;
  navigation: Navigation;
}

/** Who is served, and where. A client is found by phone first. */
export function ClientRows({ draft, enter, navigation }: ValetRowProps) {
  const { client, userPhone, userName, address } = draft;
  if (!client) {
    const search = () =>
      pageTool.navigate(navigation, 'AddLink', {
        callback: ({ customerAddressVO, ...found }) =>
          enter(clientFields(found, customerAddressVO ?? { name: found.name, phone: found.phone })),
      });
    return (
      <FormRows>
        <ChooseRow required label="联系电话" placeholder="请选择联系电话" onPress={search} />
      </FormRows>
    );
  }
  return (
    <FormRows>
      <PhoneRow
        takesLandline
        required
        label="联系电话"
        placeholder="请输入联系电话"
        value={userPhone}
        onChange={(phone) =>
          // Whom nobody knows yet is known by this phone.
          enter({ userPhone: phone, ...(!client.id && { client: { ...client, phone } }) })
        }
      />
      <TextRow
        required
        label="联系人姓名"
        placeholder="请输入联系人姓名"
        maxLength={30}
        value={userName}
        onChange={(name) => enter({ userName: name })}
      />
      <PlaceRow
        required
        label="省市区"
        navigation={navigation}
        value={draft}
        onChange={(place) => enter({ ...placeFields(place) })}
      />
      <TextRow
        grows
        label="详细地址"
        placeholder="请输入详细地址"
        maxLength={60}
        value={address}
        onChange={(text) => enter({ address: text })}
      />
    </FormRows>
  );
}
