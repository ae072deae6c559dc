import { AppState, type AppStateStatus } from 'react-native';
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import type { Backend } from '../../../simulator/backend/server';
import { globalValueConfig } from '../login/globalValueConfig';
import { message } from '../eventChannel';
import { failureOf } from '../failure';
import { storePicture } from '../nativeAPI/storePicture';
import { appRequest } from './appRequest';
import { defaultConfig, initialConfig } from './defaultConfig';
import { request } from '../../published/componentKit';
import { beginLogin, endLogin } from '../login/session';
import { request as ownRequest } from './request';

const NETWORK_FAILURE = '网络差，请稍后再试。';

let backend: Backend;
let sent: { address: string; options: RequestInit }[];

/** Answers with `body`; without one the transport fails. */
function answerWith(body?: string, status = 500) {
  sent = [];
  globalThis.fetch = async (address, options = {}) => {
    sent.push({ address: String(address), options });
    if (body === undefined) throw new TypeError('Network request failed');
    return new Response(body, { status });
  };
}

const headersSent = () => sent.at(-1)!.options.headers as Record<string, string>;

/** Lets the simulated host answer. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

beforeEach(() => {
  backend = startPhone('android');
});

describe('answers', () => {
  const refused = (rescode: number) => JSON.stringify({ rescode, data: null, msg: '库存不足' });

  test.each([
    ['success', '{"rescode":200,"data":[1]}', { data: [1] }],
    ['a refusal', refused(500), { error: { message: '库存不足', rescode: 500 } }],
    ['an ended login', refused(202), { error: { message: '库存不足', rescode: 202 }, event: true }],
    ['a time-out', '{"status":502}', { error: { message: NETWORK_FAILURE, rescode: 404 } }],
    ['a text with a mark before it', '\uFEFF{"rescode":200,"data":[1]}', { data: [1] }],
    [
      'a failure with an empty text',
      '{"rescode":500,"msg":""}',
      { error: { message: NETWORK_FAILURE, rescode: 500 } },
    ],
    ['no JSON', '<html>', { error: { message: NETWORK_FAILURE, rescode: 404 } }],
    ['JSON that is no record', 'null', { error: { message: NETWORK_FAILURE, rescode: 404 } }],
    ['no answer', undefined, { error: { message: NETWORK_FAILURE, rescode: 404 } }],
  ])('%s', async (_, body, { data, error, event = false }: any) => {
    answerWith(body);
    const onInvalid = jest.fn();
    const end = message.subscribe('tokenInvalid', onInvalid);
    for (const showLoading of [true, false]) {
      hostFeedback.toast = '';
      const result = request.post('/b/shop/query', {}, showLoading);
      if (error) await expect(result).rejects.toEqual(error);
      else expect(await result).toEqual(data);
      await settle();
      expect(hostFeedback).toEqual({
        toast: showLoading && error ? error.message : '',
        loading: '',
      });
    }
    expect(onInvalid).toHaveBeenCalledTimes(event ? 2 : 0);
    end();
  });

  test('come whole and silently with unwrapping off', async () => {
    answerWith(refused(202));
    const onInvalid = jest.fn();
    const end = message.subscribe('tokenInvalid', onInvalid);
    const answer = await request.get('/b/shop/query', {}, true, false);
    expect(answer).toEqual({ rescode: 202, data: null, msg: '库存不足' });
    await settle();
    expect(hostFeedback.toast).toBe('');
    expect(onInvalid).not.toHaveBeenCalled();
    end();
  });
});

test.each([
  ['a time-out of the gateway', { status: 504 }, '{"message":"timing out"}', true],
  [
    'a page of another host',
    { url: 'https://elsewhere.example.com/login' },
    '{"rescode":202}',
    true,
  ],
  ['a file that is too large', { status: 413 }, '<html>', false],
])('%s is no word of the back end', async (_, facts, body, isLost) => {
  const answer = { status: 200, url: '', text: async () => body, ...facts } as Response;
  globalThis.fetch = async () => answer;
  const onInvalid = jest.fn();
  const end = message.subscribe('tokenInvalid', onInvalid);
  const failure = await ownRequest.post('/b/clue/createFollow', {}).catch(failureOf);
  expect(failure).toMatchObject({ isUnanswered: isLost });
  expect(onInvalid).not.toHaveBeenCalled();
  end();
});

test('a request is given up in the end, an upload is not', async () => {
  jest.useFakeTimers();
  globalThis.fetch = (_, options) =>
    new Promise((_resolve, reject) => options!.signal!.addEventListener('abort', reject));
  const result = expect(request.post('/b/shop/query')).rejects.toMatchObject({ rescode: 404 });
  const onEnd = jest.fn();
  request.upload('/core/upload/uploadPic', { paths: ['/a.mp4'] }).then(onEnd, onEnd);
  await jest.advanceTimersByTimeAsync(60_000);
  await result;
  await jest.advanceTimersByTimeAsync(3600_000);
  expect(onEnd).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('addresses, queries and headers', async () => {
  answerWith('{"rescode":200}');
  initialConfig({ apiHost: 'https://api.example.com' });
  await request.get('b/list', { page: 0, name: '张 三', state: '', open: false, ids: [1, 2] });
  await request.get({ route: 'A', desc: '列表', url: '/b/list' });
  await request.post('https://other.example.com/x', { page: 0 });
  await request.post('');
  expect(sent.map(({ address }) => address)).toEqual([
    `https://api.example.com/b/list?name=${encodeURIComponent('张 三')}&ids=1%2C2`,
    'https://api.example.com/b/list?',
    'https://other.example.com/x',
    'https://api.example.com/',
  ]);
  expect(sent.map(({ options }) => options.body)).toEqual([
    undefined,
    undefined,
    '{"page":0}',
    '{}',
  ]);
  expect(headersSent()).toEqual({
    Accept: 'application/json',
    'x-uid': '1',
    'Content-Type': 'application/json;charset=utf-8',
    Authorization: 'sample',
  });
  expect(request.buildUrl('/a?b=1', { c: 2 })).toBe('/a?b=1&c=2');
  expect(request.buildUrl('/a', { c: 0 })).toBe('/a');
});

describe('a missing login on Android', () => {
  beforeEach(() => {
    endLogin();
    answerWith('{"rescode":200,"data":"ok"}');
  });

  test('is asked of the host, for requests, uploads and hosted pages', async () => {
    phone.answers['base.getUserInfo'] = { token: 'fresh' };
    await request.post('/b/shop/query');
    expect(headersSent().Authorization).toBe('fresh');
    expect(defaultConfig.uploadReqHeader.Authorization).toBe('fresh');
    expect(globalValueConfig.token).toBe('fresh');
    await request.get('/b/shop/query');
    expect(phone.callsOf('base.getUserInfo')).toHaveLength(1);
  });

  test.each([
    [
      'an error',
      () => (phone.failures['base.getUserInfo'] = { error: '未登录' }),
      { error: '未登录' },
    ],
    [
      'no token',
      () => (phone.answers['base.getUserInfo'] = null),
      { message: '当前登录凭证已经失效请退出重新登录', rescode: 404 },
    ],
  ])('sends nothing when the host answers %s', async (_, arrange, failure) => {
    arrange();
    await expect(request.get('/b/shop/query')).rejects.toEqual(failure);
    expect(sent).toEqual([]);
  });

  test('does not hold up a host that cannot tell it, nor the screens before a login', async () => {
    await request.postNotToken('/core/sms/send');
    await appRequest.post('/core/qrcode/getQrCodeUrl');
    phone.lack = ['base.getUserInfo'];
    await request.post('/b/shop/query');
    expect(sent).toHaveLength(3);
    expect(headersSent()).not.toHaveProperty('Authorization');
    expect(phone.callsOf('base.getUserInfo')).toEqual([]);
  });
});

test('the Android log holds each exchange', async () => {
  answerWith('{"rescode":500,"data":null,"msg":"no"}');
  const address = {
    route: 'ShopDetail',
    desc: '门店',
    url: 'https://api.example.com/b/shop/query',
  };
  await expect(request.get(address, { id: 7 })).rejects.toBeTruthy();
  answerWith();
  await expect(request.post(address.url)).rejects.toBeTruthy();
  const [first, second] = phone.callsOf('extra.logRecord').map(([argument]) => {
    const { log, type } = argument as { log: string; type: string };
    return { ...JSON.parse(log), type };
  });
  expect(first).toEqual({
    route: 'ShopDetail',
    desc: '门店',
    url: 'https://api.example.com/b/shop/query?id=7',
    headData: expect.objectContaining({ 'x-uid': '1', Authorization: '***' }),
    requestData: '{"id":7}',
    code: 500,
    responseData: '{"rescode":500,"data":null,"msg":"no"}',
    sentRequestAtMillis: expect.any(Number),
    receivedResponseAtMillis: first.sentRequestAtMillis + first.time,
    time: expect.any(Number),
    type: 'http',
  });
  expect(second).toMatchObject({
    route: '',
    code: -1,
    responseData: expect.stringContaining('failed'),
  });
});

test('a secret reaches no log, whatever road it takes', async () => {
  const secret = 's3c"r%t';
  const written: unknown[] = [];
  for (const name of ['log', 'info', 'warn'] as const) {
    jest.spyOn(console, name).mockImplementation((...args) => written.push(...args));
  }
  beginLogin({ token: secret });
  const page = `https://pages.example.com/?a=1&token=${encodeURIComponent(secret)}&b=2`;
  const holders = {
    token: secret,
    loginPsw: secret,
    passWord: secret,
    verifyCode: 7391820,
    nested: [{ pushUrl: secret, config: JSON.stringify({ wxAppSecret: secret }) }],
    page,
  };
  for (const rescode of [200, 500]) {
    answerWith(JSON.stringify({ rescode, data: holders, msg: page }));
    for (const send of [request.post, request.get]) {
      await send('/b/login', { ...holders, back: page }).catch(() => {});
    }
    const paths = ['/data/a.png'];
    await appRequest.upload(page, { paths }).catch(() => {});
  }
  answerWith(JSON.stringify({ rescode: 200, data: secret }));
  await request.post('/b/aunt/createShareToken');
  await request.post('/core/shorturl/create');
  answerWith('{"status":"1"}', 200);
  await request.requestTask('/map', 'GET', { key: secret, city: '上海' }, false, false, {
    isMap: true,
  });
  expect(headersSent()).not.toHaveProperty('Authorization');
  await settle();

  const logs = ['extra.logRecord', 'extra.recordError'].flatMap((name) => phone.callsOf(name));
  expect(logs).toHaveLength(10);
  const text = JSON.stringify([logs, written]);
  expect(text).not.toMatch(/s3c|7391820/);
  expect(text).toContain('b=2');
});

test('a text of many backslashes, which anybody may have written, holds up no log', async () => {
  answerWith(JSON.stringify({ rescode: 200, data: '\\'.repeat(20_000) }));
  const start = performance.now();
  await request.post('/b/article/query');
  expect(phone.callsOf('extra.logRecord')).toHaveLength(1);
  expect(performance.now() - start).toBeLessThan(1000);
});

describe('uploads', () => {
  test('name and type each file, under the form that the platform wants', async () => {
    const paths = ['/data/合同 第1页.PNG', 'file:///data/scan 2.pdf'];
    const stored = await request.uploadImage(paths);
    expect(stored).toHaveLength(2);
    expect(await request.uploadImage(paths[0]!)).toEqual(expect.stringContaining('http'));
    expect(await settle()).toBeUndefined();
    expect(hostFeedback).toEqual({ toast: '', loading: '' });

    const [{ files, headers }] = backend.requestsTo('/batchUploadGuard') as any;
    expect(files).toMatchObject([
      { field: 'codes', name: '1.PNG', type: 'image/png' },
      { field: 'codes', name: 'scan 2.pdf', type: 'file/pdf' },
    ]);
    expect(headers).toMatchObject({
      'content-type': 'multipart/form-data',
      authorization: 'sample',
    });

    expect(paths.map(request.checkFile)).toEqual([`file://${paths[0]}`, paths[1]]);
    expect(request.checkFile('content://media/1')).toBe('content://media/1');
    phone.os = 'ios';
    expect(paths.map(request.checkFile)).toEqual([paths[0], '/data/scan 2.pdf']);
  });

  test('find a file whatever its name', async () => {
    const signs = ['/a#1?.jpg', '/100%.jpg', 'file:///a%20b.jpg', 'content://a?b=1'];
    await request.uploadImage(signs);
    const [{ files }] = backend.requestsTo('/batchUploadGuard') as any;
    expect(files.map(({ data }: { data: Buffer }) => String(data))).toEqual([
      'file:///a%231%3F.jpg',
      'file:///100%25.jpg',
      'file:///a%20b.jpg',
      'content://a?b=1',
    ]);
  });

  test('hand over what was stored, and tell what is missing', async () => {
    const stored = ['https://a/1.jpg', 'https://a/2.jpg'];
    backend.answers['resource:/batchUploadGuard'] = () => ({ dataList: [...stored, null] });
    expect(await request.uploadImage(['/1.jpg', '/2.jpg', '/3.jpg'])).toEqual(stored);
    await settle();
    expect(hostFeedback.toast).toBe('有1个文件上传失败，请重新添加');
  });

  describe('that were cut', () => {
    const turn = (state: AppStateStatus) => {
      AppState.currentState = state;
      jest.mocked(AppState.addEventListener).mock.lastCall![1](state);
    };
    const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
    let answer: typeof fetch;
    let cut = () => {};
    const send = jest.fn(
      () => new Promise<Response>((_, reject) => (cut = () => reject(new TypeError('cut')))),
    );
    beforeEach(() => {
      jest.useFakeTimers();
      answer = globalThis.fetch;
      globalThis.fetch = send;
    });
    afterEach(() => {
      jest.useRealTimers();
    });

    test.each([
      ['a film', () => request.upload('/core/upload/uploadPic', { paths: ['/a.mp4'] })],
      ['a picture', () => storePicture('/a.png')],
    ])('while the user was away go out again when he is back: %s', async (_, upload) => {
      const stored = upload();
      await pass(0);
      turn('background');
      cut();
      await pass(60_000);
      expect(send).toHaveBeenCalledTimes(1);
      turn('active');
      await pass(1000);
      // An iPhone also cuts what goes out right after the return.
      cut();
      await pass(0);
      globalThis.fetch = answer;
      await pass(1000);
      await expect(stored).resolves.toMatch(/^http/);
      const shown = phone
        .callsOf('extra.showLoading')
        .filter(([{ type }]: any) => type === 'loading');
      expect(shown).toHaveLength(3);
    });

    test('that began while the user was away, as the next of several, go out again as well', async () => {
      phone.os = 'ios';
      AppState.currentState = 'background';
      const stored = storePicture('/a.png');
      await pass(0);
      // The phone tells of the cut before it tells of the return.
      cut();
      await pass(0);
      globalThis.fetch = answer;
      turn('active');
      await pass(1000);
      await expect(stored).resolves.toMatch(/^http/);
    });

    test('do not go out again while the user is there, nor for the next one', async () => {
      const upload = () => ownRequest.upload('/core/upload/uploadPic', { paths: ['/a.png'] });
      // An Android phone's camera has just closed.
      AppState.currentState = 'background';
      const refused = expect(upload()).rejects.toMatchObject({ rescode: 404 });
      await pass(0);
      turn('active');
      cut();
      await refused;

      const stale = expect(upload()).rejects.toMatchObject({ isStale: true });
      await pass(0);
      turn('background');
      cut();
      await pass(0);
      beginLogin({ token: 'sample-E1009', userInfo: { id: 'E1009' } });
      turn('active');
      await pass(5000);
      await stale;
      expect(send).toHaveBeenCalledTimes(2);
    });
  });

  test('of a file that an iPhone cannot read end at once', async () => {
    phone.os = 'ios';
    phone.failures['file.exists'] = true;
    const message = '文件无法读取，请重新选择';
    await expect(request.uploadImage('file:///a%20b.png')).rejects.toMatchObject({ message });
    expect(backend.requestsTo('/batchUploadGuard')).toEqual([]);
  });

  test('tell failures', async () => {
    backend.state = 'offline';
    const failure = { message: NETWORK_FAILURE, rescode: 404 };
    await expect(request.upload('/core/upload/uploadPic', { paths: ['/a.png'] })).rejects.toEqual(
      failure,
    );
    await settle();
    expect(hostFeedback).toEqual({ toast: NETWORK_FAILURE, loading: '' });
    backend.state = 'ok';
    for (const dataList of [[], ['/a.png'], 'https://a/b.png']) {
      backend.answers['resource:/batchUploadGuard'] = () => ({ dataList });
      hostFeedback.toast = '';
      await expect(request.uploadImage(['/a.png'])).rejects.toMatchObject({ rescode: 404 });
      await settle();
      expect(hostFeedback.toast).toBe(NETWORK_FAILURE);
    }
  });

  test('of the facade ask for a watermark, and their failure is recorded', async () => {
    const upload = (watermark: number) =>
      appRequest.upload('/core/upload/uploadPic', { paths: ['/a.png'], watermark }, false, 'code');
    await upload(1);
    await upload(0);
    backend.state = 'error';
    await expect(upload(1)).rejects.toMatchObject({ rescode: 500 });
    const bodies = backend.requestsTo('/core/upload/uploadPic').map(({ body }) => body);
    expect(bodies).toEqual([{ watermark: '1' }, {}, { watermark: '1' }]);
    expect(phone.callsOf('extra.logRecord')).toHaveLength(3);
    expect(phone.callsOf('extra.recordError')).toEqual([
      [
        {
          errorInfo: expect.stringMatching(/^访问接口:UPLOAD==>.*请求头.*响应数据/),
          showDialog: false,
        },
      ],
    ]);
  });
});
