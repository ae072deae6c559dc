/*
 * Builds the handlers behind the résumé's buttons from the route parameters and the loaded record.
 * Most of them open another screen with the values it needs; sharing and calling first choose
 * between two ways. The values are read when resumeActions runs, so it has to be called again once
 * the record or the parameters change.
 */
import { OperateStatisticsTypeEnum } from '../../services/enums';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWith, type Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { countUse } from '../api';
import { avatarOf } from '../../shared/worker/avatarOf';
import type { RecommendedAunt } from '../../shared/merged-order/api';

interface ResumeButtons {
  aunt: RecommendedAunt;
  onShare: () => void;
}

/**
 * Derived from the function, so a handler added to the returned object appears in the type by
 * itself.
 */
export type ResumeActions = ReturnType<typeof resumeActions>;

/** What the buttons of a résumé do. */
export function resumeActions(
  navigation: Navigation,
  params: ParamsOf<'AuntDetail'>,
  { aunt, onShare }: ResumeButtons,
) {
  const { id, bizId, bizType, fromHeDan, fromHeDanShowShare, fromHeDanCallback } = params;
  const { phone, auntHeadPhoto } = aunt;
  // Without an identity all three are undefined, and the screens opened below receive them so.
  const { name, idcard, sex } = aunt.identity ?? {};
  // Another company's worker is reached through the colleague who recommends her.
  const called = params.isMergeOrderOtherPeopleRecommendAunt ? aunt.recommendUserPhone : phone;

  // Handed to confirm as the handler of its button, not called directly.
  async function dial() {
    const isCalled = await telTool.call(called, { failed: '无法拨号' });
    // Counted only when the call reports success. The count is not awaited and its failure is
    // swallowed, so it cannot disturb the user or leave an unhandled rejection.
    if (isCalled) countUse(OperateStatisticsTypeEnum.CALL_PHONE).catch(() => {});
  }

  return {
    openCredit: () =>
      pageTool.navigate(navigation, 'queryCredit', {
        mobile: phone,
        auntName: name,
        cardNo: idcard,
        auntHeadPhoto: avatarOf(aunt),
        auntId: aunt.id ?? '',
      }),

    openMoney: () =>
      pageTool.navigate(navigation, 'CapitalContract', { auntId: id, auntName: name ?? '' }),

    edit: () =>
      pageTool.push(navigation, 'AuntEdit', {
        id,
        type: 'edit',
        source: fromHeDan ? '合单' : '',
      }),

    openEvaluations: () =>
      pageTool.navigate(navigation, 'AuntEvaluateList', {
        auntId: id,
        name,
        sex,
        auntHeadPhoto,
        bizId,
        bizType,
      }),

    /** The worker's own newer version of the résumé, to be taken over or refused. */
    openUpdate: () => pageTool.navigate(navigation, 'AuntChangeContent', { id }),

    /** A merged order takes the record itself in place of a shared page. */
    shareResume() {
      // Without the flag the normal sharing runs, and the callback from the route is not touched.
      if (!fromHeDanShowShare) return onShare();
      leaveWith(navigation, () => fromHeDanCallback?.(aunt));
    },

    call() {
      // An absent or empty number ends here with a tip, so the question below always names a
      // number.
      if (!called) return MessageTips.showTips('该家政员未填写手机号!');
      confirm(`确定拨打电话: ${called} 吗?`, '确定', dial);
    },
  };
}
