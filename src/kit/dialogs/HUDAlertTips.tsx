/*
 * Draws an icon card over a dark shade, with up to three ways out: a cross in its corner when
 * `onDismiss` is given, the row of buttons, and a mark below the card when `hasMarkBelow` is set.
 * All three call `close`; the cross then calls `onDismiss`, a button calls `btnClickCallback` with
 * its position, and the mark calls nothing more. `createDialogs` passes its slot's `hide` as
 * `close`.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { HUDAlertTipsConfig } from '../../services/feedback/dialogConfigs';
import { DialogLayer } from './DialogLayer';
import { PlainButtons } from './PlainButtons';

interface HUDAlertTipsProps {
  config: HUDAlertTipsConfig;
  close: () => void;
}

/** The alert card in the main colour, with a large icon. */
export function HUDAlertTips({ config, close }: HUDAlertTipsProps) {
  const {
    iconCode,
    title,
    desc,
    onDismiss,
    hasMarkBelow = false,
    buttons,
    btnClickCallback,
  } = config;
  return (
    <DialogLayer shade={viewStyle.background.black_0_8}>
      <View style={[styles.card, { backgroundColor: viewStyle.font.color.main }]}>
        <View style={styles.content}>
          {onDismiss && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="关闭"
              style={styles.dismiss}
              onPress={() => {
                // Closing comes first so that `onDismiss` may show another card in the same slot;
                // the other way round, this `close` would take that one away.
                close();
                onDismiss();
              }}
            >
              <Icon iconCode={glyphs.closeDisc} style={styles.dismissGlyph} />
            </TouchableOpacity>
          )}
          {!!iconCode && <Icon iconCode={iconCode} style={[styles.icon, config.iconStyle]} />}
          {!!title && <Text style={[styles.title, config.titleStyle]}>{title}</Text>}
          {!!desc && <Text style={[styles.desc, config.descStyle]}>{desc}</Text>}
        </View>
        <PlainButtons
          buttons={buttons ?? [{ text: '返回' }]}
          onPress={(index) => {
            // The same order as at the cross. The index counts from 0 in the order of `buttons`:
            // of 稍后 and 现在, the second reports 1, and the 返回 used when there are no `buttons`
            // reports 0.
            close();
            btnClickCallback?.(index);
          }}
        />
      </View>
      {hasMarkBelow && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={styles.markBelow}
          onPress={close}
        >
          <Icon iconCode={glyphs.closeCard} style={styles.glyphBelow} />
        </TouchableOpacity>
      )}
    </DialogLayer>
  );
}

/**
 * `overflow: 'hidden'` cuts the square corners of the button row to the card's radius. `dismiss`
 * is placed absolutely, so it takes no part in the centred column or its gaps.
 */
const styles = StyleSheet.create({
  card: { width: 300, borderRadius: 4, overflow: 'hidden' },
  content: { alignItems: 'center', gap: 12, paddingVertical: 30 },
  dismiss: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
  },
  dismissGlyph: { fontSize: 20, color: viewStyle.font.color.white },
  markBelow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    marginTop: 12,
  },
  glyphBelow: { fontSize: 36, color: viewStyle.font.color.white },
  icon: { fontSize: 75, lineHeight: 80, color: viewStyle.font.color.white },
  title: {
    marginHorizontal: 24,
    fontSize: 22,
    lineHeight: 30,
    fontWeight: 'bold',
    textAlign: 'center',
    color: viewStyle.font.color.white,
  },
  desc: {
    marginHorizontal: 48,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: viewStyle.font.color.white,
  },
});
