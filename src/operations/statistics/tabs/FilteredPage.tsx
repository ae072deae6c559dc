/*
 * Lays out a statistics tab: the filter rows, a heading and then the figures, or WhyEmpty as long
 * as there are none. FilteredHead is the upper part alone, which a list can take as its own head.
 * FilteredPage puts that part into a ScrollView and lets the caller's function draw the loaded
 * value.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormRows } from '../../../kit/form/FormPage';
import { WhyEmpty } from '../../../kit/loading/Loaded';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { Load } from '../../../kit/loading/useLoad';
import type { Filters } from '../filters/useFilters';

interface FilteredHeadProps {
  filters: Filters;
  /** The rows. */
  children: ReactNode;
}

/** The filters over what they give. */
export const FilteredHead = ({ filters: { employee }, children }: FilteredHeadProps) => (
  <>
    <FormRows>{children}</FormRows>
    <Text style={styles.heading}>统计结果</Text>
    {employee.value === undefined && <WhyEmpty from={employee} />}
  </>
);

interface FilteredPageProps<Figures> {
  filters: Filters;
  rows: ReactNode;
  /**
   * The whole load and not just its value, because WhyEmpty needs it while there is no value.
   */
  figures: Load<Figures>;
  /** Draws the figures, once they are known. */
  children: (figures: Figures | null) => ReactNode;
}

export function FilteredPage<Figures>({
  filters,
  rows,
  figures,
  children,
}: FilteredPageProps<Figures>) {
  const { value } = figures;
  // Undefined means not loaded, whereas null is an answer and still reaches the function. The
  // function may give nothing to draw, such as 0 for an empty list; the `!!result` below then
  // leaves out the box and keeps a bare 0 from being rendered outside a Text, which React Native
  // does not allow.
  const result = value !== undefined && children(value);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <FilteredHead filters={filters}>{rows}</FilteredHead>
      {filters.isReady && value === undefined && <WhyEmpty from={figures} />}
      {!!result && <View style={styles.result}>{result}</View>}
    </ScrollView>
  );
}

const { text, space, radius, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide + bottomSafeHeight },
  heading: { ...text.title, padding: space.edge, paddingBottom: space.gap },
  result: {
    marginHorizontal: space.edge,
    padding: space.edge,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
});
