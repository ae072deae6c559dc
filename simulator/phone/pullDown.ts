export interface PullListener {
  /** Whether a pull may begin now. */
  canPull: () => boolean;
  /** Pixels that the finger or mouse has pulled; 0 once it is over. */
  onPull: (distance: number) => void;
  onRelease: (distance: number) => void;
}

interface Point {
  clientX: number;
  clientY: number;
}

/** Pixels of movement that make a press a pull. */
const SLACK = 4;

function isAtTop(from: EventTarget | null, box: HTMLElement): boolean {
  for (let node = from as HTMLElement | null; node && node !== box; node = node.parentElement) {
    if (node.scrollTop > 0) return false;
  }
  return true;
}

const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** Reports pulls that begin at the top of the scroll view inside the box. Returns how to end it. */
export function listenToPulls(box: HTMLElement, listener: PullListener): () => void {
  let start: Point | undefined;
  let distance = 0;

  const begin = (event: Event, point: Point) => {
    distance = 0;
    start = listener.canPull() && isAtTop(event.target, box) ? point : undefined;
  };
  const move = (event: Event, point: Point) => {
    if (!start) return;
    const down = point.clientY - start.clientY;
    if (!distance) {
      const aside = Math.abs(point.clientX - start.clientX);
      if (Math.max(Math.abs(down), aside) < SLACK) return;
      if (down < aside) {
        // The list is scrolled, or swiped to the side.
        start = undefined;
        return;
      }
      // A row that was pressed lets go, as when a list begins to scroll.
      box.lastElementChild?.dispatchEvent(new Event('scroll'));
    }
    if (event.cancelable) event.preventDefault();
    distance = Math.max(down, 1);
    listener.onPull(distance);
  };
  const end = (isReleased: boolean) => {
    const pulled = distance;
    start = undefined;
    distance = 0;
    if (!pulled) return false;
    listener.onPull(0);
    if (isReleased) listener.onRelease(pulled);
    return true;
  };

  const touchStart = (event: TouchEvent) =>
    event.touches.length === 1 ? begin(event, event.touches[0]!) : end(false);
  const touchMove = (event: TouchEvent) => move(event, event.touches[0]!);
  const touchEnd = (event: TouchEvent) => {
    if (end(true) && event.cancelable) event.preventDefault();
  };
  const touchCancel = () => end(false);

  const mouseMove = (event: MouseEvent) => move(event, event);
  const mouseUp = () => {
    window.removeEventListener('mousemove', mouseMove);
    window.removeEventListener('mouseup', mouseUp);
    if (!end(true)) return;
    // The row under the mouse was pulled, not pressed.
    window.addEventListener('click', swallow, true);
    setTimeout(() => window.removeEventListener('click', swallow, true));
  };
  const mouseDown = (event: MouseEvent) => {
    if (event.button !== 0) return;
    begin(event, event);
    window.addEventListener('mousemove', mouseMove);
    window.addEventListener('mouseup', mouseUp);
  };
  const selectStart = (event: Event) => {
    if (start && !(event.target as Element).closest?.('input, textarea')) event.preventDefault();
  };

  box.addEventListener('touchstart', touchStart, { passive: true });
  box.addEventListener('touchmove', touchMove, { passive: false });
  box.addEventListener('touchend', touchEnd);
  box.addEventListener('touchcancel', touchCancel);
  box.addEventListener('mousedown', mouseDown);
  box.addEventListener('selectstart', selectStart);
  return () => {
    box.removeEventListener('touchstart', touchStart);
    box.removeEventListener('touchmove', touchMove);
    box.removeEventListener('touchend', touchEnd);
    box.removeEventListener('touchcancel', touchCancel);
    box.removeEventListener('mousedown', mouseDown);
    box.removeEventListener('selectstart', selectStart);
    window.removeEventListener('mousemove', mouseMove);
    window.removeEventListener('mouseup', mouseUp);
  };
}
