import { hasWords, measureText, textOf } from './text';
import { SCREEN, type Edges, type NativeView, type Views } from './views';

/** What rounding may add. */
const SLACK = 1;

/** How far the inner one reaches over the outer one. */
const overhang = (inner: Edges, outer: Edges) =>
  Math.max(
    outer.left - inner.left,
    inner.right - outer.right,
    outer.top - inner.top,
    inner.bottom - outer.bottom,
  );

const isApart = (one: Edges, other: Edges) =>
  one.right <= other.left ||
  one.left >= other.right ||
  one.bottom <= other.top ||
  one.top >= other.bottom;

const isCard = ({ backgroundColor, borderWidth }: NativeView['props']) =>
  backgroundColor >>> 24 > 0 || borderWidth > 0;

/** Its words run down the screen: places know nothing of that. */
const isTurned = ({ transform }: NativeView['props']) =>
  !!transform?.some?.((step: object) => 'rotate' in step);

const isHidden = ({
  importantForAccessibility,
  accessibilityElementsHidden,
}: NativeView['props']) =>
  importantForAccessibility === 'no-hide-descendants' || !!accessibilityElementsHidden;

/** Texts that reach over the edge of the screen, or of the card on which they stand, and what can be touched only outside. */
export function leavingTexts(views: Views): string[] {
  const found: string[] = [];

  /** The words themselves: their box may be wider. */
  function wordsOf(view: NativeView): Edges {
    const box = views.edgesOf(view);
    const { width } = measureText(view, box.right - box.left);
    const free = box.right - box.left - width;
    const { textAlign } = view.props;
    const left = box.left + (textAlign === 'right' ? free : textAlign === 'center' ? free / 2 : 0);
    return { ...box, left, right: left + width };
  }

  function look(view: NativeView, around: Edges, clip: Edges) {
    const { name, props, children } = view;
    if (props.activityState === 0 || props.opacity === 0 || isTurned(props)) return;
    // A page beside the one that shows.
    if (isHidden(props)) return;
    if (name === 'RCTText') {
      const words = wordsOf(view);
      const text = textOf(view);
      const over = overhang(words, around);
      if (hasWords(text) && !isApart(words, clip) && over > SLACK) {
        found.push(`“${text}” reaches ${Math.round(over)} points over the edge`);
      }
      return;
    }
    const own = views.edgesOf(view);
    const isOutside = own.left > clip.right - SLACK || own.right < clip.left + SLACK;
    if (props.accessible && isOutside && props.pointerEvents !== 'none') {
      found.push(`“${textOf(view) || props.accessibilityLabel}” stands outside the window`);
    }
    let inside = isCard(props) ? own : around;
    let visible = props.overflow === 'hidden' ? own : clip;
    if (props.overflow === 'scroll') {
      inside =
        props.flexDirection === 'row'
          ? { ...inside, left: -Infinity, right: Infinity }
          : { ...inside, top: -Infinity, bottom: Infinity };
      visible = inside;
    }
    // What slides waits beside its window.
    if (props.transform) inside = visible = { ...inside, left: -Infinity, right: Infinity };
    children.forEach((child) => look(child, inside, visible));
  }

  const screen = { left: 0, right: SCREEN.width, top: -Infinity, bottom: Infinity };
  views.shown.forEach((view) => look(view, screen, screen));
  return found;
}
