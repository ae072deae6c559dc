import { storeContent } from '../services/publicTool/qrCodeTool';

/** Stores a long text on the back end and hands over a short id for it; a failure calls nothing. */
export function getContentMappingId(content: string, callback?: (id: string) => void): void {
  storeContent(content).then(callback, () => {});
}
