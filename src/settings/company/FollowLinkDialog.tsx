/*
 * Keeps a draft of one link in a dialog that is on screen as long as its parent renders it.
 * Confirming first asks the typed-text hook for a refusal. A refusal becomes a tip and the draft
 * stays as it is; otherwise the trimmed draft goes to `onSubmit`, and closing the dialog is left
 * to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmDialog } from '../../kit/dialogs/ConfirmDialog';
import { TextBox } from '../../kit/form/items/TextBox';
import { useTypedRefusal } from '../../kit/form/items/typedTexts';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';

interface FollowLinkDialogProps {
  /** The link as it is set. */
  link: string;
  onCancel: () => void;
  onSubmit: (link: string) => void;
}

const MOST = 100;

const help =
  '1.分享出去的热文，顶部有蓝色小字的门店简称，客户点击后会打开此链接；不填写时，打开的是微网站。\n' +
  '2.链接获取方法：在微信中打开公众号的详情页，进入“全部消息”，点击右上角菜单，选择“复制链接”，再粘贴到这里。';

/** Asks for the page on which readers of a shared article can follow the company. */
export function FollowLinkDialog({ link, onCancel, onSubmit }: FollowLinkDialogProps) {
  // Undefined means that nothing was typed yet, and `link` stands in for it. An emptied box gives
  // '', which does not fall back to `link`, so a stored link can be taken away.
  const [typed = link, setTyped] = useState<string>();
  const typedRefusal = useTypedRefusal();
  function submit() {
    // Asked before `onSubmit`, so a text above `MOST` is reported and goes nowhere.
    const refused = typedRefusal();
    if (refused) MessageTips.showTips(refused);
    else onSubmit(typed.trim());
  }
  return (
    <ConfirmDialog
      visible
      msg={help}
      contentView={
        <View style={styles.field}>
          <TextBox
            accessibilityLabel="关注链接"
            value={typed}
            onChangeText={setTyped}
            // A part of an address leads elsewhere: it is refused as a whole.
            accept={(text) => text.trim()}
            maxLength={MOST}
            placeholder="请输入热文推广引导关注链接"
            autoFocus
            autoCapitalize="none"
            autoCorrect={false}
            clearButtonMode="while-editing"
            style={styles.input}
          />
        </View>
      }
      onCancel={onCancel}
      onSubmit={submit}
    />
  );
}

const { text, space, radius, grey, height: heights } = viewStyle;

const styles = StyleSheet.create({
  field: {
    height: heights.chip,
    marginBottom: space.edge,
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderColor: grey.frame,
    borderRadius: radius.chip,
  },
  input: { ...text.body, flex: 1, lineHeight: undefined },
});
