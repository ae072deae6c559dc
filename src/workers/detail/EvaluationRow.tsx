import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/primitives';
import { AuntEvaluateItem } from '../evaluations/AuntEvaluateItem';
import type { AuntComment } from '../records';
import { sectionLook } from './ResumeSection';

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
    <View style={[sectionLook.card, !!title && sectionLook.first, isLast && sectionLook.last]}>
      {title ? (
        <Text style={sectionLook.title}>{title}</Text>
      ) : (
        <View style={[sectionLook.rule, styles.rule]} />
      )}
      <AuntEvaluateItem
        item={comment}
        isMore={!!onMore}
        onMore={onMore}
        onShowImage={onShowImages}
      />
    </View>
  );
});

const styles = StyleSheet.create({ rule: { marginVertical: 12 } });
