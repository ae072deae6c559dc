import { encodeAddress, encodedQuery, pageAddress } from './pageAddress';

const shop = { shopName: '爱&家#1店', rate: '100%', shopId: 'S1', companyId: null };

test('no value ends another one', () => {
  expect(pageAddress('pages/join', shop)).toBe(
    'pages/join?shopName=爱%26家%231店&rate=100%&shopId=S1&companyId=',
  );
  expect(Object.fromEntries(new URLSearchParams(encodedQuery(shop)))).toEqual({
    ...shop,
    companyId: '',
  });
});

test('an address is escaped once', () =>
  expect(encodeAddress('https://a.cn/#/?name=爱%26家&rate=100%')).toBe(
    'https://a.cn/#/?name=%E7%88%B1%26%E5%AE%B6&rate=100%25',
  ));
