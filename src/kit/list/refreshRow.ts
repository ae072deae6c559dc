import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import type { Id } from '../../services/request/sent';
import type { Pages } from './usePages';

/** Asks a record that another screen has changed, and puts it in place of its row. */
export async function refreshRow<Row>(
  pages: Pages<Row>,
  id: Id,
  ask: (id: Id) => Promise<Row | null>,
): Promise<void> {
  try {
    const row = await ask(id);
    if (row) pages.change(id, row);
  } catch (failure) {
    MessageTips.showTips(failureText(failure));
  }
}
