import { request } from '../services/request/request';

/** Stores a long text on the back end and hands over a short id for it; a failure calls nothing. */
export function getContentMappingId(content: string, callback?: (id: string) => void): void {
  request
    .post<{ id: string | number }>('/core/contentmapping/add', { content, type: 1 })
    .then(({ id }) => callback?.(String(id)))
    .catch(() => {});
}
