import { storedAddress } from '../../services/request/envelope';
import { tell } from '../../services/request/request';

/** Keeps what the picture store makes of a picture as one of its own; the user hears of a failure. */
export const keepPicture = async (originUrl: string): Promise<string> =>
  storedAddress(await tell('/core/upload/saveAsPic', { originUrl }, { showLoading: true }), true);
