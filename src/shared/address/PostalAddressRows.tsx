import { plainCode } from '../../kit/form/items/inputText';
import { ChooseRow, PhoneRow, TextRow } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { selectNativePlace } from '../../kit/pickers/selectNativePlace';
import { regionText, type PostalAddress } from './postalAddress';
import { tellFailure } from '../../services/feedback/tellFailure';

interface PostalAddressRowsProps {
  address: PostalAddress;
  onChange: (changes: PostalAddress) => void;
  /** It is stored with an employee: the texts are shorter, and the number is a plain mobile one. */
  isOwn?: boolean;
}

/** The rows of a form in which somebody tells where post goes. */
export function PostalAddressRows({ address, onChange, isOwn }: PostalAddressRowsProps) {
  const { postProvince, postCity, postDetail, postPhone, postName } = address;
  const choose = () =>
    selectNativePlace(
      postProvince ? [postProvince, ...(postCity ? [postCity] : [])] : undefined,
      true,
      false,
      '省市选择',
    ).then(
      ({ area }) => area.length && onChange({ postProvince: area[0], postCity: area[1] }),
      tellFailure,
    );
  // Whom a parcel reaches may have an extension.
  const Phone = isOwn ? PhoneRow : TextRow;
  return (
    <FormRows>
      <ChooseRow
        label="省市"
        value={regionText(address)}
        placeholder="请选择省市"
        onPress={() => void choose()}
      />
      <TextRow
        label="详细地址"
        placeholder="请输入详细地址"
        value={postDetail}
        maxLength={isOwn ? 100 : undefined}
        onChange={(text) => onChange({ postDetail: text })}
      />
      <Phone
        label="手机号"
        placeholder="请输入手机号"
        accept={plainCode}
        value={postPhone}
        onChange={(text) => onChange({ postPhone: text })}
      />
      <TextRow
        label="收件人姓名"
        placeholder="请输入收件人姓名"
        value={postName}
        maxLength={isOwn ? 20 : undefined}
        onChange={(text) => onChange({ postName: text })}
      />
    </FormRows>
  );
}
