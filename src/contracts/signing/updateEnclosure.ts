import { confirm } from '../../services/feedback/confirm';
import type { Failure } from '../../services/failure';
import { mergedRecord } from '../../services/values/mergedRecord';
import type { Id } from '../../services/request/sent';
import { ofLogin } from '../../services/login/session';
import { updateContractPhotos } from '../api';

interface Enclosure {
  id: Id;
  /** Addresses in their order. */
  list: string[];
  /** Those that stood there before the user's change. */
  former: string[];
  callback: () => void;
}

/** What the user has made of the photos of a contract as they were stored last. */
interface Wanted {
  list: string[];
  former: string[];
  hasFailed?: boolean;
}

/** What was to be stored last of each contract: it holds all changes before it. */
const newest = ofLogin(() => new Map<string, Wanted>());

/** Whether the photos of a contract, as the user left them, are not known to be stored. */
export const isUnstored = (id: Id): boolean => !!newest().get(String(id))?.hasFailed;

/** Stores the photos of a paper contract in place of the former ones, or offers to try again. */
export function updateEnclosure({ id, list, former, callback }: Enclosure): Promise<void> {
  const key = String(id);
  const pending = newest().get(key);
  // What he has added himself, and is not stored yet, did not stand there before.
  const added = pending?.list.filter((each) => !pending.former.includes(each)) ?? [];
  const isNew = (each: string) => added.includes(each) && list.includes(each);
  const seen = [...(pending?.former ?? []), ...former];
  const wanted: Wanted = { list, former: seen.filter((each) => !isNew(each)) };
  newest().set(key, wanted);
  const isNewest = () => newest().get(key) === wanted;
  const store = () => {
    wanted.hasFailed = false;
    // Colleagues add and remove photos as well.
    return updateContractPhotos(id, (stored) =>
      mergedRecord(wanted.former, wanted.list, stored),
    ).then(
      () => {
        if (isNewest()) newest().delete(key);
        callback();
      },
      ({ message, lostChange }: Failure) => {
        wanted.hasFailed = true;
        if (!isNewest()) return;
        confirm(`${message}\n合同照片${lostChange ? '可能' : ''}尚未保存`, '重新保存', () => {
          if (isNewest()) void store();
        });
      },
    );
  };
  return store();
}
