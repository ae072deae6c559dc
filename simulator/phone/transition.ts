import { getRoutes, navigationRef } from '../../src/services/navigation/navigationRef';

/** Milliseconds in which a phone slides from one screen to the next; a browser shows it at once. */
const SLIDE = 400;

/** As on a phone, the screen that comes takes no touch yet: the second tap of two would hit it. */
export function restBetweenScreens(): void {
  let shown: string | undefined;
  navigationRef.addListener('state', () => {
    const top = getRoutes().at(-1)?.key;
    if (top === shown) return;
    shown = top;
    const shield = document.createElement('div');
    // Below the dialogs, which a phone shows during a slide, too.
    Object.assign(shield.style, { position: 'fixed', inset: '0', zIndex: '9998' });
    document.body.append(shield);
    setTimeout(() => shield.remove(), SLIDE);
  });
}
