/*
 * Shows the card of the after-sales manager, with his WeChat code and a button that rings him. The
 * owner holds both the visibility and the load of his data; the card only asks for missing data
 * when it is opened. `isRead` guards the call button, so that data still on its way is not taken
 * for a missing phone number.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Button } from '../../kit/buttons/Button';
import { loadMissing, type Load } from '../../kit/loading/useLoad';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity, Pressable } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { pictures } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { telTool } from '../../services/publicTool/telTool';
import type { Sent } from '../../services/request/sent';

/** The manager who looks after the company as a customer. */
export type ExclusiveServerInfo = Sent<{
  name: string;
  headImg: string;
  /** Picture of the WeChat code. */
  wechat: string;
  phone: string;
  jobNumber: string;
}>;

/**
 * Just the part of a load that the card needs, so the owner can keep one load and share it.
 */
export type Server = Pick<Load<ExclusiveServerInfo | null>, 'value' | 'state' | 'load'>;

/** Whether it is known by now who he is. If not, the user is told, and what has failed is asked again. */
export function isRead(server: Server): boolean {
  // Only `undefined` means not known. A `null` answer is known too: there is no manager to show,
  // and asking again would not be called for.
  if (server.value !== undefined) return true;
  // Read before `loadMissing`, so the tip describes the state in which the user tapped.
  const hasFailed = server.state === 'failed';
  MessageTips.showTips(
    hasFailed ? '售后经理信息加载失败，请稍后重试' : '售后经理信息还在加载，请稍后再试',
  );
  loadMissing(server);
  return false;
}

export interface ExclusiveServerModalProps {
  visible?: boolean;
  server: Server;
  onCancel?: () => void;
}

/** The after-sales manager's card. Its owner shows and hides it. */
export class ExclusiveServerModal extends Component<ExclusiveServerModalProps> {
  /**
   * Acts only on the change from hidden to visible, so renders while the card is open ask nothing.
   * React does not call this on mounting: a card mounted as visible does not ask by itself.
   */
  componentDidUpdate({ visible }: ExclusiveServerModalProps) {
    if (this.props.visible && !visible) loadMissing(this.props.server);
  }

  /**
   * An arrow field keeps `this` when it is handed over as a bare `onPress`, as the backdrop and
   * the close button do.
   */
  footCancel = () => this.props.onCancel?.();

  /**
   * Takes a missing number as well; the two texts are for a number not filled in and for a call
   * that could not be made.
   */
  makePhoneCall = (phone?: string | null): Promise<boolean> =>
    telTool.call(phone, { missing: '该客服未填写手机号!', failed: '无法拨号' });

  render() {
    const { visible = false, server } = this.props;
    // Before the answer, and after a `null` one, all four are `undefined`: the name stays blank
    // and both pictures fall back to the placeholder. An empty picture address falls back as well,
    // because of `||`.
    const { name, headImg, wechat, phone } = server.value ?? {};
    return (
      <Layer visible={visible} shade={colours.dialogShade} at="whole">
        <View style={styles.layer}>
          <Pressable
            accessibilityLabel="关闭名片"
            style={StyleSheet.absoluteFill}
            onPress={this.footCancel}
          />
          <View style={styles.card}>
            <View style={styles.person}>
              <Image source={{ uri: headImg || pictures.placeHolder }} style={styles.head} />
              <View style={styles.texts}>
                <Text style={text.title} numberOfLines={1}>
                  {name}
                </Text>
                <Text style={text.hint}>专属售后经理</Text>
              </View>
            </View>
            <Image
              source={{ uri: wechat || pictures.placeHolder }}
              style={styles.code}
              resizeMode="contain"
            />
            <Text style={styles.hint}>微信扫描添加专属售后，为您提供技术支持</Text>
            <Button
              title="拨打专属客服电话"
              size="foot"
              style={styles.call}
              onPress={() => isRead(server) && this.makePhoneCall(phone)}
            />
          </View>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="关闭"
            style={styles.close}
            onPress={this.footCancel}
          >
            <Icon iconCode={glyphs.close} style={styles.closeGlyph} />
          </TouchableOpacity>
        </View>
      </Layer>
    );
  }
}

/**
 * The class above may use these names because `render` reads them only after the module has
 * loaded. The style sheet below reads them at once, so this line must stay above it.
 */
const { text, space, radius, font, colours } = viewStyle;

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center' },
  card: {
    flexShrink: 1,
    alignItems: 'center',
    rowGap: space.edge,
    marginHorizontal: 38,
    padding: 16,
    borderRadius: radius.card,
    backgroundColor: font.color.white,
  },
  person: { flexDirection: 'row', alignSelf: 'stretch', columnGap: space.edge },
  head: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, justifyContent: 'center' },
  // Smaller in a low window, so that the buttons stay in it.
  code: { alignSelf: 'stretch', flexShrink: 1, height: 240 },
  hint: { ...text.note, textAlign: 'center' },
  call: { alignSelf: 'stretch' },
  close: {
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    marginTop: 24,
    borderWidth: 1,
    borderColor: colours.dialogRing,
    borderRadius: 20,
  },
  closeGlyph: { fontSize: 20, color: font.color.white_0_8 },
});
