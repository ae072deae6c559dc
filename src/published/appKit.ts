/*
 * Collects components, dialogs, pickers, form items, enums and service helpers under one import
 * path. Apart from `queryPackage`, the names are passed on as they are, so an importer shares the
 * same objects, and any state behind them, with code that imports the source files. Form items
 * come from two folders, `./form` beside this module and `../kit/form`, and the exported name does
 * not tell which. Each name is a promise to importers elsewhere: renaming a source means keeping
 * the old name here with an `as`.
 */
import * as payment from '../services/payment/payment';
import { forHosts } from './forHosts';

/** The app kit in one piece, for the hosts' other modules. This one imports the files themselves. */
export { viewStyle } from '../look/viewStyle';
export { AddSubtractChooseBtn } from './AddSubtractChooseBtn';
export { InlineAddSubtractChooseBtn } from '../kit/buttons/InlineAddSubtractChooseBtn';
export { InlineSwitchBtn } from '../kit/buttons/InlineSwitchBtn';
export { PublicButton } from '../kit/buttons/PublicButton';
export { PublicChooseBtn } from '../kit/buttons/PublicChooseBtn';
export { PublicPageBtn } from '../kit/buttons/PublicPageBtn';
export { SingleChooseBtn } from '../kit/buttons/SingleChooseBtn';
export { SwitchBtn } from '../kit/buttons/SwitchBtn';
export { SearchBar } from '../kit/bars/SearchBar';
export { KeyboardRoom } from '../kit/KeyboardRoom';
export { PreveiwControlContext } from '../kit/form/PreveiwControlContext';
export { usePreviewMode } from '../kit/form/usePreviewMode';
export { PreviewImage } from '../kit/form/PreviewImage';
export { PreviewText } from '../kit/form/PreviewText';
export { StretchTextView } from '../kit/form/StretchTextView';
export { TextInputItem } from './form/TextInputItem';
export { MultilineInputItem } from './form/MultilineInputItem';
export { SelectBoxFormLine } from './form/SelectBoxFormLine';
export { SelectBoxGrid } from '../kit/form/items/SelectBoxGrid';
export { SingleChooseText } from './form/SingleChooseText';
export { DataPicker } from './form/DataPicker';
export { SelectTimeRange } from '../kit/pickers/SelectTimeRange';
export { TimePicker } from './form/TimePicker';
export { AddressChooser } from './form/AddressChooser';
export { AddressMapChooser } from './form/AddressMapChooser';
export { MessageTips } from '../services/feedback/MessageTips';
export { Layer } from '../look/layer/Layer';
export { AlertTipsModal } from '../kit/dialogs/AlertTipsModal';
export { AlertTipsView } from '../kit/dialogs/AlertTipsView';
export { AlertTipsBottomModal } from '../kit/dialogs/AlertTipsBottomModal';
export { AlertTipsCenterInput } from '../kit/dialogs/AlertTipsCenterInput';
export { InputTipsView } from '../kit/dialogs/InputTipsView';
export { http } from '../services/request/http';
export { nativeAPI } from './nativeAPI';
export { uploadSingleImage } from './uploadSingleImage';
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
export { clearLoginInfo, getLoginInfo, saveLoginInfo } from '../services/login/loginStorage';
export { orderPayAction } from './orderPayAction';
export { publicTool } from './publicTool';
/**
 * Built here instead of being passed on: `forHosts` runs once, when this module loads, and
 * importers share its result. To work on the function as the payment service defines it, go to
 * `payment`; to change what importers of the kit receive, look at `forHosts`. The namespace import
 * keeps the service's `queryPackage` apart from the constant of the same name.
 */
export const queryPackage = forHosts(payment.queryPackage);
