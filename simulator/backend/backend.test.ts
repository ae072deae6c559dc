/*
 * Checks the simulated backend in two ways: by calling its handle method directly, and over a real
 * local HTTP server through the middleware. The direct tests cover logging in, SMS codes and the
 * region file, each with a fresh backend. The HTTP tests share one backend and one server, so a
 * state set on that backend must be put back before another test relies on it. There, uploads are
 * compared byte by byte and the answer states are chosen by a request header.
 */
import { constants, createPublicKey, publicEncrypt } from 'node:crypto';
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import { backendMiddleware } from './http';
import { createBackend, type Backend, type BackendState } from './server';

/**
 * The public key comes as base64 of its DER form, and the encrypted bytes go back as base64 too.
 * The padding is random, so the same text gives a different result each time and cannot be
 * compared as text.
 */
const encrypt = (backend: Backend, text: string) =>
  publicEncrypt(
    {
      key: createPublicKey({
        key: Buffer.from(backend.publicKey, 'base64'),
        format: 'der',
        type: 'spki',
      }),
      padding: constants.RSA_PKCS1_PADDING,
    },
    Buffer.from(text),
  ).toString('base64');

/**
 * Returns the whole answer with rescode, msg and data, so that failures can be checked as well. An
 * empty token leaves the Authorization header out, while leaving the argument out sends the token
 * 'sample'.
 */
async function post(backend: Backend, path: string, body: object = {}, token = 'sample') {
  const { body: text } = await backend.handle({
    method: 'POST',
    host: 'api',
    path,
    query: {},
    headers: token ? { Authorization: token } : {},
    body,
  });
  return JSON.parse(String(text));
}

test('an encrypted password logs in, and its token works until logins expire', async () => {
  const backend = createBackend();
  // A 1024-bit RSA key in this form takes 162 bytes, which base64 turns into 162 / 3 * 4 = 216
  // characters.
  expect(backend.publicKey).toHaveLength(216);
  // The empty token matters: a login has to work without an earlier one.
  const logIn = (password: string) =>
    post(
      backend,
      '/core/oauth/nameLogin',
      { loginName: '13800000001', loginPassword: encrypt(backend, password), userType: 3 },
      '',
    );

  expect(await logIn('wrong')).toMatchObject({ rescode: 500, msg: '账号或密码错误' });
  const { data } = await logIn('Sample123');
  expect(data.user).toMatchObject({ id: 'E1001', name: '王店长', shopId: 'S1001' });
  expect(await post(backend, '/b/employee/query', {}, data.token)).toMatchObject({
    rescode: 200,
    data: { phone: '13800000001' },
  });

  backend.expireLogins();
  // Expiry hits the token just issued and the otherwise accepted 'sample' alike, and both then
  // answer just as an unknown or absent token does.
  for (const token of [data.token, 'sample', 'unknown', '']) {
    expect(await post(backend, '/b/employee/query', {}, token)).toMatchObject({
      rescode: 202,
      msg: '登录已失效，请重新登录',
    });
  }
});

test('an SMS code serves its phone and its purpose only', async () => {
  const backend = createBackend();
  const secret = encrypt(backend, `phone&13800000001@behaviour&5@timestamp&${Date.now()}`);
  await post(backend, '/core/verify/appSend', { secret, keyId: 1 }, '');
  const code = backend.lastSmsCode;
  // The code was asked for with behaviour 5, which does not fit a password reset. This attempt
  // comes first on purpose of order: the login below uses the same code, so a refused attempt must
  // not use it up.
  const reset = { phone: '13800000001', chkcode: code, loginPsw: 'Another1' };
  expect(await post(backend, '/core/customerregisterinfo/resetPwd', reset, '')).toMatchObject({
    msg: '验证码错误',
  });
  const login = { phone: '13800000001', verifychkcode: code, userType: 3 };
  expect((await post(backend, '/core/oauth/phoneLogin', login, '')).data.token).toBeTruthy();
});

