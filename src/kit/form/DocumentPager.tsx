import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { ViewPage } from '../ViewPage';

interface DocumentPagerProps {
  /** One for each kind of document. */
  children: ReactNode[];
  /** Position of the page shown. */
  page: number;
  /** The user has turned to another page. */
  onTurn: (page: number) => void;
}

/** Pages between which a swipe chooses; dots below tell which is shown. */
export const DocumentPager = ({ children, page, onTurn }: DocumentPagerProps) => (
  <View>
    <ViewPage page={page} onPageSelected={onTurn}>
      {children.map((child, index) => (
        <View key={index} style={styles.page}>
          {child}
        </View>
      ))}
    </ViewPage>
    <View style={styles.dots}>
      {children.map((_, index) => (
        <View key={index} style={[styles.dot, index === page && styles.darkDot]} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: 16 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingBottom: 14 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: viewStyle.grey.hint },
  darkDot: { backgroundColor: viewStyle.font.color.c333 },
});
