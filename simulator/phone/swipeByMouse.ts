/** Pixels of movement that make a press a swipe. */
const SLACK = 4;
/** Pixels aside after which whatever lies below has taken the press for a swipe. */
const SWIPED = 10;

const scrollsAside = (node: Element) =>
  node.scrollWidth > node.clientWidth + 1 &&
  ['auto', 'scroll'].includes(getComputedStyle(node).overflowX);

function scrollerOf(from: EventTarget | null): HTMLElement | undefined {
  for (let node = from as Element | null; node; node = node.parentElement) {
    // Text in a field is marked by the same movement.
    if (node.matches('input, textarea')) return undefined;
    if (scrollsAside(node)) return node as HTMLElement;
  }
  return undefined;
}

const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** A press that has become a swipe is no tap. */
function dropClick() {
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

function dropClickOfSwipe(down: PointerEvent) {
  if (down.pointerType !== 'mouse' || (down.target as Element).closest('input, textarea')) return;
  const up = ({ clientX }: PointerEvent) =>
    Math.abs(clientX - down.clientX) > SWIPED && dropClick();
  window.addEventListener('pointerup', up, { once: true });
}

/** Lets a mouse swipe pages and rows to the side, which browsers leave to fingers. */
export function swipeByMouse(): void {
  window.addEventListener('pointerdown', dropClickOfSwipe);
  window.addEventListener('pointerdown', (down) => {
    const scroller = down.pointerType === 'mouse' && scrollerOf(down.target);
    if (!scroller) return;
    const start = scroller.scrollLeft;
    const isPaged = getComputedStyle(scroller).scrollSnapType.includes('mandatory');
    let way = 0;

    const move = (event: PointerEvent) => {
      const aside = down.clientX - event.clientX;
      const upright = Math.abs(down.clientY - event.clientY);
      if (!way && Math.abs(aside) < Math.max(SLACK, upright)) return;
      way = aside || way;
      scroller.style.scrollSnapType = 'none';
      scroller.scrollLeft = start + aside;
    };
    const settle = (page: number) => {
      const { clientWidth, scrollWidth } = scroller;
      const left = Math.max(0, Math.min(page * clientWidth, scrollWidth - clientWidth));
      // Snapping any earlier would pull the page back; the swipe's own steps end here, too.
      const snapAgain = () => {
        if (Math.abs(scroller.scrollLeft - left) > 1) return;
        scroller.removeEventListener('scrollend', snapAgain, true);
        scroller.style.scrollSnapType = '';
      };
      // Before the scroll view hears of its rest, which counts only while pages snap.
      scroller.addEventListener('scrollend', snapAgain, true);
      // A page that stands in its place already comes to no other rest.
      snapAgain();
      // The web toolkit puts a `scrollTo` of its own on its scroll views.
      scroller.scroll({ left, behavior: 'smooth' });
    };
    const up = () => {
      window.removeEventListener('pointermove', move);
      if (!way) return;
      dropClick();
      if (!isPaged) {
        scroller.style.scrollSnapType = '';
        return;
      }
      const width = scroller.clientWidth;
      settle(Math.round(start / width) + (Math.abs(way) > width / 8 ? Math.sign(way) : 0));
    };
    window.addEventListener('pointermove', move);
    window.addEventListener('pointerup', up, { once: true });
  });
  window.addEventListener('dragstart', (event) => event.preventDefault());
}
