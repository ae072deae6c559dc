import { Platform, StyleSheet } from 'react-native';
import { appConfig } from '../config/appConfig';
import { bottomSafeHeight, device, px2dp } from './device';
import { pictures, SIZE_240 } from './pictures';
import { colours } from './colours';
import { grey, height, radius, space, text } from './tokens';

// Taken when the module loads, before the host's launch properties are read:
// the theme colour is always that of the configuration.
const main = appConfig.mainThemeColor;

const row = { flexDirection: 'row', alignItems: 'center' } as const;
const sized = (fontSize: number, color: string) => ({ fontSize, color });

/**
 * The theme. New screens take `text`, `space`, `radius`, `grey` and `height` by role,
 * colours from `font.color`, and the odd one that a single place has from `colours`.
 * The main colour is `font.color.main`; the hosts' other modules read it by three more names.
 */
export const viewStyle = {
  text,
  space,
  radius,
  grey,
  height,
  colours,
  font: {
    size: { size8: 8, size10: 10, size12: 12, size14: 14, size16: 16, size18: 18, size24: 24 },
    color: {
      main,
      black: '#000000',
      c333: '#333333',
      c666: '#666666',
      c999: '#999999',
      cccc: '#CCCCCC',
      white: '#FFFFFF',
      red: '#F74747',
      orange: '#F76E3C',
      green: '#36C17B',
      white_0_8: 'rgba(255, 255, 255, 0.8)',
      white_0_6: 'rgba(255, 255, 255, 0.6)',
      hint: '#AD771C',
      yellow1: '#FFB433',
    },
  },
  border: {
    size: { main: 1, assit1: 1, small: StyleSheet.hairlineWidth },
    color: {
      main,
      light: '#F5F5F5',
      normal: '#CCCCCC',
      light_grey: '#EEEEEE',
      white: '#FFFFFF',
      DCDCDC: '#DCDCDC',
      E0E0E0: '#E0E0E0',
      orange: '#F76E3C',
    },
  },
  color: { mainColor: main, c999: '#999999', white: '#FFFFFF' },
  background: {
    default: '#F5F5F5',
    defaultToPlatform: Platform.OS === 'android' ? 'transparent' : '#F5F5F5',
    defaultToPlatformWhite: () => (Platform.OS === 'android' ? appConfig.pageBgColor : '#FFFFFF'),
    main,
    mainThemeColor10: 'rgba(50,113,246,0.1)',
    mainThemeColor50: 'rgba(50,113,246,0.5)',
    white: '#FFFFFF',
    white_0: 'rgba(255, 255, 255, 0)',
    white_0_2: 'rgba(255, 255, 255, 0.2)',
    white_0_3: 'rgba(255, 255, 255, 0.3)',
    black_0_1: 'rgba(0, 0, 0, 0.1)',
    black_0_2: 'rgba(0, 0, 0, 0.2)',
    black_0_3: 'rgba(0, 0, 0, 0.3)',
    black_0_4: 'rgba(0, 0, 0, 0.4)',
    black_0_5: 'rgba(0, 0, 0, 0.5)',
    black_0_6: 'rgba(0, 0, 0, 0.6)',
    black_0_7: 'rgba(0, 0, 0, 0.7)',
    black_0_75: 'rgba(0, 0, 0, 0.75)',
    black_0_8: 'rgba(0, 0, 0, 0.8)',
    transparent: 'transparent',
    E5E5E5: '#E5E5E5',
    F8F8F8: '#F8F8F8',
    CCCCCC: '#CCCCCC',
    E8E8EA: '#E8E8EA',
    F5F5F5: '#F5F5F5',
    E0E0E0: '#E0E0E0',
    DCDCDC: '#DCDCDC',
    F7F7F7: '#F7F7F7',
    C4C4C4: '#C4C4C4',
    F2F2F2: '#F2F2F2',
    EEEEEE: '#EEEEEE',
    orange: '#F76E3C',
    hint: '#F8EBCD',
    green: '#36C17B',
  },
  style: StyleSheet.create({
    /** The grey ground of a screen. */
    page: { flex: 1, backgroundColor: grey.page },
    flexRow: row,
    flexSpaceBetween: { ...row, justifyContent: 'space-between' },
    row_center_between: { ...row, justifyContent: 'space-between' },
    flexRowCenter: { ...row, justifyContent: 'center' },
    row_center_center: { ...row, justifyContent: 'center' },
    center_center: { alignItems: 'center', justifyContent: 'center' },
    borderTop: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#E0E0E0' },
    borderBottom: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#E0E0E0' },
    selectState: { borderWidth: 1, borderColor: main, backgroundColor: 'rgba(50,113,246,0.1)' },
    bgWhite: { backgroundColor: '#FFFFFF' },
    shadow: {
      shadowColor: 'rgba(0, 0, 0, 0.3)',
      shadowRadius: 2,
      shadowOffset: { width: 3, height: 3 },
      shadowOpacity: 1,
      elevation: 3,
      backgroundColor: '#FFFFFF',
    },
    textTitle: { ...sized(16, '#333333'), fontWeight: 'bold' },
    font_12_333333: sized(12, '#333333'),
    font_12_666666: sized(12, '#666666'),
    font_12_999999: sized(12, '#999999'),
    font_14_333333: sized(14, '#333333'),
    font_14_666666: sized(14, '#666666'),
    font_14_999999: sized(14, '#999999'),
    font_16_333333: sized(16, '#333333'),
    font_16_bold: { ...sized(16, '#333333'), fontWeight: 'bold' },
  }),
  defaultHeader: {
    defaultAunt: pictures.auntWoman,
    defaultCustomer: pictures.placeHolder,
    defaultShop: pictures.placeHolder,
    defalutAppLogo: pictures.defalutAppLogo,
  },
  image: { placeHolder: pictures.placeHolder, imageError: pictures.imageError },
  shareIcon: {
    weixin: pictures.weixin,
    weixin_circle: pictures.weixin_circle,
    msm: pictures.msm,
  },
  imageSuffix: { fit100: '?imageMogr2/thumbnail/100x100', sizepad240x240: SIZE_240 },
  device,
  bottomSafeHeight,
  px2dp,
  getAuntAvatar: (gender?: unknown) =>
    String(gender) === '1' ? pictures.auntMan : pictures.auntWoman,
  getDefaultAuntAvater: (url?: string | null): string => (url?.trim() ? url : pictures.auntWoman),
};
