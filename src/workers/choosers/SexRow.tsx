import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { formLook } from '../../kit/form/formLook';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { Option } from '../../shared/worker/filterRecords';

interface SexRowProps {
  options: readonly Option[];
  chosen?: Option;
  onChoose: (sex: Option) => void;
  /** Marks the choice with a dot in place of a tick. */
  isDotted?: boolean;
}

/** The form row in which one sex is chosen. */
export const SexRow = ({ options, chosen, onChoose, isDotted = false }: SexRowProps) => (
  <View style={[formLook.row, !isDotted && styles.lower]}>
    <Text style={[viewStyle.text.label, styles.label]}>性别</Text>
    {options.map((sex, index) => {
      const isChosen = sex.text === chosen?.text;
      return (
        <TouchableOpacity
          key={index}
          accessibilityRole="radio"
          accessibilityState={{ checked: isChosen }}
          style={styles.sex}
          onPress={() => onChoose(sex)}
        >
          {isDotted ? (
            <View style={[styles.circle, isChosen && styles.chosenCircle]}>
              {isChosen && <View style={styles.dot} />}
            </View>
          ) : (
            <ChoiceMark isOn={isChosen} size={18} />
          )}
          <Text style={viewStyle.text.body}>{sex.text}</Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const { space, grey, height, font } = viewStyle;

const styles = StyleSheet.create({
  lower: { height: 52 },
  label: { flex: 1 },
  sex: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: height.bar,
    marginLeft: space.wide,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey.hint,
  },
  chosenCircle: { borderColor: font.color.main },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: font.color.main },
});
