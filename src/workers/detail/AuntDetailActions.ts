import { Linking } from 'react-native';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { getAuntCallName } from '../../services/auntCallName';
import { composeSms } from '../../services/composeSms';
import { ChoosePickerType, OperateStatisticsTypeEnum, SharePlatform } from '../../services/enums';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import { component } from '../../services/nativeAPI/component';
import { share } from '../../services/nativeAPI/share';
import { goBack, type Navigation } from '../../services/navigation';
import { componentTool } from '../../services/publicTool/componentTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { ParamsOf } from '../../services/routeGroup';
import { useSend } from '../../services/useSend';
import { countUse, createShareToken, deleteAunt, markFavourite, saveJobStatus } from '../api';
import { optionTexts } from '../AuntCommonOption';
import { AuntOptionData } from '../AuntOptionData';
import { avatarOf } from '../avatarOf';
import { handleDetailClick } from '../evaluations/handleDetailClick';
import type { AuntComment } from '../records';
import { resumeAddress } from '../share/resumeAddress';
import { sharePicture } from '../share/shareResume';
import { leaveAll } from './leaveResume';
import type { useResume } from './useResume';

const { color } = viewStyle.font;

interface ActionsOptions extends ReturnType<typeof useResume> {
  navigation: Navigation;
  params: Partial<ParamsOf<'AuntDetail'>>;
  onShare: () => void;
  onDeleted: () => void;
}

const WAIT = 1000;

const SNAPSHOT_NOTICE =
  '家政员快照分享，即每次分享时，都会以当时的家政员信息保存成一个简历，在软件中再次修改家政员信息后，该简历内容不会随之更新。';
const DELETION_NOTICE =
  '确定要删除此家政员数据吗？删除该数据后将无法恢复，并且会带来无法预知的风险';

/** The user has been told. */
const ignore = () => {};

