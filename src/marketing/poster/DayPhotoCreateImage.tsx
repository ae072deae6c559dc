import { useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { Image } from '../../look/primitives';
import { ShareBottomModal } from '../../kit/sheets/ShareBottomModal';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLoad } from '../../kit/loading/useLoad';
import { usePoster } from '../../kit/usePoster';
import { settings } from '../../config/settings';
import { SharePlatform, ShareRequestLocationEnum } from '../../services/enums';
import { Failure } from '../../services/failure';
import { file } from '../../services/nativeAPI/file';
import { share as hostShare } from '../../services/nativeAPI/share';
import type { ScreenProps } from '../../services/navigation/navigation';
import { queryPictureSize } from '../../services/pictures/pictureSize';
import { appTool } from '../../services/publicTool/appTool';
import { composePoster } from './api';

/** A shorter text is no address. */
const SHORTEST = 6;

const targets = [
  { title: '分享到微信', uri: viewStyle.shareIcon.weixin, shareType: SharePlatform.WEIXIN },
  {
    title: '分享到朋友圈',
    uri: viewStyle.shareIcon.weixin_circle,
    shareType: SharePlatform.WEIXIN_CIRCLE,
  },
  {
    title: '下载',
    uri: `${settings.hosts.objectStore}/queloresource/appimage/download_icon.png`,
    shareType: SharePlatform.SAVE,
  },
];

/** A poster of the courses, on which the back end has put the user. */
export function DayPhotoCreateImage({ navigation, route }: ScreenProps<'DayPhotoCreateImage'>) {
  const { selectPhoto, user } = route.params;
  const { picUrl } = selectPhoto;
  const { name, phone, photo } = user;
  const screen = useWindowDimensions();
  const [isSharing, setSharing] = useState(false);
  const size = useLoad(queryPictureSize, [picUrl ?? ''], { quiet: true });
  const composed = useLoad(composePoster, [{ dailyImg: picUrl, name, phone, portrait: photo }], {
    loading: '海报生成中',
    once: true,
  });
  useHeaderButton(navigation, '分享', viewStyle.font.color.c333, () => setSharing(true));

  const { imgUrl, imgWith, imgHeight } = composed.value ?? {};
  const shown = composed.value
    ? { width: Number(imgWith), height: Number(imgHeight) }
    : (size.value ?? screen);
  const ratio = shown.height / shown.width || screen.height / screen.width;

  const poster = usePoster({
    from: [{ ...composed, value: imgUrl }],
    code: false,
    take() {
      if (!imgUrl) throw new Failure('海报未生成无法分享');
      return imgUrl;
    },
  });
  function share(target: unknown) {
    setSharing(false);
    void poster.send((picture) => {
      if (target === SharePlatform.SAVE) return file.saveNetImageToAlbum(picture, 'jpg');
      // Nobody waits for the credits.
      appTool.shareLaterAddIntegral(ShareRequestLocationEnum.DAY_IMAGE).catch(() => {});
      return hostShare.shareImage(picture, target as SharePlatform);
    });
  }
  return (
    <ScrollView style={viewStyle.style.page}>
      <Image
        source={{ uri: (imgUrl?.length ?? 0) >= SHORTEST ? imgUrl! : (picUrl ?? '') }}
        style={{ width: '100%', height: screen.width * ratio }}
      />
      <ShareBottomModal
        visible={isSharing}
        btnDataList={targets}
        onShare={share}
        onCancel={() => setSharing(false)}
      />
    </ScrollView>
  );
}
