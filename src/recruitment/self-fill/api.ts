import { storedAddress } from '../../services/request/envelope';
import { asQuery } from '../../services/request/operations';
import { request } from '../../services/request/request';

/** Keeps what the picture store makes of a picture as one of its own; the user hears of a failure. */
export const keepPicture = async (originUrl: string): Promise<string> =>
  storedAddress(await request.post(asQuery('/core/upload/saveAsPic'), { originUrl }, true), true);
