/*
 * Lays out a label on the left and a counter on the right, and hands every prop that is not about
 * the row or its label on to the counter.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { FormLabel, formLook } from '../kit/form/formLook';
import { viewStyle } from '../look/viewStyle';
import {
  InlineAddSubtractChooseBtn,
  type InlineAddSubtractChooseBtnProps,
} from '../kit/buttons/InlineAddSubtractChooseBtn';

export interface AddSubtractChooseBtnProps extends InlineAddSubtractChooseBtnProps {
  title?: string;
  /**
   * Puts " *" behind the title as a mark; it checks nothing.
   */
  require?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A form row with a counter. */
export function AddSubtractChooseBtn({
  title,
  require,
  style,
  titleStyle,
  ...counter
}: AddSubtractChooseBtnProps) {
  // The title also serves as the counter's `label`. The other props are spread after it, so a
  // `label` among them would win.
  return (
    <View style={[formLook.row, style]}>
      <FormLabel
        text={title}
        textStyle={[styles.title, titleStyle]}
        mark={require && ' *'}
        style={styles.left}
      />
      <InlineAddSubtractChooseBtn label={title} {...counter} />
    </View>
  );
}

const styles = StyleSheet.create({
  left: { flex: 1, marginRight: 12 },
  title: { color: viewStyle.background.black_0_6 },
});
