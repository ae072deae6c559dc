import type { Opened } from './openRoute';
import { textOf } from './text';
import type { NativeView } from './views';

/** The screen on which it is tried. */
export const LEVELS = 'AuntLevelAndSalary';

/** A busy phone hands over the last letter and the tap on the button in one go, with no drawing between. */
export async function lostLetter({ views, tap, focus }: Opened): Promise<string[]> {
  const all = (view: NativeView): NativeView[] => [view, ...view.children.flatMap(all)];
  const seen = () => views.shown.flatMap(all);
  const button = (title: string) =>
    seen().findLast((view) => view.props.accessibilityRole === 'button' && textOf(view) === title)!;
  const fields = () => seen().filter(({ name }) => name.includes('TextInput'));
  await tap(button('添加级别'));
  await tap(button('我知道了'));
  views.type(fields()[0]!, '特级');
  views.type(fields()[1]!, '1234');
  await focus(fields()[1]!);
  views.type(fields()[1]!, '12345');
  await tap(button('确定'));
  const isThere = seen().some(({ props }) => props.text === '12345');
  return isThere ? [] : ['The last letter before a tap is lost'];
}
