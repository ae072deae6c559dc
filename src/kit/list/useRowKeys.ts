import { useMemo } from 'react';
import { idOf } from './pages';

/**
 * Keys by which a row stays with its record, and so does what the user has opened
 * in it, wherever other rows move it. A record without an id of its own is known by its place.
 */
export function useRowKeys<Row>(rows: readonly Row[]): (row: Row, index: number) => string {
  return useMemo(() => {
    const ids = new Set<string>();
    const shared = new Set<string>();
    for (const row of rows) {
      const id = String(idOf(row));
      (ids.has(id) ? shared : ids).add(id);
    }
    return (row, index) => {
      const id = idOf(row);
      return id === undefined || shared.has(String(id)) ? `#${index}` : String(id);
    };
  }, [rows]);
}
