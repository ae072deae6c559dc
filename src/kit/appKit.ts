/** The app kit, for screens. Services and kit files import the files themselves. */
export { viewStyle } from './theme/viewStyle';
export { AddSubtractChooseBtn } from './buttons/AddSubtractChooseBtn';
export { InlineAddSubtractChooseBtn } from './buttons/InlineAddSubtractChooseBtn';
export { InlineSwitchBtn } from './buttons/InlineSwitchBtn';
export { PublicButton } from './buttons/PublicButton';
export { PublicChooseBtn } from './buttons/PublicChooseBtn';
export { PublicPageBtn } from './buttons/PublicPageBtn';
export { SingleChooseBtn } from './buttons/SingleChooseBtn';
export { SwitchBtn } from './buttons/SwitchBtn';
export { SearchBar } from './bars/SearchBar';
export { PreveiwControlContext } from './form/PreveiwControlContext';
export { usePreviewMode } from './form/usePreviewMode';
export { PreviewImage } from './form/PreviewImage';
export { PreviewText } from './form/PreviewText';
export { StretchTextView } from './form/StretchTextView';
export { TextInputItem } from './form/items/TextInputItem';
export { MultilineInputItem } from './form/items/MultilineInputItem';
export { SelectBoxFormLine } from './form/items/SelectBoxFormLine';
export { SelectBoxGrid } from './form/items/SelectBoxGrid';
export { SingleChooseText } from './form/items/SingleChooseText';
export { DataPicker } from './pickers/DataPicker';
export { SelectTimeRange } from './pickers/SelectTimeRange';
export { TimePicker } from './pickers/TimePicker';
export { AddressChooser } from './pickers/address/AddressChooser';
export { AddressMapChooser } from './map/AddressMapChooser';
export { MessageTips } from '../services/MessageTips';
export { AlertTipsModal } from '../services/dialogs/AlertTipsModal';
export { AlertTipsView } from '../services/dialogs/AlertTipsView';
export { AlertTipsBottomModal } from '../services/dialogs/AlertTipsBottomModal';
export { AlertTipsCenterInput } from '../services/dialogs/AlertTipsCenterInput';
export { InputTipsView } from '../services/dialogs/InputTipsView';
export { http } from '../services/request/http';
export { nativeAPI } from '../services/nativeAPI';
export { uploadSingleImage } from '../services/nativeAPI/uploadSingleImage';
export {
  AppletH5TypeEnum,
  CertificatePhotoType,
  ChoosePickerType,
  FileType,
  MiniProgramType,
  SharePlatform,
  ShareRequestLocationEnum,
  ShareType,
  WebViewActionEnum,
} from '../services/enums';
export { clearLoginInfo, getLoginInfo, saveLoginInfo } from '../services/loginStorage';
export { orderPayAction, queryPackage } from '../services/payment';
export { publicTool } from '../services/publicTool';
