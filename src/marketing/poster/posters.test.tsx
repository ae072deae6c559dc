import { screen } from '@testing-library/react-native';
import { hostTells } from '../../../simulator/phone/hostTells';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { after, openScreen, routes, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { settings } from '../../config/settings';
import { request } from '../../services/request/request';

const params = {
  photoUrlList: ['https://a/1.jpg', 'https://a/2.jpg'],
  contents: ['文案一', '文案二'],
};

test('a poster is shared with the text that the user sees', async () => {
  const backend = await openScreen('DayPhotoEditPoster', params, { os: 'ios' });
  await tap('分享');
  screen.getByText('安心到家家政\n文案一\n联系人：王店长\n手机号：13800000001');
  await tap('换文案');
  await tap('微信');
  expect(toasts()).toContain('文案已复制');
  expect(phone.callsOf('extra.shareImage')).toHaveLength(1);
  expect(backend.bodiesTo('/b/prizetask/share')).toEqual([{ type: 2 }]);
  await tap('姓名/电话');
  await tap('分享');
  screen.getByText('文案二');
});

test('who was called away while a poster was made learns that it was not shared', async () => {
  const company = () =>
    new Promise((resolve) => setTimeout(() => resolve({ name: '安心到家家政' }), 3000));
  const answers = { '/b/company/query': company };
  await openScreen('DayPhotoEditPoster', params, { os: 'ios', answers });
  await tap('分享');
  await tap('微信');
  const push = JSON.stringify({ linkPage: 1, param: { id: 20001 } });
  await after(700, () => hostTells('iOSPushNotification', push));
  await after(4000);
  expect(toasts()).toEqual([]);
  await tap('返回');
  expect(toasts()).toEqual(['刚才的分享或保存没有完成，请重试']);
  await tap('分享');
  await tap('微信', 1000);
  expect(phone.callsOf('extra.shareImage')).toHaveLength(1);
});

test('a cover is uploaded and handed back once', async () => {
  const callback = jest.fn();
  const cover = {
    ...params,
    needOneselfHandlerShare: true,
    needUserInfo: false,
    rightBtnName: '确定',
    callback,
  };
  const backend = await openScreen('DayPhotoEditPoster', cover);
  backend.answers['/core/upload/uploadPic'] = () => {
    throw new ApiFailure('上传失败');
  };
  await tap('确定');
  expect(callback).not.toHaveBeenCalled();
  delete backend.answers['/core/upload/uploadPic'];
  await tap('确定');
  await after(1000);
  expect(callback.mock.calls).toEqual([[expect.stringMatching(/^http/)]]);
  expect(routes().at(-1)).not.toBe('DayPhotoEditPoster');
});

test('a cover whose size could not be read is read again by the tap that needs it', async () => {
  const callback = jest.fn();
  const photoUrlList = [`${settings.hosts.objectStore}/cover-1.png`];
  const cover = { photoUrlList, useImageWH: true, needOneselfHandlerShare: true, callback };
  jest.spyOn(request, 'http').mockRejectedValueOnce(new TypeError('Network request failed'));
  await openScreen('DayPhotoEditPoster', cover);
  await tap('分享');
  await after(1000);
  await after(1000);
  expect(callback).toHaveBeenCalledTimes(1);
});

test('no poster of the courses goes out without the name of its user', async () => {
  const ME = '/b/employee/query';
  const backend = await openScreen('DayPhoto');
  backend.answers[ME] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await tap('Kestrin云课堂·6');
  expect(toasts()).toEqual(['系统繁忙']);
  expect(routes().at(-1)).toBe('DayPhoto');
});

test('a category shows its own posters, and courses are put together elsewhere', async () => {
  const backend = await openScreen('DayPhoto');
  await tap('Kestrin云课堂·6');
  expect(routes().at(-1)).toBe('DayPhotoCreateImage');
  expect(backend.bodiesTo('/fw/dailychart/dealDailyPoster')[0]).toMatchObject({ name: '王店长' });
  await tap('返回');
  await tap('招聘');
  expect(backend.bodiesTo('/b/dailychart/list').at(-1)).toMatchObject({ lab: '招聘', pageNum: 0 });
  await tap('招聘·3');
  expect(phone.callsOf('extra.openUri')[0]![0]).toMatchObject({ key: 'NTPosterEdit' });
});
