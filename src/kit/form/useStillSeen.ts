import { useState } from 'react';
import { isSameRecord } from '../../services/isSameRecord';
import { stillAs } from '../../services/stillAs';

/**
 * `stillAs` for a form that is read anew under the user's hands. What he has changed hides what a
 * colleague has stored there since, so it counts as it stood by then:
 *
 *     const stillSeen = useStillSeen(draftOf(item), values);
 *     await stillSeen(queryDraft, ({ price }) => price, ({ price }) => `价格已变为${price}元`);
 */
export function useStillSeen<Values extends object>(stored: Values, values: Values) {
  const [covered, setCovered] = useState<Partial<Values>>({});
  const now: Partial<Values> = {};
  for (const name in values) {
    if (isSameRecord(values[name], stored[name])) continue;
    now[name] = name in covered ? covered[name] : stored[name];
  }
  if (!isSameRecord(now, covered)) setCovered(now);

  return (
    ask: () => Promise<Values>,
    part: (draft: Values) => unknown,
    changed: (draft: Values) => string,
  ) =>
    stillAs(
      { ...stored, ...now },
      ask,
      part,
      (newest) => {
        setCovered(newest);
        return changed(newest);
      },
      values,
    );
}
