import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { View } from 'react-native';
import MapView from 'react-native-maps';
import type { Backend } from '../../../simulator/backend/server';
import { hostTells } from '../../../simulator/phone/hostTells';
import {
  after,
  openScreen,
  shown,
  tap,
  tapQuickly,
  toasts,
  turnApp,
  type,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import * as hostViews from '../../services/nativeAPI/hostView';
import {
  AddressMapChooser,
  type AddressMapChooserHandle,
} from '../../published/form/AddressMapChooser';
import { NativeMapView } from './NativeMapView';
import type { MapAddress } from './places';

beforeEach(() => jest.restoreAllMocks());

const isShown = (text: string) => screen.queryAllByText(text).length > 0;
const onMap = (event: 'press' | 'userLocationChange', longitude: number, latitude: number) => {
  const nativeEvent = { coordinate: { longitude, latitude } };
  return after(500, () => fireEvent(screen.UNSAFE_getByType(MapView), event, { nativeEvent }));
};
const askedAround = (backend: Backend) =>
  backend.requestsTo('/v3/place/around').map(({ query }) => query);

describe('CitySelect', () => {
  test('finds a city by its initials, hands it back once and closes', async () => {
    const onCitySelect = jest.fn();
    await openScreen('CitySelect', { onCitySelect });
    expect(isShown('北京市')).toBe(true);
    await type('搜索', 'hz');
    expect(isShown('北京市')).toBe(false);
    await type('搜索', 'HZ');
    expect(isShown('杭州市')).toBe(false);
    await type('搜索', 'hz');
    await tapQuickly('杭州市', '杭州市');
    expect(onCitySelect.mock.calls).toEqual([['杭州市']]);
    expect(shown().name).toBe('EmptyPageHint');
  });

  test('a failed load can be tried again', async () => {
    const backend = await openScreen('CitySelect', {}, { state: 'error' });
    backend.state = 'ok';
    await tap('刷新');
    expect(isShown('北京市')).toBe(true);
  });
});

describe('MapSelect', () => {
  test('starts at the first position of the phone, then searches by text and by city', async () => {
    const backend = await openScreen('MapSelect', {}, { os: 'ios' });
    await onMap('userLocationChange', 0, 0);
    await after(500);
    await onMap('userLocationChange', 121.48, 31.23);
    expect(askedAround(backend)).toEqual([
      expect.objectContaining({ location: '116.397,39.909', city: '北京市', offset: '25' }),
      expect.objectContaining({ location: '120.133106,30.279624', city: '杭州市' }),
    ]);

    await type('请输入关键词', '东站');
    await tap('搜索');
    expect(isShown('杭州东站')).toBe(true);
    expect(isShown('西湖文化广场')).toBe(false);

    await tap('杭州市');
    await type('搜索', 'cd');
    await tap('成都市');
    expect(isShown('成都人民广场')).toBe(true);

    await tap('成都火车站');
    expect(toasts()).toEqual(['没有传回调函数']);
    expect(shown().name).toBe('MapSelect');
  });

  test.each([
    ['an iPhone that finds none', 'ios', [], 1000],
    ['a phone that is silent', 'android', ['position'], 5000],
  ] as const)('without a position the capital is shown: %s', async (_, os, lack, wait) => {
    const backend = startPhone(os, { lack: [...lack] });
    phone.failures['geolocation.get'] = '无法定位';
    await openScreen('MapSelect', {}, { backend });
    await after(wait);
    expect(isShown('北京人民广场')).toBe(true);
    expect(screen.queryByLabelText('定位')).toBeNull();
  });

  test('a phone that is silent leaves what was searched before it counts as such', async () => {
    const backend = startPhone('android', { lack: ['position'] });
    await openScreen('MapSelect', {}, { backend });
    await type('请输入关键词', '火车站');
    await tap('搜索');
    await after(5000);
    expect([isShown('北京火车站'), isShown('北京人民广场')]).toEqual([true, false]);
  });

  test.each([
    ['leads there', () => {}, '杭州市'],
    [
      'leaves what was found meanwhile',
      async () => {
        await type('请输入关键词', '火车站');
        await tap('搜索');
      },
      '北京火车站',
    ],
  ])('a position that is allowed later %s', async (_, meanwhile, place) => {
    const backend = startPhone('android');
    phone.answers['location.access'] = 'denied';
    await openScreen('MapSelect', {}, { backend });
    await after(1000);
    expect(isShown('北京人民广场')).toBe(true);
    await meanwhile();
    delete phone.answers['location.access'];
    await turnApp('active');
    await after(1000);
    expect(screen.getByLabelText('定位')).toBeTruthy();
    expect(isShown(place)).toBe(true);
  });

  test('hands back the tapped place, with the province for a city under the state', async () => {
    const onAddressSelect = jest.fn();
    const center = { longitude: '121.4737', latitude: '31.2304' };
    await openScreen('MapSelect', { center, onAddressSelect }, { os: 'ios' });
    expect(isShown('上海市')).toBe(true);
    await onMap('press', 121.48, 31.23);
    await tap('确定');
    expect(onAddressSelect).toHaveBeenCalledWith(
      expect.objectContaining({ id: '0', location: '121.48,31.23', cityname: '上海市' }),
    );
    expect(shown().name).toBe('EmptyPageHint');
  });

  test('what did not come is asked again on a tap, or by a search without a text', async () => {
    const backend = await openScreen('MapSelect', {}, { os: 'ios', state: 'error' });
    await after(500);
    await tap('加载失败，点击重试');
    expect(isShown('加载失败，点击重试')).toBe(true);
    backend.state = 'ok';
    await tap('搜索');
    expect(askedAround(backend)).toHaveLength(1);
    expect(isShown('加载失败，点击重试')).toBe(false);

    backend.state = 'error';
    phone.calls = [];
    await tap('搜索');
    expect(toasts()).toEqual(['加载失败，请重试']);
  });

  test('an address that the provider does not know, or a refusal, changes nothing', async () => {
    const backend = await openScreen('MapSelect', { center: '火星上的一座小镇' }, { os: 'ios' });
    await onMap('userLocationChange', 120.15, 30.27);
    expect(askedAround(backend)).toEqual([]);
    backend.state = 'error';
    await onMap('press', 121.48, 31.23);
    expect(isShown('确定')).toBe(false);
    backend.state = 'ok';
    await onMap('press', 135, 25);
    expect(isShown('确定')).toBe(true);
  });
});

describe('MapViewPage', () => {
  test('closes, then tells the caller: alone, or with where to share', async () => {
    const onButtonClick = jest.fn(() => expect(shown().name).toBe('EmptyPageHint'));
    const params = { points: [], buttonText: '去这里', onButtonClick };
    await openScreen('MapViewPage', params, { os: 'ios' });
    await tap('去这里');
    await openScreen('MapViewPage', { ...params, needPageShareMode: true }, { os: 'ios' });
    await tap('去这里');
    await tap('取消');
    await tap('去这里');
    await tap('分享朋友圈');
    expect(onButtonClick.mock.calls).toEqual([[], ['WEIXIN_CIRCLE']]);
  });

  test('asks the host for the first point, or for the text as a city', async () => {
    jest.spyOn(hostViews, 'hostView').mockReturnValue(View as never);
    const tellView = jest.spyOn(hostViews, 'tellView').mockReturnValue(true);
    const point = { latitude: 30.2, longitude: 120.1, infoWindowTitle: '门店' };
    for (const points of [['杭州市文三路'], [point, point], []]) {
      await openScreen('MapViewPage', { points } as { points: string[] });
    }
    const asked = tellView.mock.calls.filter(([, command]) => command === 'show');
    expect(asked.map(([, , param]) => param)).toEqual([
      { zoom: 15, city: '杭州市文三路' },
      { zoom: 15, latitude: 30.2, longitude: 120.1, title: '门店', snippet: '' },
      { zoom: 15 },
    ]);
  });
});

describe('NativeMapView', () => {
  test('sends one command, passes the events on, and clears', () => {
    startPhone('android');
    jest.spyOn(hostViews, 'hostView').mockReturnValue(View as never);
    const tellView = jest.spyOn(hostViews, 'tellView').mockReturnValue(true);
    const [onLocation, geocoderLocatio, initError] = [jest.fn(), jest.fn(), jest.fn()];
    const owner = { onLocation, geocoderLocatio, initError };
    const map = render(<NativeMapView location mapParam={{ zoom: 16 }} {...owner} />);
    hostTells('location', { latitude: 1, longitude: 2 });
    map.rerender(<NativeMapView mapParam={{ needGeocoderLocation: true }} {...owner} />);
    hostTells('location', { latitude: 3, longitude: 4 });
    hostTells('initError');
    // A host that finds no position.
    hostTells('location', { latitude: 0, longitude: 0 });
    map.unmount();
    hostTells('location', { latitude: 5, longitude: 6 });
    expect(tellView.mock.calls.map(([, ...command]) => command)).toEqual([
      ['location', { zoom: 16 }],
      ['clear'],
    ]);
    expect(onLocation.mock.calls).toEqual([[{ latitude: 1, longitude: 2 }]]);
    expect(geocoderLocatio.mock.calls).toEqual([[{ latitude: 3, longitude: 4 }]]);
    expect(initError).toHaveBeenCalledTimes(1);
  });

  test('asks for a newer app where the host has no map', () => {
    startPhone('android', { lack: ['CustomMapView'] });
    render(<NativeMapView />);
    expect(isShown('当前版本不支持显示地图，请升级到最新版本APP')).toBe(true);
  });
});

describe('AddressMapChooser', () => {
  const home: MapAddress = {
    province: '浙江省',
    city: '杭州市',
    district: '西湖区',
    address: '文三路 478 号',
    longitude: '120.1',
    latitude: '30.2',
    title: '数字生活街区',
  };
  const onAddressChanged = jest.fn();
  const navigation = { navigate: jest.fn() };
  const row = { navigation, onAddressChanged };

  test('Android: the host chooses, starting at the address or at the phone', async () => {
    startPhone('android');
    phone.delay = 5;
    phone.answers['map.view'] = home;
    const ref = createRef<AddressMapChooserHandle>();
    const { rerender } = render(<AddressMapChooser ref={ref} {...row} />);
    expect(ref.current!.getValue()).toBe('');
    await tap('请选择');
    expect(phone.callsOf('map.view')).toEqual([
      [{ latitude: 0, longitude: 0, city: '', address: '' }],
    ]);
    expect(onAddressChanged).toHaveBeenCalledWith(home);
    expect(ref.current!.getValue()).toEqual(home);

    phone.failures['map.view'] = '用户取消';
    await tap('浙江省 杭州市 西湖区');
    expect(phone.callsOf('map.view').at(-1)).toEqual([
      { latitude: 30.2, longitude: 120.1, city: '杭州市', address: '文三路 478 号' },
    ]);
    expect(onAddressChanged).toHaveBeenCalledTimes(1);

    rerender(<AddressMapChooser {...row} needAddress value={home} />);
    expect(isShown('浙江省 杭州市 西湖区 文三路 478 号')).toBe(true);
    phone.lack = ['map'];
    await tap('小区/大厦/街道');
    expect(phone.callsOf('geolocation.get')).toEqual([
      [{ targetAccuracy: 100, withReGeocode: false }],
    ]);
  });

  test('iOS: the map screen chooses, and the owner shows the answer', async () => {
    startPhone('ios');
    const blank = { ...home, province: ' ', city: '', district: '' };
    const { rerender } = render(<AddressMapChooser {...row} value={blank} />);
    expect(isShown('请选择')).toBe(true);
    rerender(<AddressMapChooser {...row} value={home} />);
    await tap('浙江省 杭州市 西湖区');
    const [route, params] = navigation.navigate.mock.lastCall!;
    expect([route, params.center]).toEqual(['MapSelect', '浙江省杭州市西湖区']);
    act(() =>
      params.onAddressSelect({
        id: '1',
        name: '人民广场',
        location: '121.47,31.23',
        pname: '上海市',
        cityname: '上海市',
        adname: '黄浦区',
        address: [],
      }),
    );
    expect(onAddressChanged).toHaveBeenCalledWith({
      province: '上海市',
      city: '上海市',
      district: '黄浦区',
      address: '',
      longitude: '121.47',
      latitude: '31.23',
      title: '人民广场',
    });
    expect(isShown('浙江省 杭州市 西湖区')).toBe(true);
    // A spot without a name of its own.
    const street = '文一路 190 号';
    const spot = { name: `浙江省杭州市西湖区${street}`, address: `浙江省杭州市西湖区${street}` };
    const region = { pname: '浙江省', cityname: '杭州市', adname: '西湖区' };
    act(() => params.onAddressSelect({ id: '0', location: '120.1,30.2', ...region, ...spot }));
    expect(onAddressChanged).toHaveBeenLastCalledWith({ ...home, address: street, title: street });
  });
});
