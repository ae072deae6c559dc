import Clipboard from '@react-native-clipboard/clipboard';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { captureView } from '../../services/captureView';
import { globalValueConfig, type UserInfo } from '../../services/globalValueConfig';
import { SharePlatform } from '../../services/enums';
import { MessageTips } from '../../services/MessageTips';
import type { Navigation } from '../../services/navigation';
import { file } from '../../services/nativeAPI/file';
import { share } from '../../services/nativeAPI/share';
import { uploadSingleImage } from '../../services/nativeAPI/uploadSingleImage';
import { useSend } from '../../kit/useSend';
import { storePoster } from '../api';
import type { Mode } from './modes';
import { demandForm, type PosterLink } from './posterLinks';

export type PosterTarget = 'WEIXIN' | 'WEIXIN_CIRCLE' | 'SAVE';

const SIZE = { width: 750, height: 1200 };
/** In which the toast about the copied text is read. */
const READING = 1000;

interface SharedPoster {
  navigation: Navigation;
  mode: Mode;
  text: string;
  link?: PosterLink | null;
  employee?: UserInfo | null;
}

/** The host tells how a share or a save ends. */
const ignore = () => {};

function shareLink({ mode, text, link, employee }: SharedPoster) {
  const logo = globalValueConfig.shopInfo?.logoUrl;
  const isResume = mode === 'resume';
  share
    .shareWebpage(
      SharePlatform.WEIXIN,
      isResume ? '填写简历，我来帮你找工作' : `需求登记表(${employee?.shopName ?? ''})`,
      text,
      logo && isResume ? logo + viewStyle.imageSuffix.sizepad240x240 : logo,
      // Without its form the card would lead nowhere: the share refuses an empty address.
      isResume ? link?.page : demandForm(employee),
    )
    .catch(ignore);
}

/** Takes the poster as a picture and hands it on, with a text for it. */
export function usePosterShare(poster: RefObject<View | null>, shared: SharedPoster) {
  const { navigation, mode, text, link } = shared;
  const handOver = (target: PosterTarget, local: string, stored: string) => {
    if (target === 'WEIXIN') {
      shareLink(shared);
    } else if (target === 'SAVE') {
      file.saveLocalImageToSystemPictures(local).catch(ignore);
    } else {
      Clipboard.setString(text);
      MessageTips.showTips('分享文案已复制在粘贴板');
      setTimeout(() => {
        // Who has left by then is not taken to another app.
        if (navigation.isFocused()) {
          share.shareImage(stored, SharePlatform.WEIXIN_CIRCLE).catch(ignore);
        }
      }, READING);
    }
  };
  const { send } = useSend<[target: PosterTarget], string>(
    () => captureView(poster, 0.9, SIZE),
    { loading: '海报生成中', failed: '生成失败', stays: true },
    (picture, target) => {
      if (mode === 'demand') {
        handOver(target, picture, picture);
        return;
      }
      uploadSingleImage(
        picture,
        false,
        (stored) => {
          if (link?.posterId) storePoster(link.posterId, stored).catch(ignore);
          handOver(target, picture, stored);
        },
        ignore,
      );
    },
  );
  return send;
}
