type Field = HTMLInputElement | HTMLTextAreaElement;

const isField = (target: EventTarget | null): target is Field =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** On a phone a tap beside a web page leaves the cursor in the page; a browser takes it away. */
function keepInPage(): void {
  window.addEventListener(
    'mousedown',
    (event) => {
      const isInPage = document.activeElement instanceof HTMLIFrameElement;
      if (isInPage && !(event.target as Element).closest('input, textarea')) event.preventDefault();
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
  keepInPage();
  keepInText();
}
