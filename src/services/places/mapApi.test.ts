import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { mapApi } from '../../published/componentKit';
import { initialConfig } from '../request/defaultConfig';
import { beginLogin } from '../login/session';

test('the provider gets its own key, no login, and only what the caller gave', async () => {
  startPhone('android');
  const sent: string[] = [];
  let answer: object = { status: '1', geocodes: ['g'], pois: ['p'] };
  globalThis.fetch = async (address, options) => {
    expect(options?.headers).not.toHaveProperty('Authorization');
    sent.push(String(address).replace(/^.*\/v3/, ''));
    return Response.json(answer);
  };
  for (const token of ['', 'sample']) {
    beginLogin({ token });
    initialConfig({ mapApiKey: 'k' });
    expect(await mapApi.geocoding('上海')).toEqual(['g']);
  }
  expect(await mapApi.keyPoi('a', false, '', '', true, '1', 25, 2, 'all')).toEqual(['p']);
  await mapApi.aroundPoi('121.5,31.2');
  expect(sent.map(decodeURIComponent)).toEqual([
    '/geocode/geo?key=k&address=上海',
    '/geocode/geo?key=k&address=上海',
    '/place/text?key=k&keywords=a&citylimit=true&children=1&offset=25&page=2&extensions=all',
    '/place/around?key=k&location=121.5,31.2&radius=50000&offset=20&page=1&sortrule=distance&extensions=base',
  ]);
  expect(phone.callsOf('base.getUserInfo')).toEqual([]);

  answer = { status: '0', info: 'INVALID_USER_KEY' };
  await expect(mapApi.inputTips('a')).rejects.toBe('INVALID_USER_KEY');
});
