import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../../kit/form/FormPage';
import { Image, Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/useLoad';
import { useWayBack } from '../../../kit/useWayBack';
import { MessageTips } from '../../../services/MessageTips';
import { goBack, leaveWhenShown, type ScreenProps } from '../../../services/navigation';
import { queryMe, saveMe } from '../../../services/staff';
import { holdsMobile } from '../../../services/checks';
import { useSend } from '../../../kit/useSend';
import { faultOf, type PostalAddress } from '../../../shared/address/postalAddress';
import { PostalAddressRows } from '../../../shared/address/PostalAddressRows';
import { saveOrderAddress } from '../api';
import { examPicture } from '../examPicture';

const PAUSE = 1000;

/** After the payment: where the certificates of an order go. */
export function ExamineOrderPostAddress({
  navigation,
  route,
}: ScreenProps<'ExamineOrderPostAddress'>) {
  const { orderId, callback } = route.params;
  const saved = useLoad(queryMe, [], { loading: '' }).value;
  const [typed, setTyped] = useState<PostalAddress>({});
  const address = {
    postProvince: saved?.postProvince,
    postCity: saved?.postCity,
    postDetail: saved?.postDetail,
    postPhone: saved?.postPhone,
    postName: saved?.postName,
    ...typed,
  };

  const leave = () => {
    callback?.();
    goBack(navigation);
  };
  useWayBack(navigation, leave);

  const { send } = useSend(
    async () => {
      await saveMe(address);
      await saveOrderAddress(orderId, {
        address: address.postDetail,
        city: address.postCity,
        name: address.postName,
        phone: address.postPhone,
        province: address.postProvince,
      });
    },
    { loading: '保存中...', done: '保存成功' },
    () => leaveWhenShown(navigation, PAUSE, leave),
  );
  const save = () => {
    const fault = faultOf(address, holdsMobile);
    if (fault) MessageTips.showTips(fault);
    else void send();
  };

  return (
    <FormPage>
      <View style={styles.head}>
        <Image source={{ uri: examPicture('order_success_hint') }} style={styles.picture} />
        <Text style={text.page}>支付成功</Text>
        <Text style={text.body}>请确认证书邮寄地址并耐心等待审核</Text>
      </View>
      <Text style={styles.heading}>邮寄地址</Text>
      <PostalAddressRows
        address={address}
        onChange={(changes) => setTyped((held) => ({ ...held, ...changes }))}
      />
      <PublicPageBtn btnConfig={[{ text: '保存', click: save }]} style={styles.foot} />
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
