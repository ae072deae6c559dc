import { Keyboard } from 'react-native';
import { FormRows } from '../../kit/form/FormPage';
import { phoneNumber } from '../../kit/form/items/inputText';
import { TextRow } from '../../kit/form/rows';
import { useLatest } from '../../kit/form/useLatest';
import { useNewest } from '../../kit/useNewest';
import { queryCustomerByPhone } from '../api';
import type { KnownCustomer } from '../records';
import { onlyServiceOf } from './contractDraft';
import type { DraftProps } from './useContractForm';

interface CustomerRowsProps extends DraftProps {
  required: boolean;
  editable: boolean;
  /** Whether the phone number tells who the customer is. */
  looksUp: boolean;
}

const PHONE_LENGTH = 11;

/** With whom the contract is made, or for whom the worker works. */
export function CustomerRows(props: CustomerRowsProps) {
  const { draft, enter, required, editable, looksUp } = props;
  const newest = useNewest();

  const take = useLatest((customer: KnownCustomer | null) => {
    Keyboard.dismiss();
    enter({
      // An unknown number leaves a typed name alone.
      customerName: customer?.name || (draft.isNameFound ? '' : draft.customerName),
      isNameFound: !!customer?.name || draft.isNameFound,
      customerIdcard: customer?.idcard ?? '',
      ...(!draft.isAgreed && onlyServiceOf(customer?.productDictionaryList)),
    });
  });
  function enterPhone(customerPhone: string) {
    // The card belongs to the former number.
    enter({ customerPhone, customerIdcard: '', isAgreed: false });
    const isAsked = looksUp && customerPhone.length === PHONE_LENGTH;
    const asked = isAsked ? queryCustomerByPhone(customerPhone) : Promise.resolve(undefined);
    newest(asked).then(
      (customer) => customer !== undefined && take(customer),
      () => {},
    );
  }

  return (
    <FormRows>
      <TextRow
        label="客户手机"
        required={required}
        editable={editable}
        placeholder="请输入手机号"
        keyboardType="phone-pad"
        maxLength={PHONE_LENGTH}
        accept={phoneNumber}
        value={draft.customerPhone}
        onChange={enterPhone}
      />
      <TextRow
        label="客户姓名"
        required={required}
        editable={editable}
        placeholder="请输入客户姓名"
        maxLength={20}
        value={draft.customerName}
        onChange={(customerName) => enter({ customerName, isNameFound: false })}
      />
    </FormRows>
  );
}
