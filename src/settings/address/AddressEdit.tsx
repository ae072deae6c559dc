import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { FormPage } from '../../kit/form/FormPage';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { MessageTips } from '../../services/MessageTips';
import { goBack, leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { saveMe } from '../../services/staff';
import { useSend } from '../../kit/useSend';
import { faultOf, type PostalAddress } from './postalAddress';
import { PostalAddressRows } from './PostalAddressRows';

const limits = { postDetail: 100, postPhone: 11, postName: 20 };
const PAUSE = 1000;

/** Where the employee's post goes, such as certificates. */
export function AddressEdit({ navigation, route }: ScreenProps<'AddressEdit'>) {
  const { employeeInfo, callback } = route.params;
  const [address, setAddress] = useState<PostalAddress>(() => ({
    postProvince: employeeInfo?.postProvince,
    postCity: employeeInfo?.postCity,
    postDetail: employeeInfo?.postDetail,
    postPhone: employeeInfo?.postPhone,
    postName: employeeInfo?.postName,
  }));
  useAskToLeave(navigation, address);

  const { send } = useSend(
    () => saveMe(address),
    { loading: '保存中...', done: '保存成功' },
    () =>
      leaveWhenShown(navigation, PAUSE, () => {
        callback?.();
        goBack(navigation);
      }),
  );
  const save = () => {
    const fault = faultOf(address);
    if (fault) MessageTips.showTips(fault);
    else void send();
  };

  return (
    <FormPage>
      <PostalAddressRows
        address={address}
        limits={limits}
        onChange={(changes) => setAddress((held) => ({ ...held, ...changes }))}
      />
      <Button size="form" title="保存" style={styles.save} onPress={save} />
    </FormPage>
  );
}

const { wide, edge } = viewStyle.space;

const styles = StyleSheet.create({ save: { marginTop: wide, marginHorizontal: edge } });
