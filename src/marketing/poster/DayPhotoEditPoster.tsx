import { useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { copy } from '../../kit/copy';
import { Image } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLatest } from '../../kit/useLatest';
import { useLoad } from '../../kit/loading/useLoad';
import { PosterView, usePoster } from '../../kit/usePoster';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { BackgroundArrows } from '../../shared/posters/BackgroundArrows';
import { PosterFoot } from '../../shared/posters/PosterFoot';
import { PosterShareSheet, type PosterTarget } from '../../shared/posters/PosterShareSheet';
import { PosterToolbar } from '../../shared/posters/PosterToolbar';
import { usePosterLayers } from '../../shared/posters/usePosterLayers';
import { SharePlatform, ShareRequestLocationEnum } from '../../services/enums';
import { MessageTips } from '../../services/feedback/MessageTips';
import { file } from '../../services/nativeAPI/file';
import { share } from '../../services/nativeAPI/share';
import { umeng } from '../../services/nativeAPI/umeng';
import { storePicture } from '../../services/nativeAPI/storePicture';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { queryPictureSize } from '../../services/pictures/pictureSize';
import { appTool } from '../../services/publicTool/appTool';
import { queryMe } from '../../services/staff';
import { queryCompany } from '../../services/company';

const USUAL_SIZE = { width: 750, height: 1256 };

const targetNames: Record<PosterTarget, string> = {
  WEIXIN: '微信好友',
  WEIXIN_CIRCLE: '朋友圈',
  SAVE: '保存到本地',
};

/** Nobody waits for the credits. */
const ignore = () => {};

/** Puts a poster or a cover together, and shares it or hands it back. */
export function DayPhotoEditPoster({ navigation, route }: ScreenProps<'DayPhotoEditPoster'>) {
  const params = route.params ?? {};
  const { photoUrlList = [], contents = [], title = '编辑海报', rightBtnName = '分享' } = params;
  const { needUserInfo = true, useImageWH = false, needOneselfHandlerShare, callback } = params;
  const [index, setIndex] = useState(params.startIndex ?? 0);
  const [hasContact, setContact] = useState(true);
  const [hasCode, setCode] = useState(true);
  const [textIndex, setTextIndex] = useState(0);
  const [isSharing, setSharing] = useState(false);
  const screen = useWindowDimensions();
  const elements = usePosterLayers(navigation);

  const user = useLoad(queryMe, !params.userNameStr && [], { quiet: true });
  const company = useLoad(queryCompany, !params.companyNameStr && [], { quiet: true });
  const userName = params.userNameStr || user.value?.name || '';
  const phone = (params.userNameStr ? params.userPhoneStr : user.value?.phone) ?? '';
  const companyName = params.companyNameStr || company.value?.name || '';

  const first = photoUrlList[params.startIndex ?? 0];
  const isSized = useImageWH && !!first;

  const ownSize = useLoad(queryPictureSize, isSized && [first], { quiet: true });
  const size = ownSize.value;

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useTimeOnScreen('postersEditView', (seconds) => ({
    duration: Math.floor(seconds),
    source: '宣传海报',
  }));

  const showsContact = needUserInfo && hasContact;
  const showsCode = needUserInfo && hasCode;
  // Who has no code is named without one.
  const ownCode = params.userNameStr || user.value ? user.value?.personQrcode || false : undefined;
  const code = showsCode && (params.qrCodeUrl || ownCode);
  const poster = usePoster({
    from: [
      isSized && ownSize,
      (showsContact || (showsCode && !params.qrCodeUrl)) && !params.userNameStr && user,
      showsContact && !params.companyNameStr && company,
    ],
    code,
    photo: photoUrlList[index],
    quality: 0.9,
    size: size ?? USUAL_SIZE,
    loading: '海报生成中',
    failed: '生成失败',
    store: async (picture) => (needOneselfHandlerShare ? storePicture(picture) : ''),
    leaves: needOneselfHandlerShare,
  });
  useHeaderButton(navigation, rightBtnName, viewStyle.font.color.c333, () => {
    if (needOneselfHandlerShare) {
      void poster.send((_, address) => leaveWith(navigation, () => callback?.(address)));
    } else setSharing(true);
  });

  const shareText = [
    hasContact && companyName,
    contents[textIndex] ?? '',
    hasContact && userName && `联系人：${userName}`,
    hasContact && phone && `手机号：${phone}`,
  ]
    .filter((line) => line !== false && line !== '')
    .join('\n');
  // The contact in it may come after the tap.
  const copyText = useLatest(() => copy(shareText, '文案已复制'));
  function choose(target: PosterTarget) {
    umeng.onEventWithMap('postersShareClick', { type: targetNames[target] });
    setSharing(false);
    void poster.send((picture) => {
      elements.settle();
      if (target === 'SAVE') return file.saveLocalImageToSystemPictures(picture);
      copyText();
      appTool.shareLaterAddIntegral(ShareRequestLocationEnum.DAY_IMAGE).catch(ignore);
      return share.shareImage(picture, SharePlatform[target]);
    });
  }
  const showNextText = () =>
    contents.length < 2
      ? MessageTips.showTips('没有可更换的文案')
      : setTextIndex((textIndex + 1) % contents.length);

  const ownHeight = size ? (screen.width * size.height) / size.width : 0;
  return (
    <View style={styles.page}>
      <View style={styles.frame}>
        <PosterView
          of={poster}
          style={[styles.poster, useImageWH ? { height: ownHeight } : styles.filling]}
        >
          {!!photoUrlList[index] && (
            <Image
              source={{ uri: photoUrlList[index] }}
              resizeMode="cover"
              style={StyleSheet.absoluteFill}
            />
          )}
          {needUserInfo && (
            <PosterFoot
              lines={
                hasContact
                  ? { company: companyName, contact: phone ? `${userName}(${phone})` : userName }
                  : undefined
              }
              code={code === false ? undefined : { uri: code ?? '' }}
              style={useImageWH && styles.middle}
            />
          )}
          {elements.layers}
        </PosterView>
      </View>
      <PosterToolbar
        elements={elements}
        foot={
          needUserInfo
            ? {
                code: {
                  title: params.type === 'recruitment' ? '小程序码' : '网站二维码',
                  isOn: hasCode,
                  onPress: () => setCode(!hasCode),
                },
                contact: { isOn: hasContact, onPress: () => setContact(!hasContact) },
              }
            : undefined
        }
      />
      <BackgroundArrows index={index} count={photoUrlList.length} onChange={setIndex} />
      {elements.textInput}
      <PosterShareSheet
        visible={isSharing}
        text={shareText}
        textIndex={textIndex}
        textCount={contents.length}
        onNextText={showNextText}
        onShare={choose}
        onCancel={() => setSharing(false)}
      />
    </View>
  );
}

const { colours, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: bottomSafeHeight, backgroundColor: colours.posterPage },
  frame: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  poster: { justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: background.white },
  filling: { flex: 1 },
  middle: { marginBottom: 'auto', marginTop: 'auto' },
});
