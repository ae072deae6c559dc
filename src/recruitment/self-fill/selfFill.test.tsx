import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { learn } from '../../services/login/session';
import { navigationRef } from '../../services/navigation/navigationRef';

const MAPPING = '/core/contentmapping/add';
const codes = (backend: { bodiesTo(path: string): unknown[] }) =>
  backend.bodiesTo('/core/qrcode/getQrCodeUrl') as { text: string; size: number }[];

test('each background is a poster with an id, a form and a code of its own', async () => {
  const backend = await openScreen('InviteResume');
  await tap('下一张');
  await tap('上一张');
  await tap('上一张');
  expect(codes(backend)).toHaveLength(3);
  const { text } = codes(backend).at(-1)!;
  const [, posterId, mappingId] = /\?posterId=(\d+)&mappingId=(\d+)#\/pages\/resume/.exec(text)!;
  const { content, type: kind } = backend.bodiesTo(MAPPING).at(-1) as any;
  expect(kind).toBe(0);
  expect(content).toBe(
    `shopName=${encodeURIComponent('安心到家（文三路店）')}&userName=${encodeURIComponent('王店长')}` +
      `&shop=S1001&company=C1001&recommend=E1001&posterId=${posterId}`,
  );
  await tap('分享海报\n到微信');
  expect(backend.bodiesTo('/core/upload/updateUploadRecord')).toMatchObject([{ id: posterId }]);
  const [[card]] = phone.callsOf('extra.share') as any;
  expect(card.url).toContain(`mappingId=${mappingId}#`);
});

test('who has no shop gets codes as well', async () => {
  const backend = await openScreen('InviteResume', undefined, {
    answers: { '/b/shop/query': () => null },
  });
  learn({ shopCode: '', shopInfo: undefined });
  await tap('下一张');
  expect(codes(backend)).toHaveLength(2);
});

test('without its form a poster leads nowhere, and stays', async () => {
  const backend = await openScreen('InviteResume', undefined, {
    answers: {
      [MAPPING]: () => {
        throw new ApiFailure('系统繁忙');
      },
    },
  });
  await tap('分享海报\n到微信');
  expect(toasts().at(-1)).toBe('获取分享参数二维码失败： 系统繁忙');
  expect(phone.callsOf('extra.share')).toEqual([]);
  expect(backend.bodiesTo('/core/upload/updateUploadRecord')).toEqual([]);
});

test('a count and a code that fail leave the other count, and say what is missing', async () => {
  const fail = () => {
    throw new ApiFailure('系统繁忙');
  };
  await openScreen('InviteResume', undefined, {
    answers: {
      '/b/aunt/list': ({ body }) => (body.sourceList.length > 1 ? { totalCount: 7 } : fail()),
      '/core/qrcode/getQrCodeUrl': fail,
    },
  });
  expect(screen.getByText('累计注册：7人，通过分享注册：--人')).toBeTruthy();
  expect(toasts()).toContain('获取分享参数二维码失败： 系统繁忙');
});

test('a demand is registered by a card, whatever became of the code', async () => {
  await openScreen('IndependentDemand', undefined, {
    answers: {
      '/core/qrcode/getQrCodeUrl': () => {
        throw new ApiFailure('系统繁忙');
      },
    },
  });
  await tap('分享海报\n到微信');
  const [[card]] = phone.callsOf('extra.share') as any;
  expect(card.url).toMatch(/\?companyId=C1001&name=王店长&addUserId=E1001&shopId=S1001$/);
});

test('a missing record of the employee leaves no gaps where the login knows him', async () => {
  await openScreen('IndependentDemand', undefined, {
    answers: { '/b/employee/query': () => null },
  });
  screen.getByText(/^王老师/);
  await tap('分享海报\n到微信');
  expect(phone.callsOf('extra.share')).toMatchObject([
    [{ title: '需求登记表', content: expect.stringContaining('王老师') }],
  ]);
});

test('without a background no résumé is asked for, until the user brings one', async () => {
  const backend = await openScreen('InviteResume', undefined, {
    answers: { '/b/shareposter/queryPageList': () => ({ dataList: [] }) },
  });
  expect(codes(backend)).toEqual([]);
  await tap('上传');
  await tap('我知道了', 3000);
  await tap(/^累计注册/);
  await tap('返回', 2000);
  expect(screen.getByLabelText('删除海报模版')).toBeTruthy();
  expect(codes(backend)).toHaveLength(1);
});

test('templates that could not be read come with a background of the own', async () => {
  const backend = await openScreen('IndependentDemand', undefined, {
    answers: {
      '/b/shareposter/queryPageList': () => {
        throw new ApiFailure('系统繁忙');
      },
    },
  });
  screen.getByText('刷新');
  backend.answers = {};
  await tap('上传');
  await tap('我知道了', 3000);
  screen.getByLabelText('删除海报模版');
  await tap('下一张');
  expect(screen.queryByLabelText('删除海报模版')).toBeNull();
});

test('who leaves before the poster is handed over is not taken to another app', async () => {
  await openScreen('IndependentDemand');
  await tap('分享海报\n到朋友圈');
  expect(toasts()).toContain('分享文案已复制在粘贴板');
  await after(1500, () => navigationRef.goBack());
  expect(shown().name).not.toBe('IndependentDemand');
  expect(phone.callsOf('extra.shareImage')).toEqual([]);
});

test('a typed text stays with its number and goes to the clipboard', async () => {
  await openScreen('IndependentDemand', undefined, { os: 'ios' });
  await type('请输入分享文案', '欢迎登记');
  await tap('换文案');
  expect(screen.getByDisplayValue(/^哈喽，我是安心到家（文三路店）王老师/)).toBeTruthy();
  await tap('换文案');
  await tap('换文案');
  expect(screen.getByDisplayValue('欢迎登记')).toBeTruthy();
  await tap('分享海报\n到朋友圈');
  expect(toasts()).toContain('分享文案已复制在粘贴板');
  await after(1000);
  expect(phone.callsOf('extra.shareImage')).toHaveLength(1);
});

test('a number of the results calls and opens nothing', async () => {
  const call = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const backend = await openScreen('inviteDetail', undefined);
  expect(backend.bodiesTo('/b/aunt/list')).toEqual([
    { pageNum: 0, pageSize: 20, sourceList: [2, 3] },
  ]);
  const [number] = screen.getAllByText(/^1\d{10}$/);
  await tap(number!);
  expect(call).toHaveBeenCalledWith(`tel:${number!.props.children}`);
  expect(shown().name).toBe('inviteDetail');
  await openScreen('InviteClueDetail');
  await tap(screen.getAllByText(/^\d\d-\d\d$/)[0]!);
  expect(shown().name).toBe('ClueDetails');
});
