import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView as WebScrollView } from 'react-native-web';

type Props = ScrollViewProps & { ref?: Ref<WebScrollView> };

/** Pages stop anywhere while the mouse holds them. */
const isPulled = (node: HTMLElement) => node.style.scrollSnapType === 'none';

/** A scroll view that tells when it has come to rest. */
export function ScrollView({ ref, onMomentumScrollEnd, ...props }: Props) {
  const view = useRef<WebScrollView>(null);
  useImperativeHandle(ref, () => view.current!, []);

  useEffect(() => {
    const node: HTMLElement = view.current!.getScrollableNode();
    const rest = () => {
      if (isPulled(node)) return;
      const contentOffset = { x: node.scrollLeft, y: node.scrollTop };
      onMomentumScrollEnd?.({ nativeEvent: { contentOffset } } as never);
    };
    node.addEventListener('scrollend', rest);
    return () => node.removeEventListener('scrollend', rest);
  }, [onMomentumScrollEnd]);

  return <WebScrollView {...props} ref={view} />;
}
