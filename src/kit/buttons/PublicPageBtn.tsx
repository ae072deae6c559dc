import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { Button } from './Button';

export interface PageButton {
  text: string;
  click?: () => void;
  /** Colour of the text, and of the outline of the first of several. Never a fill. */
  color?: string;
  btnStyle?: StyleProp<ViewStyle>;
}

export interface PublicPageBtnProps {
  btnConfig: PageButton[];
  needWhiteBg?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The button bar at the foot of a page. The first of several buttons is outlined. */
export function PublicPageBtn({ btnConfig, needWhiteBg = false, style }: PublicPageBtnProps) {
  const backgroundColor = needWhiteBg ? viewStyle.background.white : 'transparent';
  return (
    <View style={[styles.bar, { backgroundColor }, style]}>
      {btnConfig.map(({ text, click, color, btnStyle }, index) => (
        <Button
          key={index}
          size="foot"
          title={text}
          outlined={btnConfig.length > 1 && index === 0}
          color={color}
          style={[styles.button, btnStyle]}
          onPress={click}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: viewStyle.space.edge,
    paddingTop: 8,
    paddingHorizontal: viewStyle.space.edge,
    paddingBottom: 8 + viewStyle.bottomSafeHeight,
  },
  button: { flex: 1 },
});
