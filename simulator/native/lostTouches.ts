import type { Opened } from './openRoute';
import { textOf } from './text';
import { SCREEN, type Edges, type NativeView, type Views } from './views';

interface Seen {
  view: NativeView;
  /** What is seen of it. */
  edges: Edges;
}

/** Points that a finger needs. */
const LEAST = 10;

const isGone = ({ activityState, opacity }: NativeView['props']) =>
  activityState === 0 || opacity === 0;

const isScrollOrField = ({ view }: Seen) => /ScrollView$|TextInput/.test(view.name);
const isTab = ({ view }: Seen) => view.props.accessibilityRole === 'tab';

/** Every view of which a finger's room is seen, in the order in which they are drawn. */
function inSight(views: Views): Seen[] {
  const found: Seen[] = [];
  function look(view: NativeView, window: Edges) {
    if (isGone(view.props)) return;
    const own = views.edgesOf(view);
    const edges = {
      left: Math.max(own.left, window.left),
      right: Math.min(own.right, window.right),
      top: Math.max(own.top, window.top),
      bottom: Math.min(own.bottom, window.bottom),
    };
    if (edges.right - edges.left > LEAST && edges.bottom - edges.top > LEAST) {
      found.push({ view, edges });
    }
    const cuts = ['hidden', 'scroll'].includes(view.props.overflow);
    view.children.forEach((child) => look(child, cuts ? edges : window));
  }
  const screen = { left: 0, right: SCREEN.width, top: 0, bottom: SCREEN.height };
  views.shown.forEach((view) => look(view, screen));
  return found;
}

/**
 * Whom an Android phone hands a touch, from the outermost view to the innermost: it asks
 * what was drawn last first, and looks only into what holds the finger. An iPhone also finds
 * what reaches over the edge of the view around it.
 */
function touchedAt(views: Views, among: NativeView[], x: number, y: number): NativeView[] {
  for (const view of among.toReversed()) {
    const { name, props, children } = view;
    const { left, right, top, bottom } = views.edgesOf(view);
    const isInside = x >= left && x < right && y >= top && y < bottom;
    // It has no room of its own here, and that of its children on a phone.
    const isEntered = isInside || name === 'RNGestureHandlerDetector';
    if (!isEntered || isGone(props) || props.pointerEvents === 'none') continue;
    const inner = props.pointerEvents === 'box-only' ? [] : touchedAt(views, children, x, y);
    if (inner.length || (isInside && props.pointerEvents !== 'box-none')) return [view, ...inner];
  }
  return [];
}

/** What scrolls or takes a text, and gets no touch in its middle. */
const untouched = (views: Views) =>
  inSight(views)
    .filter(isScrollOrField)
    .filter(({ view, edges: { left, right, top, bottom } }) => {
      const touched = touchedAt(views, views.shown, (left + right) / 2, (top + bottom) / 2);
      return !touched.includes(view);
    })
    .map(({ view }) => `“${view.props.placeholder || textOf(view).slice(0, 20)}” gets no touch`);

/** Lists and fields that no finger reaches, at first and under each tab. */
export async function lostTouches({ views, tap }: Opened): Promise<string[]> {
  const found = untouched(views);
  const tapped = new Set<string>();
  for (;;) {
    // The last first: a tab's own tabs stand below it.
    const tab = inSight(views).findLast((seen) => isTab(seen) && !tapped.has(textOf(seen.view)));
    if (!tab) return found;
    const title = textOf(tab.view);
    tapped.add(title);
    await tap(tab.view);
    found.push(...untouched(views).map((fault) => `${fault} under “${title}”`));
  }
}
