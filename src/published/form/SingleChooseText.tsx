import { useContext, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { SentText } from '../../services/request/sent';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { FormLabel, formLook, InFormRows } from '../../kit/form/formLook';

export interface SingleChooseTextProps {
  labelText?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  labelClick?: () => void;
  required?: boolean;
  value?: SentText;
  placeholder?: string;
  valueStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** Drawn in place of the value. */
  customValueView?: ReactNode;
  /** Glyph at the end; 0 draws none. */
  rightIcon?: number | string | null;
  /** Press on the value or the glyph. */
  rightCallBack?: () => void;
  rightViewStyle?: StyleProp<ViewStyle>;
  rightIconStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

const { c333, c999, cccc } = viewStyle.font.color;

/** A row that shows a chosen value and opens its choice. */
export function SingleChooseText({
  labelText,
  labelTextStyle,
  labelClick,
  required = false,
  value,
  placeholder,
  valueStyle,
  numberOfLines = 1,
  customValueView,
  rightIcon = glyphs.arrow,
  rightCallBack,
  rightViewStyle,
  rightIconStyle,
  style,
}: SingleChooseTextProps) {
  const inRows = useContext(InFormRows);
  const text = String(value ?? '');
  const isHint = text ? text.startsWith('请选择') : !!placeholder;
  const label = (
    <FormLabel
      text={labelText}
      textStyle={labelTextStyle}
      mark={required && '*'}
      markColor={viewStyle.colours.premium}
    />
  );
  return (
    <View style={[formLook.row, !inRows && styles.row, style]}>
      {labelClick ? (
        <TouchableOpacity style={styles.label} onPress={labelClick}>
          {label}
        </TouchableOpacity>
      ) : (
        <View style={styles.label}>{label}</View>
      )}
      <TouchableOpacity
        accessibilityRole={rightCallBack && 'button'}
        disabled={!rightCallBack}
        style={[styles.right, rightViewStyle]}
        onPress={rightCallBack}
      >
        {customValueView ?? (
          <Text
            numberOfLines={numberOfLines}
            style={[styles.value, { color: isHint ? cccc : c333 }, valueStyle]}
          >
            {text || placeholder}
          </Text>
        )}
        {!!rightIcon && (
          <Icon
            iconCode={rightIcon}
            style={[styles.glyph, inRows && formLook.arrow, rightIconStyle]}
          />
        )}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 60 },
  label: { flexShrink: 1 },
  right: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minWidth: 90,
    height: '100%',
    marginLeft: 30,
  },
  value: { flexShrink: 1, fontSize: 16, textAlign: 'right' },
  glyph: { fontSize: 20, color: c999 },
});
