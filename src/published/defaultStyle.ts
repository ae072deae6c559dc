import {
  bottomSafeHeight,
  device,
  isHaveCatHeader,
  navBarToStatusBar,
  px2dp,
} from '../look/device';
import { pictures, SIZE_240 } from '../look/pictures';
import { viewStyle } from '../look/viewStyle';

/** The older kit's theme. Screens take `viewStyle`. */
export const defaultStyle = {
  color: {
    mainColor: viewStyle.background.main,
    mainColor10: viewStyle.background.mainThemeColor10,
  },
  background: { color: { main: '#5AA9FA', pageBG: '#f7f7f7' } },
  font: {
    size: { size12: 12, size14: 14, size16: 16, size18: 18, size24: 24 },
    color: {
      black: '#000000',
      c333: '#333333',
      c666: '#666666',
      c999: '#999999',
      cccc: '#cccccc',
      cddd: '#ddd',
      caaa: '#aaa',
      color2: '#333333',
      color3: '#666666',
      color4: '#999999',
      color6: '#ffffff',
      color10: '#e0e0e0',
      color12: '#5AA9FA',
    },
  },
  border: { size: { assit1: 1 }, color: { assit2: '#cccccc', assit4: '#eeeeee' } },
  defaultHeader: {
    defaultAunt: pictures.placeHolder,
    defaultCustomer: pictures.placeHolder,
  },
  image: { placeHolder: pictures.placeHolder },
  picSuffix: { size: { sizepad240x240: SIZE_240 } },
  device,
  px2dp,
  isHaveCatHeader,
  navBarToStatusBar,
  bottomSafeHeight,
};
