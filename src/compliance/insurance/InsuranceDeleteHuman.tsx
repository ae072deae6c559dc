import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { removeInsured } from './api';
import { ChangePeoplePage, PeopleCard } from './ChangePeoplePage';
import { offeredPeople } from './offeredPeople';
import { inForce } from './records';
import { useChosenPeople, useInsuredChange } from './useChangedPeople';

/** Takes workers off a policy. */
export function InsuranceDeleteHuman({ navigation, route }: ScreenProps<'InsuranceDeleteHuman'>) {
  const { insurance, callBack } = route.params;
  const insured = inForce(insurance);
  const { people, take } = useChosenPeople();
  useAskToLeave(navigation, people);
  const isChosen = (insuredNo?: string | null) =>
    people.some((person) => isSame(person.insuredNo, insuredNo));

  const send = useInsuredChange({
    navigation,
    callBack,
    loading: '提交中...',
    done: '减人成功',
    run: () =>
      removeInsured(
        insurance.orderNo ?? '',
        insured.filter(({ insuredNo }) => isChosen(insuredNo)).map(({ goodsNo }) => goodsNo ?? ''),
      ),
  });
  const choose = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: true,
      contain: true,
      needState: false,
      showAddNewBtn: 1,
      auntList: offeredPeople(insured.filter(({ insuredNo }) => !isChosen(insuredNo))),
      callBack: take,
    });
  const submit = () => (people.length ? void send() : MessageTips.showTips('请选择移除被保险人'));

  return (
    <ChangePeoplePage footer={<PublicPageBtn btnConfig={[{ text: '保存', click: submit }]} />}>
      <PeopleCard title="移除被保险人" people={people} choose={choose} />
    </ChangePeoplePage>
  );
}
