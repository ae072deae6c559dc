import { Dimensions, PixelRatio, Platform } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window as it was when the module loaded. */
export const device = { width, height };

const hasNotch = Platform.OS === 'ios' && Math.trunc((height / width) * 100) >= 216;

export const isHaveCatHeader = () => hasNotch;

/** Height of the status bar that a screen with its own bar pads at its top; on Android the host draws it. */
export const navBarToStatusBar = () => (Platform.OS === 'ios' ? (hasNotch ? 44 : 20) : 0);

/** Header and status bar together. */
export const topBarHeight = 44 + navBarToStatusBar();

export const bottomSafeHeight = hasNotch ? 34 : 0;

export const px2dp = (pixels: number) => pixels / PixelRatio.get();
