import type { MicrositeBanner } from '../../shared/microsite/api';

export const MOST_BANNERS = 5;

/** Any other picture was uploaded by the shop. */
export const isStockBanner = (url: string): boolean => url.includes('shoptempbanner');

export const addressesOf = (banners?: MicrositeBanner[] | null): string[] => [
  ...new Set((banners ?? []).flatMap(({ url }) => url || [])),
];

/** What a shop can choose from: its own pictures, then the stock. */
export const offeredBanners = (
  held?: MicrositeBanner[] | null,
  stock?: MicrositeBanner[] | null,
): MicrositeBanner[] => [
  ...(held ?? []).filter(({ url }) => url && !isStockBanner(url)),
  ...(stock ?? []),
];
