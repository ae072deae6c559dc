import { ScrollView, StyleSheet, View } from 'react-native';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { getSpShareEnv } from '../../services/certificateConfig';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import type { ShareTargetProps } from '../../kit/sheets/ShareTarget';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { appConfig } from '../../config/appConfig';
import { AppletH5TypeEnum, SharePlatform } from '../../services/enums';
import { file } from '../../services/nativeAPI/file';
import { share } from '../../services/nativeAPI/share';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isHvRApp } from '../../services/nativeAPI/versionGate';
import { shareByHost } from '../../services/sharing/shareByHost';
import { pageAddress, pageQuery } from '../../services/sharing/pageAddress';
import { SCHOOL_PAGE, sharerParams } from '../promotion/sharer';
import { ShareRow } from '../promotion/ShareRow';
import { usePromotion } from '../promotion/usePromotion';

const BLUR = 'image/blur,r_35,s_10';

/** The company's own school, a mini program, and the poster that leads there. */
export function SmallSchool({ navigation }: ScreenProps<'SmallSchool'>) {
  const { from, posters, send } = usePromotion({ isSchool: true, missing: '没有可分享的图片' });
  const poster = posters[0];
  useHeaderButton(navigation, '课程配置', viewStyle.font.color.c333, () =>
    pageTool.navigate(navigation, 'ClassConfig'),
  );

  const targets: ShareTargetProps[] = [
    {
      title: '分享微信',
      picture: 'WEIXIN',
      press: () => send((address) => share.shareImage(address, SharePlatform.WEIXIN)),
    },
    {
      title: '分享朋友圈',
      picture: 'WEIXIN_CIRCLE',
      press: () => send((address) => share.shareImage(address, SharePlatform.WEIXIN_CIRCLE)),
    },
    {
      title: '保存海报图片',
      picture: 'SAVE',
      press: () => send((address) => file.saveNetImageToAlbum(address, 'png')),
    },
  ];
  const openSchool = () =>
    shareByHost(navigation, {
      miniProgram: () =>
        share.openWXMiniProgram(
          appConfig.onlineTrainUserName,
          pageAddress(`/${SCHOOL_PAGE}`, sharerParams()),
          getSpShareEnv(),
        ),
      page: ({ name, appLogo }) =>
        pageTool.shareAppletH5(AppletH5TypeEnum.STUDENT, pageQuery(sharerParams()), SCHOOL_PAGE, {
          platform: SharePlatform.WEIXIN,
          title: '家政培训微网校',
          content: `${name ?? ''}给您分享了Ta的微网校，点击即可浏览课程`,
          image: appLogo ? resized(appLogo, viewStyle.imageSuffix.fit100) : undefined,
        }),
    });

  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.page}>
      <Text style={styles.about}>
        这{isHvRApp() ? '里是TorvinHomvera' : '是'}
        为您打造的专属家政培训小程序，通过这个小程序，不仅可以在线学习、浏览招聘信息、投递自己的简历，还可以帮您分销课程。更多更好功能，不断迭代中，赶紧分享
        使用吧～
      </Text>
      <View style={styles.card}>
        <View style={styles.preview}>
          {!from.value && from.state === 'failed' && <WhyEmpty from={from} />}
          {!!poster && (
            <Image
              accessibilityLabel="海报"
              // A plain poster is not processed yet.
              source={{ uri: `${poster}${poster.includes('?') ? ',' : '?x-oss-process='}${BLUR}` }}
              style={StyleSheet.absoluteFill}
            />
          )}
        </View>
        <TouchableOpacity accessibilityRole="button" style={styles.open} onPress={openSchool}>
          <Text style={styles.openText}>查看我的网校</Text>
        </TouchableOpacity>
      </View>
      <Text style={styles.caption}>分享</Text>
      <ShareRow targets={targets} />
    </ScrollView>
  );
}

const { text, space, radius, font, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  page: { padding: space.edge, paddingBottom: bottomSafeHeight || space.edge },
  about: text.body,
  card: {
    alignSelf: 'center',
    width: 266,
    marginVertical: space.wide,
    overflow: 'hidden',
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  preview: { height: 330 },
  open: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 46,
    backgroundColor: font.color.main,
  },
  openText: { ...text.title, color: font.color.white },
  caption: { ...text.note, textAlign: 'center' },
});
