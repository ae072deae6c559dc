/*
 * Runs a share from the tap on the sheet to what follows it. `shareKnown` first makes sure that
 * shop and employee are known, then `shareAs` moves a waiting lead on and picks the way: card,
 * picture, bridge, text, message or the column alone. Publishing in the column runs beside a card
 * or picture share as a promise inside the `Sender`, and `followShare` brings both together at the
 * end. The hook returns the shop, a function that opens the sheet, and the sheet itself.
 */
import { getSpShareEnv } from '../../services/certificateConfig';
import { productNames } from '../../shared/lead/clueTexts';
import { useState } from 'react';
import { useLater } from '../../kit/time/useLater';
import { useLoad } from '../../kit/loading/useLoad';
import { appConfig } from '../../config/appConfig';
import type { Failure } from '../../services/failure';
import type { ShopInfo } from '../../services/login/loginRecord';
import { me, myCompany, myShop } from '../../services/login/session';
import { settings } from '../../config/settings';
import { AppletH5TypeEnum, SharePlatform } from '../../services/enums';
import { isSame } from '../../services/values/isSame';
import { knowSharer } from '../../services/sharing/knowSharer';
import { confirm } from '../../services/feedback/confirm';
import { SHORT_DURATION } from '../../services/feedback/feedback';
import { MessageTips } from '../../services/feedback/MessageTips';
import { share } from '../../services/nativeAPI/share';
import type { Navigation } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { storeContent } from '../../services/publicTool/qrCodeTool';
import { getShopInfo } from '../../services/publicTool/shop';
import { given } from '../../services/request/envelope';
import type { Id } from '../../services/request/sent';
import { queryMe, type EmployeeRecord } from '../../services/staff';
import { told } from '../../services/feedback/tellFailure';
import { pageQuery } from '../../services/sharing/pageAddress';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { performShare } from '../../kit/share-popup/performShare';
import { useSend } from '../../kit/sending/useSend';
import {
  composePicture,
  queryColumnCode,
  queryColumnSwitch,
  updateClueState,
  updateRecruitFlag,
  type PictureItem,
} from '../api';
import { STILL_LOADING } from '../detail/useClue';
import { queryClue } from '../../shared/lead/api';
import { ClueState } from '../../shared/lead/clueState';
import type { ClueInfo } from '../../shared/lead/records';
import { ClueShareModal, type ClueShareKey } from './ClueShareModal';
import { buildClueShareText, buildClueSharePicture } from './shareTexts';

interface ClueShareOptions {
  clueId: Id;
  clue?: ClueInfo | null;
  /** Leaves a note at the lead. */
  note: (content: string) => void;
  /** Shows the state that sharing has brought. */
  showState: (state: number) => void;
}

type Chat = 'WEIXIN' | 'WEIXIN_CIRCLE';

/** Who shares, and whom a worker is to call. */
interface Sender {
  shop: ShopInfo;
  /**
   * Name, phone and shop name of this record end up in the contact line, so a share needs it
   * before its text is built.
   */
  employee: EmployeeRecord;
  /** Puts the lead into the column beside the share. */
  publishing?: Promise<unknown>;
}

const COLUMN_PAGE = '/pages/wantedColumn';
const NOT_PUBLISHED = '添加招聘栏失败,请稍后重试';

/** The facade has told the user. */
const ignore = () => {};

/** Goes on beside the share. What may stand without an answer is not told as failed. */
const aside = (change: Promise<unknown>, failed: string): void =>
  void change.catch((failure: Failure) => {
    if (!failure.lostChange) told(failure, failed);
  });

/** A lead that a colleague has signed by now stays signed. */
async function beginFollowing({ clueId, showState }: ClueShareOptions): Promise<void> {
  // Asks the backend afresh, because the lead on the page may be outdated. Only a lead still
  // waiting is moved on; one that has come to state 5 meanwhile is left alone. The page shows the
  // new state after the update has succeeded.
  const { state } = await queryClue(clueId);
  if (!isSame(state, ClueState.waiting)) return;
  await updateClueState(clueId, ClueState.following);
  showState(ClueState.following);
}

