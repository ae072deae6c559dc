import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../../kit/form/FormPage';
import { useForm } from '../../../kit/form/useForm';
import { useOnLeave } from '../../../kit/leaving/useOnLeave';
import { Image, Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { type ScreenProps } from '../../../services/navigation/navigation';
import { queryMe, saveMe } from '../../../services/staff';
import { holdsMobile } from '../../../services/values/checks';
import { faultOf } from '../../../shared/address/postalAddress';
import { PostalAddressRows } from '../../../shared/address/PostalAddressRows';
import { saveOrderAddress } from '../api';
import { examPicture } from '../examPicture';

/** After the payment: where the certificates of an order go. */
export function ExamineOrderPostAddress({
  navigation,
  route,
}: ScreenProps<'ExamineOrderPostAddress'>) {
  const { orderId, callback } = route.params;
  const stored = useLoad(queryMe, [], { loading: '' });
  const saved = stored.value;
  const { values, enter, submit } = useForm(navigation, {
    start: {
      postProvince: saved?.postProvince,
      postCity: saved?.postCity,
      postDetail: saved?.postDetail,
      postPhone: saved?.postPhone,
      postName: saved?.postName,
    },
    record: stored,
    refusal: (address) => faultOf(address, holdsMobile),
    async send(address) {
      await saveMe(address);
      await saveOrderAddress(orderId, {
        address: address.postDetail,
        city: address.postCity,
        name: address.postName,
        phone: address.postPhone,
        province: address.postProvince,
      });
    },
    loading: '保存中...',
    done: '保存成功',
  });
  // The order is paid, with or without an address.
  useOnLeave(navigation, () => callback?.());

  return (
    <FormPage>
      <View style={styles.head}>
        <Image source={{ uri: examPicture('order_success_hint') }} style={styles.picture} />
        <Text style={text.page}>支付成功</Text>
        <Text style={text.body}>请确认证书邮寄地址并耐心等待审核</Text>
      </View>
      <Text style={styles.heading}>邮寄地址</Text>
      <PostalAddressRows address={values} onChange={enter} />
      <PublicPageBtn btnConfig={[{ text: '保存', click: submit }]} style={styles.foot} />
    </FormPage>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  head: { alignItems: 'center', rowGap: space.gap, paddingTop: space.wide },
  picture: { width: 120, height: 106 },
  heading: { ...text.title, marginTop: space.wide, marginHorizontal: space.edge },
  foot: { marginTop: 32 },
});
