import Clipboard from '@react-native-clipboard/clipboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSpShareEnv } from '../../app/certificateConfig';
import { Card } from '../../kit/Card';
import { FormPage } from '../../kit/form/FormPage';
import { MultilineInputItem } from '../../kit/form/items/MultilineInputItem';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import type { ShareTargetProps } from '../../kit/sheets/ShareTarget';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useTimeOnScreen, wholeSeconds } from '../../kit/useTimeOnScreen';
import { appConfig } from '../../services/config/appConfig';
import { globalValueConfig } from '../../services/config/globalValueConfig';
import { settings } from '../../services/config/settings';
import { AppletH5TypeEnum, SharePlatform } from '../../services/enums';
import { MessageTips } from '../../services/MessageTips';
import { file } from '../../services/nativeAPI/file';
import { share } from '../../services/nativeAPI/share';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { PosterCarousel } from '../PosterCarousel';
import { shareByHost } from './shareByHost';
import { coursePage, SCHOOL_PAGE, sharerParams } from './sharer';
import { ShareRow } from './ShareRow';
import { usePromotion } from './usePromotion';

const CARD_SIZE = '?x-oss-process=image/resize,m_fill,h_300,w_375';
const schoolCard = `${settings.hosts.image}/queloresource/appimage/recordClassShare.png`;

/** The host tells how it ends. */
const ignore = () => {};

/** Posters, texts and links that win students for a course, or for the company's whole school. */
export function RecordClassAdvertising({
  navigation,
  route,
}: ScreenProps<'RecordClassAdvertising'>) {
  const { id, title = '', type, subTitle = '', coverUrl, fromSource = '4' } = route.params ?? {};
  const { posters, contents, cardPicture, retry } = usePromotion({ courseId: id, type });
  const [posterIndex, setPosterIndex] = useState(0);
  const [textIndex, setTextIndex] = useState(0);
  /** Of the present text, once it was changed. */
  const [typed, setTyped] = useState<string>();
  const text = typed ?? contents[textIndex] ?? '';
  useTimeOnScreen('promoteView', (seconds) => ({
    ...wholeSeconds(seconds),
    source: fromSource,
  }));

  function showNextText() {
    if (contents.length < 2) {
      MessageTips.showTips('没有可更换的文案');
      return;
    }
    setTextIndex((textIndex + 1) % contents.length);
    setTyped(undefined);
  }

  function shareLink() {
    const { name = '' } = globalValueConfig.userInfo ?? {};
    const page = id ? coursePage(type) : SCHOOL_PAGE;
    const param = id ? `id=${id}&${sharerParams()}` : sharerParams();
    const picture = cardPicture || coverUrl;
    return shareByHost(navigation, {
      miniProgram: () =>
        share.shareSP(
          `${[...(name ?? '')][0] ?? ''}老师邀请您一起学习${id ? title : ''}`,
          settings.webOrigin,
          id ? subTitle : '',
          id ? picture && picture + CARD_SIZE : schoolCard,
          appConfig.onlineTrainUserName,
          `/${page}?${param}`,
          getSpShareEnv(),
        ),
      page: ({ appLogo }) =>
        pageTool.shareAppletH5(AppletH5TypeEnum.STUDENT, param, page, {
          platform: SharePlatform.WEIXIN,
          title: `${name ?? ''}邀请您一起学习`,
          content: `${name ?? ''}给您分享了${id ? title : '家政培训课程'}，一起来学习吧`,
          image: appLogo ? appLogo + viewStyle.imageSuffix.fit100 : undefined,
        }),
    });
  }

  const ways: [Omit<ShareTargetProps, 'press'>, (poster: string) => Promise<unknown>][] = [
    [
      { title: '分享海报\n到微信', picture: 'WEIXIN', strip: '海报', stripColor: background.main },
      (poster) => share.shareImage(poster, SharePlatform.WEIXIN),
    ],
    [
      {
        title: '分享海报\n到朋友圈',
        picture: 'WEIXIN_CIRCLE',
        strip: '海报',
        stripColor: background.main,
      },
      (poster) => share.shareImage(poster, SharePlatform.WEIXIN_CIRCLE),
    ],
    [
      { title: '分享链接\n到微信', picture: 'WEIXIN', strip: '链接', stripColor: place.linkShare },
      shareLink,
    ],
    [
      { title: '保存海报\n到本地', picture: 'SAVE' },
      (poster) => file.saveNetImageToAlbum(poster, 'png'),
    ],
  ];
  const targets = ways.map(([target, run], index) => ({
    ...target,
    press() {
      const poster = posters[Math.min(posterIndex, posters.length - 1)];
      if (!poster) {
        MessageTips.showTips('暂无可分享的图片');
        retry();
        return;
      }
      umeng.onEventWithMap('shareCourseTypeClick', { type: index, courseId: id || '0' });
      if (index < 3) {
        Clipboard.setString(text || (contents[textIndex] ?? ''));
        MessageTips.showTips('文案已复制');
      }
      run(poster).catch(ignore);
    },
  }));

  return (
    <FormPage
      footer={
        <View style={styles.foot}>
          <ShareRow targets={targets} />
        </View>
      }
    >
      <View style={styles.posters}>
        <PosterCarousel imageUrls={posters} switchCallback={(_, index) => setPosterIndex(index)} />
      </View>
      <Card>
        <View style={styles.head}>
          <Text style={viewStyle.text.title}>
            分享文案（{contents.length ? textIndex + 1 : 0}/{contents.length}）
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={space.edge}
            style={styles.next}
            onPress={showNextText}
          >
            <Icon iconCode={glyphs.refresh} style={styles.nextGlyph} />
            <Text style={styles.nextText}>换文案</Text>
          </TouchableOpacity>
        </View>
        <MultilineInputItem maxLength={200} value={text} onTextChange={setTyped} />
      </Card>
    </FormPage>
  );
}

const { space, font, place, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  posters: { marginTop: space.card, marginHorizontal: space.edge },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  next: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  nextGlyph: { fontSize: 14, color: font.color.main },
  nextText: { ...viewStyle.text.body, color: font.color.main },
  foot: { paddingBottom: bottomSafeHeight, backgroundColor: background.white },
});
