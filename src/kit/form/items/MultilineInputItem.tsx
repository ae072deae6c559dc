/*
 * Frames a MultilineBox as a form item, with an optional title above it and an optional note
 * below. The props taken out by name serve the frame, and all that is left in `box` goes on to the
 * input. The component keeps no text itself: `box.value` feeds both the form and the input, so a
 * change shows once the owner passes a new value.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useFormItem, type FormItemProps } from '../formItem';
import { FormLabel, formLook, INSET } from '../formLook';
import { NotEditableMask } from '../NotEditableMask';
import { MultilineBox, type MultilineBoxProps } from './MultilineBox';

/**
 * `editable` is left out of the box's props, so the one of FormItemProps counts. It goes to
 * NotEditableMask and is not handed to MultilineBox.
 */
export interface MultilineInputItemProps
  extends FormItemProps, Omit<MultilineBoxProps, 'editable'> {
  /**
   * An empty title counts as none, and no label is drawn.
   */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Shows how many characters are typed, of how many. */
  needTextLengthStatistics?: boolean;
  /** A note in a grey band under the item. */
  notesStr?: string;
  notesStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A titled form item for longer texts. */
export function MultilineInputItem({
  title,
  titleStyle,
  needTextLengthStatistics = true,
  notesStr,
  notesStyle,
  style,
  require,
  editable,
  getFormRef,
  property: _property,
  placeholderTextColor = viewStyle.font.color.c999,
  ...box
}: MultilineInputItemProps) {
  // A missing or null value reaches the form as an empty string.
  useFormItem(getFormRef, box.value ?? '');
  return (
    <>
      <View style={[formLook.item, style]}>
        {!!title && (
          <FormLabel
            text={title}
            textStyle={titleStyle}
            mark={require && '*'}
            style={formLook.title}
          />
        )}
        <MultilineBox
          {...box}
          placeholderTextColor={placeholderTextColor}
          hasCounter={needTextLengthStatistics}
        />
        <NotEditableMask editable={editable} />
      </View>
      {!!notesStr && <Text style={[styles.notes, notesStyle]}>{notesStr}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  notes: {
    paddingHorizontal: INSET,
    paddingVertical: 8,
    fontSize: 12,
    lineHeight: 18,
    color: viewStyle.background.black_0_6,
    backgroundColor: viewStyle.place.panel,
  },
});
