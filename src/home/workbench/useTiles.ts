import { useState } from 'react';
import { useNewest } from '../../kit/useNewest';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import type { RequestError } from '../../services/request/envelope';
import { request } from '../../services/request/request';
import { keptGroups, type WorkspaceTileGroup } from './tiles';

interface Tiles {
  /** Missing until the first answer or failure. */
  groups?: WorkspaceTileGroup[];
  hasFailed: boolean;
}

export const TILES_FAILED = '获取微应用信息失败,请下拉刷新试试';

const LOGIN_ENDED = 202;

/** Tells what could not be loaded; once the login has ended, that is all the user needs to know. */
export function tellFailure(failure: unknown, text: string) {
  const hasEnded = (failure as RequestError | null | undefined)?.rescode === LOGIN_ENDED;
  MessageTips.showTips(hasEnded ? failureText(failure) : text);
}

/** The functions that the back end grants this user. */
export function useTiles() {
  const [tiles, setTiles] = useState<Tiles>({ hasFailed: false });
  const [isLoading, setLoading] = useState(false);
  const newest = useNewest();

  async function load() {
    setLoading(true);
    try {
      const answer = await newest(
        request.post<{ treeContainer?: WorkspaceTileGroup[] } | null>(
          '/b/powergroup/queryTreeNew',
          { pid: 1, appType: 3, sortInfos: [{ field: 'sortNum', sort: 'asc' }] },
        ),
      );
      setTiles({ groups: keptGroups(answer?.treeContainer ?? []), hasFailed: false });
    } catch (failure) {
      tellFailure(failure, TILES_FAILED);
      setTiles({ groups: keptGroups([]), hasFailed: true });
    }
    setLoading(false);
  }

  return { ...tiles, isLoading, load };
}
