/*
 * Draws one worker as a card: a summary that chooses the worker when pressed and, if the opener
 * wants it, a bar to share or call. It holds no state; the item goes back through the callbacks it
 * is given. Being memoized, it draws again only when one of its props changes, so those callbacks
 * should keep their identity.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { viewStyle } from '../../look/viewStyle';
import { joined } from '../../services/values/joined';
import { ageText } from '../../shared/worker/ageText';
import { knownFacts } from '../../shared/worker/auntRowTexts';
import { getAuntStateColor } from '../../shared/worker/getAuntStateColor';
import { WorkerSummary } from '../../shared/worker/WorkerSummary';
import type { ChooseAuntItem } from '../../shared/worker/records';

interface ChooserRowProps {
  item: ChooseAuntItem;
  /** Absent while only one worker is chosen. */
  isChosen?: boolean;
  /**
   * When false, the state text is left out entirely, even if the worker has one.
   */
  needState: boolean;
  onPress: (item: ChooseAuntItem) => void;
  /** The bar under the row stands only with these. */
  onShare?: (item: ChooseAuntItem) => void;
  onCall?: (item: ChooseAuntItem) => void;
}

/** One worker of the chooser. */
export const ChooserRow = memo(function ChooserRow({
  item,
  isChosen,
  needState,
  onPress,
  onShare,
  onCall,
}: ChooserRowProps) {
  // The name falls back to insuredName only if identity or its name is null or absent; an empty
  // name is kept. Of insuredNo just the last four characters show, so 'A1234567' reads (*4567),
  // and String() allows for a number. An empty jobStatus counts as missing and reads 待岗, while the
  // colour is looked up from the raw status.
  const { insuredNo, insuredName, identity, jobStatus } = item;
  // The bar needs both callbacks; with one alone it is not drawn. It lies outside the summary, so
  // its buttons do not choose the worker.
  return (
    <View style={styles.card}>
      <WorkerSummary
        photo={viewStyle.getDefaultAuntAvater(item.auntHeadPhoto)}
        name={joined([
          identity?.name ?? insuredName,
          insuredNo && `(*${String(insuredNo).slice(-4)})`,
        ])}
        facts={knownFacts(ageText(identity?.age), item)}
        jobs={item.jobIntensionsList?.slice(0, 3)}
        jobsWidth={162}
        state={needState ? jobStatus || '待岗' : undefined}
        stateColor={getAuntStateColor(jobStatus)}
        description={item.description?.description}
        isChosen={isChosen}
        onPress={() => onPress(item)}
      />
      {onShare && onCall && (
        <View style={styles.bar}>
          <Button outlined title="分享" onPress={() => onShare(item)} />
          <Button title="打电话" onPress={() => onCall(item)} />
        </View>
      )}
    </View>
  );
});

const { edge } = viewStyle.space;

/**
 * The negative margin cancels the card's bottom padding, so the bar reaches down to the card's
 * edge.
 */
const styles = StyleSheet.create({
  card: { padding: edge, backgroundColor: viewStyle.background.white },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: edge,
    height: 49,
    marginBottom: -edge,
  },
});
