/*
 * Lists buttons that try out page tools, poster and cover editors, pickers and screens that answer
 * through a callback. `row` is for calls that give a promise, which goes to `reportAnswer`;
 * navigation uses `renderBtn` directly, as its result comes back later through the callback in the
 * parameters. The cover rows first ask `hostEditsCovers` and then take either the host's editor or
 * the module's own screen. State holds just the workers chosen so far and whether the bottom sheet
 * is open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { viewStyle } from '../../look/viewStyle';
import { AlertTipsBottomModal } from '../../kit/dialogs/AlertTipsBottomModal';
import { FileType, SharePlatform } from '../../services/enums';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { MessageTips } from '../../services/feedback/MessageTips';
import { nativeAPI } from '../../published/nativeAPI';
import type { ScreenProps } from '../../services/navigation/navigation';
import type { PosterConfig } from '../../services/nativeAPI/hostPages';
import { appTool } from '../../services/publicTool/appTool';
import { selectNativePlace } from '../../kit/pickers/selectNativePlace';
import { pageTool } from '../../services/publicTool/pageTool';
import { ComponentTool } from '../../kit/share-popup/ComponentTool';
import { hostCoverEditor, hostEditsCovers, ownCoverEditor } from '../../training/live/coverEditor';
import { renderBtn } from './renderBtn';
import { report, reportAnswer, reportUser } from './report';
import {
  product,
  sampleCode,
  samplePdfs,
  samplePicture,
  samplePictures,
  sampleShareList,
} from './samples';
import type { ChosenAunt } from '../../shared/worker/records';
import { openDataChoosePicker } from '../../published/openDataChoosePicker';

const copy =
  '随着老年人口的增加，越来越多的家庭需要有经验的养老护理员。我们正在招聘有爱心、有耐心的家政员，提供免费培训和稳定的订单，欢迎您的加入，也欢迎您介绍身边的姐妹前来报名，和我们一起照顾好每一位老人。';
/**
 * Two texts that differ by their ending, so an editor has more than one to offer and it can be
 * seen which was taken.
 */
const copies = [copy, `${copy}222222222`];

/**
 * What both host poster rows share. Each spreads it and adds its own `imageUrl` and
 * `clipBgPercent`; a change here reaches both, but not the cover rows, which build on
 * `hostCoverEditor`.
 */
const poster: PosterConfig = {
  pageTitle: '海报编辑',
  needUserInfo: true,
  userPhoto: viewStyle.defaultHeader.defaultAunt,
  userName: '用户姓名',
  userPhone: '13800000000',
  qrcode: sampleCode,
};

