import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { emptyPictures } from './emptyPictures';
import { ListEmptyView } from './ListEmptyView';

export interface NoDataViewProps {
  content?: string;
  hintImageUri?: string;
  contentStyle?: StyleProp<TextStyle>;
  /** Accepted, without effect. */
  style?: StyleProp<ViewStyle>;
}

/** Says in the owner's words that there is nothing to show. */
export function NoDataView({
  content = '',
  hintImageUri = emptyPictures.noDataView,
  contentStyle,
}: NoDataViewProps) {
  return (
    <ListEmptyView
      noDataTipText={content}
      hintImageUri={hintImageUri}
      contentStyle={contentStyle}
    />
  );
}

export { NoDataView as NoData };
