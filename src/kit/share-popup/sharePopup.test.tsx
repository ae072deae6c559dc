import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { after, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { AppletH5TypeEnum, SharePlatform, ShareType } from '../../services/enums';
import { OverlayHost } from '../../look/layer/overlay';
import type { ShareContentData } from '../../services/sharing/ShareItem';
import { hideHUDAlertTips } from './SharePopupSheet';
import { ComponentTool, type ShareItem } from './ComponentTool';

const { WEIXIN, WEIXIN_CIRCLE, MSM, HTML, SAVE } = SharePlatform;

/** Two hosts on which the module draws the sheet, and one that draws its own. */
const OLD_HOST = { version: '4.0.8' };
const HOST_WITH_SHEET = { version: '4.0.9' };

const target = (name: string, shareContentData: ShareContentData): ShareItem => ({
  icon: 'icon.png',
  name,
  shareContentData,
});

const card = (): ShareItem =>
  target('小程序', {
    platform: WEIXIN,
    shareType: ShareType.SP,
    title: '安心到家',
    userName: 'gh_1',
    path: 'pages/index',
    spSkipParam: {
      type: AppletH5TypeEnum.MICROSITE,
      param: 'id=1&from=app',
      pageUrl: 'pages/index/index',
      shareParam: { platform: WEIXIN, title: '安心到家', content: '微网站', image: 'a.png' },
    },
  });

const BRIDGE =
  'https://static.example.com/static/pel/torvin.html?type=5&param=id%3D1%26from%3Dapp&pageUrl=pages/index/index';

async function share(item: ShareItem) {
  render(<OverlayHost />);
  act(() => ComponentTool.showSharePopup([item]));
  await tap(screen.getByRole('button', { name: item.name }));
}

afterEach(() => act(hideHUDAlertTips));

describe('the sheet that the module draws', () => {
  test('one is open at a time, and it closes without sharing', () => {
    startPhone('ios');
    render(<OverlayHost />);
    act(() => ComponentTool.showSharePopup([target('微信', { platform: WEIXIN })]));
    act(() => ComponentTool.showSharePopup([target('短信', { platform: MSM })], '不分享了'));
    expect(screen.queryByText('微信')).toBeNull();
    fireEvent.press(screen.getByText('不分享了'));
    expect(screen.queryByText('短信')).toBeNull();
    expect(phone.calls).toEqual([]);
  });

  test.each<[string, ShareContentData, string, unknown]>([
    [
      'a page',
      { platform: WEIXIN_CIRCLE, shareType: ShareType.WEB, url: 'https://a.example.com' },
      'extra.share',
      { platform: 'WEIXIN_CIRCLE', image: expect.stringMatching(/default_app_logo.png$/) },
    ],
    [
      'a text, always into a chat',
      { platform: WEIXIN_CIRCLE, shareType: ShareType.TEXT, content: '你好' },
      'extra.shareText',
      { platform: 'WEIXIN', text: '你好' },
    ],
    [
      'a picture for the album',
      { platform: SAVE, image: 'https://a.example.com/1' },
      'util.saveImageToAlbum',
      { image: 'https://a.example.com/1', fileType: 'jpg' },
    ],
  ])('shares %s', async (_, data, operation, argument) => {
    startPhone('android', OLD_HOST);
    await share(target('分享', data));
    expect(phone.callsOf(operation)).toEqual([[expect.objectContaining(argument as object)]]);
  });

  test.each([
    ['user cancelled', []],
    ['sendReq failed', ['分享失败']],
  ])('a page that was not shared, "%s", is told once or not at all', async (why, told) => {
    startPhone('ios');
    phone.failures['extra.share'] = why;
    await share(
      target('微信', { platform: WEIXIN, shareType: ShareType.WEB, url: 'https://a.example.com' }),
    );
    expect(toasts()).toEqual(told);
  });

  test('stands in for one that a new host lacks', async () => {
    startPhone('android', { ...HOST_WITH_SHEET, lack: ['extra.showSharePopup'] });
    await share(target('分享', { platform: SAVE, image: 'https://a.example.com/1' }));
    expect(phone.callsOf('util.saveImageToAlbum')).toHaveLength(1);
  });

  test.each([
    ['android', 'smsto:'],
    ['ios', 'sms:'],
  ] as const)('%s: copies the text for an SMS, then opens the composer', async (os, composer) => {
    startPhone(os, OLD_HOST);
    render(<OverlayHost />);
    act(() => ComponentTool.showSharePopup([target('短信', { platform: MSM, content: '你好' })]));
    await tap(screen.getByRole('button', { name: '短信' }), 999);
    expect(phone.callsOf('clipboard.set')).toEqual([['你好']]);
    expect(phone.callsOf('link.open')).toEqual([]);
    await after(1);
    expect(phone.callsOf('link.open')).toEqual([[composer]]);
  });

  test('an action of the caller’s own takes the place of the share', async () => {
    startPhone('android', OLD_HOST);
    const customClick = jest.fn();
    await share(target('链接', { platform: HTML, url: 'https://a.example.com', customClick }));
    expect(customClick).toHaveBeenCalledTimes(1);
    expect(phone.callsOf('clipboard.set')).toEqual([]);
  });

  test('sends a mini-program card from the product’s app, and the bridge page from a shop’s', async () => {
    startPhone('android', OLD_HOST);
    await share(card());
    expect(phone.callsOf('extra.shareSP')).toEqual([
      [expect.objectContaining({ spPath: 'pages/index', miniProgramType: 0 })],
    ]);

    const backend = startPhone('android', { version: '2.0.8', package: 'default' });
    backend.answers['/cor/crmpackinforel/query'] = () => ({ applicationId: 'com.shop.own' });
    await share(card());
    expect(phone.callsOf('extra.shareSP')).toEqual([]);
    expect(phone.callsOf('extra.share')).toEqual([[expect.objectContaining({ url: BRIDGE })]]);

    startPhone('android', OLD_HOST).state = 'error';
    await share(card());
    expect(toasts().at(-1)).toBe('查询店铺详情失败,请稍后重试');
  });
});

describe('the sheet that the host draws', () => {
  test('gets the bridge page in place of the caller’s parts, also when opened again', async () => {
    startPhone('android', HOST_WITH_SHEET);
    const items = [card()];
    ComponentTool.showSharePopup(items, '关闭', 4);
    ComponentTool.showSharePopup(items, '关闭', 4);
    await after(20);
    const bridge = {
      platform: 'WEIXIN',
      title: '安心到家',
      content: '微网站',
      image: 'a.png',
      url: BRIDGE,
    };
    const sent = [
      {
        type: 5,
        cancelBtnText: '关闭',
        lineLmitSize: 4,
        config: [
          expect.objectContaining({
            shareContentData: expect.objectContaining({
              needCustomClick: false,
              spSkipParam: bridge,
            }),
          }),
        ],
      },
    ];
    expect(phone.callsOf('extra.showSharePopup')).toEqual([sent, sent]);
  });

  test.each([
    [{ flag: 2 }, '第二个'],
    [{ flag: 9 }, '第一个'],
    [undefined, '第一个'],
  ])('hands the choice %j back to %s', async (shareBtnData, chosen) => {
    startPhone('android', HOST_WITH_SHEET);
    phone.answers['extra.showSharePopup'] = { customClick: true, platform: 'WEIXIN', shareBtnData };
    const ran: string[] = [];
    const own = (name: string, flag: number) =>
      target(name, { platform: WEIXIN, flag, customClick: () => ran.push(name) });
    ComponentTool.showSharePopup([
      target('短信', { platform: MSM }),
      own('第一个', 1),
      own('第二个', 2),
    ]);
    await after(20);
    expect(ran).toEqual([chosen]);
  });

  test('shows why it failed', async () => {
    startPhone('android', HOST_WITH_SHEET);
    phone.failures['extra.showSharePopup'] = { error: '未安装微信' };
    ComponentTool.showSharePopup([card()]);
    await after(20);
    expect(toasts().at(-1)).toBe('未安装微信');
  });
});
