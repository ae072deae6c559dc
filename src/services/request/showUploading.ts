import { MessageTips } from '../feedback/MessageTips';
import { LONGEST_INDICATOR } from './upload';

/** The indicator of an upload. One that never ends gives the screen back all the same. Gives what ends it. */
export const showUploading = (): (() => void) =>
  MessageTips.showLoading('上传中...', LONGEST_INDICATOR);
