import { useEffect, useRef, useState } from 'react';
import { useInFront } from '../look/layer/useInFront';
import { hostOperation, tellHost } from '../services/hostCall';
import { onHostEvent } from '../services/hostEvents';
import { MessageTips } from '../services/MessageTips';
import { withinLimit } from './form/items/inputText';
import { useLatest } from './useLatest';

interface Dictation {
  /** What stood in the field when the user began to speak. */
  base: string;
  /** Characters of the result so far, and those that `base` already holds. */
  heard: number;
  taken: number;
  endListening: () => void;
}

/** Milliseconds after the release in which the last words may come. */
const LAST_WORDS = 1000;

/**
 * Adds what the user says to `text`, of at most `maxLength` characters. The
 * host may tell the last words only after it was stopped: they count until
 * `end`, and follow what is typed meanwhile, of which `edit` is told. What
 * stores the text goes through `finish`, which waits for them.
 */
export function useDictation(text: string, maxLength: number, onText: (text: string) => void) {
  const [isListening, setListening] = useState(false);
  const [heard, setHeard] = useState('');
  const [isEnding, setEnding] = useState(false);
  const awaiting = useRef<() => void>(undefined);
  const dictation = useRef<Dictation>(undefined);
  const change = useLatest(onText);

  function end() {
    awaiting.current = undefined;
    setEnding(false);
    dictation.current?.endListening();
    dictation.current = undefined;
  }

  function edit(typed: string) {
    const { current } = dictation;
    if (current) Object.assign(current, { base: typed, taken: current.heard });
  }

  /** What is said follows `base`: the text as it is, unless a new one is begun. */
  function start(base = text) {
    if (!hostOperation('AIApi', 'startSpeechRecognition')) {
      MessageTips.showTips('当前版本不支持该功能');
      return;
    }
    end();
    setHeard('');
    setListening(true);
    const endListening = onHostEvent('speechRecognition', (told) => {
      const { errMsg, resultText, end: hasEnded } = told;
      if (hasEnded) {
        setListening(false);
        setEnding(false);
      }
      const { current } = dictation;
      if (errMsg || resultText === undefined || !current) return;
      current.heard = resultText.length;
      setHeard(resultText);
      const { base, taken } = current;
      change(withinLimit(base + resultText.slice(taken), base, maxLength));
    });
    dictation.current = { base, heard: 0, taken: 0, endListening };
    tellHost('AIApi', 'startSpeechRecognition', {});
  }

  /** `isGivenUp` takes back what was said. */
  function stop(isGivenUp: boolean) {
    setHeard('');
    setListening(false);
    setEnding(isListening && !isGivenUp);
    tellHost('AIApi', 'stopSpeechRecognition', {});
    if (!isGivenUp || !dictation.current) return;
    change(dictation.current.base);
    end();
  }

  /** Calls `store`, which reads the newest text, with the last words in it. */
  function finish(store: () => void) {
    if (isEnding) awaiting.current = store;
    else store();
  }
  useEffect(() => {
    if (isEnding) {
      const timer = setTimeout(() => setEnding(false), LAST_WORDS);
      return () => clearTimeout(timer);
    }
    awaiting.current?.();
    awaiting.current = undefined;
  }, [isEnding]);

  const isInFront = useInFront();
  // Another screen came up while the button was held, and takes its release.
  const release = useLatest(() => isListening && stop(false));
  useEffect(() => {
    if (!isInFront) release();
  }, [isInFront, release]);

  const leave = useLatest(() => {
    end();
    if (isListening) tellHost('AIApi', 'stopSpeechRecognition', {});
  });
  useEffect(() => leave, [leave]);

  return { isListening, heard, start, stop, finish, end, edit };
}
