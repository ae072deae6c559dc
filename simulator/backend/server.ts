import { changesData, createDatabase, type Database } from './database';
import { ApiFailure, type Handler, type Handlers, type UploadedFile } from './handlers';
import { publicKey } from './keys';
import { employeeOfToken, expireLogins, sentCodes } from './login';
import { media } from './media';
import { oddly } from './odd';
import { hostedPage } from './pages';
import { sizeOfPhoto } from './photoSize';
import { picture, pictureInfo } from './pictures';
import { resources } from './resources';
import { uploads } from './upload';

/**
 * `odd`: fields are missing or of another kind than described. `lost`: what
 * changes something is carried out, and its answer never comes.
 */
export type BackendState =
  'ok' | 'empty' | 'error' | 'broken' | 'offline' | 'slow' | 'odd' | 'lost';

export interface BackendRequest {
  method: string;
  /** The host's role, as the deployment's settings name it. */
  host: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body?: unknown;
  files?: UploadedFile[];
  /** Address under which the caller reaches a host. */
  addressOf?: (host: string) => string;
}

export interface BackendAnswer {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
}

export interface Backend {
  state: BackendState;
  /** Chooses the oddities of the state "odd". */
  oddness: string;
  /** Base64 text of the key that login secrets are encrypted under. */
  publicKey: string;
  db: Database;
  /** The newest exchanges, oldest first. */
  requests: BackendRequest[];
  /** What was refused in the state "ok", as "path: reason". */
  refused: string[];
  /** Laid over the resources by a test: `backend.answers['/b/shop/query'] = () => {…}`. */
  answers: Handlers;
  readonly lastSmsCode: string | undefined;
  /** Requests to one path, oldest first. */
  requestsTo(path: string): BackendRequest[];
  /** What those requests carried. */
  bodiesTo(path: string): any[];
  expireLogins(): void;
  handle(request: BackendRequest): Promise<BackendAnswer>;
}

const MESSAGE_OF_STATE = '系统繁忙，请稍后再试';
const KEPT_REQUESTS = 1000;
const SLOW = 3000;

/** Hosts of the settings that stand for another one here. */
const sameHost: Record<string, string> = {
  apiTest: 'api',
  gateway: 'api',
  gatewayTest: 'api',
  uploadTest: 'api',
};
const hostsWithState = ['api', 'resource', 'platform', 'map'];

const json = (data: unknown): BackendAnswer => ({
  status: 200,
  headers: { 'Content-Type': 'application/json; charset=utf-8' },
  body: JSON.stringify(data ?? null),
});

const file = (type: string, body: string | Uint8Array): BackendAnswer => ({
  status: 200,
  headers: { 'Content-Type': type, 'Access-Control-Allow-Origin': '*' },
  body,
});

/** The map provider has an envelope of its own. */
const failure = (host: string, msg: string, rescode: number) =>
  host === 'map' ? { status: '0', info: msg } : { rescode, data: null, msg };

const nothing = (host: string) =>
  host === 'map'
    ? { status: '1', info: 'OK', geocodes: [], regeocode: {}, pois: [], tips: [] }
    : { rescode: 200, data: null, msg: '' };

/** Uploads, pictures and hosted pages: what a host serves as it is, whatever state the back end is in. */
function serveFile({ method, host, path, query }: BackendRequest, db: Database) {
  if (method !== 'GET') return undefined;
  const uploaded = host === 'resource' && uploads(db).get(path.replace('/uploads/', ''));
  const process = query['x-oss-process'] ?? '';
  if (uploaded && !/^(?:image\/info|video)/.test(process)) {
    return file(uploaded.type || 'application/octet-stream', uploaded.data);
  }
  const size = uploaded && process.startsWith('image/info') && sizeOfPhoto(uploaded.data);
  const found = size ? pictureInfo(size) : (picture(path, query) ?? media(path));
  if (found) return file(found.type, found.body);
  if (/\.html?$/.test(path) || !hostsWithState.includes(host)) {
    return file('text/html; charset=utf-8', hostedPage(path));
  }
  return undefined;
}

