import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { ShareBottomModal, type ShareBottomModalHandle } from '../../kit/sheets/ShareBottomModal';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface CreditPaySheetProps {
  ref?: Ref<ShareBottomModalHandle>;
  visible?: boolean;
  onCancel?: () => void;
  /** "WEIXIN" pays, "WEIXIN_H5" has somebody else pay. */
  onShare?: (key: string) => void;
}

const styles = StyleSheet.create({
  glyph: { fontSize: 32, lineHeight: 36, color: viewStyle.font.color.yellow1 },
});

const ways = [
  {
    title: '他人代付',
    icon: <Icon iconCode={glyphs.receive} style={styles.glyph} />,
    shareType: 'WEIXIN_H5',
  },
  { title: '微信支付', uri: viewStyle.shareIcon.weixin, shareType: 'WEIXIN' },
];

/** The two ways to pay for an advanced report. */
export const CreditPaySheet = ({ ref, visible, onCancel, onShare }: CreditPaySheetProps) => (
  <ShareBottomModal
    ref={ref}
    visible={visible}
    btnDataList={ways}
    onShare={(key) => onShare?.(String(key))}
    onCancel={onCancel}
  />
);