/** What the user can do with the résumé: the header's menu and the bottom buttons. */
export function useAuntDetailActions(options: ActionsOptions) {
  const { navigation, params, resume, load, loadLater, checkCredit, onShare, onDeleted } = options;
  const { id } = params;
  const { aunt = {}, employee } = resume;
  const name = aunt.identity?.name;
  const isFavourite = isSame(aunt.followFlag, 1);
  const reload = () => void load();

  const { send: toggleFavourite } = useSend(
    () => markFavourite(id!, !isFavourite),
    { done: isFavourite ? '取消收藏成功' : '收藏成功', stays: true },
    () => loadLater(WAIT),
  );

  const shareSnapshot = () =>
    MessageTips.showNormalAlertTips({
      title: '温馨提示',
      desc: SNAPSHOT_NOTICE,
      buttons: [
        { text: '取消' },
        {
          text: '我知道了',
          clickCallback: () =>
            pageTool.push(navigation, 'AuntEdit', {
              id,
              type: 'snapshot',
              showPreviewImg: false,
            }),
        },
      ],
    });

  const { send: changeJobStatus } = useSend(
    (jobStatus: string) => saveJobStatus(aunt.id!, jobStatus),
    { done: '更新成功', stays: true },
    reload,
  );

  function chooseJobStatus() {
    const offered = resume.option?.jobStatusList ?? AuntOptionData.jobStatusList;
    component.showChoosePicker(
      ChoosePickerType.LIST_DATA,
      {
        title: '选择上户状态',
        selectedValue: aunt.jobStatus ? [aunt.jobStatus] : [],
        pickerData: optionTexts([...offered]),
      },
      [],
      (choice?: string | string[]) => {
        const jobStatus = Array.isArray(choice) ? choice[0] : choice;
        if (jobStatus) void changeJobStatus(jobStatus);
      },
    );
  }

  const { send: remove } = useSend(
    () => deleteAunt(id!),
    { done: '删除成功' },
    () => {
      onDeleted();
      setTimeout(() => navigation.isFocused() && leaveAll(navigation), WAIT);
    },
  );

  const askToDelete = () =>
    MessageTips.showNormalAlertTips({
      title: '提示',
      desc: DELETION_NOTICE,
      buttons: [{ text: '取消' }, { text: '确定', clickCallback: remove }],
    });

  /** Lets the worker complete her résumé herself. */
  const { send: invite } = useSend(
    (_carry: (text: string, address: string) => unknown) => createShareToken(id!),
    { stays: true },
    (token, carry) =>
      carry(
        `我是${aunt.shopName ?? ''}${employee?.name ?? ''}，点击链接修改完善你的简历，快速帮你上户。`,
        `${resumeAddress({ auntId: aunt.id })}&token=${token}`,
      ),
  );

  const inviteByWechat = () =>
    invite((text, address) =>
      share
        .shareWebpage(
          SharePlatform.WEIXIN,
          `${name ?? ''}完善你的简历，更快找到好工作`,
          text,
          sharePicture(aunt),
          address,
        )
        .catch(ignore),
    );

  function dial() {
    countUse(OperateStatisticsTypeEnum.CALL_PHONE).catch(ignore);
    Linking.openURL(`tel:${aunt.phone}`).catch(() => MessageTips.showTips('无法拨号'));
  }

  return {
    openMenu: () =>
      componentTool.showSelectMenu({
        offsetX: 50,
        offsetY: 30,
        addWidth: 40,
        menuItems: [
          {
            text: isFavourite ? '取消收藏' : '收藏',
            icon: isFavourite ? glyphs.heart : glyphs.emptyHeart,
            iconColor: isFavourite ? color.red : color.white,
            onClick: toggleFavourite,
          },
          { text: '分享简历快照', icon: glyphs.snapshot, onClick: shareSnapshot },
          {
            text: '简历修改记录',
            icon: glyphs.editFile,
            onClick: () => pageTool.navigate(navigation, 'AuntChangeHistory', { id: id! }),
          },
          { text: '更改上户状态', icon: glyphs.jobState, onClick: chooseJobStatus },
          ...(resume.mayDelete
            ? [{ text: `删除${getAuntCallName()}`, icon: glyphs.bin, onClick: askToDelete }]
            : []),
          { text: '微信邀请修改', icon: glyphs.inviteByWechat, onClick: inviteByWechat },
          { text: '短信邀请修改', icon: glyphs.inviteBySms, onClick: () => invite(composeSms) },
        ],
      }),

    openCredit: () =>
      pageTool.navigate(navigation, 'queryCredit', {
        mobile: aunt.phone,
        auntName: name,
        cardNo: aunt.identity?.idcard,
        auntHeadPhoto: avatarOf(aunt),
        auntId: aunt.id ?? '',
        callBack: () => aunt.identity?.idcard && checkCredit(aunt.identity.idcard),
      }),

    openMoney: () =>
      pageTool.navigate(navigation, 'CapitalContract', { auntId: id!, auntName: name ?? '' }),

    edit: () =>
      pageTool.push(navigation, 'AuntEdit', {
        id,
        type: 'edit',
        source: params.fromHeDan ? '合单' : '',
        callBack: reload,
      }),

    openEvaluations: () =>
      pageTool.navigate(navigation, 'AuntEvaluateList', {
        auntId: id!,
        name,
        sex: aunt.identity?.sex,
        auntHeadPhoto: aunt.auntHeadPhoto,
        bizId: params.bizId,
        bizType: params.bizType,
      }),

    openEvaluation: (comment: AuntComment) => handleDetailClick(comment, navigation),

    /** The worker's own newer version of the résumé, to be taken over or refused. */
    openUpdate: () =>
      pageTool.navigate(navigation, 'AuntChangeContent', { id: id!, callback: reload }),

    /** A merged order takes the record itself in place of a shared page. */
    shareResume() {
      if (!params.fromHeDanShowShare) return onShare();
      params.fromHeDanCallback?.(aunt);
      goBack(navigation);
    },

    call() {
      if (!aunt.phone) return MessageTips.showTips('该家政员未填写手机号!');
      MessageTips.showNormalAlertTips({
        title: '提示',
        desc: `确定拨打电话: ${aunt.phone} 吗?`,
        buttons: [{ text: '取消' }, { text: '确定', clickCallback: dial }],
      });
    },
  };
}

export type AuntDetailActions = ReturnType<typeof useAuntDetailActions>;
