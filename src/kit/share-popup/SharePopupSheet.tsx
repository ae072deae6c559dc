import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { Image, Text, TouchableOpacity, Pressable } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { FadeIn } from '../../look/layer/FadeIn';
import { overlaySlot } from '../../look/layer/overlaySlot';
import { performShare } from './performShare';
import { isEmpty } from '../../services/values/checks';
import type { ShareItem } from '../../services/sharing/ShareItem';

interface SharePopupOptions {
  config: ShareItem[];
  cancelBtnText?: string;
  /** Other than 0: rows of four. */
  lineLmitSize?: number;
  shareAlertPaddingBottom?: number;
  iconMarginTop?: number;
}

const FIXED_ROW = 5;

const slot = overlaySlot();

/** Opens the module's own share sheet, in place of the one that is open. */
export function ShowSharePopup(options: SharePopupOptions): void {
  slot.show(<SharePopupSheet {...options} />, slot.hide);
}

export const hideHUDAlertTips = (): void => slot.hide();

function SharePopupSheet({
  config,
  cancelBtnText,
  lineLmitSize,
  shareAlertPaddingBottom,
  iconMarginTop,
}: SharePopupOptions) {
  const spacing = { marginTop: iconMarginTop, marginBottom: shareAlertPaddingBottom };
  const targets = config.map((item, index) => (
    <View key={index} style={lineLmitSize ? styles.quarter : styles.single}>
      <ShareTarget item={item} style={spacing} />
    </View>
  ));
  const scrolls = !lineLmitSize && config.length > FIXED_ROW;

  return (
    <FadeIn style={styles.shade}>
      <Pressable
        style={styles.free}
        onPress={hideHUDAlertTips}
        accessibilityLabel="关闭"
        accessibilityRole="button"
      />
      <SlideIn>
        <View style={styles.panel}>
          {scrolls ? (
            <ScrollView horizontal showsHorizontalScrollIndicator={false}>
              {targets}
            </ScrollView>
          ) : (
            <View style={lineLmitSize ? styles.rows : styles.row}>{targets}</View>
          )}
        </View>
        <TouchableOpacity
          style={styles.cancel}
          onPress={hideHUDAlertTips}
          accessibilityRole="button"
        >
          <Text style={styles.cancelText}>{cancelBtnText || '取消'}</Text>
        </TouchableOpacity>
        <View style={styles.safeArea} />
      </SlideIn>
    </FadeIn>
  );
}

interface ShareTargetProps {
  item: ShareItem;
  style: { marginTop?: number; marginBottom?: number };
}

function ShareTarget({ item, style }: ShareTargetProps) {
  const { icon, name, desc, descBgColor } = item;
  const share = () => {
    hideHUDAlertTips();
    performShare(item);
  };
  return (
    <TouchableOpacity
      style={[styles.target, style]}
      onPress={share}
      accessibilityRole="button"
      accessibilityLabel={name}
    >
      <View style={styles.box}>
        <View style={styles.picture}>
          <Image source={{ uri: icon }} style={styles.icon} resizeMode="contain" />
        </View>
        {!isEmpty(desc) && (
          <View
            style={[styles.badge, { backgroundColor: descBgColor ?? viewStyle.font.color.main }]}
          >
            <Text style={styles.badgeText} numberOfLines={1}>
              {desc}
            </Text>
          </View>
        )}
      </View>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
    </TouchableOpacity>
  );
}

/** The sheet comes up from the lower edge while the shade fades in. */
function SlideIn({ children }: { children: React.ReactNode }) {
  const [offset] = useState(() => new Animated.Value(240));
  useEffect(() => {
    Animated.timing(offset, { toValue: 0, duration: 200, useNativeDriver: true }).start();
  }, [offset]);
  return <Animated.View style={{ transform: [{ translateY: offset }] }}>{children}</Animated.View>;
}

const { font, background, border } = viewStyle;

const styles = StyleSheet.create({
  shade: { flex: 1, backgroundColor: background.black_0_6 },
  free: { flex: 1 },
  panel: {
    paddingTop: 20,
    paddingBottom: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: background.F7F7F7,
  },
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  quarter: { width: '25%' },
  // Five do not fit on a narrow phone: there they share its width.
  single: { width: 80, flexShrink: 1 },
  target: { alignItems: 'center' },
  box: {
    width: 56,
    height: 56,
    borderRadius: 12,
    borderWidth: border.size.small,
    borderColor: border.color.E0E0E0,
    backgroundColor: background.white,
    overflow: 'hidden',
  },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 32, height: 32 },
  badge: { height: 16, justifyContent: 'center' },
  badgeText: { fontSize: 10, lineHeight: 16, color: font.color.white, textAlign: 'center' },
  name: {
    width: 72,
    maxWidth: '100%',
    minHeight: 32,
    marginTop: 8,
    fontSize: font.size.size12,
    lineHeight: 16,
    color: font.color.c666,
    textAlign: 'center',
  },
  cancel: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: background.white,
  },
  cancelText: { fontSize: font.size.size16, color: font.color.c333 },
  safeArea: { height: viewStyle.bottomSafeHeight, backgroundColor: background.white },
});
