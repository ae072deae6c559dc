import { withoutEnvelope } from '../../../simulator/backend/handlers';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { loadAuntCommonOption, optionTexts, textChoice } from './AuntCommonOption';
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

test('a list or row that comes as null is missing, and a stored set that is none is asked for anew', async () => {
  const set = { constellation: [null, '白羊座'], languageList: null };
  startPhone('android').answers['/core/auntcommonoption/getCommonOption'] = withoutEnvelope(
    () => set,
  );
  for (const stored of [{}, '旧版', set]) {
    phone.session.set('AuntCommonOption', stored);
    expect(await loadAuntCommonOption()).toEqual({ constellation: ['白羊座'] });
  }
});

test('rows and bare texts give the same texts; the tables keep their sizes', () => {
  expect(optionTexts(['A型', { text: 'B型', value: 1 }])).toEqual(['A型', 'B型']);
  const choice = (held: string) => textChoice([{ text: '待岗', value: 0 }, '休假'], held).value;
  expect(['0', '1', '休假', '其他'].map(choice)).toEqual(['待岗', '休假', '休假', '其他']);
  const { nationList, provinceList, auntCertTextList, workingLifeDataList } = AuntOptionData;
  expect(new Set(nationList).size).toBe(56);
  expect(provinceList).toHaveLength(31);
  expect(auntCertTextList).toHaveLength(20);
  expect(workingLifeDataList[40]).toEqual({ value: 40, text: '40年' });
  expect(AuntOptionData.jobStatusList[5]).toEqual({ value: '5', text: '转行' });
});
