import { withoutNulls } from './withoutNulls';

/** A filter handed in as a record or as its JSON text. */
export function startingFilter<T extends object>(filter?: T, text?: string): Partial<T> {
  if (filter) return withoutNulls(filter);
  try {
    return withoutNulls((JSON.parse(text?.trim() || '{}') as T | null) ?? ({} as T));
  } catch {
    return {};
  }
}
