import { StyleSheet } from 'react-native';
import { SumRow } from '../../kit/form/rows';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { amountOf, type AmountField } from './amounts';
import type { DraftProps } from './useContractForm';

interface AmountRowProps extends DraftProps {
  field: AmountField;
  required?: boolean;
}

/** A sum of the contract, with a word on what it covers. */
export function AmountRow({ field, required, draft, enter }: AmountRowProps) {
  const { title, unit = '', placeholder, about } = amountOf(field);
  const explain = () =>
    MessageTips.showNormalAlertTips({ title, desc: about, buttons: [{ text: '我知道了' }] });
  return (
    <SumRow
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
      maxLength={7}
      value={draft[field]}
      onChange={(text) => enter({ [field]: text })}
    />
  );
}

const styles = StyleSheet.create({
  info: { marginLeft: 4, fontSize: 16, color: viewStyle.font.color.c999 },
});
