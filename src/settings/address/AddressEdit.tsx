import { StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { FormPage } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation';
import { saveMe } from '../../services/staff';

import { faultOf, type PostalAddress } from '../../shared/address/postalAddress';
import { PostalAddressRows } from '../../shared/address/PostalAddressRows';

const limits = { postDetail: 100, postName: 20 };

/** Where the employee's post goes, such as certificates. */
export function AddressEdit({ navigation, route }: ScreenProps<'AddressEdit'>) {
  const { employeeInfo, callback } = route.params;
  const { values, enter, submit } = useForm(navigation, {
    start: (): PostalAddress => ({
      postProvince: employeeInfo?.postProvince,
      postCity: employeeInfo?.postCity,
      postDetail: employeeInfo?.postDetail,
      postPhone: employeeInfo?.postPhone,
      postName: employeeInfo?.postName,
    }),
    refusal: faultOf,
    send: saveMe,
    loading: '保存中...',
    done: '保存成功',
    tell: () => callback?.(),
  });

  return (
    <FormPage>
      <PostalAddressRows address={values} limits={limits} onChange={enter} />
      <Button size="form" title="保存" style={styles.save} onPress={submit} />
    </FormPage>
  );
}

const { wide, edge } = viewStyle.space;

const styles = StyleSheet.create({ save: { marginTop: wide, marginHorizontal: edge } });
