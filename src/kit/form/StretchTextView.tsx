import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { FoldLabel, FoldToggle, type ExpansionConfig } from './FoldToggle';

export interface StretchTextViewProps {
  value?: string | null;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  needExpandBtn?: boolean;
  /** Puts the toggle on the text's own line instead of under it. */
  expandBtnOnline?: boolean;
  expansionConfig?: ExpansionConfig;
}

const { main } = viewStyle.font.color;

/** A text of one line that unfolds. */
export function StretchTextView({
  value,
  style,
  textStyle,
  needExpandBtn = true,
  expandBtnOnline = false,
  expansionConfig,
}: StretchTextViewProps) {
  const [isOpen, setOpen] = useState(false);
  const flip = () => setOpen(!isOpen);
  const label = { textColor: main, arrowColor: main, ...expansionConfig, isOpen };
  const isInline = needExpandBtn && expandBtnOnline && isOpen;

  return (
    <View style={[expandBtnOnline && !isOpen && styles.line, style]}>
      <Text numberOfLines={isOpen ? undefined : 1} style={[styles.text, textStyle]}>
        {value}
        {isInline && (
          <>
            <View style={styles.gap} />
            <Text accessibilityRole="button" onPress={flip}>
              <FoldLabel {...label} />
            </Text>
          </>
        )}
      </Text>
      {needExpandBtn && !isInline && (
        <FoldToggle
          {...label}
          style={expandBtnOnline ? styles.beside : styles.below}
          onPress={flip}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: 14, color: viewStyle.font.color.c333 },
  gap: { width: 4, height: 1 },
  beside: { marginLeft: 4 },
  below: { alignSelf: 'flex-end', marginTop: 4 },
});
