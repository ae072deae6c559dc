import { StyleSheet } from 'react-native';
import { glyphs } from '../../../look/glyphs';
import { Icon } from '../../../look/Icon';
import { TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { hostHasPage } from '../../../services/nativeAPI/hostPages';
import { appTool } from '../../../services/publicTool/appTool';
import { tellFailure } from '../../../services/feedback/tellFailure';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { phoneLength, phoneNumber } from '../items/inputText';

interface Contact {
  name?: string;
  phone: string;
}

interface ContactsButtonProps {
  /** As of the row that gets the number. */
  takesLandline?: boolean;
  onChoose: (contact: Contact) => void;
}

/** Contacts also hold what is dialled after the number, which is none of its digits. */
function contactOf({ name, phone = '' }: Partial<Contact>, takesLandline?: boolean): Contact {
  const [line = '', ...extension] = phone.split(/[转,，;；#]/);
  const number = phoneNumber(line);
  const isPhone = !!number && number.length <= phoneLength(number, takesLandline);
  if (phone && !isPhone) MessageTips.showTips(`“${phone}”不能用作电话，请手动填写`);
  else if (extension.length) MessageTips.showTips('分机号没有填入，请核对电话');
  return { name, phone: isPhone ? number : '' };
}

/** At the right of a row: takes somebody from the phone's contacts, where the host shows them. */
export const ContactsButton = ({ takesLandline, onChoose }: ContactsButtonProps) =>
  hostHasPage() && (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="通讯录"
      hitSlop={8}
      onPress={() =>
        appTool
          .selectPhoneByAndroid()
          .then((chosen) => onChoose(contactOf(chosen, takesLandline)), tellFailure)
      }
    >
      <Icon iconCode={glyphs.contact} style={styles.glyph} />
    </TouchableOpacity>
  );

const styles = StyleSheet.create({
  glyph: { marginLeft: 12, fontSize: 22, color: viewStyle.font.color.main },
});
