import { phone } from './phone';

type BackListener = () => boolean | null | undefined;

const listeners: BackListener[] = [];

/** The Android back key: Escape in a browser, `pressBack()` in tests. */
export const BackHandler = {
  addEventListener(_event: 'hardwareBackPress', listener: BackListener) {
    listeners.push(listener);
    return {
      remove: () => {
        const at = listeners.indexOf(listener);
        if (at >= 0) listeners.splice(at, 1);
      },
    };
  },
  exitApp() {},
};

/** The newest listener that takes the press ends it, as on a phone. */
export function pressBack(): boolean {
  return [...listeners].reverse().some((listener) => listener());
}

if (typeof window !== 'undefined' && typeof document !== 'undefined') {
  // At its release, which an open modal keeps to itself, as on a phone.
  const press = (key?: string) => key === 'Escape' && phone.os === 'android' && pressBack();
  window.addEventListener('keyup', (event) => void press(event.key));
  // Pages of other hosts tell what was pressed in them.
  window.addEventListener('message', ({ data }) => void press(data?.key));
}
