import type { FlatListProps, ScrollViewProps, SectionListProps } from 'react-native';
import { FlatList as WebFlatList, SectionList as WebSectionList } from 'react-native-web';
import { ScrollView } from './ScrollView';

const drawScrollView = (props: ScrollViewProps) => <ScrollView {...props} />;

/** Lists that scroll in the simulated phone's own scroll view. */
export const FlatList = (props: FlatListProps<unknown>) => (
  <WebFlatList renderScrollComponent={drawScrollView} {...props} />
);
export const SectionList = (props: SectionListProps<unknown>) => (
  <WebSectionList renderScrollComponent={drawScrollView} {...props} />
);
