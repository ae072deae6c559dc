import type { HostModule } from '../hostModule';
import { phone } from '../phone';

export const session: HostModule = {
  set: {
    run: ({ key, value }: { key: string; value: unknown }) => {
      phone.session.set(key, value);
      return {};
    },
  },
  get: { run: ({ key }: { key: string }) => phone.session.get(key) },
};
