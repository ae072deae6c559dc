import type { RefObject } from 'react';
import type { CaptureOptions } from 'react-native-view-shot';
import { phone } from '../phone';

/**
 * The phone takes a view in its own size. The browser's copy would take it as
 * shown, so that a scaled preview gave a small picture.
 */
function unscale(copy: HTMLElement) {
  for (let each = copy.parentElement; each; each = each.parentElement) {
    each.style.transform = 'none';
  }
}

/**
 * Pictures are drawn as backgrounds, which would be taken with one pixel for
 * each point. The toolkit lays the whole picture over them, unseen.
 */
function sharpen(copy: HTMLElement) {
  for (const picture of copy.querySelectorAll('img')) {
    const background = picture.previousElementSibling as HTMLElement | null;
    if (!background?.style.backgroundImage) continue;
    const size = window.getComputedStyle(background).backgroundSize;
    picture.style.objectFit = size === 'cover' || size === 'contain' ? size : 'fill';
    picture.style.opacity = '1';
    background.style.backgroundImage = 'none';
  }
}

async function draw(view: HTMLElement, { format, quality }: CaptureOptions): Promise<string> {
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const { default: html2canvas } = require('html2canvas-pro') as typeof import('html2canvas-pro');
  const canvas = Object.assign(document.createElement('canvas'), {
    // Else Chinese punctuation stands in the middle of its square.
    lang: 'zh-CN',
    width: view.offsetWidth * window.devicePixelRatio,
    height: view.offsetHeight * window.devicePixelRatio,
  });
  await html2canvas(view, {
    canvas,
    // As on a phone: where nothing is drawn, a JPEG is black.
    backgroundColor: null,
    useCORS: true,
    logging: false,
    onclone: (_, copy) => {
      unscale(copy);
      sharpen(copy);
    },
  });
  const type = format === 'jpg' ? 'image/jpeg' : 'image/png';
  const blob = await new Promise<Blob>((resolve) =>
    canvas.toBlob((taken) => resolve(taken!), type, quality),
  );
  return `${URL.createObjectURL(blob)}#/capture.${format}`;
}

/** The browser's copy stays, since the album and the chats of the simulated phone show it. */
export const releaseCapture = (file: string) =>
  void phone.calls.push({ operation: 'view.release', args: [file] });

/** Every picture is recorded as "view.capture"; tests get the address of a file that is not there. */
export async function captureRef(
  view: RefObject<unknown>,
  options: CaptureOptions = {},
): Promise<string> {
  phone.calls.push({ operation: 'view.capture', args: [options] });
  if ('view.capture' in phone.failures) throw phone.failures['view.capture'];
  if (!view.current) throw new Error('There is no view to capture');
  if (typeof document === 'undefined') return `file:///phone/cache/capture.${options.format}`;
  return draw(view.current as HTMLElement, options);
}
