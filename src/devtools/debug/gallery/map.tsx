/*
 * Lists samples for an address chooser, two map views and three pages reached by navigation, as
 * entries whose render functions build elements only when called. Small wrapper components hold
 * what a sample needs between renders: Chooser keeps the picked address, Located keeps the last
 * reported position, and Open turns a press into a navigation call. The samples share one address
 * and one place, and results coming back from the opened pages go through tell, which shows them
 * as a tip.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  AddressMapChooser,
  type AddressMapChooserProps,
} from '../../../published/form/AddressMapChooser';
import { NativeMapView } from '../../../kit/map/NativeMapView';
import type { MapAddress, MapPosition } from '../../../kit/map/places';
import { PlatformMap } from '../../../kit/map/PlatformMap';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { navigationRef } from '../../../services/navigation/navigationRef';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { ParamsOf } from '../../../services/navigation/routeGroup';
import type { Sample } from './sample';

const address: MapAddress = {
  province: '浙江省',
  city: '杭州市',
  district: '西湖区',
  address: '文三路 478 号',
  longitude: '120.1273',
  latitude: '30.2779',
  title: '文三路数字生活街区',
};
/**
 * The same spot as in address, but as numbers: address carries "120.1273" as text, while the maps
 * and points below are given 120.1273.
 */
const place = { longitude: 120.1273, latitude: 30.2779 };

/**
 * The spread comes first, so the navigation, value and onAddressChanged set after it win over the
 * same names in props.
 */
function Chooser(props: Partial<AddressMapChooserProps>) {
  // Props seed the state on the first render only; from then on the picked address lives here, and
  // a later change of props.value has no effect.
  const [value, setValue] = useState(props.value);
  return (
    <AddressMapChooser
      {...props}
      navigation={navigationRef}
      value={value}
      onAddressChanged={setValue}
    />
  );
}

function Located() {
  // Stays undefined until onLocation first fires, which is when the waiting text gives way to the
  // coordinates. The test is on the object, so a coordinate of 0 still shows.
  const [own, setOwn] = useState<MapPosition>();
  return (
    <>
      <NativeMapView height={160} location onLocation={setOwn} />
      <Text style={styles.note}>{own ? `${own.longitude}, ${own.latitude}` : '定位中'}</Text>
    </>
  );
}

/**
 * N is inferred from route and types params through ParamsOf, so parameters that do not fit the
 * named page are rejected at compile time.
 */
function Open<N extends 'CitySelect' | 'MapSelect' | 'MapViewPage'>(props: {
  route: N;
  params: ParamsOf<N>;
}) {
  return (
    <TouchableOpacity
      style={styles.open}
      onPress={() => pageTool.navigateByName(navigationRef, props.route, props.params)}
    >
      <Text style={styles.openText}>打开</Text>
    </TouchableOpacity>
  );
}

const points = [
  {
    ...place,
    title: '文三路店',
    infoWindowTitle: '文三路店',
    infoWindowSnippet: '西湖区文三路 478 号',
  },
];
/**
 * String accepts whatever a page hands back, but a plain object would read "[object Object]",
 * which is why the MapSelect sample picks out name first.
 */
const tell = (text: unknown) => MessageTips.showTips(String(text));

export const addressMapSamples: Sample[] = [
  {
    title: 'AddressMapChooser [地址地图选择器]',
    desc: '未选择',
    render: () => <Chooser required />,
  },
  {
    title: 'AddressMapChooser [地址地图选择器]',
    desc: '已选择，含街道',
    render: () => (
      <Chooser leftText="服务地址" value={address} needAddress rightNumberOfLines={2} />
    ),
  },
  {
    title: 'AddressMapChooser [地址地图选择器]',
    desc: '名称很长',
    // The three region names replace those copied from address; the street, title and coordinates
    // stay.
    render: () => (
      <Chooser
        leftText="客户所在的小区、大厦或街道"
        required
        value={{ ...address, province: '内蒙古自治区', city: '呼伦贝尔市', district: '海拉尔区' }}
      />
    ),
  },
];

export const mapSamples: Sample[] = [
  {
    title: 'NativeMapView 指定地点',
    render: () => (
      <NativeMapView
        height={160}
        mapParam={{ ...place, title: '文三路店', snippet: '西湖区文三路 478 号' }}
      />
    ),
  },
  { title: 'NativeMapView 定位', render: () => <Located /> },
  { title: 'PlatformMap', render: () => <PlatformMap style={styles.map} center={place} /> },
  {
    title: 'CitySelect',
    render: () => <Open route="CitySelect" params={{ onCitySelect: tell }} />,
  },
  {
    title: 'MapSelect',
    render: () => <Open route="MapSelect" params={{ onAddressSelect: ({ name }) => tell(name) }} />,
  },
  {
    title: 'MapViewPage 分享',
    render: () => (
      <Open
        route="MapViewPage"
        params={{
          title: '门店位置',
          points,
          buttonText: '分享位置',
          needPageShareMode: true,
          onButtonClick: tell,
        }}
      />
    ),
  },
  {
    title: 'MapViewPage 文字地址',
    // Here a point is plain text without coordinates, unlike the objects in points.
    render: () => <Open route="MapViewPage" params={{ points: ['杭州市西湖区文三路 478 号'] }} />,
  },
];

const styles = StyleSheet.create({
  map: { height: 200 },
  note: { padding: 12, fontSize: 12, color: viewStyle.font.color.c999 },
  open: { alignItems: 'center', padding: 12, backgroundColor: viewStyle.background.white },
  openText: { fontSize: viewStyle.font.size.size16, color: viewStyle.font.color.main },
});
