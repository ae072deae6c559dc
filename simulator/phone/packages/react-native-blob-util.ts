import { showNotice } from '../notice';
import { phone } from '../phone';

const DocumentDir = '/phone/Documents';

/** Downloads are recorded as "file.download", with the address and the local path. */
export default {
  fs: { dirs: { DocumentDir }, exists: async () => !('file.exists' in phone.failures) },
  config: ({ path }: { path: string }) => ({
    async fetch(method: string, url: string) {
      phone.calls.push({ operation: 'file.download', args: [url, path] });
      const { status } = await fetch(url, { method });
      if (status === 200) showNotice(`已下载：${path}`);
      return { info: () => ({ status }), flush() {} };
    },
  }),
};
