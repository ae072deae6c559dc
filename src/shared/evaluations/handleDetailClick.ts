import { globalValueConfig } from '../../services/login/globalValueConfig';
import { WebViewActionEnum } from '../../services/enums';
import type { Navigation } from '../../services/navigation/navigation';
import { navigationRef } from '../../services/navigation/navigationRef';
import { pageTool } from '../../services/publicTool/pageTool';
import { pageQuery } from '../../services/sharing/pageAddress';
import type { AuntComment } from '../worker/records';

/** Opens the hosted page of one evaluation, from any screen. */
export function handleDetailClick(
  { id, commentType }: Pick<AuntComment, 'id' | 'commentType'>,
  navigation: Pick<Navigation, 'navigate'> = navigationRef,
): void {
  pageTool.navigate(navigation, 'Webview', {
    type: WebViewActionEnum.ONCE_PREVIEW,
    title: '客户评价',
    url: globalValueConfig.h5Route.customerEvaluationUrl + pageQuery({ id, type: commentType }),
  });
}
