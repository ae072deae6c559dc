import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import type { Backend } from '../../../simulator/backend/server';
import { after, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone, type PhoneOS } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { deviceStorage } from '../../services/login/deviceStorage';
import type { AuntRecord } from '../worker/records';
import { AuntShareModal, type AuntShareModalProps } from './AuntShareModal';

const wang: AuntRecord = {
  id: 7,
  shopName: '文三路店',
  jobIntensionsList: ['月嫂', '育儿嫂'],
  identity: { name: '王桂兰', sex: 1, age: 42, nativePlaceProvince: '安徽省' },
  skills: { workingLife: 0, composite: ['做饭', '早教'], auntCert: ['健康证'] },
  description: { description: '细心有条理，'.repeat(6) },
  photoVideo: { photos: ['a.jpg', 'b.jpg'] },
};
const li: AuntRecord = { id: 8, identity: { name: '李梅' } };

let backend: Backend;
let show: (aunt?: AuntRecord) => void;

const lastCopy = () => phone.callsOf('clipboard.set').at(-1)?.[0];
const address = (query: string) =>
  `https://image.example.com/static/pel/resume/index.html#/pages/aunt/auntDetail/auntDetail?${query}&shopCode=S1`;

/** A screen that keeps the sheet, as a list of workers does. */
function Owner(props: Partial<AuntShareModalProps>) {
  const [aunt, setAunt] = useState<AuntRecord | undefined>(wang);
  const [last, setLast] = useState(wang);
  useEffect(() => {
    show = (next) => {
      setAunt(next);
      if (next) setLast(next);
    };
  }, []);
  return (
    <AuntShareModal
      visible={!!aunt}
      aunt={aunt ?? last}
      onCancel={() => setAunt(undefined)}
      {...props}
    />
  );
}

const sharer = { id: 'E1', shopId: 'S1', companyId: 'C1', companyName: '安心到家' };

async function open(
  os: PhoneOS,
  props: Partial<AuntShareModalProps> = {},
  fullName = 1,
  { shopId } = sharer,
) {
  backend = startPhone(os);
  appConfig.companyId = 'C1';
  Object.assign(globalValueConfig, {
    shopCode: 'S1',
    shopInfo: { id: 'S1' },
    userInfo: sharer,
  });
  backend.answers['/b/employee/query'] = () => ({ ...sharer, shopId });
  backend.answers['/b/shop/query'] = () => ({ id: shopId });
  backend.answers['/b/shop/queryById'] = () => ({ auntShareResumeName: fullName });
  backend.answers['/b/aunt/queryAuntDetail'] = () => ({ photoVideo: { photos: ['c.jpg'] } });
  backend.answers['/core/qrcode/getQrCodeUrl'] = ({ body }) => `${body.text}.png`;
  backend.answers['/core/shorturl/create'] = () => ({ url: 'https://s.example.com/1' });
  render(<Owner {...props} />);
  await after(50);
}

const years = '有0年的月嫂,育儿嫂';
const shareText = `HI,我是王桂兰,今年42岁,${years}工作经验,籍贯安徽省,自我介绍：${'细心有条理，'.repeat(5)}。`;
const page = address('auntId=7&companyId=C1&source=app&shareUid=E1&showShopInfo=true');

test('shares the page to a chat, with the picture that stands for a man', async () => {
  await open('android');
  await tap('微信');
  expect(phone.callsOf('extra.share')).toEqual([
    [
      expect.objectContaining({
        platform: 'WEIXIN',
        title: '[王桂兰]月嫂|育儿嫂',
        content: `王桂兰,今年42岁,${years}经验`,
        image: expect.stringMatching(/man\.png\?x-oss-process=image\/resize,m_lfit,h_200,w_200$/),
        url: page,
      }),
    ],
  ]);
  expect(screen.queryByText('取消')).toBeNull();
});

test('leads to the shop to which a colleague has moved the user since', async () => {
  await open('ios', {}, 1, { ...sharer, shopId: 'S2' });
  await after(500);
  const moved = page.replace('shopCode=S1', 'shopCode=S2');
  expect(screen.getByLabelText('二维码').props.source).toMatchObject({ uri: `${moved}.png` });
  await tap('复制简历\n链接');
  expect(lastCopy()).toContain(moved);
  expect(backend.bodiesTo('/b/shop/queryById').at(-1)).toEqual({ id: 'S2' });
});

test('copies the résumé first, then shares to Moments, also when hidden meanwhile', async () => {
  await open('android');
  await tap('朋友圈', 999);
  expect(lastCopy()).toBe(
    [
      '姓名：王桂兰',
      '籍贯：安徽省',
      '年龄：42岁',
      '有0年的，月嫂,育儿嫂工作经验。',
      '掌握做饭,早教等技能。',
      '有健康证。',
      `自我介绍：${wang.description!.description}`,
      '客户好评不错哟',
    ].join('\n'),
  );
  expect(toasts().at(-1)).toBe('家政员信息已复制,输入框长按粘贴');
  await tap('取消', 0);
  expect(phone.callsOf('extra.share')).toEqual([]);
  await after(50);
  expect(phone.callsOf('extra.share')).toEqual([
    [expect.objectContaining({ platform: 'WEIXIN_CIRCLE', url: page })],
  ]);
});

test.each([
  ['android', 'sms:?body='],
  ['ios', 'sms:&body='],
] as const)('%s: a text message ends in the short link', async (os, begin) => {
  await open(os);
  await tap('短信');
  expect(phone.callsOf('link.open')).toEqual([[`${begin}${shareText}https://s.example.com/1`]]);
});

