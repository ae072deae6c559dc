import { isSame } from '../../services/values/isSame';
import type { Id, Sent } from '../../services/request/sent';
import type { ExtendParam, ServiceProduct } from '../../shared/lead/records';

/** How a parameter is entered. */
export enum ProductExtandTypeEnum {
  /** As a line of text. */
  text = 1,
}

export type Param = Sent<ExtendParam>;
type Products = readonly ServiceProduct[];

const findParam = (params: readonly Param[] | null | undefined, { paramKey }: Param) =>
  params?.find((each) => each.paramKey === paramKey);

const itemsOf = (products: Products): Id[] =>
  products.flatMap(({ itemId }) => (itemId ? [itemId] : []));

/** The items of a lead's services, in the lead's order. */
export const itemsOfLead = (wanted: Products, offered: Products): Id[] =>
  itemsOf(wanted.flatMap(({ id }) => offered.find((product) => isSame(product.id, id)) ?? []));

/** The items of the chosen services, in the order in which they are offered. */
export const itemsOfChoice = (chosen: Products, offered: Products): Id[] =>
  itemsOf(offered.filter((product) => chosen.some(({ id }) => isSame(id, product.id))));

/**
 * The parameters that are asked for now: those that were asked for before keep
 * their place and what was typed, new ones start with what the lead has saved.
 */
export function mergedParams(
  asked: readonly Param[],
  held: readonly Param[],
  saved: readonly Param[] | null | undefined,
): Param[] {
  // Two services may ask for the same.
  const definitions = asked.filter((each, index) => asked.findIndex(sameKey(each)) === index);
  const started = (definition: Param) => {
    const stored = findParam(saved, definition);
    return stored ? { ...definition, paramValue: stored.paramValue } : definition;
  };
  if (!held.length) return definitions.map(started);
  return held.flatMap((row, index) =>
    definitions.flatMap((definition) => {
      if (definition.paramKey === row.paramKey) return [row];
      return index === 0 && !findParam(held, definition) ? [started(definition)] : [];
    }),
  );
}

const sameKey =
  ({ paramKey }: Param) =>
  (other: Param) =>
    other.paramKey === paramKey;
