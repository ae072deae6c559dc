/*
 * Holds two sets of numbers for the lead list, one per box and one per box's quick filters, and
 * hands out the functions that fetch them. The sets load independently, each through its own
 * useNewest, and the loaders are memoised so that effects can depend on them. A failed load leaves
 * the numbers held so far in place.
 */
import { useCallback, useState } from 'react';
import { useNewest } from '../../kit/useNewest';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { countClues, countFollows, type ClueCounts, type FollowCounts } from '../api';
import { clueBoxes } from './clueBoxes';
import type { ClueFilters } from '../../shared/lead/api';

/** The counts of the boxes, and those of each box's quick filters as they were last asked. */
export function useClueCounts() {
  const [counts, setCounts] = useState<ClueCounts>();
  const [follows, setFollows] = useState<Record<number, FollowCounts>>({});
  const newestCounts = useNewest();
  const newestFollows = useNewest();

  return {
    counts,
    follows,
    loadCounts: useCallback(
      (query: ClueFilters) =>
        void newestCounts(countClues(query)).then(
          (answer) => setCounts(answer ?? {}),
          (failure) => MessageTips.showTips(failureText(failure)),
        ),
      [newestCounts],
    ),
    /** Badges only help: without them nothing is said. */
    loadFollows: useCallback(
      (box: number, query: ClueFilters) => {
        // The box's own state replaces one in the query. An unknown box number throws here.
        const { state } = clueBoxes[box]!;
        // The answer is merged in under its box, so the numbers of the others stay.
        newestFollows(countFollows({ ...query, state })).then(
          (answer) => setFollows((held) => ({ ...held, [box]: answer ?? {} })),
          () => {},
        );
      },
      [newestFollows],
    ),
  };
}
