import { useEffect, useRef } from 'react';
import { useLatest } from '../../kit/useLatest';
import { firstGraphemes } from '../../services/values/graphemes';
import type { SentText } from '../../services/request/sent';

/** Hands a text that came too long for its field back to the owner, cut to what fits. Gives what tells him of typed ones. */
export function useCutText(
  value: SentText | undefined,
  length: number | undefined,
  onTextChange: (text: string) => void,
): (text: string) => void {
  /** The box fits this one itself: letters may still become fewer characters. */
  const typed = useRef<string>(undefined);
  const tell = useLatest(onTextChange);
  useEffect(() => {
    const text = String(value ?? '');
    const fitting = length ? firstGraphemes(text, length) : text;
    if (fitting !== text && text !== typed.current) tell(fitting);
  }, [value, length, tell]);
  return (text) => {
    typed.current = text;
    onTextChange(text);
  };
}
