import { StyleSheet } from 'react-native';
import { TextRow } from '../../kit/form/rows';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/MessageTips';
import { amountOf, type AmountField } from './amounts';
import type { DraftProps } from './useContractDraft';

interface AmountRowProps extends DraftProps {
  field: AmountField;
  required?: boolean;
}

const LENGTH = 7;

/** A sum of the contract, with a word on what it covers. */
export function AmountRow({ field, required, draft, enter }: AmountRowProps) {
  const { title, unit = '', placeholder, about } = amountOf(field);
  const value = draft[field] ?? '';
  const explain = () =>
    MessageTips.showNormalAlertTips({ title, desc: about, buttons: [{ text: '我知道了' }] });
  return (
    <TextRow
      label={title + unit}
      required={required}
      afterLabel={
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${title}说明`}
          hitSlop={8}
          onPress={explain}
        >
          <Icon iconCode={glyphs.paleInfo} style={styles.info} />
        </TouchableOpacity>
      }
      placeholder={placeholder}
      grows={placeholder.includes('\n')}
      keyboardType="numeric"
      // Android would cut a longer sum that was agreed elsewhere.
      maxLength={Math.max(LENGTH, value.length)}
      value={value}
      onChange={(text) => enter({ [field]: text })}
    />
  );
}

const styles = StyleSheet.create({
  info: { marginLeft: 4, fontSize: 16, color: viewStyle.font.color.c999 },
});
