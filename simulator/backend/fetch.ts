/*
 * Stands in for `fetch` by handing each request to the back end in the same process. The address's
 * origin is translated into a host role, the body is read as JSON text or as the parts of a form,
 * and the back end's answer becomes a `Response`.
 */
import deployment from '../../deployment/settings.json';
import type { UploadedFile } from './handlers';
import type { Backend } from './server';

const hosts = Object.entries(deployment.hosts);

/** A form as the phone's toolkit holds it: its file parts are records {uri, type, name}. */
interface PhoneForm {
  getParts(): { fieldName: string; string?: string; uri?: string; name?: string; type?: string }[];
}

function readForm(form: PhoneForm) {
  const files: UploadedFile[] = [];
  const body: Record<string, string> = {};
  for (const { fieldName, string, uri = '', name = '', type = '' } of form.getParts()) {
    // An empty text is still a field, hence the test for undefined. A file's data is the text of
    // its uri in bytes, as nothing is loaded from there.
    if (string !== undefined) body[fieldName] = string;
    else files.push({ field: fieldName, name, type, data: Buffer.from(uri) });
  }
  return { body, files };
}

function readBody(body: unknown) {
  // With no body, neither `body` nor `files` appears in the call.
  if (!body) return {};
  return typeof body === 'string'
    ? { body: JSON.parse(body) as unknown }
    : readForm(body as PhoneForm);
}

/** A `fetch` that reaches the deployment's hosts inside this process, for tests. */
export function fetchFrom(backend: Backend): typeof fetch {
  return async (address, options = {}) => {
    const url = new URL(String(address));
    // The whole origin must be equal, with scheme and port, so a configured host must carry no
    // path or final slash.
    const role = hosts.find(([, host]) => host === url.origin)?.[0];
    if (!role) throw new TypeError(`No simulated host answers ${url.origin}`);
    const answer = await backend.handle({
      method: options.method ?? 'GET',
      host: role,
      path: decodeURIComponent(url.pathname),
      query: Object.fromEntries(url.searchParams),
      headers: {
        ...(options.headers as Record<string, string>),
        'x-sim-verb': String((options as { verb?: string }).verb),
      },
      addressOf: (host) => deployment.hosts[host as keyof typeof deployment.hosts],
      ...readBody(options.body),
    });
    // The answer doubles as the options of `Response`, which takes status and headers from it.
    return new Response(answer.body as BodyInit, answer);
  };
}
