import { useLayoutEffect, useState } from 'react';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { PlaceRow, TextRow } from '../../kit/form/rows';
import { Loaded } from '../../kit/Loaded';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLoad } from '../../kit/useLoad';
import { MessageTips } from '../../services/MessageTips';
import { goBack, whenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { addAddress, queryAddress, updateAddress, type AddressBody } from '../clients/api';
import type { ClientAddress } from '../clients/records';

const empty: AddressBody = {
  name: '',
  phone: '',
  province: '',
  city: '',
  district: '',
  address: '',
  houseNumber: '',
  longitude: 0,
  latitude: 0,
  defaultFlag: 0,
};

/** The form has one field for street and house. */
const bodyOf = (held: ClientAddress): AddressBody => ({
  name: held.name ?? '',
  phone: String(held.phone ?? ''),
  province: held.province ?? '',
  city: held.city ?? '',
  district: held.district ?? '',
  address: (held.address ?? '') + (held.houseNumber ?? ''),
  houseNumber: '',
  longitude: held.longitude ?? 0,
  latitude: held.latitude ?? 0,
  defaultFlag: held.defaultFlag ?? 0,
});

function refusalOf({ city, address, phone, name }: AddressBody): string | undefined {
  if (!city) return '请选择地址';
  if (!address.trim()) return '请填写门牌号';
  if (!phone.trim()) return '请填写联系电话';
  return name.trim() ? undefined : '请填写姓名';
}

/** Enters an address of a client, or changes one. */
export function NewAddress(props: ScreenProps<'NewAddress'>) {
  const { navigation, route } = props;
  const { addressId } = route.params;
  const held = useLoad(async () => (addressId ? queryAddress(addressId) : null), [addressId]);
  useLayoutEffect(() => {
    if (addressId) navigation.setOptions({ title: '编辑地址' });
  }, [navigation, addressId]);
  if (!addressId) return <AddressForm {...props} start={empty} />;
  return (
    <Loaded from={held}>{(address) => <AddressForm {...props} start={bodyOf(address)} />}</Loaded>
  );
}

function AddressForm({
  navigation,
  route,
  start,
}: ScreenProps<'NewAddress'> & { start: AddressBody }) {
  const { id: customerId, addressId, callback } = route.params;
  const [address, setAddress] = useState(start);
  const change = (fields: Partial<AddressBody>) => setAddress((held) => ({ ...held, ...fields }));
  useAskToLeave(navigation, address);

  const { send } = useSend(
    () => {
      const body = { ...address, customerId };
      return addressId ? updateAddress({ ...body, id: addressId }) : addAddress(body);
    },
    { loading: '保存中' },
    (isKept) => {
      if (!isKept) return;
      MessageTips.showTips('保存成功');
      callback?.();
      whenShown(navigation, () => goBack(navigation));
    },
  );
  function save() {
    const refusal = refusalOf(address);
    if (refusal) MessageTips.showTips(refusal);
    else void send();
  }

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: save }]} />}>
      <FormRows>
        <PlaceRow
          required
          label="省市区"
          placeholder="请点击省市区"
          navigation={navigation}
          value={address}
          onChange={({ title, address: street, longitude, latitude, ...place }) =>
            change({
              province: place.province,
              city: place.city,
              district: place.district,
              address: `${title ?? ''}${street ?? ''}`,
              houseNumber: '',
              longitude: Number(longitude),
              latitude: Number(latitude),
            })
          }
        />
        <TextRow
          required
          grows
          label="详细地址"
          placeholder="请输入详细地址"
          maxLength={60}
          value={address.address}
          onChange={(text) => change({ address: text, houseNumber: '' })}
        />
        <TextRow
          required
          label="联系电话"
          placeholder="请输入手机号"
          keyboardType="number-pad"
          maxLength={11}
          value={address.phone}
          onChange={(phone) => change({ phone })}
        />
        <TextRow
          required
          label="联系人"
          placeholder="请输入联系人姓名"
          maxLength={20}
          value={address.name}
          onChange={(name) => change({ name })}
        />
      </FormRows>
    </FormPage>
  );
}
