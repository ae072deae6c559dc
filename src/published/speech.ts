import { NativeEventEmitter, NativeModules } from 'react-native';
import { hostOperation } from '../services/hostCall';

interface SpeechEvent {
  errMsg?: string;
  /** Everything that was said since the start. */
  resultText?: string;
  /** False while the user still speaks; some hosts only tell the end. */
  end?: boolean;
}

/** Speech to text in one call. Screens show the words as they are said, by `useDictation`. */
export const speech = {
  /** Gives the text of what was said, once the user or `stopSpeechRecognition` ends it. */
  startSpeechRecognition(): Promise<string> {
    return new Promise((resolve, reject) => {
      const start = hostOperation('AIApi', 'startSpeechRecognition');
      if (!start) {
        reject('当前版本不支持该功能');
        return;
      }
      const subscription = new NativeEventEmitter(NativeModules.AIApi).addListener(
        'speechRecognition',
        ({ errMsg, resultText, end }: SpeechEvent) => {
          // More of the text is still to come.
          if (!errMsg && end === false) return;
          subscription.remove();
          if (errMsg) reject(errMsg);
          else resolve(resultText ?? '');
        },
      );
      start({}, (error: unknown) => {
        if (!error) return;
        subscription.remove();
        reject(error);
      });
    });
  },

  stopSpeechRecognition(): void {
    hostOperation('AIApi', 'stopSpeechRecognition')?.({}, () => {});
  },
};
