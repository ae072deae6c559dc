import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { dayjs } from '../../services/dates';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { replaceOne } from './api';
import { ChangePeoplePage, PeopleCard } from './ChangePeoplePage';
import { replacementOf } from './InsuranceReplaceHuman';
import { offeredPeople } from './offeredPeople';
import type { PolicyPerson } from './records';
import { useInsuredChange } from './useChangedPeople';
import type { ChosenAunt } from '../../shared/worker/records';

/** Exchanges one of a policy's people, as the older insurers do. */
export function InsuranceReplaceHumanOld({
  navigation,
  route,
}: ScreenProps<'InsuranceReplaceHumanOld'>) {
  const { insuranceOrder, insuredInfoList: insured = [], callBack } = route.params;
  const [leaving, setLeaving] = useState<PolicyPerson[]>(insured);
  const [coming, setComing] = useState<ChosenAunt[]>([]);
  useAskToLeave(navigation, { leaving, coming });
  // Nobody loses her cover because nobody was chosen.
  const old = leaving.length === 1 ? leaving[0] : undefined;

  const send = useInsuredChange({
    navigation,
    callBack,
    loading: '换人中...',
    done: '换人成功',
    run: () =>
      replaceOne(
        insuranceOrder.orderNo ?? '',
        replacementOf(old!, coming[0]),
        dayjs().format('YYYY-MM-DD'),
      ),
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
        setLeaving(insured.filter(({ insuredNo }) => isSame(insuredNo, chosen.insuredNo))),
    });
  const chooseNew = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: false,
      contain: false,
      auntList: offeredPeople(insured),
      needCheckMobile: true,
      callBack: (chosen) => setComing(chosen.slice(0, 1)),
    });
  function save() {
    if (!old) MessageTips.showTips('请选择原始保险人');
    else if (!coming.length) MessageTips.showTips('请选择现保险人');
    else void send();
  }

  if (!insuranceOrder) return null;
  return (
    <ChangePeoplePage footer={<PublicPageBtn btnConfig={[{ text: '保存', click: save }]} />}>
      <PeopleCard title="换掉的被保险人" people={leaving} choose={chooseOld} />
      <PeopleCard title="现保险人" people={coming} choose={chooseNew} />
      <Text style={styles.notice}>更换家政员后，保单需2个工作日生效</Text>
    </ChangePeoplePage>
  );
}

const styles = StyleSheet.create({ notice: { ...viewStyle.text.hint, textAlign: 'center' } });
