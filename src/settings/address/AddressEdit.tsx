/*
 * Edits the employee's own postal address. The form starts from what the back end has stored,
 * refuses what faultOf objects to, saves through saveMe and then tells the page that opened it.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { FormPage } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { useLoad } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { queryMe, saveMe } from '../../services/staff';
import { faultOf, type PostalAddress } from '../../shared/address/postalAddress';
import { PostalAddressRows } from '../../shared/address/PostalAddressRows';

/** Where the employee's post goes, such as certificates. */
export function AddressEdit({ navigation, route }: ScreenProps<'AddressEdit'>) {
  const { employeeInfo, callback } = route.params;
  const stored = useLoad(queryMe, [], { quiet: true });
  // Until the stored record is read, the one handed over by the opener fills the fields; without
  // either they start empty.
  const { postProvince, postCity, postDetail, postPhone, postName }: PostalAddress =
    stored.value ?? employeeInfo ?? {};
  // Only the five postal fields are taken into the form, not the whole employee record.
  const { values, enter, submit } = useForm(navigation, {
    start: { postProvince, postCity, postDetail, postPhone, postName },
    record: stored,
    refusal: faultOf,
    send: saveMe,
    loading: '保存中...',
    done: '保存成功',
    // The opener may have given no callback.
    tell: () => callback?.(),
  });

  return (
    <FormPage>
      <PostalAddressRows isOwn address={values} onChange={enter} />
      <Button size="form" title="保存" style={styles.save} onPress={submit} />
    </FormPage>
  );
}

const { wide, edge } = viewStyle.space;

const styles = StyleSheet.create({ save: { marginTop: wide, marginHorizontal: edge } });