describe('over HTTP', () => {
  let server: http.Server;
  let origin: string;
  const backend = createBackend();

  beforeAll(async () => {
    const handle = backendMiddleware(backend);
    // Requests the middleware passes on are answered with 'next', so they end instead of hanging.
    server = http.createServer((req, res) => void handle(req, res, () => res.end('next')));
    // Port 0 lets the system choose a free one, which is why the origin can be put together only
    // after listening has begun.
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  });
  afterAll(() => new Promise((resolve) => server.close(resolve)));

  /** A bare request: the phone's own `fetch` stands in the way here. */
  const send = (path: string, options: http.RequestOptions = {}, body?: Buffer | string) =>
    new Promise<{ type?: string; body: Buffer }>((resolve, reject) => {
      // A connection that fails must reject the promise, since the offline state is recognised by
      // just that.
      const request = http.request(origin + path, options, (answer) => {
        // The pieces stay buffers until the end; turning each into text would damage binary files
        // and characters split between two pieces.
        const chunks: Buffer[] = [];
        answer.on('error', reject);
        answer.on('data', (chunk) => chunks.push(chunk));
        answer.on('end', () =>
          resolve({ type: answer.headers['content-type'], body: Buffer.concat(chunks) }),
        );
      });
      request.on('error', reject);
      request.end(body);
    });

  test('several files under one field come back byte by byte from the answered addresses', async () => {
    // The second file ends in the same line break that separates the parts of a form, so a parser
    // that trims or splits by lines would return it changed.
    const files = [Buffer.from([0, 13, 10, 45, 45, 255]), Buffer.from('第二张\r\n')];
    // The form is written by hand to control each byte. The line break after a file belongs to the
    // boundary, not to the file. The last part has no filename, so it must not be counted as a
    // third file below.
    const form = Buffer.concat([
      ...files.flatMap((file, index) => [
        Buffer.from(
          `--mark\r\nContent-Disposition: form-data; name="codes"; filename="${index}.jpg"\r\nContent-Type: image/jpg\r\n\r\n`,
        ),
        file,
        Buffer.from('\r\n'),
      ]),
      Buffer.from(
        '--mark\r\nContent-Disposition: form-data; name="watermark"\r\n\r\n1\r\n--mark--\r\n',
      ),
    ]);
    const { body } = await send(
      '/hosts/resource/batchUploadGuard',
      {
        method: 'POST',
        headers: { Authorization: 'sample', 'Content-Type': 'multipart/form-data; boundary=mark' },
      },
      form,
    );
    const { dataList } = JSON.parse(body.toString()).data as { dataList: string[] };
    expect(dataList).toHaveLength(2);
    // The addresses have to follow the order of the files, as each is compared with the file at
    // its own index.
    for (const [index, address] of dataList.entries()) {
      expect(address.startsWith(`${origin}/hosts/resource/`)).toBe(true);
      // The origin is cut off because send puts it in front again.
      const stored = await send(address.slice(origin.length));
      expect(stored).toEqual({ type: 'image/jpg', body: files[index] });
    }
  });

  test('each page asks for its own state; pictures and pages stand in all of them', async () => {
    // The state travels with the single request, so the five cases need no change to the shared
    // backend.
    const ask = (state: BackendState) =>
      send('/hosts/api/b/mine/customerService', {
        headers: { Authorization: 'sample', 'x-sim-backend': state },
      });
    expect(JSON.parse((await ask('ok')).body.toString()).data.phone).toBeTruthy();
    expect(JSON.parse((await ask('empty')).body.toString())).toMatchObject({
      rescode: 200,
      data: null,
    });
    expect(JSON.parse((await ask('error')).body.toString())).toMatchObject({
      rescode: 500,
      msg: '系统繁忙，请稍后再试',
    });
    // A broken answer still arrives, but its body is no JSON; an offline one does not arrive at
    // all.
    const broken = await ask('broken');
    expect(() => JSON.parse(broken.body.toString())).toThrow();
    await expect(ask('offline')).rejects.toThrow();

    // Here the state is set for the whole backend, and pictures and static pages must be served
    // nevertheless.
    backend.state = 'offline';
    const picture = await send('/hosts/image/any/logo.png?x-oss-process=image/resize,w_240');
    expect(picture.type).toBe('image/svg+xml');
    expect((await send('/hosts/image/static/pel/microsite/index.html')).type).toMatch('text/html');
    backend.state = 'ok';
  });
});

test('the region file holds provinces, cities and districts with names and ids', async () => {
  const { body } = await createBackend().handle({
    method: 'GET',
    host: 'api',
    path: '/core/region/region.js',
    query: {},
    headers: {},
  });
  // The body is plain JSON although the path ends in .js.
  const provinces = JSON.parse(String(body)) as any[];
  expect(provinces).toHaveLength(34);
  const zhejiang = provinces.find(({ name }) => name === '浙江省');
  const hangzhou = zhejiang.children.find(({ name }: any) => name === '杭州市');
  expect(hangzhou.children).toContainEqual({ name: '西湖区', id: '330106' });
  // Comparing the keys as a list fixes their order as well and rules out further fields.
  expect(Object.keys(hangzhou)).toEqual(['name', 'id', 'children']);
});
