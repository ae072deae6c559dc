import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '../../kit/useLatest';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { palettes } from '../../look/colours';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';

export type ToolbarItem = 'fontSize' | 'fontColor' | 'addImage' | 'addVideo';

interface EditorToolbarProps {
  items: readonly ToolbarItem[];
  /** Pictures in place of the titles. */
  hasPictures?: boolean;
  /** Nothing happens while the text has no cursor. */
  editable?: boolean;
  onAddImage?: () => void;
  onAddVideo?: () => void;
  onColorChange?: (colour: string) => void;
  onSizeChange?: (size: number) => void;
}

const sizes = [
  { title: '大标题', size: 20 },
  { title: '小标题', size: 16 },
  { title: '正文', size: 14 },
  { title: '辅助信息', size: 12 },
];
/** What the editor's page calls those sizes. */
export const levelOfSize: Record<number, number> = { 20: 7, 16: 5, 14: 4, 12: 2 };

const titles: Record<ToolbarItem, string> = {
  fontSize: '字号',
  fontColor: '颜色',
  addImage: '添加图片',
  addVideo: '添加视频',
};
const folder = `${settings.hosts.image}/queloresource/appimage`;
const pictures: Partial<Record<ToolbarItem, string>> = {
  addImage: `${folder}/toolbar_image.png`,
  fontSize: `${folder}/toolbar_font_size.png`,
};

const START = 1000;
const FIRST_COLOUR = palettes.editor[0]!;
const FIRST_SIZE = 14;

/** Under an editor: size and colour of what is typed next, pictures and films. */
export function EditorToolbar(props: EditorToolbarProps) {
  const { items, hasPictures = false, editable = true } = props;
  const [open, setOpen] = useState<ToolbarItem>();
  const [size, setSize] = useState<number>();
  const [colour, setColour] = useState<string>();
  const chooseColour = useLatest((chosen: string) => {
    setColour(chosen);
    props.onColorChange?.(chosen);
  });
  const chooseSize = useLatest((chosen: number) => {
    setSize(chosen);
    props.onSizeChange?.(chosen);
  });

  useEffect(() => {
    const timer = setTimeout(() => {
      chooseColour(FIRST_COLOUR);
      chooseSize(FIRST_SIZE);
    }, START);
    return () => clearTimeout(timer);
  }, [chooseColour, chooseSize]);

  function press(item: ToolbarItem) {
    if (!editable) return;
    if (item === 'addImage') props.onAddImage?.();
    else if (item === 'addVideo') props.onAddVideo?.();
    else setOpen(open === item ? undefined : item);
  }

  return (
    <View style={styles.toolbar}>
      {open === 'fontSize' && (
        <View style={styles.row}>
          {sizes.map(({ title, size: offered }) => (
            <TouchableOpacity
              key={title}
              accessibilityRole="button"
              accessibilityState={{ selected: size === offered }}
              style={styles.item}
              onPress={() => chooseSize(offered)}
            >
              <Text style={[{ fontSize: offered }, size === offered && styles.chosen]}>
                {title}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
      {open === 'fontColor' && (
        <View style={styles.row}>
          {palettes.editor.map((offered) => (
            <TouchableOpacity
              key={offered}
              accessibilityRole="button"
              accessibilityLabel={offered}
              accessibilityState={{ selected: colour === offered }}
              style={styles.item}
              onPress={() => chooseColour(offered)}
            >
              <View style={[styles.swatch, { backgroundColor: offered }]}>
                {colour === offered && <Icon iconCode={glyphs.thinTick} style={styles.tick} />}
              </View>
            </TouchableOpacity>
          ))}
        </View>
      )}
      <View style={[styles.row, styles.bar]}>
        {items.map((item) => (
          <TouchableOpacity
            key={item}
            accessibilityRole="button"
            accessibilityLabel={titles[item]}
            accessibilityState={{ disabled: !editable }}
            style={styles.item}
            onPress={() => press(item)}
          >
            {hasPictures ? (
              <Image source={{ uri: pictures[item] }} style={styles.picture} />
            ) : (
              <Text style={[text.body, !editable && styles.off, open === item && styles.chosen]}>
                {titles[item]}
              </Text>
            )}
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const { text, grey, font, background, bottomSafeHeight } = viewStyle;
const BAR = 50;
const SWATCH = 22;

const styles = StyleSheet.create({
  toolbar: {
    paddingBottom: bottomSafeHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
    backgroundColor: background.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  bar: { height: BAR },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', height: '100%' },
  picture: { width: 24, height: 24 },
  chosen: { color: viewStyle.font.color.main },
  off: { color: font.color.cccc },
  swatch: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SWATCH,
    height: SWATCH,
    borderRadius: SWATCH / 2,
  },
  tick: { fontSize: 14, color: font.color.white },
});
