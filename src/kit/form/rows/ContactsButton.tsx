import { StyleSheet } from 'react-native';
import { glyphs } from '../../../look/glyphs';
import { Icon } from '../../../look/Icon';
import { TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { hostHasPage } from '../../../services/hostPages';
import { appTool } from '../../../services/publicTool/appTool';
import { tellFailure } from '../../../services/tellFailure';
import { phoneNumber } from '../items/inputText';

interface ContactsButtonProps {
  onChoose: (contact: { name?: string; phone: string }) => void;
}

/** At the right of a row: takes somebody from the phone's contacts, where the host shows them. */
export const ContactsButton = ({ onChoose }: ContactsButtonProps) =>
  hostHasPage() && (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="通讯录"
      hitSlop={8}
      onPress={() =>
        appTool
          .selectPhoneByAndroid()
          .then(
            ({ name, phone }) => onChoose({ name, phone: phoneNumber(phone ?? '') }),
            tellFailure,
          )
      }
    >
      <Icon iconCode={glyphs.contact} style={styles.glyph} />
    </TouchableOpacity>
  );

const styles = StyleSheet.create({
  glyph: { marginLeft: 12, fontSize: 22, color: viewStyle.font.color.main },
});
