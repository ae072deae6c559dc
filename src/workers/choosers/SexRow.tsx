import { StyleSheet, View } from 'react-native';
import { formLook } from '../../kit/form/formLook';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import type { Option } from '../filterRecords';

interface SexRowProps {
  options: readonly Option[];
  chosen?: Option;
  onChoose: (sex: Option) => void;
}

/** The form row in which one sex is chosen. */
export const SexRow = ({ options, chosen, onChoose }: SexRowProps) => (
  <View style={[formLook.row, styles.sexes]}>
    <Text style={[viewStyle.text.label, styles.label]}>性别</Text>
    {options.map((sex) => {
      const isChosen = sex.text === chosen?.text;
      return (
        <TouchableOpacity
          key={sex.text}
          accessibilityRole="radio"
          accessibilityState={{ checked: isChosen }}
          style={styles.sex}
          onPress={() => onChoose(sex)}
        >
          <Icon
            iconCode={isChosen ? glyphs.tickedCircle : glyphs.circle}
            style={[styles.mark, { color: isChosen ? viewStyle.font.color.main : '#999999' }]}
          />
          <Text style={styles.sexText}>{sex.text}</Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  sexes: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  sex: { marginLeft: 24, height: 44, flexDirection: 'row', alignItems: 'center' },
  mark: { marginRight: 6, fontSize: 18 },
  sexText: { fontSize: 15, color: '#333333' },
});
