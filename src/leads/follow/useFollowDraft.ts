import { useState } from 'react';

/** Saves a follow-up; the entry keeps what it holds unless this answers true. */
export type AddFollow = (state: string, nextTime: string, text: string) => Promise<boolean>;

/** What the entries of the lead detail hold, until it has been saved. */
export function useFollowDraft(leadState: string, addFollow: AddFollow) {
  const [held, setHeld] = useState({ leadState, state: leadState });
  const [nextTime, setNextTime] = useState('');
  const [text, setText] = useState('');
  // A lead that has moved on takes the choice with it.
  const state = held.leadState === leadState ? held.state : leadState;
  return {
    state,
    setState: (chosen: string) => setHeld({ leadState, state: chosen }),
    nextTime,
    setNextTime,
    text,
    setText,
    /** Tells whether the entry is free for the next one. */
    async save(): Promise<boolean> {
      const isSaved = await addFollow(state, nextTime, text);
      if (isSaved) {
        setText('');
        setNextTime('');
      }
      return isSaved;
    },
  };
}
