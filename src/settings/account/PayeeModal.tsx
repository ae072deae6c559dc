/*
 * Lets one employee, or everybody, be picked from a sheet of chips. The staff is loaded here, and
 * the choice goes back through finishCallback as a text with its id.
 */
import { useLoad } from '../../kit/loading/useLoad';
import { useRetryAtOpening } from '../../kit/loading/useRetryAtOpening';
import { ChipSheet } from './ChipSheet';
import { queryAllEmployees } from '../../services/staff';
import { EVERYBODY, type Payee } from './ledgerFilter';

interface PayeeModalProps {
  visible: boolean;
  close: () => void;
  payee: Payee;
  finishCallback: (payee: Payee) => void;
}

/** Chooses the employee who took the money. */
export function PayeeModal({ visible, close, payee, finishCallback }: PayeeModalProps) {
  const staff = useLoad(queryAllEmployees, [], { quiet: true, onlyAfterChange: true });
  useRetryAtOpening(visible, staff);
  // Everybody stands first, so there is a chip to choose even while the staff is unread.
  const people = [
    EVERYBODY,
    ...(staff.value ?? []).map(({ id, name }) => ({ text: name ?? '', value: id })),
  ];
  return (
    <ChipSheet
      visible={visible}
      chips={people}
      value={payee.value}
      onChoose={(id) => finishCallback(people.find(({ value }) => value === id)!)}
      close={close}
    />
  );
}
