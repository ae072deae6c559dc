/*
 * Draws a sheet at the foot of a `Layer`: a header, a wrapping row of share targets and a cancel
 * button. It keeps no state, so `visible` comes from the owner and a tap only calls back. Choosing
 * a target calls `onSelect` and leaves the sheet open until the owner changes `visible`; the
 * cancel button and the layer's own closing both end in `onCancle`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '../look/layer/Layer';
import { Icon } from '../look/Icon';
import { Text, TouchableOpacity } from '../look/primitives';
import { bottomSafeHeight } from '../look/device';
import { glyphs } from '../look/glyphs';
import { viewStyle } from '../look/viewStyle';
import { ShareModalHeader, type ShareModalHeaderProps } from './ShareModalHeader';

export interface ShareTarget {
  /** Tells the targets apart, so titles must differ. */
  title: string;
  /**
   * Goes to `Icon` as its `iconCode`, drawn in white on a badge of `iconBGColor`.
   */
  icon: number | string;
  iconBGColor: string;
}

export interface ShareModalProps<T extends ShareTarget> extends ShareModalHeaderProps {
  visible?: boolean;
  /**
   * Null or undefined brings the default targets; an empty list counts as given and leaves the
   * sheet with no targets.
   */
  source?: T[] | null;
  /**
   * When `source` is left out, the item is one of the default targets, which carry only the fields
   * of `ShareTarget`, whatever `T` says.
   */
  onSelect?: (item: T) => void;
  onCancle?: () => void;
  /** Fills the space above the sheet, which else cancels when tapped. */
  children?: ReactNode;
}

const defaultTargets: ShareTarget[] = [
  { title: '微信', icon: glyphs.wechat, iconBGColor: viewStyle.colours.wechat },
  { title: '朋友圈', icon: glyphs.moments, iconBGColor: viewStyle.colours.moments },
];

/** The older kit's share sheet. Its owner shares, and hides it. */
export function ShareModal<T extends ShareTarget = ShareTarget>({
  visible = false,
  source,
  onSelect,
  onCancle,
  children,
  ...header
}: ShareModalProps<T>) {
  // The header returns null when it has neither title nor check box, so the targets then stand at
  // the top of the sheet. With `children` the layer is told to ignore taps, since that space then
  // belongs to them and a tap there must not cancel.
  return (
    <Layer
      visible={visible}
      onClose={() => onCancle?.()}
      shade={viewStyle.background.black_0_6}
      at="foot"
      animation="none"
      ignoresTaps={!!children}
    >
      {!!children && <View style={styles.above}>{children}</View>}
      <View style={styles.sheet}>
        <ShareModalHeader {...header} />
        <View style={styles.targets}>
          {(source ?? (defaultTargets as T[])).map((item) => (
            <TouchableOpacity
              key={item.title}
              accessibilityRole="button"
              style={styles.target}
              onPress={() => onSelect?.(item)}
            >
              <View style={[styles.badge, { backgroundColor: item.iconBGColor }]}>
                <Icon iconCode={item.icon} style={styles.glyph} />
              </View>
              <Text numberOfLines={1} style={styles.title}>
                {item.title}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.cancel}
          onPress={() => onCancle?.()}
        >
          <Text style={styles.cancelText}>取消</Text>
        </TouchableOpacity>
      </View>
    </Layer>
  );
}

const { white } = viewStyle.font.color;

/**
 * At a width of 33% three targets fit in a row and a fourth wraps to the next. The badge's radius
 * is half its side of 50, which makes it a circle; change the three numbers together.
 */
const styles = StyleSheet.create({
  above: { flex: 1 },
  sheet: { paddingBottom: bottomSafeHeight, backgroundColor: white },
  targets: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 10 },
  target: { alignItems: 'center', width: '33%', paddingVertical: 10 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
  },
  glyph: { fontSize: 30, color: white },
  title: { marginTop: 8, fontSize: 12, color: viewStyle.background.black_0_6 },
  cancel: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 55,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: viewStyle.grey.line,
    backgroundColor: white,
  },
  cancelText: { fontSize: 16, color: viewStyle.background.black_0_8 },
});
