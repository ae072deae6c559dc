/*
 * Shapes of what the two filter forms for workers build. The same criterion may differ between
 * them: `workTime` is a plain text in the full form and an `Option` in the compact one, and
 * `chinese` is a list in the first but a single choice in the second, so code that reads one
 * cannot take the other unchanged.
 */
import type { Id } from '../../services/request/sent';

export interface Option<V = Id> {
  text: string;
  value: V;
}

export interface NationEntry {
  value?: string;
  text: string;
  pinyin: string;
}

export type AgeOption = Option<[number, number]>;

/** What the full filter form builds. Every field may be absent. */
export interface AuntFilterSelect {
  jobIntensionsList?: Option[];
  nativePlaceList?: string[];
  auntAddress?: { province?: string; city?: string; district?: string; address?: string };
  workTime?: string;
  sex?: Option;
  age?: AgeOption;
  jobState?: Option[];
  education?: Option;
  nation?: string;
  salaryLevel?: Option;
  chinese?: Option[];
  constellation?: string;
  /**
   * The coordinates are texts here, whereas `AuntListQuery` takes numbers.
   */
  customerAddress?: {
    province?: string;
    city?: string;
    district?: string;
    address?: string;
    longitude?: string;
    latitude?: string;
  };
  composite?: Option[];
  /**
   * Either half may be absent, so check `value` before using it.
   */
  employee?: Partial<Option>;
}

/** What the compact filter form builds. */
export interface AuntFilterNewSelect {
  nativePlaceList?: string[];
  workTime?: Option;
  sex?: Option;
  age?: AgeOption;
  jobStatus?: Option;
  education?: Option;
  nation?: NationEntry;
  chinese?: Option;
  constellation?: string;
  composite?: Option[];
  /** Travels through unseen. */
  jobIntensionsList?: unknown[];
  salaryLevel?: Option;
}
