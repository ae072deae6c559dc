import Clipboard from '@react-native-clipboard/clipboard';
import { fireEvent, screen } from '@testing-library/react-native';
import { after, tap, tapQuickly, toasts, type } from '../../../../simulator/phone/openScreen';
import { phone } from '../../../../simulator/phone/phone';
import { openStep } from './openStep';
import { PersonalDataStep } from './PersonalDataStep';

const options = {
  languageList: [
    { text: '普通话', value: '0' },
    { text: '英语', value: '1' },
  ],
  evalList: ['好沟通', '脾气好'],
};

test('the introduction is pasted and put together from phrases, up to 1000 characters', async () => {
  const aunt = await openStep(PersonalDataStep, { description: { description: 'xyz' } }, options);
  const text = () => aunt().description?.description;
  // The second is what an Android phone gives for a copied picture.
  for (const nothing of [' ', 'null']) {
    Clipboard.setString(nothing);
    await tap('粘贴', 0);
    expect(text()).toBe('xyz');
  }
  Clipboard.setString('abc');
  await tap('粘贴', 0);
  expect(text()).toBe('xyzabc');
  expect(await Clipboard.getString()).toBe('');
  expect(toasts()).toEqual(['粘贴板无内容', '粘贴板无内容', '粘贴板已清空']);

  phone.answers['extra.showChoosePicker'] = {
    value: [
      { text: '好沟通', value: 0 },
      { text: '脾气好', value: 1 },
    ],
  };
  await tap('快速输入');
  expect(text()).toBe('xyzabc,好沟通,脾气好');
  Clipboard.setString('字'.repeat(1200));
  await tap('粘贴', 0);
  expect(text()).toHaveLength(1000);
  expect(toasts().at(-1)).toBe('最多1000个字');
  expect(await Clipboard.getString()).toHaveLength(1200);

  phone.os = 'ios';
  Clipboard.setString('');
  await tap('粘贴', 0);
  expect(toasts().at(-1)).toBe('没有可粘贴的内容，或未允许粘贴');
});

test('what is only not there yet is not called missing', async () => {
  await openStep(PersonalDataStep, {});
  await tap('语言');
  expect(toasts()).toEqual(['选项还没有加载好，请稍后再试']);
});

test.each([
  ['', '文三路 1 号'],
  ['数字街区', '数字街区文三路 1 号'],
  // A spot that was tapped.
  ['文三路 1 号', '文三路 1 号'],
])('a place on the map named "%s" takes over the whole address', async (title, whole) => {
  const address = { province: '江苏省', address: '旧址', houseNumber: '3 幢' };
  const aunt = await openStep(PersonalDataStep, { address });
  phone.answers['map.view'] = {
    province: '浙江省',
    city: '杭州市',
    district: '西湖区',
    address: '文三路 1 号',
    longitude: '120.1',
    latitude: '30.2',
    title,
  };
  await tap('现在住址');
  expect(aunt().address).toEqual({
    province: '浙江省',
    city: '杭州市',
    district: '西湖区',
    address: whole,
    location: [120.1, 30.2],
  });
});

test.each([
  ['文三路 1 号 3 幢 101 室', [120.1, 30.2]],
  ['文一西路 200 号 3 幢', undefined],
])('the typed address "%s" takes the former door with it', async (typed, location) => {
  const address = { address: '文三路 1 号东门', houseNumber: '2 幢 202 室' };
  const aunt = await openStep(PersonalDataStep, {
    address: { ...address, location: [120.1, 30.2] },
  });
  await type('请输入详细地址', '文');
  await type('请输入详细地址', typed);
  expect(aunt().address).toEqual({ address: typed, houseNumber: '', location });
});

test('a wheel stands on what is held, also when that is no longer offered', async () => {
  const detail = { religion: '道教' };
  const aunt = await openStep(PersonalDataStep, { detail }, {}, { os: 'ios' });
  await tap('道教');
  await tap(/^确[定认]$/);
  expect(aunt().detail).toEqual(detail);
});

test('languages are replaced, but not out of an empty sheet', async () => {
  const aunt = await openStep(PersonalDataStep, { skills: { language: ['英语'] } }, options);
  phone.answers['extra.showChoosePicker'] = { value: [{ text: '普通话', value: '0' }] };
  await tap('英语');
  expect(phone.callsOf('extra.showChoosePicker')).toMatchObject([
    [{ config: { value: [{ text: '英语' }], selectLimitSize: 100, lineShowNum: 4 } }],
  ]);
  expect(aunt().skills?.language).toEqual(['普通话']);

  const former = await openStep(PersonalDataStep, { skills: { language: ['满语'] } }, options);
  phone.answers['extra.showChoosePicker'] = { value: [{ text: '满语' }, { text: '普通话' }] };
  await tap('满语');
  expect(phone.callsOf('extra.showChoosePicker').at(-1)).toMatchObject([
    { config: { value: [{ text: '满语' }], dataSource: [{ text: '满语' }, {}, {}] } },
  ]);
  expect(former().skills?.language).toEqual(['满语', '普通话']);

  const other = await openStep(PersonalDataStep, { skills: { language: ['英语'] } });
  phone.answers['extra.showChoosePicker'] = { value: [] };
  await tap('英语');
  expect(other().skills?.language).toEqual(['英语']);
});

test('family members are checked, added, changed and deleted', async () => {
  const aunt = await openStep(PersonalDataStep, {});
  const write = (label: string, text: string) =>
    after(0, () => fireEvent.changeText(screen.getByLabelText(label), text));
  await tap('添加家庭成员');
  await tap('保存', 0);
  await after(0, () => fireEvent.press(screen.getByText('配偶')));
  await tap('保存', 0);
  await write('姓名', '李建国');
  await write('年龄', '3.5');
  await tap('保存', 0);
  expect(toasts()).toEqual(['请选择亲属关系', '请输入姓名', '年龄格式错误']);
  await write('年龄', '');
  await tapQuickly('保存', '保存');
  const member = { relation: '配偶', name: '李建国', phone: '', age: '', company: '', job: '' };
  expect(aunt().familyMemberList).toEqual([member]);

  await tap('李建国 | 配偶');
  await write('年龄', '52');
  await write('职务', '司机');
  await tap('保存');
  await tap('李建国 | 配偶 | 52岁 | 司机');
  await tap('删除');
  expect(aunt().familyMemberList).toEqual([]);
});