test('without the shop only the surname, open photos and a code of their own are left', async () => {
  await open('android', {}, 0);
  screen.getByText('王家政员');
  screen.getByText('文三路店');
  expect(screen.getAllByLabelText('照片')).toHaveLength(2);

  // The code of the switch as it stood arrives late.
  let answerLate = () => {};
  backend.answers['/core/qrcode/getQrCodeUrl'] = ({ body }) =>
    body.text.includes('showShopInfo=true')
      ? new Promise((resolve) => (answerLate = () => resolve('late.png')))
      : 'hidden.png';
  await tap('展示门店信息');
  await tap('展示门店信息');
  await tap('展示门店信息');
  await after(50, answerLate);
  screen.getByText('王');
  expect(screen.queryByText('文三路店')).toBeNull();
  expect(screen.getAllByLabelText('照片')).toHaveLength(1);
  expect(screen.getByLabelText('二维码').props.source).toMatchObject({ uri: 'hidden.png' });
  await tap('复制简历\n链接');
  expect(lastCopy()).toMatch(/^HI,我是王,.*。https:.*&showShopInfo=false&shopCode=S1$/);
});

test('the next worker is never shared under what was loaded for the last one', async () => {
  await open('android');
  await tap('展示门店信息');
  backend.state = 'slow';
  await after(100, () => show(undefined));
  await after(100, () => show(li));
  screen.getByText('李');
  expect(screen.queryAllByLabelText('照片')).toHaveLength(0);
  expect(screen.getByLabelText('二维码').props.source).toBeUndefined();
  await tap('微信');
  expect(phone.callsOf('extra.share')).toEqual([]);
  await after(3000);
  await tap('微信');
  expect(phone.callsOf('extra.share')).toEqual([
    [expect.objectContaining({ title: '[李]', content: '李' })],
  ]);
});

test('takes the chosen card as a picture, also without its preview', async () => {
  const onCard = jest.fn();
  await open('android', { onCard });
  await tap('简版简历');
  expect(await deviceStorage.get('AuntShareModalType')).toBe('1');
  screen.getByText('扫一扫');
  await tap('点击预览家政员名片');
  expect(screen.queryByText('详版简历')).toBeNull();

  await tap('分享名片到朋友圈', 1050);
  expect(onCard).toHaveBeenCalledWith('WEIXIN_CIRCLE', 'file:///phone/cache/capture.jpg');

  phone.failures['view.capture'] = new Error('no memory');
  await tap('分享名片到微信', 1050);
  expect(toasts().at(-1)).toBe('卡片生成失败，请重试');

  delete phone.failures['view.capture'];
  await tap('分享名片到微信', 500);
  await after(100, () => show(li));
  await after(1000);
  expect(onCard).toHaveBeenCalledTimes(1);
});

test('a card that was chosen before slow storage answers stays', async () => {
  const getItem = jest
    .spyOn(AsyncStorage, 'getItem')
    .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 3000, '0')));
  await open('android', { onCard: jest.fn() });
  await tap('简版简历');
  await after(4000);
  screen.getByText('扫一扫');
  getItem.mockRestore();
});

test('a card without the shop waits for the photos that bear no mark of it', async () => {
  const onCard = jest.fn();
  await open('android', { onCard });
  await after(0, () => show(undefined));
  let answer = () => {};
  backend.answers['/b/aunt/queryAuntDetail'] = () =>
    new Promise((resolve) => {
      answer = () => resolve({ photoVideo: { photos: ['c.jpg'] } });
    });
  await after(50, () => show(wang));
  await tap('展示门店信息');
  await tap('分享名片到微信', 2000);
  expect(onCard).not.toHaveBeenCalled();
  await after(500, answer);
  await after(500);
  expect(onCard).toHaveBeenCalledTimes(1);
});

test('a snapshot has an address of its own, and the caller can share by itself', async () => {
  const onShare = jest.fn();
  await open('android', { snapshotId: 'N5', showCard: false, showCircle: false, onShare });
  expect(screen.queryByText(/点击预览|名片|朋友圈/)).toBeNull();
  await tap('微信');
  expect(onShare).toHaveBeenCalledWith(
    'WEIXIN',
    address('snapshotId=N5&companyId=C1&source=app&shareUid=E1&showShopInfo=true'),
    '[王桂兰]月嫂|育儿嫂',
    expect.any(String),
    shareText,
  );
  screen.getByText('取消');
});

test.each([
  ['that cannot be asked', () => (backend.state = 'error'), '系统繁忙，请稍后再试'],
  [
    'that is not found',
    () => (backend.answers['/b/shop/queryById'] = () => null),
    '门店信息加载失败，请稍后重试',
  ],
])('a shop %s leaves the names empty, and what is tapped waits for it', async (_, fail, words) => {
  await open('android');
  await after(50, () => show(undefined));
  screen.unmount();
  fail();
  render(<Owner />);
  await after(50);
  expect(toasts().at(-1)).toBe(words);
  await tap('微信');
  expect(phone.callsOf('extra.share')).toEqual([]);
  expect(screen.queryByText('王桂兰')).toBeNull();
  screen.getByText('文三路店');

  backend.state = 'ok';
  backend.answers['/b/shop/queryById'] = () => ({ auntShareResumeName: 1 });
  await tap('朋友圈');
  expect(lastCopy()).toMatch(/^姓名：王桂兰/);
  await after(1000);
  expect(phone.callsOf('extra.share')).toHaveLength(1);
});
