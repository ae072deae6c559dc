/*
 * Scans, draws and reads QR codes without looking at a picture: the content travels in the `text`
 * parameter of the picture's address.
 */
import { settings } from '../../../src/config/settings';
import type { HostModule } from '../hostModule';

const SAMPLE = 'https://www.example.com/workers/1';

/** Operations of the host's `util` that read and draw QR codes. */
export const codes = {
  scan: {
    run: () => {
      const isBrowser = typeof document !== 'undefined';
      const value = isBrowser ? window.prompt('扫一扫：码中的内容', SAMPLE) : SAMPLE;
      // Only cancelling gives null; an empty entry is answered as an empty value.
      if (value === null) throw '用户取消';
      return { value };
    },
  },
  createQRCode: {
    on: 'android',
    run: ({ url }) => ({
      value: `${settings.hosts.picture}/sample/qrcode-${url.length}.png?text=${encodeURIComponent(url)}`,
    }),
  },
  decodeQrCode: {
    on: 'android',
    // Undoes the encoding of `createQRCode`. An address without `text` gives the sample, and one
    // that is not absolute throws.
    run: ({ url }) => ({ value: new URL(url).searchParams.get('text') ?? SAMPLE }),
  },
} satisfies Partial<HostModule<'util'>>;
