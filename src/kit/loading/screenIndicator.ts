import { pageInFront } from '../../look/layer/instances';
import { watchIndicator } from '../../services/feedback/feedback';
import { MessageTips } from '../../services/feedback/MessageTips';

/*
 * The one indicator that stands over a screen for all the questions that it asks. Each question is
 * known by what draws the screen anew.
 */
let covering = new Set<() => void>();
let covered: string | undefined;
let endCover = () => {};

/** Covers the screen in front until `uncoverScreen` was called for each question. */
export function coverScreen(redraw: () => void, loading: string): void {
  const page = pageInFront();
  const all = new Set(page === covered ? covering : []).add(redraw);
  endCover = MessageTips.showLoading(loading);
  covering = all;
  covered = page;
  redraw();
}

export function uncoverScreen(redraw: () => void): void {
  if (covering.delete(redraw) && !covering.size) endCover();
}

export const isScreenCovered = (redraw: () => void): boolean => covering.has(redraw);

// A toast, or another screen, takes the indicator away. Who still waits then shows it in his own place.
watchIndicator(() => {
  const lost = covering;
  covering = new Set();
  lost.forEach((redraw) => redraw());
});
