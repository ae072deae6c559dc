import { isField } from './Keyboard';

/** On a phone a tap beside a field or web page leaves the cursor there; a browser takes it away. */
function keepInPlace(): void {
  window.addEventListener(
    'mousedown',
    (event) => {
      const held = document.activeElement;
      const isHeld = held instanceof HTMLIFrameElement || isField(held);
      if (isHeld && !isField(event.target)) event.preventDefault();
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
