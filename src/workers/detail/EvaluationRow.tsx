import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../kit/Card';
import { viewStyle } from '../../look/viewStyle';
import { AuntEvaluateItem } from '../evaluations/AuntEvaluateItem';
import type { AuntComment } from '../../shared/worker/records';

interface EvaluationRowProps {
  comment: AuntComment;
  /** Given to the first one, which opens the section's card. */
  title?: string;
  isLast: boolean;
  onMore?: (comment: AuntComment) => void;
  onShowImages: (urls: string[], index: number) => void;
}

/** One evaluation: a part of its section's card. */
export const EvaluationRow = memo(function EvaluationRow({
  comment,
  title,
  isLast,
  onMore,
  onShowImages,
}: EvaluationRowProps) {
  return (
    <Card isContinued={!title} continues={!isLast}>
      {!!title && <CardTitle text={title} />}
      <View style={!title && styles.next}>
        <AuntEvaluateItem
          item={comment}
          isMore={!!onMore}
          onMore={onMore}
          onShowImage={onShowImages}
        />
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  next: { ...StyleSheet.flatten(viewStyle.style.borderTop), paddingTop: viewStyle.space.edge },
});
