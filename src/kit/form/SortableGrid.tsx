import type { ReactNode } from 'react';
import Sortable from 'react-native-sortables';

export interface SortableItem {
  /** Tells the item from the others, wherever it stands. */
  key: string;
  /** Keeps its place, and lets no other item take it. */
  isFixed?: boolean;
}

export interface SortableGridProps<Item extends SortableItem> {
  items: Item[];
  columns: number;
  gap: number;
  renderItem: (item: Item) => ReactNode;
  /** The items in their new order, after a drag that changed it. */
  onSort: (items: Item[]) => void;
  /** The page around the grid must not scroll meanwhile. */
  onDragging?: (isDragging: boolean) => void;
}

/** A grid whose items a long press picks up, to be put in order by dragging. */
export function SortableGrid<Item extends SortableItem>({
  items,
  columns,
  gap,
  renderItem,
  onSort,
  onDragging,
}: SortableGridProps<Item>) {
  return (
    <Sortable.Grid
      customHandle
      data={items}
      columns={columns}
      rowGap={gap}
      columnGap={gap}
      // As long as a phone's own long press: a tap may rest for a moment.
      dragActivationDelay={500}
      inactiveItemOpacity={1}
      // Beyond the grid the item would slip below what follows on the page.
      overDrag="none"
      renderItem={({ item }) => (
        <Sortable.Handle mode={item.isFixed ? 'fixed-order' : 'draggable'}>
          {renderItem(item)}
        </Sortable.Handle>
      )}
      onDragStart={() => onDragging?.(true)}
      onDragEnd={({ data, fromIndex, toIndex }) => {
        onDragging?.(false);
        if (fromIndex !== toIndex) onSort(data);
      }}
    />
  );
}
