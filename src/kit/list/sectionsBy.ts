/** Rows under their headings, which stand in the order in which the list first names them. */
export function sectionsBy<Row>(
  rows: readonly Row[],
  headingOf: (row: Row) => string,
): { title: string; data: Row[] }[] {
  const sections = new Map<string, Row[]>();
  for (const row of rows) {
    const title = headingOf(row);
    const section = sections.get(title);
    if (section) section.push(row);
    else sections.set(title, [row]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}
