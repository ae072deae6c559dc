import type { Id, Sent } from '../../services/request/sent';

export type PinyinShop = Sent<{
  id: Id;
  name: string;
  /** 1 when the shop uses the company's seal and templates. */
  isGrant: number;
}>;

export type ShopPinyinGroup = Sent<{
  title: string;
  dateList: PinyinShop[];
}>;

/** The company's shops by initial letter. */
export type ShopsByLetter = Sent<{
  pinyinGroupVoList: ShopPinyinGroup[];
  /** One letter for each group. */
  charSet: string[];
}>;

export interface ShopChoice {
  shopId: Id;
  /** 1 for a chosen shop. */
  value: 0 | 1;
  name: string;
}

export const shopsOf = (answer: ShopsByLetter | null | undefined): PinyinShop[] =>
  (answer?.pinyinGroupVoList ?? []).flatMap(({ dateList }) => dateList ?? []);

/** Chosen shops by their ids as texts, since openers hand in either kind. */
export type ChosenShops = ReadonlySet<string>;

export const isChosen = (chosen: ChosenShops, { id }: PinyinShop) => chosen.has(String(id));

/** The ids of those shops that are listed: one that is gone could never be unchosen. */
export function chosenOf(shops: readonly PinyinShop[], ids?: readonly Id[] | null): ChosenShops {
  const given = new Set((ids ?? []).map(String));
  return new Set(shops.map(({ id }) => String(id)).filter((id) => given.has(id)));
}

export function toggleShop(chosen: ChosenShops, { id }: PinyinShop): ChosenShops {
  const next = new Set(chosen);
  if (!next.delete(String(id))) next.add(String(id));
  return next;
}

/** What the opener gets: every listed shop, chosen or not. */
export const choicesOf = (shops: readonly PinyinShop[], chosen: ChosenShops): ShopChoice[] =>
  shops.map((shop) => ({
    shopId: shop.id,
    value: isChosen(chosen, shop) ? 1 : 0,
    name: shop.name ?? '',
  }));
