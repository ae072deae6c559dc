import type { Backend } from './server';

/** For tests: what a path answers to the sample account. A refusal is thrown. */
export async function ask(backend: Backend, path: string, body: object = {}, method = 'POST') {
  const { body: text } = await backend.handle({
    method,
    host: 'api',
    path,
    query: method === 'GET' ? (body as Record<string, string>) : {},
    headers: { Authorization: 'sample' },
    body: method === 'GET' ? undefined : JSON.parse(JSON.stringify(body)),
  });
  const answer = JSON.parse(String(text));
  if (answer.rescode !== undefined && answer.rescode !== 200) throw new Error(answer.msg);
  return answer.rescode === undefined ? answer : answer.data;
}
