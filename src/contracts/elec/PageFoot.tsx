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

/** On phones below the usual width longer titles take room from the others, and narrow ones need smaller ones. */
const USUAL_WIDTH = 390;
const NARROW = 360;
const USUAL_LENGTH = 6;

/** What can be done with the page above. */
export function PageFoot({ buttons }: { buttons: FootButton[] }) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.bar}>
      {buttons.map(({ title, badge, onPress }) => (
        <View
          key={title}
          style={[
            styles.place,
            width < USUAL_WIDTH && { flexGrow: Math.max(title.length, USUAL_LENGTH) },
          ]}
        >
          <Button
            size={width < NARROW ? 'foot' : 'form'}
            title={title}
            style={styles.button}
            onPress={onPress}
          />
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