/** The tools for screens, and screens that others open with parameters. Results are written to the console. */
export function PublicToolDemo({ navigation }: ScreenProps<'PublicToolDemo'>) {
  // Goes back to ChooseAunt as `selectedAuntDataList`, so opening the screen again starts from the
  // last choice instead of an empty one.
  const [aunts, setAunts] = useState<ChosenAunt[]>([]);
  const [isSheetOpen, setSheetOpen] = useState(false);
  // Shared by the layer's own closing and the dialog's cancel, so both ways out leave the same
  // state.
  const closeSheet = () => setSheetOpen(false);

  /** A row that only reports what its call gives. */
  const row = <Answer,>(
    title: string,
    call: () => Promise<Answer>,
    then?: (answer: Answer) => void,
  ) => renderBtn(title, () => reportAnswer(title, call(), then));

  // The module's own editor for covers. `ownCoverEditor` is spread first, so the pictures and the
  // start index given here win over fields of the same name in it. Without a `startIndex` the
  // field is still passed, as undefined.
  const editOwnCover = (title: string, photoUrlList: string[], startIndex?: number) =>
    pageTool.navigate(navigation, 'DayPhotoEditPoster', {
      ...ownCoverEditor,
      photoUrlList,
      startIndex,
      callback: (address) => console.log(title, address),
    });

  async function selectFile() {
    try {
      // Has to be awaited before the picker opens: a rejection jumps to the catch, and
      // `selectSystemFile` is never reached on an app that fails the check.
      await appTool.checkVersion('1.1.0');
    } catch (failure) {
      MessageTips.showTips('请联系客服升级APP版本到最新版本');
      // Thrown on after the tip, so that `report` gets a rejected promise. Swallowing it here
      // would let the function go on and open the picker all the same.
      throw failure;
    }
    return nativeAPI.file.selectSystemFile(FileType.DOC, true);
  }

  return (
    <View style={styles.page}>
      <ScrollView>
        {renderBtn('测试打开PDF文件', () =>
          pageTool.pdfPreview(navigation, samplePdfs, '测试打开PDF文件', [
            { name: '分享到微信', platform: SharePlatform.WEIXIN, ...product },
            { name: '分享到朋友圈', platform: SharePlatform.WEIXIN_CIRCLE, ...product },
          ]),
        )}
        {renderBtn('选择系统文件', () => report('选择系统文件', selectFile()))}
        {renderBtn('RN海报编辑', () =>
          pageTool.navigate(navigation, 'DayPhotoEditPoster', {
            type: 'recruitment',
            qrCodeUrl: sampleCode,
            contents: copies,
            photoUrlList: [samplePicture],
          }),
        )}
        {row('Android原生海报编辑', () =>
          appTool.posterEdit({
            ...poster,
            shopName: '店铺名称',
            imageUrl: [samplePicture],
            clipBgPercent: 0,
            headEditBg: viewStyle.background.white,
            needOneselfHandlerShare: false,
            shareTextList: copies,
            btnName: ['小程序码'],
          }),
        )}
        {row('Android原生海报编辑(750*1334)', () =>
          appTool.posterEdit({ ...poster, imageUrl: [samplePictures[1]!], clipBgPercent: 50 }),
        )}
        {renderBtn('Android原生海报编辑-从相册选择图片', () => {
          const title = 'Android原生海报编辑-从相册选择图片';
          if (hostEditsCovers()) {
            // The host's editor picks the picture itself: the list is empty and
            // `needGallerySelectImage` asks for the album, so a single call does both steps.
            reportAnswer(
              title,
              appTool.posterEdit({
                ...hostCoverEditor,
                imageUrl: [],
                needGallerySelectImage: true,
              }),
            );
          } else {
            // Here the work takes two steps: the picture is picked, clipped to 480 by 270 (16:9)
            // and uploaded, and its address then opens the module's editor as a list of one.
            reportAnswer(
              title,
              nativeAPI.media.singleImagePickerAndClipUpload(480, 270),
              (address) => editOwnCover(title, [address]),
            );
          }
        })}
        {renderBtn('Android直播封面编辑', () => {
          const title = 'Android直播封面编辑';
          if (hostEditsCovers()) {
            // The pictures are known already, so the album is turned off and `startIndex` says
            // where to begin. The other branch passes the same list and the same index, which
            // keeps the two editors comparable.
            reportAnswer(
              title,
              appTool.posterEdit({
                ...hostCoverEditor,
                imageUrl: samplePictures,
                startIndex: 1,
                needGallerySelectImage: false,
              }),
            );
          } else {
            editOwnCover(title, samplePictures, 1);
          }
        })}
        {row('Android选择手机号码', () => appTool.selectPhoneByAndroid())}
        {row('Android选择国家', () => appTool.selectNationByAndroid())}
        {renderBtn('选择客户', () =>
          pageTool.navigate(navigation, 'ChooseClue', {
            callback: (clue) => console.log('选择客户', JSON.stringify(clue)),
          }),
        )}
        {renderBtn('选择家政员(多选)', () =>
          pageTool.navigate(navigation, 'ChooseAunt', {
            multiple: true,
            contain: false,
            checkOnlyField: 'auntId',
            passIdcard: true,
            noSelectHint: '请选择要推荐的家政员',
            selectedAuntDataList: aunts,
            // A copy, so that the state has an array of its own. Given the same array again, React
            // would see no change and skip the render.
            callBack: (chosen) => setAunts([...chosen]),
          }),
        )}
        {renderBtn('弹框提示-底部模式(Modal嵌套)', () => setSheetOpen(true))}
        {renderBtn('查看位置地图信息', () =>
          pageTool.navigate(navigation, 'MapViewPage', {
            title: '查看位置地图信息',
            points: [
              {
                latitude: 32.091353,
                longitude: 118.575152,
                title: '',
                infoWindowTitle: 'InfoWindow标题',
                infoWindowSnippet: 'InfoWindow描述',
              },
            ],
            buttonText: '分享客户信息',
            needPageShareMode: true,
            onButtonClick: () => {},
          }),
        )}
        {renderBtn('使用全局用户信息', reportUser)}
        {renderBtn('使用原生WebView打开网页(URL手动修改)', () =>
          pageTool.openNativeH5Page('微官网预览', globalValueConfig.h5Route.micrositePre),
        )}
        {row('选择省市', async () => (await selectNativePlace([], true, false)).area)}
        {renderBtn('分享弹框', () => ComponentTool.showSharePopup(sampleShareList(), '分享', 4))}
        {row('手写签名(Android原生，iOS模块内)', () =>
          appTool.signature(navigation, { needUploadImage: true }),
        )}
        {row(
          '测试选择数据',
          () => openDataChoosePicker(['text2'], ['text1', 'text2'], '测试选择数据'),
          (chosen) => MessageTips.showTips(String(chosen)),
        )}
      </ScrollView>
      <Layer visible={isSheetOpen} onClose={closeSheet}>
        <AlertTipsBottomModal
          contentView={<View style={styles.sheet} />}
          onOkBeforeCheck={() => true}
          onCancel={closeSheet}
        />
      </Layer>
    </View>
  );
}

/**
 * `sheet` gives the empty view in the dialog a height; without it the content would take up no
 * room.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.defaultToPlatform },
  sheet: { height: 100 },
});
