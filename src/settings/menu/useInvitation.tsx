import { useState } from 'react';
import { PrizeTipModal } from '../../kit/dialogs/PrizeTipModal';
import { performShare } from '../../kit/share-popup/performShare';
import { ShareBottomModal } from '../../kit/sheets/ShareBottomModal';
import { viewStyle } from '../../look/viewStyle';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { SharePlatform } from '../../services/enums';
import { share as hostShare } from '../../services/nativeAPI/share';
import { reportInvitation } from '../api';

const TITLE = 'TorvinHomvera';
const CONTENT = '免费的，赚钱的，好用的家政企业管理软件，40000+家政企业都在用！';
const POINTS = 10;

const { shareIcon, defaultHeader } = viewStyle;
const { WEIXIN, WEIXIN_CIRCLE, MSM } = SharePlatform;

const targets = [
  { title: '分享微信', uri: shareIcon.weixin, shareType: WEIXIN },
  { title: '分享朋友圈', uri: shareIcon.weixin_circle, shareType: WEIXIN_CIRCLE },
  { title: '短信', uri: shareIcon.msm, shareType: MSM },
];

/** Invites others to the product's app. The menu draws `sheets` and calls `invite`. */
export function useInvitation(logoUrl: string | null | undefined) {
  const [isOpen, setOpen] = useState(false);
  const [hasWon, setWon] = useState(false);

  async function share(platform: SharePlatform) {
    setOpen(false);
    const page = globalValueConfig.h5Route.inviteFriendsDownUrl;
    if (platform === MSM) {
      performShare({ name: '短信', shareContentData: { platform, content: CONTENT + page } });
      return;
    }
    try {
      await hostShare.shareWebpage(
        platform,
        TITLE,
        CONTENT,
        logoUrl || defaultHeader.defalutAppLogo,
        page,
      );
      setWon(await reportInvitation());
    } catch {
      // The facade has told of a share that failed; points that did not come are no failure.
    }
  }

  return {
    invite: () => setOpen(true),
    sheets: (
      <>
        <ShareBottomModal
          visible={isOpen}
          btnDataList={targets}
          onShare={(platform) => void share(platform)}
          onCancel={() => setOpen(false)}
        />
        <PrizeTipModal
          visible={hasWon}
          text1="分享成功！获得积分"
          text2={`${POINTS}分`}
          hanleOk={() => setWon(false)}
        />
      </>
    ),
  };
}
