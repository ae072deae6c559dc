import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text, TouchableOpacity } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';

interface CardProps {
  /** The whole card is a button then. */
  onPress?: () => void;
  /** It holds buttons itself, which a button must not. */
  hasButtons?: boolean;
  /** One card may go over several rows of a list: whether this part has one above it, and one below. */
  isContinued?: boolean;
  continues?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** White and rounded on the grey page, below the one before it. */
export function Card({ onPress, hasButtons, isContinued, continues, style, children }: CardProps) {
  const look = [
    styles.card,
    isContinued && styles.isContinued,
    continues && styles.continues,
    style,
  ];
  return onPress ? (
    <TouchableOpacity
      accessibilityRole={hasButtons ? undefined : 'button'}
      style={look}
      onPress={onPress}
    >
      {children}
    </TouchableOpacity>
  ) : (
    <View style={look}>{children}</View>
  );
}

interface CardTitleProps {
  text?: ReactNode;
  /** Where a longer text must stand whole. */
  lines?: number;
  /** At the right end: a tag, a date, a link. */
  children?: ReactNode;
}

/** The first line of a card: what or whom it is about. */
export const CardTitle = ({ text, lines = 1, children }: CardTitleProps) => (
  <View style={styles.title}>
    <Text numberOfLines={lines} style={[viewStyle.text.title, styles.text]}>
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
  isContinued: { marginTop: 0, paddingTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  continues: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: gap, marginBottom: gap },
  text: { flex: 1 },
});
