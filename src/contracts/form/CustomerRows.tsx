import { Keyboard } from 'react-native';
import { FormRows } from '../../kit/form/FormPage';
import { PhoneRow, TextRow } from '../../kit/form/rows';
import type { Hold } from '../../kit/form/useFilling';
import { useLookedUp } from '../../kit/form/useLookedUp';
import { queryCustomerByPhone } from '../api';
import type { KnownCustomer } from '../records';
import { onlyServiceOf, type ContractDraft } from './contractDraft';
import type { DraftProps } from './useContractForm';

interface CustomerRowsProps extends DraftProps {
  required: boolean;
  editable: boolean;
  /** Whether the phone number tells who the customer is. */
  looksUp: boolean;
  /** A save waits for the look-up. */
  hold: Hold;
}

/** What a known customer brings. One without a name leaves a typed one alone. */
const fieldsOf = (customer: KnownCustomer | null): Partial<ContractDraft> => ({
  ...(customer?.name && { customerName: customer.name }),
  customerIdcard: customer?.idcard ?? '',
  idcardName: customer?.name ?? '',
  ...onlyServiceOf(customer?.productDictionaryList),
});

/** With whom the contract is made, or for whom the worker works. */
export function CustomerRows(props: CustomerRowsProps) {
  const { draft, enter, required, editable, looksUp, hold } = props;
  const { turnTo, take } = useLookedUp(draft, enter);
  function enterPhone(customerPhone: string) {
    enter({ customerPhone });
    // Also one that is typed after the code of the country passes the length of a number.
    if (!looksUp || turnTo(customerPhone) || !/^[01]\d{10}$/.test(customerPhone)) return;
    // Once the row knows this text: a browser tells at once that its field was left.
    setTimeout(Keyboard.dismiss);
    void hold(
      queryCustomerByPhone(customerPhone).then(
        (customer) => take(customerPhone, fieldsOf(customer)),
        () => take(customerPhone),
      ),
      true,
    );
  }

  return (
    <FormRows>
      <PhoneRow
        label="客户手机"
        required={required}
        editable={editable}
        placeholder="请输入手机号"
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
        onChange={(customerName) => enter({ customerName })}
      />
    </FormRows>
  );
}
