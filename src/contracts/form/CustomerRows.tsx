import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { FormRows } from '../../kit/form/FormPage';
import { PhoneRow, TextRow } from '../../kit/form/rows';
import type { Hold } from '../../kit/form/useFilling';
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

const PHONE_LENGTH = 11;

/** With whom the contract is made, or for whom the worker works. */
export function CustomerRows(props: CustomerRowsProps) {
  const { draft, enter, required, editable, looksUp, hold } = props;

  /** The number whose customer was looked up. */
  const asked = useRef('');
  const take = (customer: KnownCustomer | null, asked: Partial<ContractDraft>) =>
    enter(({ customerPhone, customerName = '', isNameFound, isAgreed }) => {
      if (customerPhone !== asked.customerPhone) return {};
      return {
        // A name typed since stays, and an unknown number leaves any typed name alone.
        ...(customerName === asked.customerName && {
          customerName: customer?.name || (isNameFound ? '' : customerName),
          isNameFound: !!customer?.name || isNameFound,
        }),
        customerIdcard: customer?.idcard ?? '',
        ...(!isAgreed && onlyServiceOf(customer?.productDictionaryList)),
      };
    });
  function enterPhone(customerPhone: string) {
    // A sign too many, which the row refuses, makes nobody else of him once it is gone.
    const isKnown = customerPhone === asked.current;
    if (!looksUp || isKnown || customerPhone.length > PHONE_LENGTH) return enter({ customerPhone });
    asked.current = '';
    // The card belongs to the former number.
    enter({ customerPhone, customerIdcard: '', isAgreed: false });
    // Also one that is typed after the code of the country passes this length.
    if (!/^[01]\d{10}$/.test(customerPhone)) return;
    asked.current = customerPhone;
    // Once the row knows this text: a browser tells at once that its field was left.
    setTimeout(Keyboard.dismiss);
    void hold(
      queryCustomerByPhone(customerPhone).then(
        (customer) => take(customer, { customerPhone, customerName: draft.customerName }),
        () => {},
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
        onChange={(customerName) => enter({ customerName, isNameFound: false })}
      />
    </FormRows>
  );
}
