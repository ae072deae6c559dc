import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface FootButton {
  title: string;
  /** Stands on the button's upper right corner. */
  badge?: string;
  onPress: () => void;
}

/** Narrower phones need the smaller titles. */
const USUAL_WIDTH = 360;

/** What can be done with the page above. */
export function PageFoot({ buttons }: { buttons: FootButton[] }) {
  const { width } = useWindowDimensions();
  const size = width < USUAL_WIDTH ? 'foot' : 'form';
  return (
    <View style={styles.bar}>
      {buttons.map(({ title, badge, onPress }) => (
        <View key={title} style={styles.place}>
          <Button size={size} title={title} style={styles.button} onPress={onPress} />
          {!!badge && (
            <View style={styles.badge} pointerEvents="none">
              <Text style={styles.badgeText}>{badge}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const { background, bottomSafeHeight, grey, colours, text } = viewStyle;
const EDGE = 16;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 10,
    padding: EDGE,
    paddingBottom: EDGE + bottomSafeHeight,
    borderTopWidth: 1,
    borderTopColor: grey.line,
    backgroundColor: background.white,
  },
  place: { flex: 1 },
  button: { paddingHorizontal: 0 },
  badge: {
    position: 'absolute',
    top: -8,
    right: 0,
    paddingHorizontal: 6,
    borderRadius: 9,
    backgroundColor: colours.countBadge,
  },
  badgeText: { ...text.tag, color: viewStyle.font.color.white },
});
