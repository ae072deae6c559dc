/**
 * On a phone a touch belongs to the view on which it began. A browser sends its
 * click to whatever lies under the finger at the end: to the shade of a sheet
 * that a long press has just opened, or to the page below a closed viewer.
 */
export function keepTouches(): void {
  let touched: Node | undefined;
  const begin = ({ target }: TouchEvent) => {
    touched = target as Node;
  };
  const end = (event: MouseEvent) => {
    const target = event.target as Node;
    const isTouch = (event as PointerEvent).pointerType === 'touch';
    if (!isTouch || !touched || target.contains(touched) || touched.contains(target)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('touchstart', begin, { capture: true, passive: true });
  window.addEventListener('click', end, true);
}
