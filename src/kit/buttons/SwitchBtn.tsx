/*
 * Draws a row with texts on the left and a switch on the right. The left part takes the free
 * width, and the row grows past its least height of 55 when the texts need more. The status and
 * its callback go straight to the switch, so the row holds no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { INSET } from '../form/formLook';
import type { SentText } from '../../services/request/sent';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { KitSwitch, type KitSwitchProps } from './KitSwitch';

export interface SwitchBtnProps extends KitSwitchProps {
  /**
   * Names the switch for a screen reader too, so it is worth passing even where `titleCustom` is
   * drawn in its place. A `label` of the caller's own wins over it.
   */
  title?: SentText;
  numberOfLines?: number;
  /** Drawn in place of the title. */
  titleCustom?: ReactNode;
  /**
   * Drawn under the title, above `customViceTitle` where both are given. An empty text or a zero
   * draws nothing.
   */
  viceTitle?: SentText;
  /** Drawn under the title. */
  customViceTitle?: ReactNode;
  style?: StyleProp<ViewStyle>;
  leftStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A settings row with a switch, for titles that need a second line. Others are a `SwitchRow`. */
export function SwitchBtn({
  title,
  numberOfLines = 1,
  titleCustom,
  viceTitle,
  customViceTitle,
  style,
  leftStyle,
  titleStyle,
  ...status
}: SwitchBtnProps) {
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.left, leftStyle]}>
        {titleCustom ?? (
          <Text numberOfLines={numberOfLines} style={[styles.title, titleStyle]}>
            {title}
          </Text>
        )}
        {!!viceTitle && <Text style={styles.viceTitle}>{viceTitle}</Text>}
        {customViceTitle}
      </View>
      <KitSwitch label={String(title ?? '')} {...status} />
    </View>
  );
}

const { white, c666, c999 } = viewStyle.font.color;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 55,
    paddingHorizontal: INSET,
    backgroundColor: white,
  },
  left: { flex: 1, paddingVertical: 8, paddingRight: 12 },
  title: { fontSize: 16, color: c666 },
  viceTitle: { marginTop: 4, fontSize: 14, color: c999 },
});
