import { useRef, useState } from 'react';
import {
  StyleSheet,
  View,
  type ImageResizeMode,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { Viewer, type ViewerHandle } from '../../kit/viewers/Viewer';
import { useFormItem, type FormItemProps } from './formItem';
import { FAILED, formLook, INSET, partOf } from '../../kit/form/formLook';
import { NotEditableMask } from './NotEditableMask';
import { PhotoTile } from '../../kit/form/items/PhotoTile';
import { useItemPhotos, type CroppingSize } from './useItemPhotos';

export interface PhotoPickerItemProps extends FormItemProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  btnTitle?: string;
  descStr?: string;
  imgUrls?: string[] | null;
  onSelectPhoto: (addresses: string[]) => void;
  maxCount?: number;
  /** "file" hands over local paths instead of uploading the pictures. */
  urlType?: 'http' | 'file';
  /** "photo", "video" or "any". */
  mediaType?: string;
  /** Has the user cut every picture to `croppingSize`. */
  cropping?: boolean;
  croppingSize?: CroppingSize;
  /** Shows a pressed picture over the whole screen. */
  showOriginal?: boolean;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ViewStyle>;
}

const MOST_AT_ONCE = 9;

/** What a row of three tiles leaves free: the item's insets and the gaps. */
const SPACE = 45;
const GAP = (SPACE - 2 * INSET) / 2;

/** A form item with a grid of pictures or films. */
export function PhotoPickerItem({
  title = '照片',
  titleStyle,
  btnTitle = '添加照片',
  descStr = '点击打开相册和相机',
  imgUrls,
  onSelectPhoto,
  maxCount = 9,
  urlType = 'http',
  mediaType = 'photo',
  cropping,
  croppingSize,
  showOriginal = true,
  resizeMode = 'cover',
  style,
  editable,
  getFormRef,
}: PhotoPickerItemProps) {
  const addresses = imgUrls ?? [];
  const room = Math.max(maxCount - addresses.length, 0);
  const viewer = useRef<ViewerHandle>(null);
  const [width, setWidth] = useState(0);
  const [isMissing] = useFormItem(getFormRef, addresses);
  const { sheet, choose } = useItemPhotos({
    count: Math.min(MOST_AT_ONCE, room),
    cropTo: cropping ? (croppingSize ?? {}) : undefined,
    mediaType,
    urlType,
    onTaken: (taken) => onSelectPhoto([...addresses, ...taken.slice(0, room)]),
  });
  const side = width ? partOf(width - SPACE, 3) : 100;
  const canOpen = showOriginal && mediaType === 'photo';
  const open = (index: number) =>
    viewer.current?.showImageViewer(
      addresses.map((url) => ({ url })),
      index,
    );

  return (
    <View
      style={[formLook.item, styles.item, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={styles.head}>
        <Text numberOfLines={1} style={[styles.title, isMissing && styles.missing, titleStyle]}>
          {title}
        </Text>
        {room > 0 && (
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={8}
            style={styles.link}
            onPress={choose}
          >
            <Icon iconCode={glyphs.smallPlus} style={styles.linkText} />
            <Text style={styles.linkText}> {btnTitle}</Text>
          </TouchableOpacity>
        )}
      </View>
      {addresses.length ? (
        <View style={styles.grid}>
          {addresses.map((address, index) => (
            <PhotoTile
              key={`${address} ${addresses.indexOf(address, index + 1)}`}
              address={address}
              side={side}
              isPhoto={mediaType === 'photo'}
              resizeMode={resizeMode}
              onPress={canOpen ? () => open(index) : undefined}
              onDelete={() => onSelectPhoto(addresses.filter((other) => other !== address))}
            />
          ))}
          {room > 0 && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={btnTitle}
              style={[styles.addTile, { width: side, height: side }]}
              onPress={choose}
            >
              <Icon
                iconCode={glyphs.bigPlus}
                style={{ fontSize: side * 0.618, color: viewStyle.font.color.cccc }}
              />
            </TouchableOpacity>
          )}
        </View>
      ) : (
        <TouchableOpacity accessibilityRole="button" style={styles.first} onPress={choose}>
          <Icon iconCode={glyphs.addPicture} style={styles.firstGlyph} />
          <Text style={styles.firstTitle}>{btnTitle}</Text>
          <Text style={styles.desc}>{descStr}</Text>
        </TouchableOpacity>
      )}
      {sheet}
      <Viewer ref={viewer} />
      <NotEditableMask editable={editable} />
    </View>
  );
}

const { main, c999 } = viewStyle.font.color;

const styles = StyleSheet.create({
  item: { paddingTop: 0 },
  head: { flexDirection: 'row', alignItems: 'center', height: 40 },
  title: { flex: 1, fontSize: 18, color: viewStyle.background.black_0_8 },
  missing: { color: FAILED },
  link: { flexDirection: 'row', alignItems: 'center', marginLeft: 12 },
  linkText: { fontSize: 14, color: main },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  addTile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: viewStyle.grey.frame,
  },
  first: {
    alignItems: 'center',
    paddingVertical: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: viewStyle.border.color.E0E0E0,
  },
  firstGlyph: { fontSize: 50, color: main },
  firstTitle: { marginTop: 8, fontSize: 18, color: main },
  desc: { marginTop: 6, fontSize: 12, color: c999 },
});
