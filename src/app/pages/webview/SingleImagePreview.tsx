import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { Image } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { countShare } from '../../../shared/advertising/api';
import { SharePlatform, SingleImagePreviewTypeEnum } from '../../../services/enums';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { share as hostShare } from '../../../services/nativeAPI/share';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { queryPictureSize } from '../../../services/pictures/pictureSize';

/** Milliseconds in which a host has opened WeChat. It may not tell whether the user has shared there. */
const LONGEST = 10_000;

/** The picture's height for a width of 1. */
const shapeOf = async (url: string): Promise<number> => {
  const { width, height } = await queryPictureSize(url);
  return height / width;
};

/** One picture at the screen's full width, to be shared to WeChat. */
export function SingleImagePreview({ navigation, route }: ScreenProps<'SingleImagePreview'>) {
  const { url = '', title, hiddenShare, type, id } = route.params;
  const { width } = useWindowDimensions();
  const [shape, setShape] = useState(0);
  const isOnline = url.includes('http');

  useLayoutEffect(() => {
    navigation.setOptions({ title: title || '图片浏览' });
  }, [navigation, title]);

  useEffect(() => {
    if (!isOnline) return;
    let isShown = true;
    shapeOf(url).then(
      (found) => isShown && setShape(found),
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, [url, isOnline]);

  function share(platform: SharePlatform) {
    if (!isOnline) return;
    const endLoading = MessageTips.showLoading('分享中...', LONGEST);
    hostShare
      .shareImage(url, platform)
      // The facade has told the user how it ended.
      .catch(() => {})
      .finally(endLoading);
    if (type === SingleImagePreviewTypeEnum.adv) countShare(id).catch(() => {});
  }

  const target = (text: string, platform: SharePlatform) => ({
    text,
    click: () => share(platform),
    btnStyle: styles.button,
  });
  return (
    <View style={viewStyle.style.page}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Image
          source={{ uri: isOnline ? url : '' }}
          style={{ width, height: width * shape }}
          accessibilityLabel="图片"
        />
      </ScrollView>
      {!hiddenShare && (
        <PublicPageBtn
          needWhiteBg
          btnConfig={[
            target('分享至微信好友', SharePlatform.WEIXIN),
            target('分享至朋友圈', SharePlatform.WEIXIN_CIRCLE),
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 8 },
});
