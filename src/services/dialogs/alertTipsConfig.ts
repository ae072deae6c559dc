import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { OverlayHandle } from '../overlay';

export interface AlertTipsButton {
  /** Also tells the buttons of one dialog apart. */
  text: string;
  /** Called after the dialog has closed. */
  clickCallback?: () => void;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface AlertTipsConfig {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  desc?: string;
  descStyle?: StyleProp<TextStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  /** One button "返回" that only closes, unless given. */
  buttons?: AlertTipsButton[];
  /** Gets the handle that closes the card, for a screen that may go away first. */
  outCloseCallback?: (handle: OverlayHandle) => void;
  /** What the back key of Android does, which else does nothing here. */
  onBack?: () => void;
  /** Read by `AlertTipsModal` only. */
  visible?: boolean;
  /** Only the icon card draws these; callers share records with it. */
  iconCode?: number | string;
  iconStyle?: StyleProp<TextStyle>;
}
