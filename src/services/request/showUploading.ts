import { pageInFront } from '../../look/layer/instances';
import { MessageTips } from '../feedback/MessageTips';
import { LONGEST_INDICATOR } from './upload';

/** The indicator of an upload over the screen in front. One that never ends gives that back all the same. */
export function showUploading() {
  const page = pageInFront();
  let end = () => {};
  function show() {
    // Over another screen it would only be in the way.
    if (pageInFront() === page) end = MessageTips.showLoading('上传中...', LONGEST_INDICATOR);
  }
  show();
  return { showAgain: show, end: () => end() };
}
