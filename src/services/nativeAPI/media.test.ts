import { ApiFailure } from '../../../simulator/backend/handlers';
import { phone, type PhoneOS } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { nativeAPI } from '../../published/nativeAPI';
import { initialConfig } from '../request/defaultConfig';

const { media } = nativeAPI;

function start(os: PhoneOS, options = {}) {
  startPhone(os, options);
  hostFeedback.toast = '';
  const headers = { Authorization: 'sample' };
  initialConfig({ defaultReqHeader: headers, uploadReqHeader: headers });
}

const requestOf = (operation: string) => phone.callsOf(operation)[0]?.[0];
const outcome = (call: Promise<unknown>) =>
  call.then(
    (value) => ({ value }),
    (error: unknown) => ({ error }),
  );

describe('openCamera', () => {
  test.each([
    ['android', 300, 164, { cropBoxRatioWidth: 300 / 164, cropBoxRatioHeight: 1, clip: true }],
    ['android', 206, 313, { cropBoxRatioWidth: 1, cropBoxRatioHeight: 313 / 206, clip: true }],
    ['ios', 206, 313, { cropBoxRatioWidth: 206, cropBoxRatioHeight: 313, clip: true }],
    ['android', undefined, undefined, { clip: false }],
  ] as const)('%s asks to cut %s by %s', async (os, width, height, request) => {
    start(os);
    phone.answers['util.photo'] = { filePath: '/phone/1.jpg' };
    await expect(media.openCamera(width, height, false, false)).resolves.toBe('/phone/1.jpg');
    expect(requestOf('util.photo')).toEqual({ photoType: 4, ...request });
  });

  test('stores the photo, and a film as one', async () => {
    start('android');
    await expect(media.openCamera()).resolves.toMatch(/^https:.*\.jpg$/);
    await expect(media.selectVideo()).resolves.toMatch(/^https:.*\.mp4$/);
  });

  test.each([
    [{ error: '用户取消操作' }, '', ''],
    ['操作被取消', '', ''],
    [null, '', ''],
    ['相机被占用', '相机被占用', '相机被占用'],
  ])('host answers %j', async (failure, error, toast) => {
    start('android');
    phone.failures['util.photo'] = failure;
    expect(await outcome(media.openCamera())).toEqual({ error });
    expect(hostFeedback.toast).toBe(toast);
  });
});

describe('multiImagePickerAndUpload', () => {
  const local = { imageList: ['/phone/1.jpg', '/phone/2.jpg'] };
  const stored = { imageList: ['https://resource.example.com/1.jpg'] };

  test.each([
    [0, 1],
    [-1, 1],
    [10, 9],
  ])('asked for %i pictures the host gets %i', async (asked, maxSize) => {
    start('android');
    phone.answers['extra.photoAndUpload'] = stored;
    await media.multiImagePickerAndUpload(asked);
    expect(requestOf('extra.photoAndUpload')).toEqual({
      maxSize,
      needUploadImage: true,
      mediaType: 1,
    });
  });

  test('pictures for a watermark are stored by the module, unless the host has done it', async () => {
    start('android');
    phone.answers['extra.photoAndUpload'] = local;
    const addresses = await media.multiImagePickerAndUpload(2, true);
    expect(addresses).toHaveLength(2);
    expect(addresses[0]).toMatch(/^https:/);

    phone.answers['extra.photoAndUpload'] = stored;
    await expect(media.multiImagePickerAndUpload(2, true)).resolves.toEqual(stored.imageList);
    phone.answers['extra.photoAndUpload'] = { imageList: [] };
    await expect(media.multiImagePickerAndUpload(2, true)).resolves.toEqual([]);
  });

  const SOME = ['', 'https://h/2.jpg', 'https://h/3.jpg'];
  const [, ...good] = SOME;
  const FAILED = '上传失败，请重新选择';

  test.each<[string, boolean, unknown, { value: unknown } | { error: unknown }, string]>([
    ['a missing one is told', false, SOME, { value: good }, '有1个文件上传失败，请重新添加'],
    ['stored by the module', true, SOME, { value: good }, '有1个文件上传失败，请重新添加'],
    ['a local file was not stored', false, ['/phone/a.jpg'], { error: FAILED }, ''],
    ['a text is no list', false, 'https', { error: FAILED }, ''],
    ['nor when the module stores', true, 'https', { error: FAILED }, ''],
  ])('what came of several pictures: %s', async (_, watermark, list, result, toast) => {
    hostFeedback.toast = '';
    const backend = startPhone('android');
    const each = [list].flat();
    phone.answers['extra.photoAndUpload'] = {
      imageList: watermark ? each.map((_each, index) => `/phone/${index}.jpg`) : list,
    };
    backend.answers['/core/upload/batchUploadGuard'] = () => ({ dataList: [each.shift()] });
    expect(await outcome(media.multiImagePickerAndUpload(3, watermark))).toEqual(result);
    expect(hostFeedback.toast).toBe(toast);
  });

  test('what has arrived is kept when the line breaks', async () => {
    const backend = startPhone('ios');
    phone.answers['extra.photoAndUpload'] = local;
    const [first] = good;
    backend.answers['/core/upload/batchUploadGuard'] = () => {
      backend.state = 'offline';
      return { dataList: [first] };
    };
    await expect(media.multiImagePickerAndUpload(2, true)).resolves.toEqual([first]);
    expect(hostFeedback.toast).toBe('有1个文件上传失败，请重新添加');
  });

  test('a picture that is refused costs no other', async () => {
    const backend = startPhone('android');
    phone.answers['extra.photoAndUpload'] = local;
    const [first] = good;
    let tries = 0;
    backend.answers['/core/upload/batchUploadGuard'] = () => {
      if (!tries++) throw new ApiFailure('文件过大');
      return { dataList: [first] };
    };
    await expect(media.multiImagePickerAndUpload(2, true)).resolves.toEqual([first]);
    expect(hostFeedback.toast).toBe('有1个文件上传失败，请重新添加');
  });

  test('cancelling is no error to record', async () => {
    start('android');
    phone.failures['extra.photoAndUpload'] = '用户取消';
    expect(await outcome(media.multiImagePickerAndUpload(1))).toEqual({ error: undefined });
    expect(phone.callsOf('extra.recordError')).toEqual([]);
    phone.failures['extra.photoAndUpload'] = { error: '内存不足' };
    expect(await outcome(media.multiImagePickerAndUpload(1))).toEqual({
      error: { error: '内存不足' },
    });
    expect(phone.callsOf('extra.recordError')).toHaveLength(1);
  });
});
