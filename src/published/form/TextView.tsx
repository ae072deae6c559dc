/*
 * Shows a titled text area that reports to its owner directly and registers with no form. Typed
 * text passes through `useCutText`, which applies `maxLength`, before it reaches `onTextChange`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { NotesRow } from '../../kit/form/rows/NotesRow';
import type { MultilineBoxProps } from '../../kit/form/items/MultilineBox';
import { useCutText } from './useCutText';

/**
 * The placeholder colour is left out because the component sets it itself, after spreading the
 * box's props.
 */
export interface TextViewProps extends Omit<MultilineBoxProps, 'placeholderTextColor'> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Drawn under the box. */
  children?: ReactNode;
}

/** `NotesRow` outside of forms. */
export function TextView({
  title,
  titleStyle,
  style,
  onTextChange,
  inputViewStyle,
  valueStyle,
  ...box
}: TextViewProps) {
  // Takes the current value too, so a text that arrives too long is also reported back cut,
  // without any typing.
  const change = useCutText(box.value, box.maxLength, onTextChange);
  return (
    <NotesRow
      {...box}
      label={title}
      onChange={change}
      placeholderTextColor={viewStyle.font.color.cccc}
      looks={{
        row: style,
        label: [{ color: viewStyle.background.black_0_6 }, titleStyle],
        box: inputViewStyle,
        value: valueStyle,
      }}
    />
  );
}
