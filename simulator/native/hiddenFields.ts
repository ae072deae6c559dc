import type { NativeView, Views } from './views';

const SLACK = 1;

/** Fields that lie behind the keyboard, where nothing scrolls them above it. */
export function hiddenFields(views: Views, keyboardTop: number): string[] {
  const found: string[] = [];
  function look(view: NativeView, scroller?: NativeView) {
    const { name, props, children } = view;
    if (props.activityState === 0 || props.opacity === 0) return;
    if (name.includes('TextInput') && props.editable !== false) {
      const { pageY, height } = views.placeOf(scroller ?? view);
      const over = Math.round(pageY + height - keyboardTop);
      if (over > SLACK) {
        found.push(`“${props.placeholder || props.text}” lies ${over} points behind the keyboard`);
      }
    }
    const scrolls = props.overflow === 'scroll' && props.flexDirection !== 'row';
    children.forEach((child) => look(child, scrolls ? view : scroller));
  }
  views.shown.forEach((view) => look(view));
  return found;
}
