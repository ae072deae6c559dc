import { useEffect, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { viewStyle } from '../theme/viewStyle';

interface DocumentPagerProps {
  /** One for each kind of document. */
  children: ReactNode[];
  /** Position of the page shown. */
  page: number;
  /** The user has turned to another page. */
  onTurn: (page: number) => void;
}

const { width } = viewStyle.device;

/** Pages as wide as the screen, between which a swipe chooses; dots below tell which is shown. */
export function DocumentPager({ children, page, onTurn }: DocumentPagerProps) {
  const pages = useRef<ScrollView>(null);
  // After every drawing: a swipe that never settled leaves no other page standing.
  useEffect(() => {
    pages.current?.scrollTo({ x: page * width, animated: false });
  });
  return (
    <View>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onMomentumScrollEnd={({ nativeEvent }) =>
          onTurn(Math.round(nativeEvent.contentOffset.x / width))
        }
      >
        {children.map((child, index) => (
          <View key={index} style={styles.page}>
            {child}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {children.map((_, index) => (
          <View key={index} style={[styles.dot, index === page && styles.darkDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width, alignItems: 'center', paddingVertical: 16 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingBottom: 14 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#D5DAE3' },
  darkDot: { backgroundColor: viewStyle.font.color.c333 },
});
