/*
 * Draws tags in a grid with three boxes to a row, the last box opening a dialog for a new tag. The
 * owner holds the list: adding and deleting only report a new array through `onTagsChange`, and
 * the grid changes once that array comes back as `dataSource`. The same list answers the form
 * through `useFormItem`, whose missing flag colours the title. The measured width of the item sets
 * the width of the boxes.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { KitMessageTips } from '../../services/feedback/KitMessageTips';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useFormItem, type FormItemProps } from './formItem';
import { FAILED, formLook } from '../../kit/form/formLook';
import { NotEditableMask } from './NotEditableMask';
import { useLatest } from '../../kit/useLatest';
import { boxWidth, thirds } from './thirds';

export interface TagPickerItemProps extends FormItemProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** At the right of the title. */
  describe?: string;
  describeStyle?: StyleProp<TextStyle>;
  dataSource?: string[] | null;
  /**
   * Receives the whole new list, not the one tag that changed; the given array is never mutated.
   */
  onTagsChange: (tags: string[]) => void;
  /**
   * Applies to the box that adds a tag as well, so the grid stays even.
   */
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A titled grid of tags that the user types. */
export function TagPickerItem(props: TagPickerItemProps) {
  const { title, describe, onTagsChange, itemStyle, itemTextStyle } = props;
  // An absent list counts as empty, for the grid as well as for the form.
  const tags = props.dataSource ?? [];
  // Stands in until the first layout reports the real width. A reported width of 0 is ignored,
  // since `boxWidth` would subtract the insets and gaps from it and go negative.
  const [width, setWidth] = useState(375);
  const [isMissing] = useFormItem(props.getFormRef, tags);
  // The dialog calls this after the user has typed, when the item may have been drawn again with
  // other tags; a plain closure would append to the old list.
  const add = useLatest((text: string) => onTagsChange([...tags, text]));
  // `itemStyle` stands last, so it can override the computed width. At 375 the three boxes share
  // 375 - 53 = 322.
  const box = [styles.box, { width: boxWidth(width) }, itemStyle];

  return (
    <View
      style={[formLook.item, props.style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
    >
      {(!!title || !!describe) && (
        <View style={[formLook.title, styles.head]}>
          <Text
            numberOfLines={1}
            style={[styles.title, isMissing && styles.missing, props.titleStyle]}
          >
            {title}
          </Text>
          <Text numberOfLines={1} style={[styles.describe, props.describeStyle]}>
            {describe}
          </Text>
        </View>
      )}
      <View style={thirds.grid}>
        {tags.map((tag, index) => (
          <View key={`${tag} ${index}`} style={box}>
            <Text numberOfLines={2} style={[styles.text, itemTextStyle]}>
              {tag}
            </Text>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`删除${tag}`}
              hitSlop={8}
              style={styles.delete}
              onPress={() => onTagsChange(tags.filter((_, at) => at !== tags.indexOf(tag)))}
            >
              <Icon iconCode={glyphs.closeRing} style={styles.deleteGlyph} />
            </TouchableOpacity>
          </View>
        ))}
        <TouchableOpacity
          accessibilityRole="button"
          style={box}
          onPress={() =>
            KitMessageTips.showHUDInputTips({ title: '自定义标签', onSubmitText: add })
          }
        >
          <Icon iconCode={glyphs.smallPlus} style={styles.addText} />
          <Text style={styles.addText}> 添加标签</Text>
        </TouchableOpacity>
      </View>
      <NotEditableMask editable={props.editable} />
    </View>
  );
}

const { main, c333, c999 } = viewStyle.font.color;

/**
 * The delete glyph is 16 high and its button is shifted by -8 on both axes, which puts it about
 * centred on the corner of the box.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 16, color: c333 },
  missing: { color: FAILED },
  describe: { maxWidth: '60%', marginLeft: 12, fontSize: 14, color: c999 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: viewStyle.colours.extraFrame,
  },
  text: {
    fontSize: 14,
    lineHeight: 16,
    textAlign: 'center',
    color: viewStyle.background.black_0_8,
  },
  delete: { position: 'absolute', top: -8, right: -8 },
  deleteGlyph: { fontSize: 16, color: FAILED },
  addText: { fontSize: 14, color: main },
});