/** These go on by themselves with each look at them. */
const MOVES = /^\/b\/(mofcom\/getResult|report\/query(CreditByIdCard)?)$/;
const tried = new Set<string>();

export function createBackend(): Backend {
  const db = createDatabase();

  /** After a change that the module takes for a question, its screens would go on showing what was before. */
  function holdToAsking(path: string, askAgain: () => unknown) {
    if (tried.has(path) || MOVES.test(path)) return;
    tried.add(path);
    if (changesData(db, askAgain)) console.error(`${path} is no question: it changes data`);
  }

  async function run(handler: Handler | undefined, request: BackendRequest) {
    const { host, path, headers } = request;
    if (!handler) throw new ApiFailure(`接口不存在：${path}`, 404);
    const user = employeeOfToken(db, headers.authorization);
    if (!user && !handler.isOpen) throw new ApiFailure('登录已失效，请重新登录', 202);
    const call = {
      body: (request.method === 'GET' ? request.query : request.body) ?? {},
      files: request.files ?? [],
      headers,
      db,
      user: user!,
    };
    const data = await handler(call);
    if (host === 'api' && handler === resources[path] && headers['x-sim-verb'] === 'ask') {
      holdToAsking(path, () => handler(call));
    }
    return handler.isBare || host === 'map' ? data : { rescode: 200, data: data ?? null, msg: '' };
  }

  async function answer(request: BackendRequest): Promise<BackendAnswer> {
    const { host, path, headers } = request;
    const state = (headers['x-sim-backend'] as BackendState) || backend.state;
    const isSafe = request.method === 'GET' || /ask|tell/.test(headers['x-sim-verb'] ?? '');
    if (state === 'slow') await new Promise((resolve) => setTimeout(resolve, SLOW));
    if (state === 'offline') throw new TypeError('Network request failed');
    if (state === 'broken') return file('text/html', '<html><h1>502 Bad Gateway</h1></html>');
    if (state === 'empty') return json(nothing(host));
    if (state === 'error') return json(failure(host, MESSAGE_OF_STATE, 500));

    const key = host === 'api' ? path : `${host}:${path}`;
    try {
      const answered = await run(backend.answers[key] ?? resources[key], request);
      if (state === 'lost' && host === 'api' && !isSafe) {
        throw new TypeError('Network request failed');
      }
      const { data } = answered as { data?: unknown };
      if (state !== 'odd' || host !== 'api' || !data || typeof data !== 'object') {
        return json(answered);
      }
      return json({ ...(answered as object), data: oddly(data, backend.oddness + path) });
    } catch (error) {
      if (state === 'lost' && error instanceof TypeError) throw error;
      if (error instanceof ApiFailure) {
        backend.refused.push(`${key}: ${error.message}`);
        return json(failure(host, error.message, error.rescode));
      }
      console.error(`The simulated back end failed at ${key}:`, error);
      return json(failure(host, MESSAGE_OF_STATE, 500));
    }
  }

  const backend: Backend = {
    state: 'ok',
    oddness: '',
    publicKey,
    db,
    requests: [],
    refused: [],
    answers: {},
    get lastSmsCode() {
      return sentCodes(db).at(-1)?.code;
    },
    requestsTo: (path) => backend.requests.filter((request) => request.path === path),
    bodiesTo: (path) => backend.requestsTo(path).map(({ body }) => body),
    expireLogins: () => expireLogins(db),

    async handle(given) {
      const headers = Object.fromEntries(
        Object.entries(given.headers).map(([name, value]) => [name.toLowerCase(), value]),
      );
      const request = { ...given, headers, host: sameHost[given.host] ?? given.host };
      const served = serveFile(request, db);
      if (served) return served;

      backend.requests.push(request);
      backend.requests.splice(0, backend.requests.length - KEPT_REQUESTS);
      const answered = await answer(request);
      const addressOf =
        given.addressOf ??
        ((host: string) => `http://${headers.host ?? '127.0.0.1'}/hosts/${host}`);
      return typeof answered.body === 'string'
        ? {
            ...answered,
            body: answered.body.replace(/sim:\/\/(\w+)/g, (_, host) => addressOf(host)),
          }
        : answered;
    },
  };
  return backend;
}
