import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { after, tap, tapQuickly, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { clearLoginInfo } from '../../services/login/loginStorage';
import { deviceStorage } from '../../services/login/deviceStorage';
import { OverlayHost } from '../../look/layer/overlay';
import { Form, type FormHandle } from './Form';
import { AddressChooser } from './AddressChooser';

const REGIONS = '/core/region/region.js';
const onSelect = jest.fn();
const type = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('请输入详细地址'), text);
const asked = () => phone.callsOf('extra.showChoosePicker').map(([request]) => request as any);

beforeEach(() => jest.clearAllMocks());

// The regions stay in memory for the life of the process, so the order counts here.
test('the regions are fetched again after a failure, and once for all choosers, of which one opens', async () => {
  const backend = startPhone('android');
  phone.answers['extra.showChoosePicker'] = { value: [] };
  await deviceStorage.set('AddressChooser', '[{"name":"浙江省","children":[{"name":"杭州市"}]}]');
  backend.state = 'error';
  const chooser = <AddressChooser type="area" areaValue={['浙江省']} onSelect={onSelect} />;
  render(chooser);
  fireEvent.press(screen.getByText('浙江省'));
  screen.unmount();
  await after(500);
  expect(toasts()).toEqual([]);

  // A stored country with a gap is none either.
  const known = { name: '浙江省', children: [{ name: '杭州市', children: [{ name: '西湖区' }] }] };
  await deviceStorage.set('AddressChooser', JSON.stringify([known, null]));
  render(chooser);
  await tap('浙江省');
  expect(toasts().at(-1)).toBe('解析地址数据失败');

  const { fetch } = globalThis;
  globalThis.fetch = (_, options) =>
    new Promise((_resolve, reject) => options!.signal!.addEventListener('abort', reject));
  await tap('浙江省', 61_000);
  expect(toasts().at(-1)).toBe('读取地址数据失败');
  globalThis.fetch = fetch;
  // The next try has begun with the failure.
  await after(61_000);

  backend.state = 'ok';
  backend.requests.length = 0;
  render(
    <>
      {chooser}
      <AddressChooser labelText="现居住地" />
    </>,
  );
  await tapQuickly('浙江省', '请选择省市区');
  expect(asked().map(({ config }) => config.title)).toEqual(['现居住地选择']);
  expect(backend.requestsTo(REGIONS)).toHaveLength(1);
  expect(backend.requestsTo(REGIONS)[0]!.headers.authorization).toBeUndefined();
  expect(await deviceStorage.get('AddressChooser')).toContain('西湖区');

  await clearLoginInfo();
  render(chooser);
  expect(backend.requestsTo(REGIONS)).toHaveLength(1);
});

test('Android: the host chooses, and the street is told with the region', async () => {
  startPhone('android');
  phone.answers['extra.showChoosePicker'] = { value: ['浙江省', '杭州市', '西湖区'] };
  render(<AddressChooser labelText="现居住地" onSelect={onSelect} />);
  await tap('请选择省市区');
  const { type: kind, config, data } = asked()[0];
  expect([kind, config.title, config.selectedValue, data]).toEqual([2, '现居住地选择', [], []]);
  expect(config.pickerData[0]['北京市'][0]['北京市'][0]).toBe('东城区');
  type('文三路');
  const ids = onSelect.mock.lastCall![0].selectDataSource.map(({ id }: { id: string }) => id);
  expect(ids).toEqual(['33', '3301', '330106']);
  expect(onSelect.mock.calls.map(([{ area, street }]) => [...area, street])).toEqual([
    ['浙江省', '杭州市', '西湖区', ''],
    ['浙江省', '杭州市', '西湖区', '文三路'],
  ]);
});

test('iOS: wheels choose from what the owner gives, and a name without a match is left out', async () => {
  startPhone('ios');
  const datasource = [{ 城西: [{ 文三路店: ['一楼', '二楼'] }] }];
  render(
    <>
      <AddressChooser type="area" datasource={datasource} onSelect={onSelect} />
      <OverlayHost />
    </>,
  );
  await tap('请选择省市区');
  await tap('确认');
  expect(onSelect).toHaveBeenLastCalledWith({
    area: ['城西', '文三路店', '一楼'],
    street: '',
    selectDataSource: [],
  });

  render(<AddressChooser type="street" areaValue={['浙江省', '上海市']} onSelect={onSelect} />);
  type('a');
  const [{ area, selectDataSource }] = onSelect.mock.lastCall!;
  expect(area).toEqual(['浙江省', '上海市']);
  expect(selectDataSource.map(({ name }: { name: string }) => name)).toEqual(['浙江省']);
});

test('a form hears the address, and an empty required one turns red until it is typed', () => {
  startPhone('ios');
  const form = createRef<FormHandle>();
  const draw = (areaValue?: string[]) => (
    <Form ref={form}>
      <AddressChooser property="home" require areaValue={areaValue} />
    </Form>
  );
  const { rerender } = render(draw());
  const color = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;
  act(() => expect(form.current!.getFormData()).toEqual({}));
  expect(color('请选择省市区')).toBe('#D5544F');
  type('文三路');
  expect(color('请选择省市区')).toBe('#CCCCCC');

  rerender(draw(['浙江省']));
  rerender(draw(['浙江省']));
  expect(form.current!.getFormData()).toEqual({ home: { area: ['浙江省'], street: '文三路' } });
});
