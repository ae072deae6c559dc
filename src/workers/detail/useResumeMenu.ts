import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { composeSms } from '../../services/sharing/composeSms';
import { ChoosePickerType, SharePlatform } from '../../services/enums';
import { isSame } from '../../services/values/isSame';
import { joined } from '../../services/values/joined';
import { knowSharer } from '../../services/sharing/knowSharer';
import { confirm } from '../../services/feedback/confirm';
import { component } from '../../kit/pickers/component';
import { share } from '../../services/nativeAPI/share';
import { whenShown, type Navigation } from '../../services/navigation/navigation';
import { componentTool } from '../../kit/menus/componentTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { useSend } from '../../kit/sending/useSend';
import { createShareToken, deleteAunt, markFavourite, saveJobStatus } from '../api';
import { optionTexts } from '../../shared/worker/AuntCommonOption';
import { AuntOptionData } from '../AuntOptionData';
import type { AuntRecord } from '../../shared/worker/records';
import { resumeAddress } from '../../shared/resume-sharing/resumeAddress';
import { sharePicture } from '../../shared/resume-sharing/shareResume';
import { leaveAll } from './leaveResume';
import type { ResumeExtras } from './useResume';

interface ResumeMenu {
  id: Id;
  aunt: AuntRecord;
  extras: ResumeExtras;
  /** The record has these values by now. */
  onChange: (fields: AuntRecord) => void;
}

/** Time for a toast to be read before something else happens. */
const READING = 1000;

const SNAPSHOT_NOTICE =
  '家政员快照分享，即每次分享时，都会以当时的家政员信息保存成一个简历，在软件中再次修改家政员信息后，该简历内容不会随之更新。';
const DELETION_NOTICE =
  '确定要删除此家政员数据吗？删除该数据后将无法恢复，并且会带来无法预知的风险';

const { red, white } = viewStyle.font.color;

/** Opens the header's menu of a résumé. */
export function useResumeMenu(
  navigation: Navigation,
  { id, aunt, extras, onChange }: ResumeMenu,
): () => void {
  const later = (step: () => void) => setTimeout(() => whenShown(navigation, step), READING);

  const { send: follow } = useSend({
    send: (follows: boolean) => markFavourite(id, follows),
    done: (follows) => (follows ? '收藏成功' : '取消收藏成功'),
    stays: true,
    next: (_, follows) => onChange({ followFlag: follows ? 1 : 0 }),
  });
  const { send: changeJobStatus } = useSend({
    send: (jobStatus: string) => saveJobStatus(id, jobStatus),
    done: '更新成功',
    stays: true,
    next: (_, jobStatus) => onChange({ jobStatus }),
  });
  const { send: remove } = useSend({
    send: () => deleteAunt(id),
    done: '删除成功',
    next: () => later(() => leaveAll(navigation)),
  });
  /** Has the worker complete her résumé herself. */
  const { send: invite } = useSend({
    async send(_carry: (text: string, address: string) => unknown) {
      await knowSharer();
      return createShareToken(id);
    },
    stays: true,
    next: (token, carry) =>
      carry(
        `我是${joined([aunt.shopName, extras.employee?.name], '')}，点击链接修改完善你的简历，快速帮你上户。`,
        `${resumeAddress({ auntId: id })}&token=${token}`,
      ),
  });
  const inviteByWechat = (text: string, address: string) =>
    share
      .shareWebpage(
        SharePlatform.WEIXIN,
        `${aunt.identity?.name ?? ''}完善你的简历，更快找到好工作`,
        text,
        sharePicture(aunt),
        address,
      )
      // The facade has told the user.
      .catch(() => {});

  const chooseJobStatus = () =>
    component.showChoosePicker(
      ChoosePickerType.LIST_DATA,
      {
        title: '选择上户状态',
        selectedValue: aunt.jobStatus ? [aunt.jobStatus] : [],
        pickerData: optionTexts([
          ...(extras.option?.jobStatusList ?? AuntOptionData.jobStatusList),
        ]),
      },
      [],
      (choice?: string | string[]) => {
        const jobStatus = Array.isArray(choice) ? choice[0] : choice;
        if (jobStatus) void changeJobStatus(jobStatus);
      },
    );
  const shareSnapshot = () =>
    confirm(
      SNAPSHOT_NOTICE,
      '我知道了',
      () => pageTool.push(navigation, 'AuntEdit', { id, type: 'snapshot', showPreviewImg: false }),
      { title: '温馨提示' },
    );
  const askToDelete = () => confirm(DELETION_NOTICE, '确定', () => void remove());

  const isFollowed = isSame(aunt.followFlag, 1);
  return () =>
    componentTool.showSelectMenu({
      offsetX: 50,
      offsetY: 30,
      addWidth: 40,
      menuItems: [
        {
          text: isFollowed ? '取消收藏' : '收藏',
          icon: isFollowed ? glyphs.heart : glyphs.emptyHeart,
          iconColor: isFollowed ? red : white,
          onClick: () => follow(!isFollowed),
        },
        { text: '分享简历快照', icon: glyphs.snapshot, onClick: shareSnapshot },
        {
          text: '简历修改记录',
          icon: glyphs.editFile,
          onClick: () => pageTool.navigate(navigation, 'AuntChangeHistory', { id }),
        },
        { text: '更改上户状态', icon: glyphs.jobState, onClick: chooseJobStatus },
        ...(extras.mayDelete
          ? [{ text: `删除${getAuntCallName()}`, icon: glyphs.bin, onClick: askToDelete }]
          : []),
        {
          text: '微信邀请修改',
          icon: glyphs.inviteByWechat,
          onClick: () => invite(inviteByWechat),
        },
        { text: '短信邀请修改', icon: glyphs.inviteBySms, onClick: () => invite(composeSms) },
      ],
    });
}
