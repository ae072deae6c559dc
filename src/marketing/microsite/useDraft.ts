import { useCallback, useState } from 'react';
import { isSameRecord } from '../../kit/list/isSameRecord';
import { useAskToLeave } from '../../kit/useAskToLeave';
import type { Navigation } from '../../services/navigation';

/** With a function, what took a while joins what the draft holds by then. */
type Change<Fields> = Partial<Fields> | ((last: Fields) => Partial<Fields>);

const changed =
  <Fields extends object>(change: Change<Fields>) =>
  (last: Fields): Fields => ({
    ...last,
    ...(typeof change === 'function' ? change(last) : change),
  });

/** A stored record while the user changes it. Nobody leaves by mistake with changes that are not stored. */
export function useDraft<Fields extends object>(navigation: Navigation, stored: Fields) {
  const [kept, setKept] = useState(stored);
  const [draft, setDraft] = useState(stored);
  useAskToLeave(navigation, { isChanged: !isSameRecord(draft, kept) });
  return {
    draft,
    change: useCallback((change: Change<Fields>) => setDraft(changed(change)), []),
    /** Takes over what is stored by now, which is no change of the user's. */
    settle: useCallback((change: Change<Fields>) => {
      setKept(changed(change));
      setDraft(changed(change));
    }, []),
  };
}
