import { Dimensions, PixelRatio, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { width, height } = Dimensions.get('window');

/** The window as it was when the module loaded. On a narrow one some texts need a smaller size. */
export const device = { width, height, isNarrow: width < 360 };

/**
 * What an iPhone covers of the module's screen; without a window it does not say so, and counts as
 * one with a button. An Android host keeps all that free itself.
 */
const insets = (Platform.OS === 'ios' && initialWindowMetrics?.insets) || { top: 20, bottom: 0 };

/** Status bars beside a notch or an island are higher than any other. */
const hasNotch = insets.top > 40;

export const isHaveCatHeader = () => hasNotch;

/** Height of the status bar that a screen with its own bar pads at its top; on Android the host draws it. */
export const navBarToStatusBar = () => (Platform.OS === 'ios' ? insets.top : 0);

/** Header and status bar together. */
export const topBarHeight = 44 + navBarToStatusBar();

export const bottomSafeHeight = insets.bottom;

export const px2dp = (pixels: number) => pixels / PixelRatio.get();
