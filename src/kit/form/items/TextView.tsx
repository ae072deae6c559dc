import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { viewStyle } from '../../../look/viewStyle';
import { FormLabel, formLook } from '../formLook';
import { MultilineBox, type MultilineBoxProps } from './MultilineBox';

export interface TextViewProps extends Omit<MultilineBoxProps, 'placeholderTextColor'> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Drawn under the box. */
  children?: ReactNode;
}

/** A titled area for longer texts, outside of forms. */
export function TextView({ title, titleStyle, style, children, ...box }: TextViewProps) {
  return (
    <View style={[formLook.item, style]}>
      {!!title && (
        <FormLabel text={title} textStyle={[styles.title, titleStyle]} style={formLook.title} />
      )}
      <MultilineBox {...box} hasCounter />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { color: viewStyle.background.black_0_6 },
});
