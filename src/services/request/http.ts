/** A bare JSON fetch for outside data: no envelope, no login, no feedback. */
export async function http<T = unknown>(
  address: string,
  options: RequestInit = {},
  method = 'GET',
): Promise<T> {
  const verb = method.toUpperCase();
  const answer = await fetch(address, {
    method: verb === 'POST' ? verb : 'GET',
    headers: { 'Content-Type': 'application/json' },
    ...options,
  });
  return answer.json();
}
