/*
 * Shows a sheet with buttons for where a poster should go and, when there are texts to go with it,
 * the current one with a button for the next. It holds no state: the owner keeps the index,
 * supplies the matching text and reacts to the callbacks. Pressing a target only reports it
 * through onShare, so sending, saving and closing are left to the owner.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';

/**
 * A new target needs an entry in the list below and a look at the icon choice in the sheet, where
 * whatever is neither of the two WEIXIN values gets the save glyph.
 */
export type PosterTarget = 'WEIXIN' | 'WEIXIN_CIRCLE' | 'SAVE';

interface PosterShareSheetProps {
  visible: boolean;
  /** The text that goes with the poster, out of so many. Without any, none is shown. */
  text?: string;
  /**
   * Counted from zero and shown plus one, so index 0 of 3 reads 1/3. It is also the key of the
   * scrolling box: a new index mounts a fresh box, which starts at its top instead of keeping the
   * scroll position of the previous text.
   */
  textIndex: number;
  /**
   * Zero hides the whole text block, even if a text is passed.
   */
  textCount: number;
  /**
   * Nothing advances or wraps round here; the owner has to pass a new index together with its
   * text.
   */
  onNextText: () => void;
  onShare: (target: PosterTarget) => void;
  onCancel: () => void;
}

/**
 * The buttons appear in this order, and each target serves as the React key, so it may occur only
 * once.
 */
const targets: { target: PosterTarget; title: string }[] = [
  { target: 'WEIXIN', title: '微信' },
  { target: 'WEIXIN_CIRCLE', title: '朋友圈' },
  { target: 'SAVE', title: '保存到本地' },
];
/**
 * Only the WEIXIN_CIRCLE button draws this picture; the other two use glyphs.
 */
const MOMENTS = `${settings.hosts.objectStore}/quelocloud/img/share-pengyouquan.png`;

/** Where a finished poster goes, and what is said with it. */
export const PosterShareSheet = ({
  visible,
  text,
  textIndex,
  textCount,
  onNextText,
  onShare,
  onCancel,
}: PosterShareSheetProps) => (
  <SheetFrame visible={visible} shade={viewStyle.background.black_0_4} onCancel={onCancel} isLight>
    {textCount > 0 && (
      <View style={styles.texts}>
        <View style={viewStyle.style.flexSpaceBetween}>
          <Text style={viewStyle.text.body}>
            分享文案（{textIndex + 1}/{textCount}）
          </Text>
          <TouchableOpacity accessibilityRole="button" style={styles.next} onPress={onNextText}>
            <Icon iconCode={glyphs.refresh} style={styles.nextText} />
            <Text style={styles.nextText}>换文案</Text>
          </TouchableOpacity>
        </View>
        <ScrollView key={textIndex} style={styles.box} contentContainerStyle={styles.text}>
          <Text style={viewStyle.text.body}>{text}</Text>
        </ScrollView>
      </View>
    )}
    <View style={styles.targets}>
      {targets.map(({ target, title }) => (
        <TouchableOpacity
          key={target}
          accessibilityRole="button"
          style={styles.target}
          onPress={() => onShare(target)}
        >
          <View style={styles.tile}>
            {target === 'WEIXIN_CIRCLE' ? (
              <Image source={{ uri: MOMENTS }} style={styles.picture} />
            ) : (
              <Icon
                iconCode={target === 'WEIXIN' ? glyphs.chat : glyphs.save}
                style={target === 'WEIXIN' ? styles.chat : styles.save}
              />
            )}
          </View>
          <Text style={viewStyle.text.note}>{title}</Text>
        </TouchableOpacity>
      ))}
    </View>
  </SheetFrame>
);

const { space, radius, grey, font, background, colours } = viewStyle;

/**
 * The text box grows with its content up to a height of 80 and scrolls beyond that, which keeps a
 * long text from pushing the targets away.
 */
const styles = StyleSheet.create({
  texts: { padding: space.edge, rowGap: space.gap, backgroundColor: grey.page },
  next: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  nextText: { fontSize: 14, color: font.color.main },
  box: {
    flexGrow: 0,
    maxHeight: 80,
    borderRadius: radius.chip,
    backgroundColor: background.white,
  },
  text: { padding: space.gap },
  targets: { flexDirection: 'row', justifyContent: 'space-around', padding: space.edge },
  target: { alignItems: 'center', rowGap: space.gap, minWidth: 80 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: radius.card,
    backgroundColor: grey.page,
  },
  picture: { width: 32, height: 32 },
  chat: { fontSize: 32, color: colours.wechat },
  save: { fontSize: 28, color: font.color.c666 },
});
