/*
 * Shows a sheet from which the user can save a QR picture, copy an account or phone the service.
 * The contact is fetched once per mount, whether or not the sheet is visible, and flows from
 * queryContact through useContact into the render. Until it arrives, or if the fetch fails, the
 * sheet works with an empty contact and the configured phone number. Visibility belongs to the
 * parent: every way of closing only calls hide(false).
 */
import { useEffect, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  TouchableWithoutFeedback,
  useWindowDimensions,
  View,
} from 'react-native';
import { copy } from '../../../kit/copy';
import { Layer } from '../../../look/layer/Layer';
import { Icon } from '../../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs, type Glyph } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { appConfig } from '../../../config/appConfig';
import { failureOf, unlessStale } from '../../../services/failure';
import { file } from '../../../services/nativeAPI/file';
import { telTool } from '../../../services/publicTool/telTool';
import { ask, fetchMissingToken } from '../../../services/request/request';

export interface CustomerServiceModalProps {
  visible: boolean;
  /** Called with false when the sheet wants to close. */
  hide: (visible: false) => void;
}

/**
 * Each field may be absent or null, so an empty object is a valid contact and serves as the value
 * before the answer.
 */
interface Contact {
  /** Address of the QR picture. */
  wechat?: string | null;
  wechatAcct?: string | null;
  phone?: string | null;
}

/**
 * In milliseconds, as setTimeout takes it.
 */
const NOTICE_STAYS = 1000;

/** For who can't sign in as well: what is known of his login only goes along. */
async function queryContact() {
  // Awaited so that the request starts only once the attempt to get a token has settled. A failure
  // that reaches the empty handler ends there, and the query goes on without the token.
  await fetchMissingToken().catch(unlessStale(() => {}));
  return ask<Contact | null>('/b/mine/customerService', {}, { method: 'GET', needsLogin: false });
}

/** How to reach the customer service; a failure is told by a notice of the sheet's own. */
function useContact() {
  const [contact, setContact] = useState<Contact>({});
  const [notice, setNotice] = useState('');
  useEffect(() => {
    // A null answer becomes an empty object, because the component reads fields from the contact
    // without checking it. A failure leaves the contact as it was and sets only the notice.
    queryContact()
      .then((found) => setContact(found ?? {}))
      .catch((failure) => setNotice(failureOf(failure).message));
  }, []);
  // Setting the notice starts its timer; clearing it runs this effect again, which then stops at
  // the empty text. The cleanup cancels a pending timer when the text changes or the component
  // unmounts, so an old timer can't cut a newer notice short.
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(() => setNotice(''), NOTICE_STAYS);
    return () => clearTimeout(timer);
  }, [notice]);
  return { contact, notice };
}

/** A sheet with the customer service's WeChat and phone. */
export function CustomerServiceModal({ visible, hide }: CustomerServiceModalProps) {
  const { width, height } = useWindowDimensions();
  const { contact, notice } = useContact();
  const wechat = contact.wechat ?? '';
  // Unlike ??, || also replaces an empty string, so null, undefined and '' all give the configured
  // number, for the text shown and for the call alike.
  const phone = contact.phone || appConfig.serverPhone;
  const close = () => hide(false);

  // Each entry holds label, glyph and handler. The label is also the React key, so labels must
  // differ. The list is rebuilt on every render, so the handlers use the latest contact.
  const actions: [string, Glyph, () => void][] = [
    // The facade tells the user how the saving ended.
    ['保存图片', glyphs.save, () => void file.saveNetImageToAlbum(wechat, 'jpg').catch(() => {})],
    [
      '复制号码',
      glyphs.copy,
      () => copy(contact.wechatAcct, '复制号码成功', '暂时没有客服微信号，请拨打客服电话'),
    ],
    ['拨打电话', glyphs.phone, () => void telTool.call(phone)],
  ];

  // The outside area takes the height the panel leaves, and a tap there closes the sheet. The
  // panel is 1.2 times the window's width but at most 0.8 of its height: 400 by 800 gives min(480,
  // 640) = 480, while 800 by 400 gives min(960, 320) = 320, where the ScrollView keeps the rest
  // reachable. The notice comes last to lie over the panel, and lets touches through.
  return (
    <Layer
      animation="slide"
      visible={visible}
      onClose={close}
      shade={viewStyle.background.black_0_8}
      at="whole"
      ignoresTaps
    >
      <TouchableWithoutFeedback
        accessibilityRole="button"
        accessibilityLabel="关闭客服面板"
        onPress={close}
      >
        <View style={styles.outside} />
      </TouchableWithoutFeedback>
      <View style={[styles.panel, { height: Math.min(width * 1.2, height * 0.8) }]}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.title}>客服微信</Text>
          <Text style={styles.phone}>{`或拨打客服电话：${phone}\n（工作日：9:00 ~ 18:00）`}</Text>
          <Image source={{ uri: wechat }} style={styles.code} resizeMode="contain" />
          <View style={styles.actions}>
            {actions.map(([label, iconCode, act]) => (
              <TouchableOpacity
                key={label}
                style={styles.action}
                accessibilityRole="button"
                onPress={() => {
                  act();
                  // Runs right after the action has started, without waiting for a save to finish.
                  close();
                }}
              >
                <Icon iconCode={iconCode} style={styles.actionGlyph} />
                <Text style={viewStyle.style.font_14_333333}>{label}</Text>
              </TouchableOpacity>
            ))}
          </View>
        </ScrollView>
        <TouchableOpacity
          style={styles.close}
          onPress={close}
          accessibilityRole="button"
          accessibilityLabel="关闭"
        >
          <Icon iconCode={glyphs.close} style={styles.closeGlyph} />
        </TouchableOpacity>
      </View>
      {!!notice && (
        <View style={styles.noticeArea} pointerEvents="none">
          <Text style={styles.notice}>{notice}</Text>
        </View>
      )}
    </Layer>
  );
}

/**
 * In noticeArea, bottom must follow the spread to override its value of 0; the notice is then
 * centred in the upper half of the layer.
 */
const styles = StyleSheet.create({
  outside: { flex: 1 },
  panel: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: viewStyle.background.white,
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: viewStyle.space.wide,
    paddingHorizontal: viewStyle.space.edge,
    paddingBottom: viewStyle.space.wide + viewStyle.bottomSafeHeight,
  },
  title: viewStyle.text.page,
  phone: {
    marginTop: 10,
    fontSize: 14,
    lineHeight: 22,
    color: viewStyle.font.color.c666,
    textAlign: 'center',
  },
  // More would push the labels below out of the panel on a narrow phone.
  code: { width: 155, height: 155, marginVertical: 4 },
  actions: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-around' },
  action: { alignItems: 'center', gap: 6 },
  actionGlyph: { fontSize: 60, lineHeight: 66, color: viewStyle.font.color.main },
  close: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeGlyph: { fontSize: 17, color: viewStyle.font.color.c999 },
  noticeArea: {
    ...StyleSheet.absoluteFill,
    bottom: '50%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  notice: {
    maxWidth: '72%',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 5,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 20,
    color: viewStyle.font.color.white,
    textAlign: 'center',
    backgroundColor: viewStyle.background.black_0_5,
  },
});
