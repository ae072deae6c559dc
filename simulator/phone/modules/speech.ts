import type { HostModule } from '../hostModule';
import { hostTells } from '../hostTells';

const SPOKEN = '客户家里三口人，需要一位会做饭、有耐心的住家阿姨';
const PIECE = 6;

let heard = 0;
let listening: ReturnType<typeof setInterval> | undefined;

/** Every event tells the whole text since the start. */
function tell(end: boolean) {
  const resultText = end ? SPOKEN : SPOKEN.slice(0, heard);
  hostTells('speechRecognition', { resultText, end });
}

function stop() {
  clearInterval(listening);
  listening = undefined;
}

/** Hears one sentence, piece by piece while a person holds the button; tests hear it at the end. */
export const AIApi: HostModule<'AIApi'> = {
  startSpeechRecognition: {
    run: () => {
      stop();
      heard = 0;
      if (typeof document === 'undefined') return;
      listening = setInterval(() => {
        heard += PIECE;
        tell(false);
      }, 700);
    },
  },
  stopSpeechRecognition: {
    run: () => {
      stop();
      tell(true);
    },
  },
};
