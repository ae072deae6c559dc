import { isValidElement, memo, type ReactNode } from 'react';
import { TouchableOpacity } from '../../look/primitives';

type Props = Record<string, unknown>;

function isSameDrawing(a: ReactNode, b: ReactNode): boolean {
  if (Object.is(a, b)) return true;
  if (!isValidElement<Props>(a) || !isValidElement<Props>(b)) return false;
  if (a.type !== b.type || a.key !== b.key) return false;
  const names = Object.keys(a.props);
  return (
    names.length === Object.keys(b.props).length &&
    names.every((name) => name in b.props && Object.is(a.props[name], b.props[name]))
  );
}

/** Draws again only when the element asks for another drawing than before. */
const Drawing = memo(
  ({ element }: { element: ReactNode; extraData: unknown }) => element,
  (a, b) => a.extraData === b.extraData && isSameDrawing(a.element, b.element),
);

interface ListRowProps<Row, Place> {
  row: Row;
  index: number;
  /** What the row lies in: the list or its section. */
  place: Place;
  renderItem: (row: Row, index: number, place: Place) => ReactNode;
  onPressItem?: (row: Row, index: number, place: Place) => void;
  extraData: unknown;
}

function Row<Row, Place>({
  row,
  index,
  place,
  renderItem,
  onPressItem,
  extraData,
}: ListRowProps<Row, Place>) {
  const drawing = <Drawing element={renderItem(row, index, place)} extraData={extraData} />;
  if (!onPressItem) return drawing;
  return (
    <TouchableOpacity activeOpacity={1} onPress={() => onPressItem(row, index, place)}>
      {drawing}
    </TouchableOpacity>
  );
}

/**
 * One row of a list. Owners often pass a new `renderItem` at each of their own
 * draws; the row is then asked what it would draw, but drawn only if that differs.
 */
export const ListRow = memo(Row) as typeof Row;
