import { savedUnread } from '../../../simulator/phone/packages/@react-native-camera-roll/camera-roll';
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { nativeAPI } from '../../published/nativeAPI';
import { FileType } from '../enums';
import { initialConfig } from '../request/defaultConfig';

const { file } = nativeAPI;

test.each([
  ['', '保存地址为空'],
  ['ftp://files.example.com/a.jpg', '保存地址不合法'],
])('does not save "%s"', async (address, toast) => {
  startPhone('android');
  await expect(file.saveNetImageToAlbum(address, 'jpg')).rejects.toBeUndefined();
  expect(hostFeedback.toast).toBe(toast);
  expect(phone.callsOf('util.saveImageToAlbum')).toEqual([]);
});

test('the host saves pictures, and on Android documents too', async () => {
  startPhone('android');
  await file.saveNetImageToAlbum('HTTPS://image.example.com/a.jpg', 'jpg', 'a.jpg');
  await file.saveNetImageToAlbum('file:///data/a.xlsx', 'file', 'a.xlsx');
  expect(phone.callsOf('util.saveImageToAlbum')).toEqual([
    [{ image: 'HTTPS://image.example.com/a.jpg', fileType: 'jpg', fileName: 'a.jpg' }],
    [{ image: '/data/a.xlsx', fileType: 'file', fileName: 'a.xlsx' }],
  ]);
  expect(hostFeedback).toEqual({ toast: '保存成功！', loading: '' });
});

test('iOS downloads a document under its bare name, and only a whole one', async () => {
  startPhone('ios');
  const address = 'https://image.example.com/files/工资.png';
  await file.saveNetImageToAlbum(address, 'file', '../../Library/工资.png');
  expect(phone.callsOf('file.download')).toEqual([
    [encodeURI(address), '/phone/Documents/工资.png'],
  ]);
  expect(hostFeedback.toast).toBe('保存成功！');

  globalThis.fetch = async () => new Response('', { status: 404 });
  await expect(file.saveNetImageToAlbum(address, 'file', 'a.png')).rejects.toBeUndefined();
  expect(hostFeedback.toast).toBe('保存失败！');
  expect(phone.callsOf('util.saveImageToAlbum')).toEqual([]);
});

test('a local picture goes to the album', async () => {
  startPhone('android');
  await file.saveLocalImageToSystemPictures('file:///data/a.b.png');
  expect(phone.callsOf('util.saveImageToAlbum')).toEqual([
    [{ image: '/data/a.b.png', fileType: 'png' }],
  ]);
  // A host may never tell how it ended.
  expect(phone.callsOf('extra.showLoading')[0]).toEqual([
    { type: 'loading', msg: '保存中...', timeOut: 60_000 },
  ]);
  startPhone('ios');
  phone.failures['album.save'] = new Error('no permission');
  await expect(file.saveLocalImageToSystemPictures('/data/a.png')).rejects.toBeUndefined();
  expect(hostFeedback.toast).toBe('保存失败');
  phone.failures['album.save'] = { code: 'E_PHOTO_LIBRARY_AUTH_DENIED' };
  await expect(file.saveLocalImageToSystemPictures('/data/a.png')).rejects.toBeUndefined();
  expect(hostFeedback.toast).toBe('请在手机设置中允许访问相册');
  phone.failures['album.save'] = savedUnread;
  await file.saveLocalImageToSystemPictures('/data/a.png');
  expect(hostFeedback.toast).toBe('保存成功');
});

test('a document picked on iOS has a readable name and can be uploaded', async () => {
  const backend = startPhone('ios');
  initialConfig({ uploadReqHeader: { Authorization: phone.token } });
  const picked = { fileName: '家政服务合同.docx' };
  expect(await file.selectSystemFile(FileType.DOC)).toEqual({
    ...picked,
    filePath: expect.stringMatching(/^file:.*\.docx$/),
  });
  expect(await file.selectSystemFile(FileType.DOC, true)).toEqual({
    ...picked,
    filePath: expect.stringMatching(/^https:.*\.docx$/),
  });
  expect(backend.requestsTo('/core/upload/uploadPic')).toHaveLength(1);

  backend.state = 'error';
  await expect(file.selectSystemFile(FileType.DOC, true)).rejects.toMatchObject({ rescode: 500 });
  expect(hostFeedback.toast).toMatch(/^上传文件失败，请稍后重试！.*系统繁忙/);

  phone.failures['documents.pick'] = new Error('canceled');
  await expect(file.selectSystemFile(FileType.DOC)).rejects.toBe('选择文件失败');
});
