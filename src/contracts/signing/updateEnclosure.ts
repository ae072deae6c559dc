import type { PhotoEntry } from '../../kit/form/SortablePhotoGrid';
import { confirm } from '../../services/confirm';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { mayBeDone } from '../../services/request/changes';
import { given } from '../../services/request/envelope';
import type { Id } from '../../services/request/sent';
import { updateContractPhotos } from '../api';

interface Enclosure {
  id: Id;
  /** Addresses in their order. */
  list: string[];
  callback: () => void;
}

/** What was to be stored last: it holds the photos of all changes before it. */
let newest: string[] = [];

/** Stores all photos of a paper contract in place of the former ones, or offers to try again. */
export function updateEnclosure({ id, list, callback }: Enclosure): void {
  newest = list;
  const store = () =>
    updateContractPhotos(id, list)
      .then(given)
      .then(
        callback,
        (failure) =>
          newest === list &&
          confirm(
            `${failureText(failure)}\n合同照片${mayBeDone(failure) ? '可能' : ''}尚未保存`,
            '重新保存',
            () => {
              if (newest === list) void store();
            },
          ),
      );
  void store();
}

/** What a grid of paper photos does after each change. */
export function storing(id: Id) {
  const store = (photos: PhotoEntry[]) =>
    updateEnclosure({
      id,
      list: photos.map(({ uri }) => uri),
      callback: () => MessageTips.showTips('修改成功'),
    });
  return {
    finishUp: ({ allPicList }: { allPicList: PhotoEntry[] }) => store(allPicList),
    deletePic: ({ newPicList }: { newPicList: PhotoEntry[] }) => store(newPicList),
  };
}
