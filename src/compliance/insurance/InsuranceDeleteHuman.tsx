import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { removeInsured } from './api';
import { ChangePeoplePage, PeopleCard } from './ChangePeoplePage';
import { offeredPeople } from './offeredPeople';
import { inForce, isAmong } from './records';
import { nobody, useInsuredForm, withChosen } from './useInsuredForm';

/** Takes workers off a policy. */
export function InsuranceDeleteHuman({ navigation, route }: ScreenProps<'InsuranceDeleteHuman'>) {
  const { insurance, callBack } = route.params;
  const insured = inForce(insurance);
  const { values, enter, submit } = useInsuredForm(navigation, insurance, callBack, {
    start: nobody,
    refusal: ({ people }) => (people.length ? undefined : '请选择移除被保险人'),
    send: ({ people }) =>
      removeInsured(
        insurance.orderNo ?? '',
        insured.filter(isAmong(people)).map(({ goodsNo }) => goodsNo ?? ''),
      ),
    loading: '提交中...',
    done: '减人成功',
  });
  const isChosen = isAmong(values.people);
  const choose = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: true,
      contain: true,
      needState: false,
      showAddNewBtn: 1,
      auntList: offeredPeople(insured.filter((person) => !isChosen(person))),
      callBack: (chosen) => enter(withChosen(chosen)),
    });

  return (
    <ChangePeoplePage footer={<PublicPageBtn btnConfig={[{ text: '保存', click: submit }]} />}>
      <PeopleCard title="移除被保险人" people={values.people} choose={choose} />
    </ChangePeoplePage>
  );
}
