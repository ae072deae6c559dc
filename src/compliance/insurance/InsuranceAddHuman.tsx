import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { Failure } from '../../services/failure';
import { refetchAll } from '../../services/request/changes';
import { dayjs } from '../../services/values/dates';
import { isSameCard } from '../../services/values/checks';
import { withoutNulls } from '../../services/values/withoutNulls';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { addInsured, queryPolicy, queryPricedPolicy } from './api';
import { ChangePeoplePage, PeopleCard } from './ChangePeoplePage';
import { inForce, type InsuranceOrderRecord, type PolicyPerson } from './records';
import { nobody, useInsuredForm, withChosen } from './useInsuredForm';

const DAY = 86_400_000;
const YEAR = 365;

/** About what further people cost in yuan: the days of a year that are left of the policy. */
export function estimateOf(
  { goodsPrice, effectDate }: InsuranceOrderRecord,
  people: number,
  now = Date.now(),
): number | undefined {
  const start = dayjs(effectDate).valueOf();
  if (!goodsPrice || !effectDate || Number.isNaN(start)) return undefined;
  const today = dayjs(now).startOf('day').valueOf();
  const elapsed = start > now ? 0 : Math.min(0, Math.floor((start - today) / DAY));
  const yuan = (((YEAR + elapsed) * goodsPrice) / 100 / YEAR) * people;
  return Math.max(0, Math.round(yuan * 100) / 100);
}

/** Puts further workers on a policy. */
export function InsuranceAddHuman({ navigation, route }: ScreenProps<'InsuranceAddHuman'>) {
  const { insurance, callBack } = route.params;
  const { orderNo, goodsPrice } = insurance;
  // A colleague may have added others since the list was read.
  const read = useLoad(queryPricedPolicy, [orderNo ?? ''], {
    loading: goodsPrice ? undefined : '加载中',
  });
  // The list may know what the policy by itself lacks, such as the price.
  const policy: InsuranceOrderRecord = { ...insurance, ...withoutNulls(read.value ?? {}) };
  const { values, enter, submit } = useInsuredForm(navigation, policy, callBack, {
    start: nobody,
    refusal: ({ people }) => (people.length ? undefined : '请选择添加被保险人'),
    async check({ people }) {
      const holders = inForce((await queryPolicy(orderNo ?? '')) ?? {});
      const isInsured = ({ insuredNo }: PolicyPerson) =>
        holders.some((holder) => isSameCard(holder.insuredNo, insuredNo));
      const insured = people.filter(isInsured);
      if (!insured.length) return;
      // The others can go out by the next tap.
      enter((held) => ({ people: held.people.filter((person) => !isInsured(person)) }));
      refetchAll();
      const names = insured.map(({ insuredName }) => insuredName).join('、');
      throw new Failure(`${names}已在保单中，请核对`, { saysWhy: true });
    },
    send: ({ people }) => addInsured(orderNo ?? '', people, dayjs().format('YYYY-MM-DD HH')),
    loading: '提交中...',
    done: '加人成功',
  });
  const { people } = values;
  const choose = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: true,
      contain: false,
      auntList: [...inForce(policy), ...people].map(({ insuredNo }) => ({
        insuredNo: insuredNo ?? '',
      })),
      callBack: (chosen) => enter(withChosen(chosen)),
    });

  return (
    <ChangePeoplePage
      footer={
        <View style={styles.foot}>
          <Text style={styles.sum}>{`￥${estimateOf(policy, people.length) ?? '--'}`}</Text>
          <TouchableOpacity accessibilityRole="button" style={styles.submit} onPress={submit}>
            <Text style={styles.submitText}>提交</Text>
          </TouchableOpacity>
        </View>
      }
    >
      <PeopleCard title="添加被保险人" people={people} choose={choose} />
    </ChangePeoplePage>
  );
}

const { text, colours, font, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: bottomSafeHeight,
    backgroundColor: background.white,
  },
  sum: { ...text.sum, flex: 1, fontSize: 22, textAlign: 'center', color: colours.alarm },
  submit: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 50,
    backgroundColor: font.color.main,
  },
  submitText: { ...text.row, color: font.color.white },
});
