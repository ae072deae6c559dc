import { Alert } from '../Alert';
import type { HostModule } from '../hostModule';
import { hostTells } from '../hostTells';

const SPOKEN = '客户家里三口人，需要一位会做饭、有耐心的住家阿姨';
const PIECE = 6;

/** Tests hear all at the end, and have no question to answer. */
const isTest = typeof document === 'undefined';

let heard = 0;
let listening: ReturnType<typeof setInterval> | undefined;
let mayListen = isTest;

/** Every event tells the whole text since the start. */
function tell(end: boolean) {
  const resultText = end && heard ? SPOKEN : SPOKEN.slice(0, heard);
  hostTells('speechRecognition', { resultText, end });
}

function stop() {
  clearInterval(listening);
  listening = undefined;
}

/** As phones do at the first use: the finger leaves the button to answer. */
const askForMicrophone = () =>
  new Promise<void>((resolve, reject) =>
    Alert.alert('想使用麦克风', '', [
      { text: '不允许', onPress: () => reject('没有麦克风权限') },
      { text: '允许', onPress: resolve },
    ]),
  );

/** Hears one sentence, piece by piece while a person holds the button. */
export const AIApi: HostModule<'AIApi'> = {
  startSpeechRecognition: {
    run: async () => {
      if (!mayListen) await askForMicrophone();
      mayListen = true;
      stop();
      heard = isTest ? PIECE : 0;
      if (isTest) return;
      listening = setInterval(() => {
        heard += PIECE;
        tell(false);
      }, 700);
    },
  },
  stopSpeechRecognition: {
    run: () => {
      if (!listening && !isTest) return;
      stop();
      tell(true);
    },
  },
};
