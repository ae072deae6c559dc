/** On a phone a tap beside a web page leaves the cursor in the page; a browser takes it away. */
export function keepCursor(): void {
  window.addEventListener(
    'mousedown',
    (event) => {
      const isInPage = document.activeElement instanceof HTMLIFrameElement;
      if (isInPage && !(event.target as Element).closest('input, textarea')) event.preventDefault();
    },
    true,
  );
}
