/*
 * Shows the fields for name, phone and identity document, choosing between ID card and passport by
 * the draft's type. It keeps no state: each input reads from the draft and reports its change to
 * the owner, which merges it and passes the new draft down.
 */
import { settings } from '../../../config/settings';
import { isSame } from '../../../services/values/isSame';
import type { Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { FormRows } from '../../../kit/form/FormPage';
import { ChooseRow, PhoneRow, TextRow } from '../../../kit/form/rows';
import { plainCode } from '../../../kit/form/items/inputText';
import type { EmployeeDraft } from './employeeDraft';

interface IdentityFieldsProps {
  navigation: Navigation;
  draft: EmployeeDraft;
  onChange: (values: EmployeeDraft) => void;
}

/** Who the employee is, by the kind of identity document. */
export function IdentityFields({ navigation, draft, onChange }: IdentityFieldsProps) {
  // Gives an input its value and change handler by field name. A missing value becomes an empty
  // string, which keeps the input controlled.
  const bind = (name: 'name' | 'phone' | 'idcard' | 'passportNum' | 'loginPassword') => ({
    value: draft[name] ?? '',
    // Sends just the edited field, so the owner has to merge it into the draft and not replace the
    // draft with it.
    onChange: (text: string) => onChange({ [name]: text }),
  });
  const chooseCountry = () =>
    pageTool.navigate(navigation, 'SelectCountry', {
      name: draft.passportCountry,
      callback: (passportCountry) => onChange({ passportCountry }),
    });

  // Switching the document type swaps the inputs but clears nothing here, so a number typed for
  // the other document stays in the draft. The password field is offered for a new employee alone,
  // one without an id.
  return (
    <FormRows>
      <TextRow label="姓名" required placeholder="请输入姓名" maxLength={11} {...bind('name')} />
      <PhoneRow label="手机号" required placeholder="请输入手机号" {...bind('phone')} />
      {isSame(draft.createType, 1) ? (
        <TextRow
          label="护照编号"
          placeholder="请输入护照编号"
          accept={plainCode}
          maxLength={100}
          {...bind('passportNum')}
        />
      ) : (
        <TextRow
          label="身份证"
          placeholder="请输入正确的身份证号码"
          accept={plainCode}
          maxLength={19}
          {...bind('idcard')}
        />
      )}
      {isSame(draft.createType, 1) && (
        <ChooseRow
          label="地区选择"
          required
          value={draft.passportCountry}
          onPress={chooseCountry}
        />
      )}
      {!draft.id && (
        <TextRow
          label="登录密码"
          placeholder={settings.initialPasswordHint}
          maxLength={20}
          secureTextEntry
          // Else the phone offers the password of who fills in the form.
          autoComplete="off"
          {...bind('loginPassword')}
        />
      )}
    </FormRows>
  );
}
