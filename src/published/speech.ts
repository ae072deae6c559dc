import { hostOperation, NOT_OFFERED } from '../services/host/hostCall';
import { onHostEvent } from '../services/host/hostEvents';

let isStopped = false;

/** Speech to text in one call. Screens show the words as they are said, by `useDictation`. */
export const speech = {
  /** Gives the text of what was said, once the user or `stopSpeechRecognition` ends it. */
  startSpeechRecognition(): Promise<string> {
    return new Promise((resolve, reject) => {
      const start = hostOperation('AIApi', 'startSpeechRecognition');
      if (!start) {
        reject(NOT_OFFERED);
        return;
      }
      const endListening = onHostEvent('speechRecognition', ({ errMsg, resultText, end }) => {
        // More of the text is still to come.
        if (!errMsg && end === false) return;
        endListening();
        if (errMsg) reject(errMsg);
        else resolve(resultText ?? '');
      });
      isStopped = false;
      start({}, (error: unknown) => {
        // Stopped while the phone still asked for the microphone.
        if (!error && isStopped) speech.stopSpeechRecognition();
        if (!error) return;
        endListening();
        reject(error);
      });
    });
  },

  stopSpeechRecognition(): void {
    isStopped = true;
    hostOperation('AIApi', 'stopSpeechRecognition')?.({}, () => {});
  },
};
