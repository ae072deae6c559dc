import { useLayoutEffect } from 'react';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { placeFields } from '../pieces/addressText';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { PhoneRow, PlaceRow, TextRow } from '../../kit/form/rows';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { useForm } from '../../kit/form/useForm';
import { useLoad } from '../../kit/loading/useLoad';
import type { ScreenProps } from '../../services/navigation/navigation';
import { addAddress, queryAddress, updateAddress } from '../clients/api';
import type { AddressBody, ClientAddress } from '../../shared/address/clientAddress';

/** The form has one field for street and house. */
const bodyOf = (held: Partial<ClientAddress>): AddressBody => ({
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
export function NewAddress({ navigation, route }: ScreenProps<'NewAddress'>) {
  const { id: customerId, addressId, callback } = route.params;
  const held = useLoad(queryAddress, addressId && [addressId]);
  useLayoutEffect(() => {
    if (addressId) navigation.setOptions({ title: '编辑地址' });
  }, [navigation, addressId]);
  const {
    values: address,
    enter,
    submit,
  } = useForm(navigation, {
    start: bodyOf(held.value ?? {}),
    record: held,
    labels: { name: '姓名', phone: '联系电话', district: '所在地区', address: '详细地址' },
    refusal: refusalOf,
    send: (typed) =>
      addressId
        ? updateAddress({ ...typed, customerId, id: addressId })
        : addAddress({ ...typed, customerId }),
    loading: '保存中',
    done: '保存成功',
    tell: () => callback?.(),
    pause: 0,
  });
  if (addressId && !held.value) return <WhyEmpty from={held} />;

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: submit }]} />}>
      <FormRows>
        <PlaceRow
          required
          label="省市区"
          placeholder="请点击省市区"
          navigation={navigation}
          value={address}
          onChange={(place) => enter({ ...placeFields(place), houseNumber: '' })}
        />
        <TextRow
          required
          grows
          label="详细地址"
          placeholder="请输入详细地址"
          maxLength={60}
          value={address.address}
          onChange={(text) => enter({ address: text, houseNumber: '' })}
        />
        <PhoneRow
          takesLandline
          required
          label="联系电话"
          placeholder="请输入手机号"
          value={address.phone}
          onChange={(phone) => enter({ phone })}
        />
        <TextRow
          required
          label="联系人"
          placeholder="请输入联系人姓名"
          maxLength={20}
          value={address.name}
          onChange={(name) => enter({ name })}
        />
      </FormRows>
    </FormPage>
  );
}
