/*
 * Puts the shared receipt form on a screen of its own: route params go into useReceiptForm, and
 * the title, rows and buttons it returns go to the header and FormPage.
 */
import { useLayoutEffect } from 'react';
import { ReceiptAddOperation } from '../../shared/books/receiptOperations';
import { useReceiptForm } from '../../shared/books/useReceiptForm';
import { FormPage } from '../../kit/form/FormPage';
import { useAskToLeave } from '../../kit/leaving/useAskToLeave';
import { isSame } from '../../services/values/isSame';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation/navigation';
import { A_LEAD } from '../../shared/books/books';

/** Books money received from a lead's customer or paid to him. */
export function ClueManageReceiptAdd({ navigation, route }: ScreenProps<'ClueManageReceiptAdd'>) {
  const { operationType, clueId, customerCode, clueDetailsCallBack } = route.params;
  const { in_clue, out_clue } = ReceiptAddOperation;
  // An operationType that isSame does not match with in_clue is booked as out_clue; there is no
  // third case.
  const { title, rows, buttons, typed } = useReceiptForm({
    operationType: isSame(operationType, in_clue) ? in_clue : out_clue,
    bizType: A_LEAD,
    bizNo: clueId,
    userId: customerCode,
    onOk() {
      leaveWhenShown(navigation);
      clueDetailsCallBack?.();
    },
    // back is declared further down because it needs typed from this very hook. The arrow reads it
    // only when called, by which time it is assigned.
    onCancel: () => back(),
  });
  const back = useAskToLeave(navigation, typed);
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return <FormPage footer={buttons}>{rows}</FormPage>;
}
