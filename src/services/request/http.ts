import { fetchJson, inTime, LONGEST } from './fetchRecord';

/** A bare JSON fetch for outside data: no envelope, no login, no feedback. */
export const http = <T = unknown>(
  address: string,
  options: RequestInit = {},
  method = 'GET',
): Promise<T> =>
  inTime(LONGEST, (signal) =>
    fetchJson<T>(address, {
      method: method.toUpperCase() === 'POST' ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json' },
      signal,
      ...options,
    }),
  );
