export interface SectionHeights {
  itemHeight: number;
  sectionHeaderHeight?: number;
  sectionFooterHeight?: number;
  listHeaderHeight?: number;
}

export interface Place {
  index: number;
  length: number;
  offset: number;
}

/**
 * The place of each section header, row and section footer from their fixed
 * heights. The platform counts a header and a footer for every section, drawn
 * or not, and adds the line below a row to that row.
 */
export function sectionLayout(
  sections: readonly { data: readonly unknown[] }[],
  heights: SectionHeights,
  separator: number,
): Place[] {
  const { itemHeight, sectionHeaderHeight = 0, sectionFooterHeight = 0 } = heights;
  const places: Place[] = [];
  let offset = heights.listHeaderHeight ?? 0;
  const add = (length: number) => {
    places.push({ index: places.length, length, offset });
    offset += length;
  };
  for (const { data } of sections) {
    add(sectionHeaderHeight);
    data.forEach((_, row) => add(itemHeight + (row < data.length - 1 ? separator : 0)));
    add(sectionFooterHeight);
  }
  return places;
}
