import { useState } from 'react';

export interface FollowDraft {
  /** The state into which it puts the lead. */
  state: string;
  text: string;
  nextTime: string;
}

/** Saves a follow-up; the entry keeps what it holds unless this answers true. */
export type AddFollow = (draft: FollowDraft) => Promise<boolean>;

/** What the entries of the lead detail hold, until it has been saved. */
export function useFollowDraft(leadState: string, addFollow: AddFollow) {
  const [chosen, setChosen] = useState<{ state: string; over: string }>();
  const [nextTime, setNextTime] = useState('');
  const [text, setText] = useState('');
  // A lead that has moved on takes the choice with it, unless that belongs to a text.
  const isKept = chosen && (chosen.over === leadState || text.trim());
  const state = isKept ? chosen.state : leadState;
  return {
    state,
    setState: (next: string) =>
      setChosen(next === leadState ? undefined : { state: next, over: leadState }),
    nextTime,
    setNextTime,
    text,
    setText,
    /** Tells whether the entry is free for the next one. */
    async save(): Promise<boolean> {
      const isSaved = await addFollow({ state, text, nextTime });
      if (isSaved) {
        setText('');
        setNextTime('');
        setChosen(undefined);
      }
      return isSaved;
    },
  };
}
