/*
 * Taps into the editable fields of the shown views one by one and reports those whose foot then
 * lies below the top of the keyboard. The fields are gathered first, each with the nearest view
 * around it that scrolls up and down. Places are read after each tap, so they include whatever the
 * tap has moved.
 */
import type { Opened } from './openRoute';
import type { NativeView, Views } from './views';

interface Field {
  view: NativeView;
  /** What scrolls it up and down. */
  scroller?: NativeView;
}

const SLACK = 1;

function fieldsOf(views: Views): Field[] {
  const found: Field[] = [];
  function look(view: NativeView, scroller?: NativeView) {
    const { name, props, children } = view;
    if (props.activityState === 0 || props.opacity === 0) return;
    if (name.includes('TextInput') && props.editable !== false) found.push({ view, scroller });
    // A sideways scroller hands on the outer one, since it can't lift a field.
    const scrolls = props.overflow === 'scroll' && props.flexDirection !== 'row';
    children.forEach((child) => look(child, scrolls ? view : scroller));
  }
  views.shown.forEach((view) => look(view));
  return found;
}

/** Of several lines, which no iPhone scrolls into sight by itself. */
const isArea = ({ name, props }: NativeView) => name.includes('Multiline') || props.multiline;

/** Fields that lie behind the keyboard once one has tapped into them. */
export async function hiddenFields({ views, focus, openKeyboard }: Opened): Promise<string[]> {
  let top: number | undefined;
  const found: string[] = [];
  for (const { view, scroller } of fieldsOf(views).reverse()) {
    await focus(view);
    // Opened once, after the first tap; later fields are held against the same top.
    top ??= await openKeyboard();
    // A one-line field counts by the foot of its scroller if it has one, an area by its own. With
    // the top at 500, a foot at 520.4 is reported as 20 points, while one at 501 passes.
    const { pageY, height } = views.placeOf(isArea(view) ? view : (scroller ?? view));
    const over = Math.round(pageY + height - top);
    if (over <= SLACK) continue;
    const { placeholder, text } = view.props;
    found.push(`“${placeholder || text}” lies ${over} points behind the keyboard`);
  }
  return found;
}
