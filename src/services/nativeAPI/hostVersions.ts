import type { HostModules } from '../host/hostModules';
import type { NativePages } from './hostPages';
import type { VersionGate } from './versionGate';

type Operation = { [Module in keyof HostModules]: keyof HostModules[Module] }[keyof HostModules];

/**
 * The host's version from which on an operation or a page is asked, or something of it: every
 * app's, and the product's own where that counts by itself. All others are asked where they are there.
 */
export const hostVersions = {
  photoAndUpload: { withWatermark: ['2.0.4', '4.0.4'] },
  showChoosePicker: {
    list: ['2.0.3', '4.0.3'],
    grid: ['2.0.3', '4.0.3'],
    menu: ['2.0.4', '4.0.4'],
    gridWithLongPress: ['2.0.7', '4.0.7'],
    twoMonths: ['2.1.4', '4.1.4'],
  },
  showSharePopup: ['2.0.9', '4.0.9'],
  selectSystemFile: '1.1.0',
  createQRCode: ['2.0.6', '4.0.6'],
  decodeQrCode: ['2.0.6', '4.0.6'],
  getNetConfig: ['2.1.6', '4.1.6'],
  PosterEdit: { ownName: ['2.0.8', '4.0.8'], cover: ['2.1.6', '4.1.6'] },
  PdfPreview: { severalOrButtons: ['2.1.6', '4.1.6'] },
  RichTextEdit: '1.0.6',
  Signature: ['2.1.6', '4.1.6'],
  ServerDialog: '1.0.6',
} satisfies Partial<
  Record<Operation | keyof NativePages, string | VersionGate | Record<string, VersionGate>>
>;
