import { useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native-web';

interface Props {
  refreshing: boolean;
  onRefresh?: () => void;
  tintColor?: string;
  colors?: string[];
  style?: object;
  children?: ReactNode;
}

const TRIGGER = 64;

/** Pull to refresh for a browser: a finger or a mouse pulls the list down from its top. */
export function RefreshControl({
  refreshing,
  onRefresh,
  tintColor,
  colors,
  style,
  children,
}: Props) {
  const start = useRef<number | null>(null);
  const [pulled, setPulled] = useState(0);
  const box = useRef<HTMLElement | null>(null);

  const isAtTop = () => {
    const list = box.current?.lastElementChild;
    return !list || list.scrollTop <= 0;
  };
  const down = (y: number) => {
    start.current = isAtTop() ? y : null;
  };
  const move = (y: number) => {
    if (start.current === null) return;
    setPulled(isAtTop() ? Math.max(0, Math.min(90, (y - start.current) / 2)) : 0);
  };
  const up = () => {
    if (pulled >= TRIGGER && !refreshing) onRefresh?.();
    start.current = null;
    setPulled(0);
  };
  const height = refreshing ? 48 : pulled;
  return (
    <View
      ref={box as never}
      style={[{ flex: 1, minHeight: 0 }, style]}
      {...({
        onTouchStart: (event: any) => down(event.nativeEvent.touches[0].pageY),
        onTouchMove: (event: any) => move(event.nativeEvent.touches[0].pageY),
        onTouchEnd: up,
        onMouseDown: (event: any) => down(event.pageY),
        onMouseMove: (event: any) => event.buttons === 1 && move(event.pageY),
        onMouseUp: up,
      } as object)}
    >
      {height > 0 && (
        <View style={{ height, alignItems: 'center', justifyContent: 'center' }}>
          <ActivityIndicator
            animating={refreshing || pulled >= TRIGGER}
            hidesWhenStopped={false}
            color={tintColor ?? colors?.[0] ?? '#999999'}
          />
        </View>
      )}
      {children}
    </View>
  );
}
