import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView as WebScrollView } from 'react-native-web';

type Props = ScrollViewProps & { ref?: Ref<WebScrollView> };

/** Pixels of movement that make a press a pull. */
const SLACK = 4;

const swallow = (event: Event) => event.stopPropagation();

/** Pages stop anywhere while the mouse holds them. */
const isPulled = (node: HTMLElement) => node.style.scrollSnapType === 'none';

/** Lets a mouse turn the pages, as a finger does. */
function turnByMouse(node: HTMLElement): () => void {
  let start: { pointer: number; left: number } | undefined;

  const move = ({ clientX }: MouseEvent) => {
    const way = start!.pointer - clientX;
    if (!isPulled(node) && Math.abs(way) < SLACK) return;
    node.style.scrollSnapType = 'none';
    node.scrollLeft = start!.left + way;
  };
  const release = ({ clientX }: MouseEvent) => {
    window.removeEventListener('mousemove', move);
    if (!isPulled(node)) return;
    const page = node.clientWidth;
    const turn = Math.sign(Math.round(((start!.pointer - clientX) / page) * 1.5));
    node.style.scrollSnapType = '';
    node.scroll({ left: start!.left + turn * page, behavior: 'smooth' });
    // The click that ends a pull is no press on what lies below the mouse.
    node.addEventListener('click', swallow, true);
    setTimeout(() => node.removeEventListener('click', swallow, true));
  };
  const grab = (event: MouseEvent) => {
    event.preventDefault();
    start = { pointer: event.clientX, left: node.scrollLeft };
    window.addEventListener('mousemove', move);
    window.addEventListener('mouseup', release, { once: true });
  };
  node.addEventListener('mousedown', grab);
  return () => {
    node.removeEventListener('mousedown', grab);
    window.removeEventListener('mousemove', move);
    window.removeEventListener('mouseup', release);
  };
}

/** A scroll view that tells when it has come to rest, and whose pages a mouse can turn. */
export function ScrollView({ ref, onMomentumScrollEnd, ...props }: Props) {
  const view = useRef<WebScrollView>(null);
  useImperativeHandle(ref, () => view.current!, []);
  const hasPages = !!props.horizontal && !!props.pagingEnabled;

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
  useEffect(
    () => (hasPages ? turnByMouse(view.current!.getScrollableNode()) : undefined),
    [hasPages],
  );

  return <WebScrollView {...props} ref={view} />;
}
