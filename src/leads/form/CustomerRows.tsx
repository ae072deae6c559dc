import { Platform, StyleSheet } from 'react-native';
import { FormRows } from '../../kit/form/FormPage';
import { phoneNumber } from '../../kit/form/items/inputText';
import { PhoneRow, PlaceRow, TextRow } from '../../kit/form/rows';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { firstSigns } from '../../services/signs';
import { tellWhyNone } from '../../services/tellWhyNone';
import { NAME_LENGTH, placeOf, type ClueDraft } from './clueDraft';

interface CustomerRowsProps {
  clue: ClueDraft;
  enter: (fields: Partial<ClueDraft>) => void;
  navigation: Navigation;
}

/** Who the customer is, and where the work takes place. */
export function CustomerRows({ clue, enter, navigation }: CustomerRowsProps) {
  const chooseContact = () =>
    appTool.selectPhoneByAndroid().then(
      ({ name, phone }) =>
        enter({
          ...(name && { customerName: firstSigns(name, NAME_LENGTH) }),
          ...(phone && { customerPhone: phoneNumber(phone) }),
        }),
      tellWhyNone,
    );

  return (
    <FormRows>
      <TextRow
        label="姓名"
        required
        placeholder="请输入姓名"
        maxLength={NAME_LENGTH}
        value={clue.customerName}
        onChange={(customerName) => enter({ customerName })}
        right={
          Platform.OS === 'android' && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="通讯录"
              hitSlop={8}
              onPress={chooseContact}
            >
              <Icon iconCode={glyphs.contact} style={styles.contacts} />
            </TouchableOpacity>
          )
        }
      />
      <PhoneRow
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
        <TextRow
          label="详细地址"
          grows
          placeholder="例：1号楼一单元101室"
          value={clue.address}
          onChange={(address) => enter({ address })}
        />
      )}
    </FormRows>
  );
}

const styles = StyleSheet.create({
  contacts: { marginLeft: 12, fontSize: 22, color: viewStyle.font.color.main },
});