/** Shares what a customer asks for: as a card, a picture or a text, and in the recruitment column. */
export function useClueShare(navigation: Navigation, options: ClueShareOptions) {
  const { clueId, clue, note } = options;
  const [isOpen, setOpen] = useState(false);
  // Ticked at first, so a card or picture share publishes the lead unless the user takes the tick
  // away.
  const [isSynced, setSynced] = useState(true);
  const { value: shop } = useLoad(getShopInfo, [], { failed: '查询店铺详情失败,请稍后重试' });
  const { value: employee } = useLoad(queryMe, [], { failed: '查询登录用户失败,请稍后重试' });
  // Loaded quietly: when the answer fails, `hasColumn` stays without a value and the sheet goes on
  // offering the column as a target.
  const { value: hasColumn } = useLoad(queryColumnSwitch, [], { quiet: true });
  const openColumn = () => pageTool.navigate(navigation, 'wantedCol');

  const later = useLater();
  function askForPreview() {
    if (!isSynced) return;
    // The toast of the share would lie over the question.
    later(() => {
      // The user may have left the page during the delay, and the question must not appear over
      // another one.
      if (!navigation.isFocused()) return;
      confirm('分享成功，去预览一下招聘栏吗？', '预览', openColumn);
    }, SHORT_DURATION);
  }

  /** The share covers this app meanwhile: how the publishing has ended is told after it. */
  async function followShare({ publishing }: Sender, shared?: Promise<unknown>, noted?: string) {
    // A failed or cancelled share becomes false here instead of throwing, so the outcome of the
    // publishing is still told. Without a `shared` promise the result is undefined, which counts
    // as no share.
    const isNoted = await shared?.then(
      () => !!noted,
      () => false,
    );
    if (noted && isNoted) note(noted);
    // Waits for the publishing, which may have ended long before. If it succeeded and the share
    // was noted, the preview is offered; if it failed, `then` is skipped and `aside` tells the
    // failure. Without a publishing promise this resolves at once.
    const published = Promise.resolve(publishing).then(() => isNoted && askForPreview());
    aside(published, NOT_PUBLISHED);
  }

  const { send: publishAlone } = useSend({
    send: () => updateRecruitFlag(clueId, 1),
    failed: NOT_PUBLISHED,
    stays: true,
    // No share and no toast of one precede this question, so it needs no delay.
    next: () => confirm('立即前往招聘栏？', '确定', openColumn),
  });

  /** The page of the column that shows this lead. */
  async function storePage() {
    await knowSharer();
    const params = { companyId: myCompany(), shopId: myShop().id, grabId: clueId };
    return storeContent(pageQuery(params));
  }

  const { send: shareCard } = useSend({
    send: async (lead: ClueInfo, { employee }: Sender) => {
      // Small type of size 20 on a height of 600 for the card; the picture share below uses 30 and
      // sets no height.
      const picture = await composePicture(itemsOf(buildClueSharePicture(lead, employee), 20), 600);
      return { picture, page: await storePage() };
    },
    stays: true,
    // `next` receives the result of `send`, followed by the arguments that `send` was called with;
    // the sender, and the publishing in it, arrives that way.
    next: ({ picture, page }, _lead, sender) => {
      const shared = share.shareSP(
        sender.shop.name ?? '',
        settings.webOrigin,
        '',
        picture,
        appConfig.ampNewUserName,
        `${COLUMN_PAGE}/details/details?id=${page}`,
        getSpShareEnv(),
      );
      void followShare(sender, shared, '分享到了微信');
    },
  });

  const { send: sharePicture } = useSend({
    send: async (lead: ClueInfo, { employee }: Sender) => {
      // The code has to exist before the picture is composed, because it is drawn into its foot.
      const code = await queryColumnCode(await storePage());
      const items = itemsOf(buildClueSharePicture(lead, employee), 30);
      return composePicture([...items, ...footOf(code, employee.shopName)]);
    },
    stays: true,
    next: (picture, _lead, sender) => {
      const shared = share.shareImage(picture, SharePlatform.WEIXIN_CIRCLE);
      void followShare(sender, shared, '分享到了朋友圈');
    },
  });

  /** For hosts that share no mini program of the product. */
  const { send: shareBridge } = useSend({
    send: (_lead: ClueInfo, _sender: Sender, _chat: Chat) => storePage(),
    stays: true,
    next: (page, lead, sender, chat) => {
      const { appLogo } = sender.shop;
      // The bridge serves both chats, so the platform is looked up by the key instead of being
      // fixed as in the two ways above.
      const shared = pageTool.shareAppletH5(
        AppletH5TypeEnum.S_CLIENT,
        pageQuery({
          id: page,
          companyId: myCompany(),
          shopId: myShop().id,
          clueId,
        }),
        `${COLUMN_PAGE}/list`,
        {
          platform: SharePlatform[chat],
          title: '新单发布！',
          content: `${me().name ?? ''}刚发布了${productNames(lead)}新单，快来看看吧`,
          image: appLogo ? resized(appLogo, viewStyle.imageSuffix.fit100) : undefined,
        },
      );
      // Passed without a note, so `followShare` neither writes one at the lead nor offers the
      // preview; it still tells when the publishing has failed.
      void followShare(sender, shared);
    },
  });

  const shareToChat = async (lead: ClueInfo, sender: Sender, chat: Chat) => {
    // If the check of the package fails, the share goes over the bridge instead of being given up.
    const hasProgram = await appTool
      .isZ00001OrHVRPackage(sender.shop.packageName)
      .catch(() => false);
    const send = chat === 'WEIXIN' ? shareCard : sharePicture;
    const isSent = await (hasProgram ? send(lead, sender) : shareBridge(lead, sender, chat));
    // When preparing the share failed, `next` has not run and nobody has looked at the publishing
    // yet. This call tells its failure; with no share to wait for, it asks no question.
    if (!isSent) await followShare(sender);
  };

  function shareAs(key: ClueShareKey, lead: ClueInfo, sender: Sender) {
    const text = buildClueShareText(lead, sender.employee);
    const shareText = (platform: SharePlatform) =>
      void share.shareText(text, platform).then(askForPreview, ignore);
    // The state on the page saves a request for leads that are already past waiting;
    // `beginFollowing` then checks the current one. The share does not wait for it.
    if (isSame(lead.state, ClueState.waiting))
      aside(beginFollowing(options), '修改失败,请稍后重试');
    switch (key) {
      case 'WEIXIN':
      case 'WEIXIN_CIRCLE': {
        // Started before the picture is composed, so that both run at the same time.
        const publishing = isSynced ? updateRecruitFlag(clueId, 1) : undefined;
        // `followShare` attaches its handler much later, and a failure before that would count as
        // an unhandled rejection. The promise kept in the sender still rejects, so the failure is
        // told there.
        publishing?.catch(ignore);
        return void shareToChat(lead, { ...sender, publishing }, key);
      }
      case 'APP':
        return void publishAlone();
      case 'WEIXIN_TEXT':
        return shareText(SharePlatform.WEIXIN);
      case 'WEIXIN_CIRCLE_TEXT':
        return shareText(SharePlatform.WEIXIN_CIRCLE);
      case 'MSM':
        return performShare({
          name: '短信',
          shareContentData: { platform: SharePlatform.MSM, content: text },
        });
    }
  }
  // Takes what was loaded at opening and asks again for whatever is missing, for example after the
  // first query of the employee had failed. If that fails as well, `shareAs` is not reached and
  // nothing goes out.
  const { send: shareKnown } = useSend({
    // Without them nobody would know whom to call.
    send: async (_key: ClueShareKey, _lead: ClueInfo): Promise<Sender> => ({
      shop: shop ?? (await getShopInfo()),
      employee: employee ?? given(await queryMe()),
    }),
    stays: true,
    failed: '查询联系电话失败，请稍后重试',
    next: (sender, key, lead) => shareAs(key, lead, sender),
  });

  return {
    shop,
    openShare: () => setOpen(true),
    shareSheet: (
      <ClueShareModal
        visible={isOpen}
        wantedColumn={!!hasColumn}
        checkVisible={isSynced}
        onShare={(key) => {
          // The sheet closes before anything is sent. If the lead has not arrived yet, the user is
          // told that it is still loading and has to open the sheet again.
          setOpen(false);
          if (clue) void shareKnown(key, clue);
          else MessageTips.showTips(STILL_LOADING);
        }}
        onCancel={() => setOpen(false)}
        onCheck={() => setSynced(!isSynced)}
      />
    ),
  };
}

/** Lines from the upper left down. */
const itemsOf = (lines: string[], size: number): PictureItem[] =>
  lines.map((text, index) => ({ text, x: 50, y: 50 + 50 * index, size, g: 'nw' }));

/** The code that leads to the column, and whose it is. */
function footOf(code: string, shopName?: string | null): PictureItem[] {
  // Keeps what follows the first "com/", as the image is named by its path within the storage:
  // "…com/a/b.png" becomes "a/b.png".
  const path = code.slice(code.indexOf('com/') + 4);
  // Both are placed from the lower edge. The name starts at 15 with size 30 and so ends near 45,
  // below the code, which starts at 65. Without a shop name the code stands alone.
  return [
    { image: `${path}?x-oss-process=image/resize,h_120,w_120`, g: 'south', y: 65 },
    ...(shopName ? [{ text: shopName, size: 30, g: 'south', y: 15 } as const] : []),
  ];
}
