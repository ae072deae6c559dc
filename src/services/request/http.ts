import { fetchJson } from './envelope';

/** Milliseconds for which an answer is awaited: an Android phone would wait for ever. */
const LONGEST = 60_000;

/** A bare JSON fetch for outside data: no envelope, no login, no feedback. */
export async function http<T = unknown>(
  address: string,
  options: RequestInit = {},
  method = 'GET',
): Promise<T> {
  const verb = method.toUpperCase();
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), LONGEST);
  try {
    return await fetchJson<T>(address, {
      method: verb === 'POST' ? verb : 'GET',
      headers: { 'Content-Type': 'application/json' },
      signal: patience.signal,
      ...options,
    });
  } finally {
    clearTimeout(timer);
  }
}
