/*
 * Edits six fields of the company's data and saves them through saveBusinessInfo. The form starts
 * from the stored data once loaded, and until then from what the route brought along, or from
 * nothing. One table of rows feeds both the inputs and the labels that useForm receives, so the
 * wording of a field is kept in one place.
 */
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { phoneNumber, plainCode } from '../../../kit/form/items/inputText';
import { TextRow } from '../../../kit/form/rows';
import type { TextRowProps } from '../../../kit/form/rows/TextRow';
import { useForm } from '../../../kit/form/useForm';
import { useLoad } from '../../../kit/loading/useLoad';
import { goBack, type ScreenProps } from '../../../services/navigation/navigation';
import { queryBusinessInfo, saveBusinessInfo, type CompanyData } from '../api';
import { FormHeading } from './FormHeading';

/**
 * Each entry holds the label, the field and, where needed, extra props for the input. A new field
 * must also be added to the values picked out in the component, or it gets no start value.
 */
const rows: [label: string, field: keyof CompanyData, box?: Partial<TextRowProps>][] = [
  ['公司名称', 'companyName'],
  ['信用代码', 'creditCode', { accept: plainCode }],
  ['法人姓名', 'legalName'],
  ['法人身份证号', 'legalIdcard', { accept: plainCode }],
  ['法人手机号', 'phone', { accept: phoneNumber, maxLength: 11, keyboardType: 'phone-pad' }],
  ['邮箱', 'email', { keyboardType: 'email-address' }],
];

/**
 * Turns the table round into labels by field, such as companyName to "公司名称".
 */
const labels = Object.fromEntries(rows.map(([label, field]) => [field, label]));

/** The data of the company with which it will be registered. */
export function ModifyBusiness({ navigation, route }: ScreenProps<'ModifyBusiness'>) {
  const stored = useLoad(queryBusinessInfo, [], { quiet: true });
  // The first source that exists is taken whole, not mixed field by field: a stored record without
  // an email leaves it empty even if the route has one. Picking the six names keeps other fields
  // out of the form.
  const { companyName, creditCode, legalName, legalIdcard, phone, email } =
    stored.value ?? route.params.businessInfo ?? {};
  const { values, enter, submit } = useForm(navigation, {
    start: { companyName, creditCode, legalName, legalIdcard, phone, email },
    record: stored,
    labels,
    send: saveBusinessInfo,
    done: '保存成功',
    pause: 0,
  });
  // box is spread after the placeholder but before value and onChange, so an entry may replace the
  // placeholder yet cannot cut a row off from the form.
  return (
    <FormPage
      footer={
        <PublicPageBtn
          needWhiteBg
          btnConfig={[
            { text: '取消', click: () => goBack(navigation) },
            { text: '保存', click: submit },
          ]}
        />
      }
    >
      <FormHeading text="以下信息请如实填写" />
      <FormRows>
        {rows.map(([label, field, box]) => (
          <TextRow
            key={field}
            label={label}
            placeholder="请输入"
            {...box}
            value={values[field]}
            onChange={(text) => enter({ [field]: text })}
          />
        ))}
      </FormRows>
    </FormPage>
  );
}
