import { cloneElement, useEffect, useMemo, useRef, useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native-web';
import { phone } from './phone';
import { listenToPulls } from './pullDown';

interface Props {
  refreshing: boolean;
  onRefresh?: () => void;
  enabled?: boolean;
  tintColor?: string;
  colors?: string[];
  progressViewOffset?: number;
  /** The scroll view passes its own style and itself. */
  style?: ViewStyle;
  children?: ReactElement<{ style?: ViewStyle }>;
}

/** The indicator follows at half the finger's pace, and a release below this height reloads. */
const TRIGGER = 56;
const FURTHEST = 90;
const RESTING = 56;
const SIZE = 40;

/** What places a scroll view among its neighbours. */
const placing =
  /^(margin|flex(Grow|Shrink|Basis)?$|alignSelf$|(min|max)?(width|height)$|position$|left$|right$|top$|bottom$|start$|end$|inset|transform|zIndex$)/i;

/** As on a phone the control lies around the scroll view: it takes the place, the view keeps the rest. */
function splitStyle(style: ViewStyle | undefined) {
  const fields = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    outer: Object.fromEntries(fields.filter(([name]) => placing.test(name))) as ViewStyle,
    inner: Object.fromEntries(fields.filter(([name]) => !placing.test(name))) as ViewStyle,
  };
}

/**
 * Pull to refresh for a browser: a finger or a mouse pulls the list down from
 * its top. On iOS the list makes room for the indicator, on Android it lies over it.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  colors,
  progressViewOffset = 0,
  style,
  children,
}: Props) {
  const box = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const latest = useRef({ canPull: false, onRefresh });
  useEffect(() => {
    latest.current = { canPull: enabled && !refreshing, onRefresh };
  });
  useEffect(
    () =>
      listenToPulls(box.current as unknown as HTMLElement, {
        canPull: () => latest.current.canPull,
        onPull: (distance) => setPulled(Math.min(distance / 2, FURTHEST)),
        onRelease: (distance) => {
          if (distance / 2 >= TRIGGER) latest.current.onRefresh?.();
        },
      }),
    [],
  );

  // The list is not drawn again while it is pulled.
  const { outer, list } = useMemo(() => {
    const { outer, inner } = splitStyle(style);
    const inside = { ...inner, ...styles.list };
    return { outer, list: children && cloneElement(children, { style: inside }) };
  }, [children, style]);
  const shown = refreshing ? RESTING : pulled;
  const isIos = phone.os === 'ios';
  useEffect(() => {
    if (!isIos) return;
    const list = (box.current as unknown as HTMLElement).lastElementChild as HTMLElement;
    list.style.transition = pulled ? '' : 'transform 200ms';
    list.style.transform = shown ? `translateY(${shown}px)` : '';
  }, [isIos, shown, pulled]);
  return (
    <View ref={box} style={[styles.box, outer]}>
      <View
        pointerEvents="none"
        style={[
          styles.indicator,
          !isIos && styles.disc,
          { transform: [{ translateY: shown && shown + progressViewOffset }] },
          !pulled && styles.gliding,
          { opacity: refreshing ? 1 : Math.min(pulled / TRIGGER, 1) },
        ]}
      >
        <ActivityIndicator
          animating={refreshing || pulled >= TRIGGER}
          hidesWhenStopped={false}
          color={(isIos ? tintColor : colors?.[0]) ?? '#999999'}
        />
      </View>
      {list}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // The browser's own pull to refresh stays out of it.
  list: { flexGrow: 1, flexShrink: 1, overscrollBehaviorY: 'contain' } as ViewStyle,
  indicator: {
    position: 'absolute',
    zIndex: 1,
    top: -SIZE,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { backgroundColor: '#ffffff', boxShadow: '0 1px 5px rgba(0, 0, 0, 0.25)' },
  gliding: {
    transitionProperty: 'transform, opacity',
    transitionDuration: '200ms',
  } as ViewStyle,
});
