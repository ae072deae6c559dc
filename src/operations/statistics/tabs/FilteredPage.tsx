import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormRows } from '../../../kit/form/FormPage';
import { LoadFailed, Waiting } from '../../../kit/Loaded';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { Load } from '../../../kit/useLoad';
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
    {isLost(employee) && <LoadFailed retry={employee.load} top={0} />}
  </>
);

const isLost = <Value,>({ state, value }: Load<Value>) => state === 'failed' && value === undefined;

interface FilteredPageProps<Figures> {
  filters: Filters;
  rows: ReactNode;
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
  const result = figures.value !== undefined && children(figures.value);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <FilteredHead filters={filters}>{rows}</FilteredHead>
      {isLost(figures) && <LoadFailed retry={figures.load} top={0} />}
      {filters.isReady && figures.value === undefined && figures.state === 'loading' && <Waiting />}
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
