/*
 * Lays out a form row: a title and an optional star on the left, a counter on the right. The row
 * takes its own four props out and hands the rest to the counter, which keeps the count, its
 * bounds and its reports.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../primitives';
import {
  InlineAddSubtractChooseBtn,
  type InlineAddSubtractChooseBtnProps,
} from './InlineAddSubtractChooseBtn';

export interface AddSubtractChooseBtnProps extends InlineAddSubtractChooseBtnProps {
  title?: string;
  /**
   * Draws the star and nothing more: no value is checked here.
   */
  require?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A form row with a counter. */
export function AddSubtractChooseBtn({
  title,
  require,
  style,
  titleStyle,
  ...counter
}: AddSubtractChooseBtnProps) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.left}>
        <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.title, titleStyle]}>
          {title}
        </Text>
        {require && <Text style={styles.star}>*</Text>}
      </View>
      <InlineAddSubtractChooseBtn {...counter} />
    </View>
  );
}

/**
 * The left part takes the free width and the title alone shrinks, so a long title loses its middle
 * while the star stays whole.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 55,
    paddingHorizontal: 16,
    backgroundColor: '#FFFFFF',
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 12 },
  title: { flexShrink: 1, fontSize: 16, color: 'rgba(0,0,0,0.6)' },
  star: { marginLeft: 2, fontSize: 16, color: '#D5544F' },
});
