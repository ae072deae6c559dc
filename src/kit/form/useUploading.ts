import { useCallback, useState } from 'react';

/** Has a save wait for a step. `isUpload` marks an upload, or a look-up that may tell what is still missing. */
export type Hold = <Value>(step: Promise<Value>, isUpload?: boolean) => Promise<Value>;

/** Knows whether a form waits for an upload: what is chosen and not there yet is lost by leaving, too. */
export function useUploading(holdSave: Hold): { hold: Hold; isUploading: boolean } {
  const [uploads, setUploads] = useState(0);
  const hold = useCallback<Hold>(
    (step, isUpload) => {
      if (isUpload) {
        const end = () => setUploads((count) => count - 1);
        setUploads((count) => count + 1);
        step.then(end, end);
      }
      return holdSave(step);
    },
    [holdSave],
  );
  return { hold, isUploading: uploads > 0 };
}
