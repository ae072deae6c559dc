import { useState } from 'react';
import type { KeyboardTypeOptions } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { TextRow } from '../../../kit/form/rows';
import { useAskToLeave } from '../../../kit/useAskToLeave';
import { MessageTips } from '../../../services/MessageTips';
import { goBack, goBackIfShown, type ScreenProps } from '../../../services/navigation';
import { useSend } from '../../../kit/useSend';
import { saveBusinessInfo, type CompanyData } from '../api';
import { FormHeading } from './FormHeading';

const rows: [label: string, field: keyof CompanyData, keyboard?: KeyboardTypeOptions][] = [
  ['公司名称', 'companyName'],
  ['信用代码', 'creditCode'],
  ['法人姓名', 'legalName'],
  ['法人身份证号', 'legalIdcard'],
  ['法人手机号', 'phone', 'phone-pad'],
  ['邮箱', 'email', 'email-address'],
];

/** The data of the company with which it will be registered. */
export function ModifyBusiness({ navigation, route }: ScreenProps<'ModifyBusiness'>) {
  const [company, setCompany] = useState<CompanyData>(() => {
    const { companyName, creditCode, legalName, legalIdcard, phone, email } =
      route.params.businessInfo ?? {};
    return { companyName, creditCode, legalName, legalIdcard, phone, email };
  });
  useAskToLeave(navigation, company);
  const { send: save } = useSend(
    () => saveBusinessInfo(company),
    {},
    () => {
      goBackIfShown(navigation);
      MessageTips.showTips('保存成功');
    },
  );
  return (
    <FormPage
      footer={
        <PublicPageBtn
          needWhiteBg
          btnConfig={[
            { text: '取消', click: () => goBack(navigation) },
            { text: '保存', click: () => void save() },
          ]}
        />
      }
    >
      <FormHeading text="以下信息请如实填写" />
      <FormRows>
        {rows.map(([label, field, keyboardType]) => (
          <TextRow
            key={field}
            label={label}
            placeholder="请输入"
            keyboardType={keyboardType}
            value={company[field]}
            onChange={(text) => setCompany({ ...company, [field]: text })}
          />
        ))}
      </FormRows>
    </FormPage>
  );
}
