import { settings } from '../config/settings';

const folder = `${settings.hosts.objectStore}/queloresource/appimage`;

export const heDanPictures = {
  /** For a person or an alliance without a picture. */
  avatar: `${folder}/defaultAvatar.png`,
  closedStamp: `${folder}/thclose.png`,
  missingOrder: `${folder}/heDanEmpty%20.png`,
  noWorkers: `${folder}/aunt-empty.png`,
  convention: `${folder}/compactConvention.png`,
  /** Under the texts of a shared card. */
  card: `${folder}/shareTogether.jpg`,
  invitation: `${folder}/leagueAvatar.png?x-oss-process=image/resize,m_fill,w_900,h_500`,
  posterToFriend: `${folder}/wechatPoster.png`,
  link: `${folder}/wLink.png`,
  text: `${folder}/wechatText.png`,
  posterToMoments: `${folder}/wPoster.png`,
};
