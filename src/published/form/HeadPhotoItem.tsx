import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useFormItem, type FormItemProps } from './formItem';
import { FAILED, formLook } from '../../kit/form/formLook';
import { NotEditableMask } from './NotEditableMask';
import { useItemPhotos, type CroppingSize } from './useItemPhotos';
import { initialOf } from '../../services/values/graphemes';

export interface HeadPhotoItemProps extends FormItemProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /** A second line under the title. */
  desc?: string;
  descStyle?: StyleProp<TextStyle>;
  imgUrl?: string | null;
  onSelectPhoto: (address: string) => void;
  /** "file" hands over the local path instead of uploading the picture. */
  urlType?: 'http' | 'file';
  /** Has the user cut the picture to this size. */
  croppingSize?: CroppingSize;
  style?: StyleProp<ViewStyle>;
}

/** A form row for an avatar or a logo. */
export function HeadPhotoItem({
  title,
  titleStyle,
  desc,
  descStyle,
  imgUrl,
  onSelectPhoto,
  urlType,
  croppingSize,
  style,
  editable,
  getFormRef,
}: HeadPhotoItemProps) {
  const [isMissing] = useFormItem(getFormRef, imgUrl);
  const [loaded, setLoaded] = useState<string>();
  const { sheet, choose } = useItemPhotos({
    count: 1,
    replaces: true,
    cropTo: croppingSize,
    urlType,
    onTaken: ([address]) => onSelectPhoto(address!),
  });
  return (
    <View style={[formLook.row, styles.row, style]}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.title, isMissing && styles.missing, titleStyle]}>
          {title}
        </Text>
        {!!desc && (
          <Text numberOfLines={2} style={[styles.desc, descStyle]}>
            {desc}
          </Text>
        )}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`选择${title}`}
        style={styles.circle}
        onPress={choose}
      >
        {imgUrl ? (
          <>
            {loaded !== imgUrl && <Text style={styles.initial}>{initialOf(title)}</Text>}
            <Image source={{ uri: imgUrl }} style={styles.photo} onLoad={() => setLoaded(imgUrl)} />
            <View style={styles.mark}>
              <Icon iconCode={glyphs.edit} style={styles.markGlyph} />
            </View>
          </>
        ) : (
          <Icon iconCode={glyphs.addHeadPhoto} style={styles.add} />
        )}
      </TouchableOpacity>
      {sheet}
      <NotEditableMask editable={editable} />
    </View>
  );
}

const { main, c999, white } = viewStyle.font.color;

const styles = StyleSheet.create({
  row: { height: 84 },
  texts: { flex: 1, marginRight: 12 },
  title: { fontSize: 16, color: viewStyle.background.black_0_6 },
  missing: { color: FAILED },
  desc: { marginTop: 4, fontSize: 12, lineHeight: 17, color: c999 },
  circle: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: viewStyle.grey.frame,
    backgroundColor: white,
  },
  initial: { fontSize: 20, color: c999 },
  photo: { position: 'absolute', width: 50, height: 50, borderRadius: 25 },
  add: { fontSize: 24, color: main },
  mark: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: main,
  },
  markGlyph: { fontSize: 10, color: white },
});
