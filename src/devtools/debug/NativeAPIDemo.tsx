/*
 * Lists buttons that try out the host's scanning, media, sharing, link and file calls by hand.
 * Most go through `row`, which starts the call on demand and passes its promise to `report` along
 * with the title and an optional follow-up. Two follow-ups store an answer in state, so that a
 * drawn QR code and an uploaded photo appear as pictures among the rows. Buttons that have no
 * promise to report use `renderBtn` directly. Speech has its own box at the end of the list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FieldScroll } from '../../kit/FieldScroll';
import { KeyboardRoom } from '../../kit/KeyboardRoom';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { CertificatePhotoType, SharePlatform } from '../../services/enums';
import { callHost } from '../../services/host/hostCall';
import { MessageTips } from '../../services/feedback/MessageTips';
import { nativeAPI } from '../../published/nativeAPI';
import { appTool } from '../../services/publicTool/appTool';
import { ComponentTool } from '../../kit/share-popup/ComponentTool';
import { renderBtn } from './renderBtn';
import { report, reportUser } from './report';
import {
  product,
  productPage,
  programVersion,
  sampleCode,
  sampleDocument,
  samplePicture,
  sampleShareList,
} from './samples';
import { SpeechBox } from './SpeechBox';

const { util, media, share, link, file } = nativeAPI;
/**
 * These three go in as the fourth argument of `multiImagePickerAndUpload` and choose what the
 * album offers; the titles of the rows below have to match them.
 */
const PHOTOS = 1;
const VIDEOS = 2;
const BOTH = 3;

/** A code that the host has drawn lies on the phone; the back end gives an address. */
const addressOf = (picture: string) =>
  /^(https?|file):/.test(picture) ? picture : `file://${picture}`;

/** What the host can do, one call for each row. Results are written to the console. */
export function NativeAPIDemo() {
  const [code, setCode] = useState('');
  // The first address that the single photo row gives. It goes to the image without `addressOf`,
  // as the photo has been uploaded by then. An empty answer has no first entry, so the picture
  // shown before stays.
  const [photo, setPhoto] = useState('');

  /** A row whose call is only reported. */
  const row = <Answer,>(
    title: string,
    call: () => Promise<Answer>,
    then?: (answer: Answer) => void,
  ) => renderBtn(title, () => report(title, call(), then));

  // The calls are wrapped in functions, so drawing the page starts none of them, and a version
  // check inside one is made anew each time it runs. The `!!` before `photo` and `code` matters:
  // an empty string left by `&&` would itself be a child, and React Native allows text only inside
  // a Text.
  return (
    <KeyboardRoom style={styles.page}>
      <FieldScroll>
        {row('二维码扫描', () => util.scan())}
        {row(
          '生成二维码',
          () =>
            util.createQRCode(
              globalValueConfig.h5Route.micrositePre,
              200,
              200,
              viewStyle.image.placeHolder,
              viewStyle.font.color.black,
              viewStyle.background.white,
              1,
            ),
          setCode,
        )}
        {row('识别二维码', () => util.decodeQrCode(sampleCode))}
        {!!photo && <Image source={{ uri: photo }} style={styles.picture} />}
        {row('选择单张照片并裁剪上传', () =>
          media.singleImagePickerAndClipUpload(200, 200, false, true),
        )}
        {row(
          '选择单张照片并上传(相册照片)',
          () => media.multiImagePickerAndUpload(1, true, true, PHOTOS, true),
          ([first]) => first && setPhoto(first),
        )}
        {row('选择单张照片并上传(相册录像)', () =>
          media.multiImagePickerAndUpload(1, false, true, VIDEOS, true),
        )}
        {row('选择单张照片并上传(照片+录像)', () =>
          media.multiImagePickerAndUpload(2, true, true, BOTH),
        )}
        {renderBtn('选择多张照片并上传', () => {})}
        {row('选择单张照片并上传(照片+录像)', () =>
          media.multiImagePickerAndUpload(
            2,
            true,
            true,
            BOTH,
            appTool.checkAppVersion(['2.0.4', '4.0.4']) >= 0,
          ),
        )}
        {row('选择多张照片并上传', () => media.multiImagePickerAndUpload(2))}
        {row('选择视频并上传', () => media.selectVideo(true))}
        {row('拍照并上传', () => media.openCamera(400, 400))}
        {row('打开小程序', () =>
          share.openWXMiniProgram(
            appConfig.interviewUserName,
            'pages/room/room?roomId=0&trtcInterviewId=0&shopName=0',
            programVersion(),
          ),
        )}
        {row('分享图片（本地或网络图）', () =>
          share.shareImage(samplePicture, SharePlatform.WEIXIN),
        )}
        {row(
          '分享文本',
          () => share.shareText('分享文本', SharePlatform.WEIXIN),
          () => MessageTips.showTips('分享文本--成功'),
        )}
        {row('分享链接', () =>
          share.shareWebpage(
            SharePlatform.WEIXIN,
            product.title,
            product.content,
            product.image,
            product.url,
          ),
        )}
        {row('分享小程序', () =>
          share.shareSP(
            '邀请下单0_0',
            productPage,
            '请您评价阿姨在服务期间的工作情况，以便我们提供更好的服务。',
            samplePicture,
            appConfig.cmpUserName,
            '/index',
            programVersion(),
          ),
        )}
        {row('拍摄身份证正面', () =>
          media.certificatePhoto(CertificatePhotoType.ID_CARD_FRONT, true),
        )}
        {row('拍摄身份证反面', () =>
          media.certificatePhoto(CertificatePhotoType.ID_CARD_BACK, true),
        )}
        {row('拍摄营业执照', () =>
          media.certificatePhoto(CertificatePhotoType.BUSINESS_LICENSE, true),
        )}
        {row('微信绑定', () => callHost('extra', 'bindWx', {}))}
        {row('原生打开HTML链接', () =>
          link.openLink('微信支付', productPage, true, [{ key: 'test', value: 'testValue' }]),
        )}
        {row('下载文件', () => file.saveNetImageToAlbum(sampleDocument, 'file', '测试word.docx'))}
        {row('获得APP包名', () => appTool.getCurrentEnvAppPackage())}
        {renderBtn('使用全局用户信息', reportUser)}
        {!!code && <Image source={{ uri: addressOf(code) }} style={styles.picture} />}
        {renderBtn('分享弹框', () => ComponentTool.showSharePopup(sampleShareList(), '分享'))}
        <SpeechBox />
        <Text style={styles.caption}>原生地图地址选择</Text>
      </FieldScroll>
    </KeyboardRoom>
  );
}

/**
 * An image from an address has no size of its own in React Native, so `picture` must set one or
 * nothing shows. Its 200 by 200 equals the size asked of `createQRCode`, which keeps the code's
 * proportions.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.defaultToPlatform },
  picture: { width: 200, height: 200 },
  caption: { ...viewStyle.text.body, padding: 16 },
});
