import { useEffect, useRef, type ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

interface ViewPageProps {
  children: ReactNode[];
  /** Position of the page shown, when the owner decides it. */
  page?: number;
  /** The user has turned to another page. */
  onPageSelected?: (page: number) => void;
  /** Of a page: the window's, unless said otherwise. */
  width?: number;
  /** Whether the owner's choice slides in. */
  animated?: boolean;
}

/** Pages side by side, between which a swipe chooses. Those under a tab bar stand in a `TabView`. */
export function ViewPage({
  children,
  page,
  onPageSelected,
  width: given,
  animated = false,
}: ViewPageProps) {
  const pages = useRef<ScrollView>(null);
  const window = useWindowDimensions();
  const width = given ?? window.width;
  // After every drawing: a swipe that never settled leaves no other page standing.
  useEffect(() => {
    if (page !== undefined) pages.current?.scrollTo({ x: page * width, animated });
  });
  return (
    <ScrollView
      ref={pages}
      horizontal
      scrollsToTop={false}
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onMomentumScrollEnd={({ nativeEvent }) =>
        onPageSelected?.(Math.round(nativeEvent.contentOffset.x / width))
      }
    >
      {children.map((child, index) => (
        <View key={index} style={{ width }}>
          {child}
        </View>
      ))}
    </ScrollView>
  );
}
