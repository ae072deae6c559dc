import { useState } from 'react';

/** Milliseconds after which a picture that is still missing is done without. */
const LONGEST = 3000;

/** Tells when a view's pictures are there: one that is captured before would lack them. */
export function usePicturesDrawn(total: number) {
  const [pictures] = useState(() => {
    let left = 0;
    let tell = () => {};
    return {
      /** The view is drawn anew. */
      begin: () => void (left = total),
      count() {
        left -= 1;
        if (left <= 0) tell();
      },
      drawn: () =>
        new Promise<void>((resolve) => {
          tell = resolve;
          if (left <= 0) resolve();
          else setTimeout(resolve, LONGEST);
        }),
    };
  });
  return pictures;
}
