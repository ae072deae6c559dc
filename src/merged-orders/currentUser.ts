import { appTool } from '../services/publicTool/appTool';
import type { Id } from '../services/request/sent';
import { me } from '../services/session';

/**
 * Asks with the user's id, to tell his own orders from others'. A screen that the
 * host opens first comes before the user's record, which is then asked for. Else
 * the question goes out at once, as lists and loads need it to notice its changes.
 */
export function asCurrentUser<Answer>(ask: (userId?: Id) => Promise<Answer>): Promise<Answer> {
  const { id } = me();
  if (id) return ask(id);
  return appTool.getUserInfo().then(
    (user) => ask(user?.id),
    () => ask(),
  );
}

export const currentUserId = () => asCurrentUser(async (userId) => userId);
