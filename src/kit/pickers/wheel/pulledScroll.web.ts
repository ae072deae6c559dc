import { useEffect, type RefObject } from 'react';
import { StyleSheet, type ScrollView, type TextStyle, type ViewStyle } from 'react-native';

/** How a browser's scroll view stops at whole rows. */
export const snapping = StyleSheet.create({
  wheel: { scrollSnapType: 'y mandatory', userSelect: 'none' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as TextStyle,
});

/** Pixels of movement that make a press a pull. */
const SLACK = 4;
/** Milliseconds that a wheel runs on after it was let go. */
const RUN_ON = 150;

/** Lets a mouse pull the rows as a finger does, which browsers leave to the page. */
export function usePulledScroll(
  scroll: RefObject<ScrollView | null>,
  rowHeight: number,
  onGrab: () => void,
): void {
  useEffect(() => {
    const node: HTMLElement = scroll.current!.getScrollableNode();
    let start = { pointer: 0, top: 0 };
    let last = { pointer: 0, time: 0, speed: 0 };
    let isPulled = false;

    const move = ({ clientY, timeStamp }: PointerEvent) => {
      const way = start.pointer - clientY;
      if (!isPulled && Math.abs(way) < SLACK) return;
      isPulled = true;
      const speed = (last.pointer - clientY) / Math.max(timeStamp - last.time, 1);
      last = { pointer: clientY, time: timeStamp, speed };
      node.style.scrollSnapType = 'none';
      node.scrollTop = start.top + way;
    };
    const snapAgain = () => {
      node.style.scrollSnapType = '';
    };
    const release = ({ timeStamp }: PointerEvent) => {
      window.removeEventListener('pointermove', move);
      if (!isPulled) return;
      const runOn = timeStamp - last.time < 50 ? last.speed * RUN_ON : 0;
      const row = Math.round((node.scrollTop + runOn) / rowHeight);
      node.addEventListener('scrollend', snapAgain, { once: true });
      node.scroll({ top: row * rowHeight, behavior: 'smooth' });
    };
    const grab = ({ pointerType, clientY, timeStamp }: PointerEvent) => {
      onGrab();
      isPulled = false;
      if (pointerType !== 'mouse') return;
      start = { pointer: clientY, top: node.scrollTop };
      last = { pointer: clientY, time: timeStamp, speed: 0 };
      window.addEventListener('pointermove', move);
      window.addEventListener('pointerup', release, { once: true });
    };
    // The click that ends a pull is no press on the row below the mouse.
    const click = (event: MouseEvent) => {
      if (isPulled) event.stopPropagation();
    };

    node.addEventListener('pointerdown', grab);
    node.addEventListener('wheel', onGrab, { passive: true });
    node.addEventListener('click', click, true);
    return () => {
      window.removeEventListener('pointermove', move);
      window.removeEventListener('pointerup', release);
      node.removeEventListener('pointerdown', grab);
      node.removeEventListener('wheel', onGrab);
      node.removeEventListener('click', click, true);
    };
  }, [scroll, rowHeight, onGrab]);
}
