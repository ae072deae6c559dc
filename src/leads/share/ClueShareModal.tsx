/*
 * Shows the ways in which a lead can be shared, below a tick for the recruitment column and a
 * notice on what is hidden. It keeps no state: visibility and tick come from the caller, and taps
 * go back through the callbacks. The row of targets is built from a fixed table, from which the
 * column's own entry is dropped when the leads stand there anyway.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Text, TouchableOpacity } from '../../look/primitives';
import { ShareTarget, type ShareTargetProps } from '../../kit/sheets/ShareTarget';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { viewStyle } from '../../look/viewStyle';
import { umeng } from '../../services/nativeAPI/umeng';

/**
 * These keys are what the caller's switch over the ways of sharing decides on, so a new one needs
 * a branch there and an entry in the table below.
 */
export type ClueShareKey =
  'WEIXIN' | 'WEIXIN_CIRCLE' | 'APP' | 'WEIXIN_TEXT' | 'WEIXIN_CIRCLE_TEXT' | 'MSM';

/**
 * Marks the two text targets, which use the same pictures as the card and the picture share and
 * would otherwise differ from them by title alone.
 */
const TEXT = { strip: '文字', stripColor: viewStyle.font.color.main };
/**
 * Pairs in an array fix the order on screen. The key stands apart from the picture name because
 * two keys may show one picture, as WEIXIN and WEIXIN_TEXT do.
 */
const targets: [ClueShareKey, Omit<ShareTargetProps, 'press'>][] = [
  ['WEIXIN', { title: '微信好友', picture: 'WEIXIN' }],
  ['WEIXIN_CIRCLE', { title: '朋友圈', picture: 'WEIXIN_CIRCLE' }],
  ['APP', { title: '我的招聘栏', picture: 'COLUMN' }],
  ['WEIXIN_TEXT', { title: '分享客户线索到微信', picture: 'WEIXIN', ...TEXT }],
  ['WEIXIN_CIRCLE_TEXT', { title: '分享客户线索到朋友圈', picture: 'WEIXIN_CIRCLE', ...TEXT }],
  ['MSM', { title: '短信', picture: 'MSM' }],
];

interface ClueShareModalProps {
  visible: boolean;
  /** The company's leads stand in the recruitment column without being sent there. */
  wantedColumn: boolean;
  /** Whether a share is published there as well. */
  checkVisible: boolean;
  onShare?: (key: ClueShareKey) => void;
  onCancel?: () => void;
  /**
   * The tick changes when the caller passes a new `checkVisible`; without this handler a tap
   * leaves it as it is.
   */
  onCheck?: () => void;
}

/** The sheet through which a customer's demand is shared. */
export const ClueShareModal = (props: ClueShareModalProps) => (
  <SheetFrame
    visible={props.visible}
    shade={viewStyle.background.black_0_6}
    onCancel={props.onCancel}
    isLight
  >
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityState={{ checked: props.checkVisible }}
      style={styles.check}
      onPress={props.onCheck}
    >
      <ChoiceMark isOn={props.checkVisible} size={18} />
      <Text style={viewStyle.text.body}>本次分享自动同步到招聘栏</Text>
    </TouchableOpacity>
    <View style={styles.notice}>
      <Text style={styles.noticeText}>
        分享时将自动隐藏客户姓名，地址门牌号，客户电话等敏感信息。
      </Text>
    </View>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.targets}
    >
      {targets
        .filter(([key]) => key !== 'APP' || !props.wantedColumn)
        .map(([key, target]) => (
          <ShareTarget
            key={key}
            {...target}
            press={() => {
              props.onShare?.(key);
              // Counts the tap, not a share that succeeded. The visible title is the value
              // reported, so rewording a title also starts a new value in the statistics.
              umeng.onEventWithMap('clueShare', { type: target.title });
            }}
          />
        ))}
    </ScrollView>
  </SheetFrame>
);

const { space, grey, text, font } = viewStyle;

const styles = StyleSheet.create({
  check: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    paddingTop: space.edge,
    paddingHorizontal: space.edge,
  },
  notice: {
    padding: space.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
  },
  noticeText: { ...text.body, color: font.color.c666 },
  targets: { flexGrow: 1, paddingVertical: space.edge },
});
