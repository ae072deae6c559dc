import { confirm, inform } from '../../services/feedback/confirm';
import { Failure } from '../../services/failure';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/sending/useSend';
import { authorizeSealing } from './api';

interface SealingSwitchOptions {
  navigation: Navigation;
  organizationType: number;
  /** The company seals for this shop, which then has no say in it. */
  isCompanys: boolean;
}

/** Lets the company's seal be set without asking, or ends that: each on a page of its own. */
export function useSealingSwitch(options: SealingSwitchOptions) {
  const { navigation, organizationType, isCompanys } = options;
  const { send: authorize } = useSend({
    send: async () => {
      const answer = await authorizeSealing(organizationType);
      if (!answer?.url) throw new Failure('授权页面打开失败，请稍后重试');
      return answer.url;
    },
    loading: '操作中...',
    done: '操作成功',
    stays: true,
    next: (url) => pageTool.navigate(navigation, 'ContractAutoSignStep', { url }),
  });
  const openConsent = () =>
    pageTool.navigate(navigation, 'ContractCancelAuthorization', { organizationType });

  return (isWanted: boolean) => {
    if (isCompanys) {
      inform('当前签署方式为公司授权，门店无权限设置自动签署，请联系管理员', '确定');
    } else if (isWanted) {
      confirm(
        '开启自动签署后，发起合同签约时，无\n需公司法人短信确认即可自动完成公司\n印章签署，是否确认开启？',
        '开启授权',
        authorize,
        { no: '我知道了' },
      );
    } else {
      confirm(
        '关闭自动签署后，发起合同签约时，需公\n司法人短信确认才能完成公司印章签署，\n是否确认关闭？',
        '确认关闭授权',
        openConsent,
      );
    }
  };
}
