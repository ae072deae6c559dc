import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { NoDataView } from '../../kit/list/NoDataView';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { PullToLoad, pulled } from '../../kit/loading/PullToLoad';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { NO_CODE, PosterView, usePoster } from '../../kit/usePoster';
import { settings } from '../../config/settings';
import { SharePlatform } from '../../services/enums';
import { MessageTips } from '../../services/feedback/MessageTips';
import { file } from '../../services/nativeAPI/file';
import { share } from '../../services/nativeAPI/share';
import { queryCodePicture, queryShop } from './api';

const shareTo = (platform: SharePlatform) => (picture: string) =>
  share.shareImage(picture, platform);

const actions = [
  {
    title: '分享好友',
    glyph: glyphs.wechat,
    color: viewStyle.colours.wechat,
    use: shareTo(SharePlatform.WEIXIN),
  },
  {
    title: '分享朋友圈',
    glyph: glyphs.moments,
    color: viewStyle.colours.moments,
    use: shareTo(SharePlatform.WEIXIN_CIRCLE),
  },
  {
    title: '保存海报图片',
    glyph: glyphs.album,
    color: viewStyle.colours.album,
    use: file.saveLocalImageToSystemPictures,
  },
];

/** A card with the code of the shop's mini program. */
export function MicrositeSP() {
  const { width } = useWindowDimensions();
  const code = useLoad(queryCodePicture);
  const shop = useLoad(queryShop, [], { failed: '获取店铺信息失败,请下拉刷新试试' });
  const poster = usePoster({
    from: [code, shop],
    code: code.value,
    loading: '正在处理图片...',
    failed: '卡片生成失败，请重试',
  });

  return (
    <View style={viewStyle.style.page}>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<PullToLoad loads={[code, shop]} />}
      >
        {code.value ? (
          <>
            <Text style={styles.hint}>
              分享下方二维码图片至微信，客户扫一扫后即可进入微官网，进行浏览和下单，赶快试试吧
            </Text>
            <View style={styles.frame}>
              <PosterView of={poster} style={[styles.card, { height: 1.2 * (width - 44.9) }]}>
                <Text numberOfLines={2} style={styles.name}>
                  {shop.value?.name}
                </Text>
                <Image
                  accessibilityLabel="小程序二维码"
                  source={{ uri: code.value }}
                  style={styles.code}
                />
                <Text style={text.body}>微信扫一扫立即进入微官网</Text>
              </PosterView>
            </View>
          </>
        ) : code.value === null ? (
          <NoDataView
            content={
              '您还没有属于自己的官网小程序，赶快前往后台 \n【小程序管理】进行授权和搭建吧~~'
            }
            hintImageUri={`${settings.hosts.image}/queloresource/appimage/empty_mini_program.png`}
          />
        ) : (
          <WhyEmpty from={pulled(code)} />
        )}
      </ScrollView>
      <View style={styles.foot}>
        {actions.map(({ title, glyph, color, use }) => (
          <TouchableOpacity
            key={title}
            accessibilityRole="button"
            style={styles.action}
            onPress={() => {
              if (code.value) void poster.send(use);
              else if (code.state === 'failed') MessageTips.showTips(NO_CODE);
            }}
          >
            <View style={[styles.disc, { backgroundColor: color }]}>
              <Icon iconCode={glyph} style={styles.glyph} />
            </View>
            <Text style={text.note}>{title}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const { text, space, radius, font, background, bottomSafeHeight } = viewStyle;
const DISC = 44;

const styles = StyleSheet.create({
  content: { padding: space.edge, rowGap: space.edge },
  hint: { ...text.body, color: font.color.c666 },
  // Rounded corners would be black in the picture.
  frame: { marginHorizontal: 10, overflow: 'hidden', borderRadius: radius.card },
  card: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: space.edge,
    backgroundColor: background.white,
  },
  name: { ...text.sum, textAlign: 'center' },
  code: { width: 186, height: 186 },
  foot: {
    flexDirection: 'row',
    paddingTop: space.edge,
    paddingBottom: bottomSafeHeight || space.edge,
    backgroundColor: background.white,
  },
  action: { flex: 1, alignItems: 'center', rowGap: space.line },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
  },
  glyph: { fontSize: 24, color: font.color.white },
});
