import { useState } from 'react';
import { isSame } from '../services/values/isSame';
import type { Id } from '../services/request/sent';

/**
 * The one that is chosen of what is offered: the first, until the user has chosen another. It is held by
 * its id from the moment in which it is shown: what is offered no longer is no choice, and nothing
 * else takes its place.
 *
 *     const [course, choose] = useOneOf(courses);
 *     <NameChips named={courses} chosen={course} onChoose={choose} />
 *
 * `choose()` begins at the first again.
 */
export function useOneOf<Option>(
  options: readonly Option[] | null | undefined,
  idOf: (option: Option) => Id | null | undefined = (option) => (option as { id?: Id }).id,
): [chosen: Option | undefined, choose: (id?: Id | null) => void] {
  const [id, choose] = useState<Id | null>();
  const first = options?.[0];
  const held = id ?? (first && idOf(first));
  if (held !== id) choose(held);
  return [options?.find((option) => isSame(idOf(option), held)), choose];
}
