/*
 * Shows a sheet with three ways to make the recruitment column known: a mini program card, a link
 * for the WeChat circle and a link to copy. It only lays out the targets; the work behind each
 * comes from the hook, and the caller decides through `visible` whether the sheet is up.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { ShareTarget } from '../../kit/sheets/ShareTarget';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { useColumnShare } from './useColumnShare';

interface ColumnShareSheetProps {
  navigation: Navigation;
  visible: boolean;
  onCancel: () => void;
}

/** Where the recruitment column can be made known. */
export function ColumnShareSheet(props: ColumnShareSheetProps) {
  const { navigation, visible, onCancel } = props;
  // The hook gets the cancel handler too, so a share can put the sheet away by the same path as a
  // cancel.
  const { shareCard, shareLink, copyLink } = useColumnShare(navigation, onCancel);
  return (
    <SheetFrame visible={visible} onCancel={onCancel} isLight>
      <Text style={styles.note}>招聘栏可以嵌入微信公众号或分享到家政群，以方便大家找工作</Text>
      <View style={styles.targets}>
        <ShareTarget title="分享小程序给好友" picture="WEIXIN" press={shareCard} />
        <ShareTarget
          title="分享链接到朋友圈"
          picture="WEIXIN_CIRCLE"
          strip="链接"
          press={shareLink}
        />
        <ShareTarget title="复制招聘栏的链接" picture="LINK" strip="链接" press={copyLink} />
      </View>
    </SheetFrame>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  note: { ...text.note, padding: space.edge, textAlign: 'center' },
  targets: { flexDirection: 'row', justifyContent: 'space-around', paddingBottom: space.edge },
});
