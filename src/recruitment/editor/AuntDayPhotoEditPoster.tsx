import Clipboard from '@react-native-clipboard/clipboard';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useTimeOnScreen, wholeSeconds } from '../../kit/time/useTimeOnScreen';
import { useLoad } from '../../kit/loading/useLoad';
import { PosterView, usePoster } from '../../kit/usePoster';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { SharePlatform } from '../../services/enums';
import { unlessStale } from '../../services/failure';
import { MessageTips } from '../../services/feedback/MessageTips';
import { file } from '../../services/nativeAPI/file';
import { share } from '../../services/nativeAPI/share';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { appRequest } from '../../services/request/appRequest';
import { storedAddress } from '../../services/request/envelope';
import { querySharer } from '../../services/staff';
import { queryPageCode } from '../../services/publicTool/qrCodeTool';
import { createPosterId, storePoster } from '../api';
import { findWorkerPage } from '../pageAddresses';
import { BackgroundArrows } from '../../shared/posters/BackgroundArrows';
import { PosterFoot } from '../../shared/posters/PosterFoot';
import { PosterShareSheet, type PosterTarget } from '../../shared/posters/PosterShareSheet';
import { PosterToolbar } from '../../shared/posters/PosterToolbar';
import { usePosterLayers } from '../../shared/posters/usePosterLayers';
import { queryCompany } from '../../services/company';

const SIZE = { width: 750, height: 1256 };

const targetNames: Record<PosterTarget, string> = {
  WEIXIN: '微信好友',
  WEIXIN_CIRCLE: '朋友圈',
  SAVE: '保存到本地',
};

/** Nobody waits for it. */
const ignore = () => {};

const fileAddress = (path: string) => (/^\w+:/.test(path) ? path : `file://${path}`);

async function storePicture(picture: string): Promise<string> {
  const answer = await appRequest.upload<{ url?: unknown } | null>(
    globalValueConfig.uploadInfo4uploadPic,
    { paths: [fileAddress(picture)] },
    false,
    'code',
  );
  return storedAddress(answer?.url);
}

/** The id under which a poster is stored, and the code that bears it. */
async function makeLink(received?: string) {
  const posterId = received ?? (await createPosterId());
  return { posterId, code: await queryPageCode(findWorkerPage(posterId)) };
}

/** Puts a recruiting poster together: a background, the company's foot, pictures and texts. */
export function AuntDayPhotoEditPoster({
  navigation,
  route,
}: ScreenProps<'AuntDayPhotoEditPoster'>) {
  const params = route.params ?? {};
  const { photoUrlList = [], userNameStr, companyNameStr, contents = [] } = params;
  const { title = '编辑海报' } = params;
  const [index, setIndex] = useState(0);
  const [hasContact, setContact] = useState(true);
  const [hasCode, setCode] = useState(true);
  const [textIndex, setTextIndex] = useState(0);
  const [isSharing, setSharing] = useState(false);
  const elements = usePosterLayers(navigation);

  const employee = useLoad(querySharer, !userNameStr && [], { quiet: true });
  const company = useLoad(queryCompany, !companyNameStr && [], { quiet: true });
  const userName = userNameStr || employee.value?.name || '';
  const phone = (userNameStr ? params.userPhoneStr : employee.value?.phone) ?? '';
  const companyName = companyNameStr || company.value?.name || '';

  // Each background that is turned to is a poster of its own. Where it can't have one, the former link serves it, too.
  const isFirst = useRef(true);
  const former = useRef<Awaited<ReturnType<typeof makeLink>>>(undefined);
  const link = useLoad(
    async (_index: number) => {
      const made = makeLink(isFirst.current ? String(params.posterId ?? '') : undefined);
      const orFormer = unlessStale((failure) => {
        if (!former.current) throw failure;
        return former.current;
      });
      former.current = await made.catch(orFormer);
      return former.current;
    },
    [index],
    { quiet: true, once: true },
  );
  const poster = usePoster({
    from: [
      hasCode && link,
      hasContact && !userNameStr && employee,
      hasContact && !companyNameStr && company,
    ],
    code: hasCode && link.value?.code,
    photo: photoUrlList[index],
    quality: 0.9,
    size: SIZE,
    loading: '处理中,请稍后..',
    failed: '生成失败',
    async store(picture) {
      const stored = await storePicture(picture);
      if (link.value?.posterId) storePoster(link.value.posterId, stored).catch(ignore);
    },
  });

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useHeaderButton(navigation, '分享', viewStyle.font.color.c333, () => setSharing(true));
  useTimeOnScreen('postersEditView', (seconds) => ({
    ...wholeSeconds(seconds),
    source: '找阿姨',
  }));

  const shareTo = (target: PosterTarget) => {
    umeng.onEventWithMap('postersShareClick', { type: targetNames[target] });
    Clipboard.setString(contents[textIndex] ?? '');
    setSharing(false);
    void poster.send((picture) => {
      elements.settle();
      return target === 'SAVE'
        ? file.saveLocalImageToSystemPictures(picture)
        : share.shareImage(picture, SharePlatform[target]);
    });
  };
  const showNextText = () =>
    contents.length < 2
      ? MessageTips.showTips('没有可更换的文案')
      : setTextIndex((textIndex + 1) % contents.length);

  return (
    <View style={styles.page}>
      <View style={styles.frame}>
        <PosterView of={poster} style={styles.poster}>
          {!!photoUrlList[index] && (
            <Image
              source={{ uri: photoUrlList[index] }}
              resizeMode="cover"
              style={StyleSheet.absoluteFill}
            />
          )}
          <PosterFoot
            lines={
              hasContact
                ? { company: companyName, contact: phone ? `${userName}(${phone})` : userName }
                : undefined
            }
            code={hasCode ? { uri: link.value?.code ?? '' } : undefined}
          />
          {elements.layers}
        </PosterView>
      </View>
      <PosterToolbar
        elements={elements}
        foot={{
          code: {
            title: params.type === 'recruitment' ? '小程序码' : '网站二维码',
            isOn: hasCode,
            onPress: () => setCode(!hasCode),
          },
          contact: { isOn: hasContact, onPress: () => setContact(!hasContact) },
        }}
      />
      <BackgroundArrows
        index={index}
        count={photoUrlList.length}
        onChange={(next) => {
          isFirst.current = false;
          setIndex(next);
        }}
      />
      {elements.textInput}
      <PosterShareSheet
        visible={isSharing}
        text={contents[textIndex]}
        textIndex={textIndex}
        textCount={contents.length}
        onNextText={showNextText}
        onShare={shareTo}
        onCancel={() => setSharing(false)}
      />
    </View>
  );
}

const { radius, background, colours, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: bottomSafeHeight, backgroundColor: colours.posterPage },
  // Not the poster's own: a picture without its corners would be black there.
  frame: {
    flex: 1,
    marginTop: 16,
    marginHorizontal: 12,
    borderRadius: radius.chip,
    overflow: 'hidden',
  },
  poster: {
    flex: 1,
    justifyContent: 'flex-end',
    backgroundColor: background.white,
  },
});
