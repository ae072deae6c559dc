import { ChooseRow } from '../../kit/form/rows';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { PayAccount } from './books';

export const chooseAccount = (
  navigation: Navigation,
  chosen: PayAccount | undefined,
  onChoose: (account: PayAccount) => void,
) =>
  pageTool.navigate(navigation, 'SelectPayType', {
    selectedValue: chosen,
    onSelectPayType: onChoose,
  });

interface AccountRowProps {
  navigation: Navigation;
  label: string;
  required?: boolean;
  placeholder?: string;
  value?: PayAccount;
  /** Without it the account is settled. */
  onChange?: (account: PayAccount) => void;
}

/** A row for the account through which money goes, chosen on a page of its own. */
export const AccountRow = ({ navigation, value, onChange, ...row }: AccountRowProps) => (
  <ChooseRow
    {...row}
    value={value?.payTypeName}
    onPress={onChange && (() => chooseAccount(navigation, value, onChange))}
  />
);
