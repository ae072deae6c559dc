/*
 * Keeps the host's session values in the shared `phone.session`, where `get` looks up what `set`
 * has stored.
 */
import type { HostModule } from '../hostModule';
import { phone } from '../phone';

export const session: HostModule<'session'> = {
  set: {
    run: ({ key, value }) => {
      phone.session.set(key, value);
      return {};
    },
  },
  get: { run: ({ key }) => phone.session.get(key) },
};
