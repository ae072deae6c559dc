import { isField } from './Keyboard';

/**
 * On a phone a tap beside a field or web page leaves the cursor there; a browser takes it away. Nor
 * does a tapped button take it: a sheet that goes would give it back from the dialog that follows.
 */
function keepInPlace(): void {
  window.addEventListener(
    'mousedown',
    (event) => {
      if (!isField(event.target)) event.preventDefault();
    },
    true,
  );
}

/**
 * On a phone the cursor stays before the same text when a field takes less than was typed; a
 * browser puts it behind all, and what is typed next with it.
 */
function keepInText(): void {
  let typed = '';
  let behind: number | undefined;
  window.addEventListener(
    'input',
    ({ target }) => {
      if (!isField(target)) return;
      typed = target.value;
      behind = target.selectionEnd === null ? undefined : typed.length - target.selectionEnd;
    },
    true,
  );
  window.addEventListener('input', ({ target }) => {
    if (!isField(target) || behind === undefined || target.value === typed) return;
    const place = Math.max(target.value.length - behind, 0);
    target.setSelectionRange(place, place);
  });
}

export function keepCursor(): void {
  keepInPlace();
  keepInText();
}
