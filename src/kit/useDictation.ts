import { useEffect, useRef, useState } from 'react';
import { useInFront } from '../look/layer/useInFront';
import { confirm } from '../services/feedback/confirm';
import { hostOperation, NOT_OFFERED, tellHost } from '../services/host/hostCall';
import { onHostEvent } from '../services/host/hostEvents';
import { MessageTips } from '../services/feedback/MessageTips';
import { tellFailure, tellWords } from '../services/feedback/tellFailure';
import { withinLimit } from './form/items/inputText';
import { fitted } from './form/items/TextBox';
import { useLatest } from './useLatest';

interface Dictation {
  /** What stood in the field when the user began to speak. */
  base: string;
  /** Characters of the result so far, and those that `base` already holds. */
  heard: number;
  taken: number;
  /** Words were left out, and the user knows. */
  isFull?: boolean;
  /** The user still holds the button. */
  isHeld: boolean;
  /** The host has told that nothing more comes. */
  isOver?: boolean;
  endListening: () => void;
}

/** Milliseconds after the release in which the last words may come. */
const LAST_WORDS = 1000;
/** The same where none came yet: some hosts ask a server, and tell all at once. */
const ALL_WORDS = 5000;

/**
 * Adds what the user says to `text`, of at most `maxLength` characters. The
 * host may tell the last words only after it was stopped: they count until
 * `end`, and follow what is typed meanwhile, of which `edit` is told. What
 * stores the text goes through `finish`, which waits for them, and asks where none came.
 */
export function useDictation(text: string, maxLength: number, onText: (text: string) => void) {
  const [isListening, setListening] = useState(false);
  const [heard, setHeard] = useState('');
  const [isEnding, setEnding] = useState(false);
  const awaiting = useRef<() => void>(undefined);
  const endWaiting = useRef<() => void>(undefined);
  const dictation = useRef<Dictation>(undefined);
  const change = useLatest(onText);

  function end() {
    awaiting.current = undefined;
    endWaiting.current?.();
    setEnding(false);
    dictation.current?.endListening();
    if (dictation.current?.isHeld) tellHost('AIApi', 'stopSpeechRecognition', {});
    dictation.current = undefined;
  }

  /** The host listens no more: nothing is waited for. */
  function noteOver() {
    if (dictation.current) dictation.current.isOver = true;
    setListening(false);
    setEnding(false);
  }

  function edit(typed: string) {
    const { current } = dictation;
    if (current) Object.assign(current, { base: typed, taken: current.heard });
  }

  function start() {
    const listen = hostOperation('AIApi', 'startSpeechRecognition');
    if (!listen) {
      tellWords(NOT_OFFERED);
      return;
    }
    end();
    setHeard('');
    setListening(true);
    const endListening = onHostEvent('speechRecognition', (told) => {
      const { errMsg, resultText, end: hasEnded } = told;
      const { current } = dictation;
      if (hasEnded || errMsg) noteOver();
      if (errMsg || typeof resultText !== 'string' || !current) return;
      if (!hasEnded && current.isHeld) {
        // It goes on after an error.
        current.isOver = false;
        setListening(true);
      }
      current.heard = resultText.length;
      setHeard(resultText);
      const { base, taken } = current;
      const said = base + resultText.slice(taken);
      // Told once, not again with each further word.
      const fitting = (current.isFull ? withinLimit : fitted)(said, base, maxLength);
      current.isFull = fitting !== said;
      change(fitting);
    });
    const own = { base: text, heard: 0, taken: 0, isHeld: true, endListening };
    dictation.current = own;
    listen({}, (refusal: unknown) => {
      // The first time the phone asks for the microphone, and the finger leaves the button to answer.
      if (!refusal && !dictation.current?.isHeld) tellHost('AIApi', 'stopSpeechRecognition', {});
      if (!refusal || dictation.current !== own) return;
      noteOver();
      tellFailure(refusal);
    });
  }

  /** `isGivenUp` takes back what was said. */
  function stop(isGivenUp: boolean) {
    setHeard('');
    setListening(false);
    setEnding(isListening && !isGivenUp);
    if (dictation.current) dictation.current.isHeld = false;
    tellHost('AIApi', 'stopSpeechRecognition', {});
    if (!isGivenUp || !dictation.current) return;
    change(dictation.current.base);
    end();
  }

  /** Calls `store`, which reads the newest text, with the last words in it. */
  function finish(store: () => void) {
    if (!isEnding) return store();
    awaiting.current = store;
    if (dictation.current?.heard) return;
    endWaiting.current?.();
    endWaiting.current = MessageTips.showLoading('正在识别语音...', ALL_WORDS);
  }
  useEffect(() => {
    const { current } = dictation;
    if (isEnding) {
      const timer = setTimeout(() => setEnding(false), current?.heard ? LAST_WORDS : ALL_WORDS);
      return () => clearTimeout(timer);
    }
    endWaiting.current?.();
    const store = awaiting.current;
    awaiting.current = undefined;
    if (!store) return;
    if (!current || current.heard || current.isOver) store();
    else confirm('刚才说的话还没有识别出来，是否直接保存？', '保存', store);
  }, [isEnding, heard]);

  const isInFront = useInFront();
  // Another screen came up while the button was held, and takes its release.
  const release = useLatest(() => dictation.current?.isHeld && stop(false));
  useEffect(() => {
    if (!isInFront) release();
  }, [isInFront, release]);

  const leave = useLatest(end);
  useEffect(() => leave, [leave]);

  return { isListening, heard, start, stop, finish, end, edit };
}
