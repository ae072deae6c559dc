import { MessageTips } from './MessageTips';
import { LONGEST_INDICATOR } from './request/upload';

/** The indicator of an upload. One that never ends gives the screen back all the same. Gives what ends it. */
export const showUploading = (text = '上传中...'): (() => void) =>
  MessageTips.showLoading(text, LONGEST_INDICATOR);
