import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePicture } from '../../kit/form/usePicture';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import { leaveWith, whenShown, type ScreenProps } from '../../services/navigation/navigation';
import { queryServiceIcons } from './api';

/** The colours of the icons: their codes, and the names of their pictures, with "ac-" before the chosen one. */
const colors = [
  [1, '7684FC'],
  [2, 'FF4FA2'],
  [3, 'FF5671'],
  [4, 'FFAF49'],
  [5, 'FF3A44'],
  [6, 'FF9114'],
  [7, '3271F6'],
  [8, '39A0FF'],
] as const;
const COLUMNS = 4;
const SWATCHES = `${settings.hosts.image}/queloresource/appimage/chooseimag`;

const Section = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.section}>
    <Text style={text.body}>{title}</Text>
    {children}
  </View>
);

/** Chooses the icon of a service: from the gallery of a colour, or a picture of one's own. */
export function ChooseIcon({ navigation, route }: ScreenProps<'ChooseIcon'>) {
  const { callback } = route.params;
  const { width } = useWindowDimensions();
  const cell = (width - 5) / COLUMNS;
  const icon = (width - 155) / COLUMNS;
  const [colorType, setColorType] = useState<number>(1);
  const pages = usePages({ colorType }, queryServiceIcons);
  const choose = (url: string) => leaveWith(navigation, () => callback?.(url));
  const takeOwn = usePicture((url) => whenShown(navigation, () => choose(url)), {
    shape: [300, 300],
  });

  return (
    <View style={viewStyle.style.page}>
      <Section title="颜色选择" />
      <View style={styles.colors}>
        {colors.map(([code, name]) => {
          const isChosen = colorType === code;
          return (
            <TouchableOpacity
              key={name}
              accessibilityRole="radio"
              accessibilityLabel={`颜色${code}`}
              accessibilityState={{ checked: isChosen }}
              hitSlop={{ top: 14, bottom: 14, left: 4, right: 4 }}
              onPress={() => setColorType(code)}
            >
              <Image
                source={{ uri: `${SWATCHES}/${isChosen ? 'ac-' : ''}${name}.png` }}
                style={styles.color}
              />
            </TouchableOpacity>
          );
        })}
      </View>
      <Section title="产品图标">
        <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={takeOwn}>
          <Text style={styles.own}>上传自定义图标</Text>
        </TouchableOpacity>
      </Section>
      <PagedRows
        pages={pages}
        numColumns={COLUMNS}
        columnWrapperStyle={styles.line}
        line
        renderItem={({ imageUrl }, index) =>
          !!imageUrl && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`图标${index + 1}`}
              style={[styles.cell, { width: cell, height: cell }]}
              onPress={() => choose(imageUrl)}
            >
              <Image
                source={{ uri: imageUrl }}
                resizeMode="contain"
                style={{ width: icon, height: icon, borderRadius: icon / 2 }}
              />
            </TouchableOpacity>
          )
        }
      />
    </View>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: space.edge,
  },
  colors: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 58,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  color: { width: 30, height: 30 },
  own: { ...text.body, color: font.color.main },
  line: { columnGap: 1, paddingHorizontal: 1 },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: background.white,
  },
});
