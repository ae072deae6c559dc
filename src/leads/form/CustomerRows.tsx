/*
 * Edits the customer's name, phone and place directly in the lead's draft, through `enter`. Name
 * and phone may also come from the contacts of the phone, by way of `useLookedUp`. The street row
 * waits for a province, so the detailed address can't be entered before a place was chosen.
 */
import { FormRows } from '../../kit/form/FormPage';
import { fitted } from '../../kit/form/items/TextBox';
import { useLookedUp } from '../../kit/form/useLookedUp';
import { ContactsButton, PhoneRow, PlaceRow, TextRow } from '../../kit/form/rows';
import type { Navigation } from '../../services/navigation/navigation';
import { StreetRow } from '../../shared/address/StreetRow';
import { NAME_LENGTH, placeOf, type ClueDraft } from './clueDraft';

interface CustomerRowsProps {
  clue: ClueDraft;
  enter: (fields: Partial<ClueDraft>) => void;
  navigation: Navigation;
}

/** Who the customer is, and where the work takes place. */
export function CustomerRows({ clue, enter, navigation }: CustomerRowsProps) {
  const { turnTo, take } = useLookedUp(clue, enter);
  // Only what the contact has is taken over: one without a name changes the phone and leaves a
  // typed name alone. Blanks are trimmed before the name is fitted to its length, so they don't
  // use up any of the 15 characters. `turnTo` announces the contact before `take` delivers fields
  // for it.
  function takeContact(contact: { name?: string; phone: string }) {
    const { name, phone } = contact;
    turnTo(contact);
    take(contact, {
      ...(name && { customerName: fitted(name.trim(), '', NAME_LENGTH, '姓名') }),
      ...(phone && { customerPhone: phone }),
    });
  }
  return (
    <FormRows>
      <TextRow
        label="姓名"
        required
        placeholder="请输入姓名"
        maxLength={NAME_LENGTH}
        value={clue.customerName}
        onChange={(customerName) => enter({ customerName })}
        right={<ContactsButton takesLandline onChoose={takeContact} />}
      />
      <PhoneRow
        takesLandline
        label="电话"
        required
        placeholder="请输入电话"
        value={clue.customerPhone}
        onChange={(customerPhone) => enter({ customerPhone })}
      />
      <PlaceRow
        label="省市区"
        navigation={navigation}
        value={clue}
        onChange={(place) => enter(placeOf(place))}
      />
      {!!clue.province && (
        <StreetRow
          label="详细地址"
          placeholder="例：1号楼一单元101室"
          value={clue}
          onChange={enter}
        />
      )}
    </FormRows>
  );
}
