import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';

interface MinistryStepProps {
  number: number;
  name: string;
  isActive?: boolean;
  isDone?: boolean;
  /** Opens what the step has brought. */
  onLook?: () => void;
  /** What is to be done. */
  action: string;
  onPress: () => void;
  /** In place of the action. */
  children?: ReactNode;
}

/** One of the steps by which a company comes to the ministry's platform. */
export function MinistryStep({
  number,
  name,
  isActive = true,
  isDone = false,
  onLook,
  action,
  onPress,
  children,
}: MinistryStepProps) {
  return (
    <View style={styles.step}>
      <View style={[styles.circle, isActive && styles.activeCircle]}>
        <Text style={styles.number}>{number}</Text>
      </View>
      <View style={[styles.box, isActive && styles.activeBox]}>
        <Text style={[styles.name, isActive && styles.activeName]}>{name}</Text>
        {onLook && (
          <TouchableOpacity accessibilityRole="link" hitSlop={12} onPress={onLook}>
            <Text style={styles.look}>查看</Text>
          </TouchableOpacity>
        )}
        <View style={styles.end}>
          {children ||
            (isDone ? (
              <Icon accessibilityLabel="已完成" iconCode={glyphs.done} style={styles.done} />
            ) : (
              <Button
                title={action}
                disabled={!isActive}
                color={colours.onYellow}
                style={styles.action}
                onPress={onPress}
              />
            ))}
        </View>
      </View>
    </View>
  );
}

const { text, space, radius, font, colours, background } = viewStyle;
const CIRCLE = 24;

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: background.E5E5E5,
  },
  activeCircle: { backgroundColor: colours.paused },
  number: { ...text.body, fontWeight: 'bold', color: font.color.white },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    minHeight: 64,
    paddingHorizontal: space.edge,
    borderWidth: 1,
    borderRadius: radius.card,
    borderColor: background.E5E5E5,
    backgroundColor: background.white,
  },
  activeBox: { borderColor: colours.paused },
  name: { ...text.title, color: font.color.cccc },
  activeName: { color: colours.onYellow },
  look: { ...text.body, color: font.color.main },
  end: { flex: 1, alignItems: 'flex-end' },
  done: { fontSize: 24, color: colours.paused },
  action: { backgroundColor: colours.paused },
});
