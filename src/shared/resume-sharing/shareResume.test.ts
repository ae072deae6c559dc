/*
 * Checks the résumé page's address, what sharing it hands to the simulated phone, and how pictures
 * are resized.
 */
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { resized } from '../../look/pictures';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { resumeAddress } from './resumeAddress';
import { shareResumePage } from './shareResume';

// These ids reappear in the expected addresses: C1 as company, E1 as sharer, S1 as shop.
beforeEach(() => {
  startPhone('android');
  appConfig.companyId = 'C1';
  globalValueConfig.userInfo = { id: 'E1', auntCallName: '阿姨' };
  globalValueConfig.shopCode = 'S1';
});

test('the page names the worker or the snapshot first', () => {
  const rest = 'companyId=C1&source=app&shareUid=E1';
  const page = '/index.html#/pages/aunt/auntDetail/auntDetail?';
  // Parameters are compared as one string, so their order counts too.
  expect(resumeAddress({ auntId: 7 })).toContain(
    `${page}auntId=7&${rest}&showShopInfo=true&shopCode=S1`,
  );
  // With both ids given, the snapshot wins and auntId is left out.
  expect(resumeAddress({ auntId: 7, snapshotId: 's9', showShopInfo: false })).toContain(
    `${page}snapshotId=s9&${rest}&showShopInfo=false&shopCode=S1`,
  );
});

test('a link is copied behind its text; a page goes out with the worker’s picture', () => {
  const aunt = { identity: { sex: 1 } };
  shareResumePage(aunt, 'LINK', 'https://a', '标题', '描述', '正文');
  expect(phone.callsOf('clipboard.set')[0]).toEqual(['正文https://a']);

  shareResumePage(aunt, 'WEIXIN_CIRCLE', 'https://a', '标题', '描述', '正文');
  // Without a head photo the picture falls back to the one for the sex. Nothing is awaited, so the
  // share must reach the phone synchronously.
  expect(phone.callsOf('extra.share')[0]![0]).toMatchObject({
    platform: 'WEIXIN_CIRCLE',
    image: expect.stringMatching(
      /gender_man\.png\?x-oss-process=image\/resize,m_lfit,h_200,w_200$/,
    ),
  });
});

test('a picture is resized once, and not where its address is signed', () => {
  // A changed query could invalidate the signature, so the address must come back untouched.
  expect(resized('https://p/a.jpg?Expires=1&Signature=abc')).toBe(
    'https://p/a.jpg?Expires=1&Signature=abc',
  );
  // The earlier resize is replaced, not followed by a second one.
  expect(resized('https://p/a.jpg?x-oss-process=image/resize,h_240')).toBe(
    'https://p/a.jpg?x-oss-process=image/resize,m_lfit,h_200,w_200',
  );
});
