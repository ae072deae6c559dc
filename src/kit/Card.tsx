import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity } from './primitives';
import { viewStyle } from './theme/viewStyle';

interface CardProps {
  /** The whole card is a button then. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** White and rounded on the grey page, below the one before it. */
export const Card = ({ onPress, style, children }: CardProps) =>
  onPress ? (
    <TouchableOpacity accessibilityRole="button" style={[styles.card, style]} onPress={onPress}>
      {children}
    </TouchableOpacity>
  ) : (
    <View style={[styles.card, style]}>{children}</View>
  );

interface CardTitleProps {
  text?: string | null;
  /** At the right end: a tag, a date, a link. */
  children?: ReactNode;
}

/** The first line of a card: what or whom it is about. */
export const CardTitle = ({ text, children }: CardTitleProps) => (
  <View style={styles.title}>
    <Text numberOfLines={1} style={[viewStyle.text.title, styles.text]}>
      {text}
    </Text>
    {children}
  </View>
);

const { card, edge, gap } = viewStyle.space;

const styles = StyleSheet.create({
  card: {
    marginTop: card,
    marginHorizontal: edge,
    padding: edge,
    borderRadius: viewStyle.radius.card,
    backgroundColor: viewStyle.background.white,
  },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: gap, marginBottom: gap },
  text: { flex: 1 },
});
