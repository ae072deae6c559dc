/*
 * Shows a bottom sheet of buttons in three setups: sharing, sharing with content above it, and a
 * choice of payment. Sheet supplies what they have in common, a button that opens the sheet and a
 * text that repeats the title last tapped. The samples differ only in the props they pass through,
 * and their buttons are built from the shared targets. A tap changes local state and nothing more.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicButton } from '../../../kit/buttons/PublicButton';
import { Text } from '../../../look/primitives';
import {
  ShareBottomModal,
  type ShareBottomModalProps,
  type SheetButton,
} from '../../../kit/sheets/ShareBottomModal';
import { viewStyle } from '../../../look/viewStyle';
import { SharePlatform } from '../../../services/enums';
import type { Sample } from './sample';

const { weixin, weixin_circle, msm } = viewStyle.shareIcon;
const targets: SheetButton[] = [
  { title: '分享微信', uri: weixin, shareType: SharePlatform.WEIXIN },
  { title: '分享朋友圈', uri: weixin_circle, shareType: SharePlatform.WEIXIN_CIRCLE },
  { title: '短信', uri: msm, shareType: SharePlatform.MSM },
];

/**
 * open is taken out as the label of the button, and the rest goes on to the modal. visible,
 * onClick and onCancel follow the spread, so a sample cannot override them.
 */
function Sheet({ open, ...props }: { open: string } & ShareBottomModalProps<SheetButton>) {
  const [visible, show] = useState(false);
  const [tapped, setTapped] = useState('');
  return (
    <View style={styles.row}>
      <PublicButton value={open} onPress={() => show(true)} />
      <Text style={styles.text}>{tapped}</Text>
      <ShareBottomModal
        {...props}
        visible={visible}
        onClick={({ title }) => {
          // Only the title is used, and shareType is ignored here. The sheet stays up until
          // show(false) runs, since visible is held by this component.
          setTapped(title);
          show(false);
        }}
        onCancel={() => show(false)}
      />
    </View>
  );
}

export const sheetsSamples: Sample[] = [
  {
    title: 'ShareBottomModal：分享',
    render: () => <Sheet open="分享到" btnDataList={targets} />,
  },
  {
    title: 'ShareBottomModal：标签、内容、四个按钮',
    // Overrides follow each spread, so a copy changes just the named fields and targets itself
    // stays as it is. The four buttons cover a label with its own colour and icon width, a desc of
    // blanks only, a plain button and a title broken over two lines. The assertions on targets
    // hold while it has three entries.
    render: () => (
      <Sheet
        open="分享海报"
        btnDataList={[
          {
            ...targets[0]!,
            title: '海报',
            desc: '推荐',
            color: viewStyle.font.color.orange,
            iconWidth: 28,
          },
          { ...targets[1]!, desc: '  ' },
          targets[2]!,
          { ...targets[0]!, title: '复制文字\n并打开微信' },
        ]}
        contentView={
          <View style={styles.content}>
            <Text style={styles.text}>海报预览</Text>
          </View>
        }
      />
    ),
  },
  {
    title: 'ShareBottomModal：支付方式，无取消按钮',
    // These buttons borrow icon and shareType from targets; the new titles are what Sheet shows
    // after a tap.
    render: () => (
      <Sheet
        open="选择支付"
        showCancelBtn={false}
        btnDataList={[
          { ...targets[0]!, title: '微信支付', iconWidth: 24 },
          { ...targets[1]!, title: '余额支付\n可用余额1280.50元', iconWidth: 24 },
        ]}
      />
    ),
  },
];

const { white, c666 } = viewStyle.font.color;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 12,
    backgroundColor: white,
  },
  text: { flexShrink: 1, fontSize: 14, color: c666 },
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: 200,
    height: 280,
    marginBottom: 20,
    borderRadius: 8,
    backgroundColor: white,
  },
});
