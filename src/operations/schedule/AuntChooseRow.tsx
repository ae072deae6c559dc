/*
 * Shows one worker as a card and turns a tap into a choice: the screen is left and the worker is
 * handed to `onChoose`. The navigation comes from the hook and not from the props, so it belongs
 * to the screen around the row.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Card } from '../../kit/Card';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { leaveWith, type Navigation } from '../../services/navigation/navigation';
import { ageText } from '../../shared/worker/ageText';
import { knownFacts } from '../../shared/worker/auntRowTexts';
import { WorkerSummary } from '../../shared/worker/WorkerSummary';
import type { ChooseAuntItem } from '../../shared/worker/records';

interface AuntChooseRowProps {
  item: ChooseAuntItem;
  onChoose: (item: ChooseAuntItem) => void;
}

/**
 * Serves both as the text for a worker without a status and as the value that is coloured green. A
 * missing or empty `jobStatus` therefore looks the same as an explicit 待岗; any other status is
 * yellow.
 */
const FREE = '待岗';

/** A worker in the list from which a booking takes its own. A tap also closes the list. */
export const AuntChooseRow = ({ item, onChoose }: AuntChooseRowProps) => {
  // Of the list that shows it, not of the form that has made it.
  const navigation = useNavigation<Navigation>();
  // The flag goes through `Number`, so '0' shows no mark, though as a string it would be truthy.
  const { jobStatus, recommendFlag } = item;
  const state = jobStatus || FREE;
  return (
    <Card hasButtons style={styles.card}>
      <WorkerSummary
        photo={item.auntHeadPhoto}
        name={item.insuredName}
        marks={!!Number(recommendFlag) && <Text style={styles.recommended}>推荐</Text>}
        facts={knownFacts(ageText(item.age), item)}
        jobs={item.jobIntensionsList?.slice(0, 3)}
        areJobsApart
        state={state}
        stateColor={state === FREE ? font.color.green : font.color.yellow1}
        description={item.description?.description}
        isChosen={!!item.checked}
        onPress={() => leaveWith(navigation, () => onChoose(item))}
      />
    </Card>
  );
};

const { text, radius, font, colours } = viewStyle;

const styles = StyleSheet.create({
  card: { marginTop: 0 },
  recommended: {
    ...text.tag,
    paddingHorizontal: 4,
    borderRadius: radius.tag,
    color: font.color.orange,
    backgroundColor: colours.orangeTag,
  },
});
