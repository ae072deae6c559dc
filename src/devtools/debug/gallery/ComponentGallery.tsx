/*
 * Shows the kit's samples in tabs, each divided into areas that are chosen with a row of buttons.
 * The static table of tabs supplies everything: a route parameter may name an area, which decides
 * both the first tab and the area chosen within it. Samples are mounted as components and passed
 * with their titles to renderGroup. A tab without areas shows the links to whole example pages
 * instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldScroll } from '../../../kit/FieldScroll';
import { TabView } from '../../../kit/bars/TabView';
import { PublicChooseBtn } from '../../../kit/buttons/PublicChooseBtn';
import { KeyboardRoom } from '../../../kit/KeyboardRoom';
import { viewStyle } from '../../../look/viewStyle';
import { WhiteTabBar } from '../../../kit/bars/WhiteTabBar';
import { renderGroup } from '../renderGroup';
import { addressSamples } from './address';
import { barsSamples } from './bars';
import { buttonsSamples } from './buttons';
import { conditionSamples } from './condition';
import { fieldsSamples } from './fields';
import { formSamples } from './form';
import { formItemsSamples } from './form-items';
import { iconsSamples } from './icons';
import { listSamples } from './list';
import { lookSamples } from './look';
import { addressMapSamples, mapSamples } from './map';
import { menusSamples } from './menus';
import { movingSamples } from './moving';
import { openersSamples } from './openers';
import { pickersSamples } from './pickers';
import type { Sample } from './sample';
import { SamplePages } from './SamplePages';
import { rowsSamples } from './rows';
import { sheetsSamples } from './sheets';
import { viewersSamples } from './viewers';

interface Area {
  /**
   * Matched against the route parameter and used as a React key, so it should be unique over all
   * tabs: the search for the first tab stops at the first match.
   */
  name: string;
  title: string;
  samples: Sample[];
}

/**
 * The order here is the order of the tabs and of the buttons in them. An empty list of areas is
 * meaningful, as it selects SamplePages. These objects are created once, which lets Areas compare
 * them by identity.
 */
const tabs: { title: string; areas: Area[] }[] = [
  { title: '按钮', areas: [{ name: 'buttons', title: '按钮', samples: buttonsSamples }] },
  {
    title: '表单',
    areas: [
      { name: 'rows', title: '表单行', samples: rowsSamples },
      { name: 'form-items', title: '表单项', samples: formItemsSamples },
      { name: 'pickers', title: '选择器', samples: pickersSamples },
      { name: 'openers', title: '代码调用', samples: openersSamples },
      { name: 'address', title: '地址', samples: [...addressMapSamples, ...addressSamples] },
    ],
  },
  {
    title: '页面',
    areas: [
      { name: 'bars', title: '页签', samples: barsSamples },
      { name: 'menus', title: '菜单', samples: menusSamples },
      { name: 'condition', title: '筛选', samples: conditionSamples },
      { name: 'list', title: '列表', samples: listSamples },
      { name: 'sheets', title: '弹层', samples: sheetsSamples },
    ],
  },
  {
    title: '其他',
    areas: [
      { name: 'fields', title: '输入', samples: fieldsSamples },
      { name: 'look', title: '基础', samples: lookSamples },
      { name: 'icons', title: '图标', samples: iconsSamples },
    ],
  },
  { title: '页面demo', areas: [] },
  {
    title: '组件',
    areas: [
      { name: 'form', title: '文字', samples: formSamples },
      { name: 'viewers', title: '图片视频', samples: viewersSamples },
      { name: 'moving', title: '滑动', samples: movingSamples },
      { name: 'map', title: '地图', samples: mapSamples },
    ],
  },
];

/** Every component of the kit with its usual states, to look at and to try. */
export function ComponentGallery({ route }: { route: { params?: { area?: string } } }) {
  const named = route.params?.area;
  // For 'map' this is 5, the last tab; for 'list' it is 2. A missing or unknown name gives -1,
  // which Math.max turns into 0, the first tab.
  const first = tabs.findIndex(({ areas }) => areas.some(({ name }) => name === named));
  return (
    <View style={viewStyle.style.page}>
      <TabView
        initialPage={Math.max(first, 0)}
        pages={tabs.map(({ title, areas }) => ({
          title,
          lazy: true,
          view: areas.length ? <Areas areas={areas} named={named} /> : <SamplePages />,
        }))}
        renderTabBar={(bar) => <WhiteTabBar {...bar} />}
      />
    </View>
  );
}

/**
 * One area at a time, with the buttons left out when there is nothing to choose between. The
 * scroll view is keyed by the area's name, so a switch mounts a fresh one: it starts at the top
 * and the samples lose their state. Each sample's render function is used as a component type, so
 * it may hold hooks, but it must keep its identity between renders or its state would be reset.
 */
function Areas({ areas, named }: { areas: Area[]; named?: string }) {
  // The named area if this tab has it, otherwise the first, so tabs that were not asked for still
  // open normally. The assertion holds because the caller mounts this component only for a
  // non-empty list. The name is read at mount only; afterwards the buttons decide.
  const [shown, setShown] = useState(() => areas.find(({ name }) => name === named) ?? areas[0]!);
  return (
    <>
      {areas.length > 1 && (
        <View style={styles.areas}>
          {areas.map((area) => (
            <PublicChooseBtn
              key={area.name}
              title={area.title}
              fontSize={12}
              checked={area === shown}
              style={styles.area}
              click={() => setShown(area)}
            />
          ))}
        </View>
      )}
      <KeyboardRoom style={styles.room}>
        <FieldScroll key={shown.name} contentContainerStyle={styles.end}>
          {renderGroup(
            shown.title,
            shown.samples.map(({ title, desc, render: Draw }) => ({
              text: title,
              desc,
              view: <Draw />,
            })),
          )}
        </FieldScroll>
      </KeyboardRoom>
    </>
  );
}

const { space, height } = viewStyle;

const styles = StyleSheet.create({
  areas: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap, padding: space.edge },
  area: { height: height.rowButton, paddingHorizontal: space.edge },
  room: { flex: 1 },
  end: { paddingBottom: space.wide },
});
