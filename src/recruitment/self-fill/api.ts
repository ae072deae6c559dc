import { request } from '../../services/request/request';

/** Keeps what the picture store makes of a picture as one of its own. */
export const keepPicture = (originUrl: string) =>
  request.post<string | null>('/core/upload/saveAsPic', { originUrl });
