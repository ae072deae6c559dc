import { isSame } from '../../services/values/isSame';
import type { SentText } from '../../services/request/sent';
import { asRecord, type RowOption } from '../form/rows/rowOption';
import { componentTool } from '../menus/componentTool';

/**
 * Has the user take one of a few options, from a list at the foot of the screen:
 *
 *     openSheet(['照片', '视频'], undefined, (kind) => add(kind))
 *     openSheet(states, lead.state, (state) => void changeState(state))
 */
export function openSheet<Value extends SentText>(
  options: readonly RowOption<Value>[],
  chosen: SentText | undefined,
  onChoose: (value: Value) => void,
  title?: string,
): void {
  const choices = options.map(asRecord);
  const held = choices.find(({ value }) => isSame(value, chosen));
  componentTool.showSelectList({
    title,
    dataSource: choices.map(({ text, value }) => ({ text, value })),
    value: held && { text: held.text },
    // A host answers with a copy, or without a choice.
    onSelect(answer?: { text: string; value?: Value }) {
      const named = choices.filter(({ text }) => text === answer?.text);
      const choice = named.find(({ value }) => isSame(value, answer?.value)) ?? named[0];
      if (choice) onChoose(choice.value);
    },
  });
}
