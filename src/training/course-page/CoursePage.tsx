import { useLayoutEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBarAtTop } from '../../kit/list/useBarAtTop';
import { viewStyle } from '../../look/viewStyle';
import { CourseTabBar } from './CourseTabBar';

interface CoursePageProps {
  /** Scrolls away; the tabs stay. */
  head: ReactNode;
  tabArray: string[];
  tabIndex: number;
  onTabChange: (index: number) => void;
  /** The part that the tab stands for. */
  children: ReactNode;
}

/** A course in parts. Each part begins at its start, however far the one before was read. */
export function CoursePage({ head, tabArray, tabIndex, onTabChange, children }: CoursePageProps) {
  const { list, minHeight, showFirstRow, onHeadLayout, onLayout, onScroll } =
    useBarAtTop<ScrollView>();
  useLayoutEffect(showFirstRow, [showFirstRow, tabIndex]);
  return (
    <ScrollView
      ref={list}
      style={styles.page}
      contentContainerStyle={[styles.content, { minHeight }]}
      stickyHeaderIndices={[1]}
      scrollEventThrottle={16}
      onLayout={onLayout}
      onScroll={onScroll}
    >
      <View onLayout={onHeadLayout}>{head}</View>
      <CourseTabBar
        tabStyle="average"
        tabArray={tabArray}
        tabIndex={tabIndex}
        onTabChange={onTabChange}
      />
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: viewStyle.space.wide },
});
