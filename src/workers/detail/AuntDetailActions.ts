import { Linking } from 'react-native';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { getAuntCallName } from '../../services/auntCallName';
import { composeSms } from '../../services/composeSms';
import { globalValueConfig } from '../../services/config/globalValueConfig';
import {
  ChoosePickerType,
  OperateStatisticsModuleEnum,
  OperateStatisticsTypeEnum,
  SharePlatform,
} from '../../services/enums';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import { component } from '../../services/nativeAPI/component';
import { share } from '../../services/nativeAPI/share';
import { goBack, type Navigation } from '../../services/navigation';
import { useOnce } from '../../services/once';
import { componentTool } from '../../services/publicTool/componentTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { NETWORK_FAILURE } from '../../services/request/envelope';
import { request } from '../../services/request/request';
import type { ParamsOf } from '../../services/routeGroup';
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
  const once = useOnce({ reusable: true });

  const reload = () => void load();

  /** Shows the indicator and a failure itself. */
  const send = <T = unknown>(path: string, body: object) =>
    once(() => request.post<T>(path, body, true));

  function toggleFollow() {
    const isFollowed = aunt.followFlag === 1;
    send('/b/aunt/updateFollow', { id, followFlag: isFollowed ? 0 : 1 }).then(() => {
      MessageTips.showTips(isFollowed ? '取消收藏成功' : '收藏成功');
      loadLater(WAIT);
    }, ignore);
  }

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
        if (!jobStatus) return;
        send('/b/aunt/saveAuntSkills', { id: aunt.id, jobStatus }).then(() => {
          MessageTips.showTips('更新成功');
          load();
        }, ignore);
      },
    );
  }

  const remove = () =>
    send('/b/aunt/delAunt', { id }).then(() => {
      MessageTips.showTips('删除成功');
      onDeleted();
      setTimeout(() => navigation.isFocused() && leaveAll(navigation), WAIT);
    }, ignore);

  const askToDelete = () =>
    MessageTips.showNormalAlertTips({
      title: '提示',
      desc: DELETION_NOTICE,
      buttons: [{ text: '取消' }, { text: '确定', clickCallback: remove }],
    });

  /** Lets the worker complete her résumé herself: the token in the link stands for a login. */
  function invite(carry: (text: string, address: string) => unknown) {
    send<string | null>('/b/aunt/createShareToken', { id }).then((token) => {
      if (!token) return MessageTips.showTips(NETWORK_FAILURE);
      const sender = `${aunt.shopName ?? ''}${employee?.name ?? ''}`;
      return carry(
        `我是${sender}，点击链接修改完善你的简历，快速帮你上户。`,
        `${resumeAddress({ auntId: aunt.id })}&token=${token}`,
      );
    }, ignore);
  }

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
    request
      .post('/b/operatestatistics/add', {
        module: OperateStatisticsModuleEnum.RESUME,
        operateType: OperateStatisticsTypeEnum.CALL_PHONE,
        shopId: globalValueConfig.shopCode,
      })
      .catch(ignore);
    Linking.openURL(`tel:${aunt.phone}`).catch(() => MessageTips.showTips('无法拨号'));
  }

  return {
    openMenu: () =>
      componentTool.showSelectMenu({
        offsetX: 50,
        offsetY: 30,
        addWidth: 40,
        menuItems: [
          isSame(aunt.followFlag, 1)
            ? { text: '取消收藏', icon: glyphs.heart, iconColor: color.red, onClick: toggleFollow }
            : {
                text: '收藏',
                icon: glyphs.emptyHeart,
                iconColor: color.white,
                onClick: toggleFollow,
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
