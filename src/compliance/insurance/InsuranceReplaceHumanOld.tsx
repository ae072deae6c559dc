import { StyleSheet } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';
import { isSame } from '../../services/values/isSame';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { replaceOne } from './api';
import { ChangePeoplePage, PeopleCard } from './ChangePeoplePage';
import { replacementOf } from './InsuranceReplaceHuman';
import { offeredPeople } from './offeredPeople';
import { useInsuredForm } from './useInsuredForm';
import type { ChosenAunt } from '../../shared/worker/records';

/** Exchanges one of a policy's people, as the older insurers do. */
export function InsuranceReplaceHumanOld({
  navigation,
  route,
}: ScreenProps<'InsuranceReplaceHumanOld'>) {
  const { insuranceOrder, insuredInfoList: insured = [], callBack } = route.params;
  const { values, enter, submit } = useInsuredForm(navigation, insuranceOrder, callBack, {
    start: { leaving: insured, coming: [] as ChosenAunt[] },
    refusal({ leaving, coming }) {
      // Nobody loses her cover because nobody was chosen.
      if (leaving.length !== 1) return '请选择原始保险人';
      return coming.length ? undefined : '请选择现保险人';
    },
    send: ({ leaving, coming }) =>
      replaceOne(
        insuranceOrder.orderNo ?? '',
        replacementOf(leaving[0]!, coming[0]),
        dayjs().format('YYYY-MM-DD'),
      ),
    loading: '换人中...',
    done: '换人成功',
  });
  const chooseOld = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: false,
      contain: true,
      needState: false,
      showAddNewBtn: 1,
      auntList: offeredPeople(insured),
      needSearchMatchResultHint: false,
      callBack: ([chosen]) =>
        chosen &&
        enter({ leaving: insured.filter(({ insuredNo }) => isSame(insuredNo, chosen.insuredNo)) }),
    });
  const chooseNew = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: false,
      contain: false,
      auntList: offeredPeople(insured),
      needCheckMobile: true,
      callBack: (chosen) => enter({ coming: chosen.slice(0, 1) }),
    });

  if (!insuranceOrder) return null;
  return (
    <ChangePeoplePage footer={<PublicPageBtn btnConfig={[{ text: '保存', click: submit }]} />}>
      <PeopleCard title="换掉的被保险人" people={values.leaving} choose={chooseOld} />
      <PeopleCard title="现保险人" people={values.coming} choose={chooseNew} />
      <Text style={styles.notice}>更换家政员后，保单需2个工作日生效</Text>
    </ChangePeoplePage>
  );
}

const styles = StyleSheet.create({ notice: { ...viewStyle.text.hint, textAlign: 'center' } });
