import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../../kit/primitives';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { addressSamples } from './address';
import { barsSamples } from './bars';
import { buttonsSamples } from './buttons';
import { conditionSamples } from './condition';
import { formSamples } from './form';
import { formItemsSamples } from './form-items';
import { iconsSamples } from './icons';
import { listSamples } from './list';
import { lookSamples } from './look';
import { mapSamples } from './map';
import { movingSamples } from './moving';
import { pickersSamples } from './pickers';
import type { Sample } from './sample';
import { sheetsSamples } from './sheets';
import { viewersSamples } from './viewers';

interface Area {
  title: string;
  readonly samples: Sample[];
}

const areas: Record<string, Area> = {
  look: { title: '基础', samples: lookSamples },
  icons: { title: '图标', samples: iconsSamples },
  buttons: { title: '按钮', samples: buttonsSamples },
  form: { title: '表单', samples: formSamples },
  'form-items': { title: '表单项', samples: formItemsSamples },
  pickers: { title: '选择器', samples: pickersSamples },
  address: { title: '地址', samples: addressSamples },
  bars: { title: '页签', samples: barsSamples },
  condition: { title: '筛选', samples: conditionSamples },
  list: { title: '列表', samples: listSamples },
  viewers: { title: '图片视频', samples: viewersSamples },
  moving: { title: '滑动', samples: movingSamples },
  sheets: { title: '弹层', samples: sheetsSamples },
  map: { title: '地图', samples: mapSamples },
};

/** Every component of the kit with its usual states, to look at and to try. */
export function ComponentGallery({ route }: { route: { params?: { area?: string } } }) {
  const [shown, setShown] = useState(() =>
    route.params?.area && route.params.area in areas ? route.params.area : 'look',
  );
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.areas}>
        {Object.entries(areas).map(([name, { title }]) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="tab"
            style={[styles.area, name === shown && viewStyle.style.selectState]}
            onPress={() => setShown(name)}
          >
            <Text style={name === shown ? styles.active : text.note}>{title}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <ScrollView
        key={shown}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.end}
      >
        {areas[shown]!.samples.map(({ title, render: Draw }) => (
          <View key={title} style={styles.sample}>
            <Text style={styles.caption}>{title}</Text>
            <Draw />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const { text, space, height, grey } = viewStyle;

const styles = StyleSheet.create({
  areas: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.gap,
    padding: space.edge,
    backgroundColor: viewStyle.background.white,
  },
  area: {
    justifyContent: 'center',
    height: height.rowButton,
    paddingHorizontal: space.edge,
    borderWidth: 1,
    borderRadius: height.rowButton / 2,
    borderColor: grey.page,
    backgroundColor: grey.page,
  },
  active: { ...text.note, color: viewStyle.font.color.main },
  end: { paddingBottom: space.wide },
  sample: { marginTop: space.wide },
  caption: { ...text.note, marginBottom: space.gap, marginHorizontal: space.edge },
});
