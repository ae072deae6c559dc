/**
 * The Android host's title bar above the module: the upper edge of the phone
 * on a desk, a line at the top of a page that is the phone itself.
 */
export function paintTitleBar({ color }: { color: string }): void {
  if (typeof document === 'undefined') return;
  const bar = window.frameElement ?? document.getElementById('title-bar');
  (bar as HTMLElement).style.borderTopColor = color;
}
