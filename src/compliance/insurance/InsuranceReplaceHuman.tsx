import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';
import { isSame } from '../../services/values/isSame';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { AddPersonLink } from './AddPersonLink';
import { replaceAll, type Replacement } from './api';
import { ChangePeoplePage } from './ChangePeoplePage';
import { InsuredPersonItem } from './InsuredPersonItem';
import { isAmong, type PolicyPerson } from './records';
import { useInsuredForm } from './useInsuredForm';
import type { ChosenAunt } from '../../shared/worker/records';

type NewPerson = Pick<ChosenAunt, 'insuredName' | 'insuredNo'>;

/** One who takes the place of another, or her own. */
export const replacementOf = (old: PolicyPerson, next: PolicyPerson = old): Replacement => ({
  goodsNo: old.goodsNo ?? '',
  oldInsuredName: old.insuredName ?? '',
  oldInsuredNo: old.insuredNo ?? '',
  newInsuredName: next.insuredName ?? '',
  newInsuredNo: next.insuredNo ?? '',
});

/**
 * Everybody of the policy: first those who stay, also by being chosen anew, then the others with who
 * takes their places, in order.
 */
function replacementsOf(
  insured: readonly PolicyPerson[],
  kept: readonly PolicyPerson[],
  added: readonly NewPerson[],
): Replacement[] {
  const stays = (person: PolicyPerson) => kept.includes(person) || isAmong(added)(person);
  const coming = added.filter((person) => !isAmong(insured)(person));
  return [
    ...insured.filter(stays).map((person) => replacementOf(person)),
    ...insured
      .filter((person) => !stays(person))
      .map((person, index) => replacementOf(person, coming[index])),
  ];
}

/** Exchanges any number of a policy's people at once. */
export function InsuranceReplaceHuman({ navigation, route }: ScreenProps<'InsuranceReplaceHuman'>) {
  const { insuranceOrder, insuredInfoList: insured = [], callBack } = route.params;
  const count = insured.length;
  const { values, enter, submit } = useInsuredForm(navigation, insuranceOrder, callBack, {
    start: { kept: insured, added: [] as ChosenAunt[] },
    refusal({ kept, added }) {
      if (kept.length === count) return '未发现保险人员变化';
      return kept.length + added.length < count ? `您需要选择${count}个保险人员` : undefined;
    },
    send: ({ kept, added }) =>
      replaceAll(
        insuranceOrder.orderNo ?? '',
        replacementsOf(insured, kept, added),
        dayjs().format('YYYY-MM-DD'),
      ),
    loading: '换人中...',
    done: '换人成功',
  });
  const { kept, added } = values;
  const choose = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: false,
      contain: false,
      // One who was taken off may come back. One who stays must not be insured twice.
      auntList: [...kept, ...added].map(({ insuredNo }) => ({ insuredNo: insuredNo ?? '' })),
      needCheckMobile: true,
      callBack: ([chosen]) => chosen && enter((held) => ({ added: [...held.added, chosen] })),
    });
  const without = <Person extends PolicyPerson>(people: Person[], { insuredNo }: PolicyPerson) =>
    people.filter((person) => !isSame(person.insuredNo, insuredNo));

  if (!insuranceOrder) return null;
  return (
    <ChangePeoplePage footer={<PublicPageBtn btnConfig={[{ text: '保存', click: submit }]} />}>
      <View style={styles.card}>
        <Text style={viewStyle.text.title}>{`现保险(${count})人`}</Text>
        {kept.map((person, index) => (
          <InsuredPersonItem
            key={person.insuredNo}
            index={index}
            aunt={person}
            onPress={() => enter({ kept: without(kept, person) })}
          />
        ))}
        {added.map((person, index) => (
          <InsuredPersonItem
            key={`new${person.insuredNo}`}
            index={kept.length + index}
            aunt={person}
            onPress={() => enter({ added: without(added, person) })}
          />
        ))}
        <AddPersonLink
          text="选择家政员"
          disabled={kept.length + added.length >= count}
          onPress={choose}
        />
      </View>
    </ChangePeoplePage>
  );
}

const { space, radius, background } = viewStyle;

const styles = StyleSheet.create({
  card: {
    padding: space.edge,
    paddingBottom: space.line,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
});
