import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface LabelChipProps<Value> {
  text: string;
  /** Of the frame and the text. */
  color?: string | null;
  /** What the badge in the corner does; without it there is none. */
  action?: 'add' | 'remove';
  /** Told what the chip stands for, so that one function serves all chips. */
  onAct: (value: Value) => void;
  value: Value;
  /** A tap beside the badge counts too. */
  isButton?: boolean;
  /** Deletes the label itself, which the next tap could not undo. */
  isFinal?: boolean;
}

const badges = {
  add: { iconCode: glyphs.smallPlus, verb: '添加' },
  remove: { iconCode: glyphs.close, verb: '删除' },
};

function Chip<Value>({ text, color, action, isButton, ...props }: LabelChipProps<Value>) {
  const { onAct, value, isFinal } = props;
  const press = { isFinal, onPress: () => onAct(value) };
  const tint = color || viewStyle.font.color.c666;
  const badge = action && badges[action];
  const chip = (
    <Text numberOfLines={1} style={[styles.chip, { color: tint, borderColor: tint }]}>
      {text}
    </Text>
  );
  return (
    <View style={styles.place}>
      {badge && isButton ? <TouchableOpacity {...press}>{chip}</TouchableOpacity> : chip}
      {badge && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${badge.verb}${text}`}
          // Where the whole chip takes taps, the badge leaves the chips around it theirs.
          hitSlop={isButton ? undefined : 12}
          style={styles.badge}
          {...press}
        >
          <Icon iconCode={badge.iconCode} style={styles.glyph} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/** A label, which its badge adds or takes away. Drawn again only when it changes itself. */
export const LabelChip = memo(Chip) as typeof Chip;

/** Ends a row of labels and asks for another. */
export const AddLabelChip = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.place} onPress={onPress}>
    <Text style={[styles.chip, styles.adding]}>+ 添加标签</Text>
  </TouchableOpacity>
);

const { radius, grey, font, space } = viewStyle;
const BADGE = 16;

const styles = StyleSheet.create({
  place: { minWidth: 76, maxWidth: 160 },
  chip: {
    height: 32,
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderRadius: radius.chip,
    fontSize: 12,
    lineHeight: 30,
    textAlign: 'center',
  },
  adding: { color: font.color.c666, borderColor: grey.hint },
  badge: {
    position: 'absolute',
    top: -BADGE / 2,
    right: -BADGE / 2,
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: font.color.c666,
  },
  glyph: { fontSize: 9, color: font.color.white },
});
