import type { HostModule } from '../hostModule';

const values = new Map<string, unknown>();

export const session: HostModule = {
  set: {
    run: ({ key, value }: { key: string; value: unknown }) => {
      values.set(key, value);
      return {};
    },
  },
  get: { run: ({ key }: { key: string }) => values.get(key) },
};
