import { urlRow, urlsOf } from '../../services/navigation/urlTable';
import { ask, tell } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { AdvertisingType } from './enums';

export const URLConfig_PublicModules = [
  urlRow('queryAdvInfo', '/b/toolad/queryPageList', '查询列表'),
  urlRow('recordAdvClickSize', '/b/toolad/click', '记录广告点击量'),
  urlRow('recordAdvShareSize', '/b/toolad/share', '记录广告分享量'),
];

const urls = urlsOf(URLConfig_PublicModules);

export type AdvertisingRecord = Sent<{
  id: Id;
  imageUrl: string;
  /** 1: `linkUrl` names a screen as JSON text {route, id}; 2: it is a web address. */
  linkType: number | string;
  linkUrl: string;
  topic: string;
  /** Shown when the advertisement has no link. */
  detailImage: string;
}>;

/** The advertisements at a position, in the order to show them. */
export const queryAdvertisements = async (
  position: AdvertisingType,
): Promise<AdvertisingRecord[]> =>
  (await ask<AdvertisingRecord[] | null>(urls.queryAdvInfo, {
    position,
  })) ?? [];

/** Counts a tap on an advertisement. */
export const countTap = (id: Id) => tell(urls.recordAdvClickSize, { id });

/** Counts a share of an advertisement. */
export const countShare = (id?: Id) => tell(urls.recordAdvShareSize, { id });
