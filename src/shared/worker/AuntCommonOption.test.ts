import { withoutEnvelope } from '../../../simulator/backend/handlers';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { loadAuntCommonOption, optionTexts } from './AuntCommonOption';
import { AuntOptionData } from '../../workers/AuntOptionData';

test('only a valid set is kept, and then asked for no more', async () => {
  const backend = startPhone('android');
  backend.state = 'empty';
  await expect(loadAuntCommonOption()).rejects.toThrow('获取筛选数据失败');
  expect(phone.session.size).toBe(0);
  backend.state = 'ok';
  const set = await loadAuntCommonOption();
  expect(set).toMatchObject({ constellation: expect.any(Array) });
  expect(phone.session.get('AuntCommonOption')).toEqual(set);

  const asked = backend.requests.length;
  expect(await loadAuntCommonOption()).toEqual(set);
  expect(backend.requests).toHaveLength(asked);
});

test('a list that comes as null is missing', async () => {
  startPhone('android').answers['/core/auntcommonoption/getCommonOption'] = withoutEnvelope(() => ({
    constellation: ['白羊座'],
    languageList: null,
  }));
  expect(await loadAuntCommonOption()).toEqual({ constellation: ['白羊座'] });
});

test('rows and bare texts give the same texts; the tables keep their sizes', () => {
  expect(optionTexts(['A型', { text: 'B型', value: 1 }])).toEqual(['A型', 'B型']);
  const { nationList, provinceList, auntCertTextList, workingLifeDataList } = AuntOptionData;
  expect(new Set(nationList).size).toBe(56);
  expect(provinceList).toHaveLength(31);
  expect(auntCertTextList).toHaveLength(20);
  expect(workingLifeDataList[40]).toEqual({ value: 40, text: '40年' });
  expect(AuntOptionData.jobStatusList[5]).toEqual({ value: '5', text: '转行' });
});
