import { StyleSheet, View } from 'react-native';
import { FormLabel } from '../../kit/form/formLook';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { AddPersonLink } from './AddPersonLink';
import { InsuredPersonItem } from './InsuredPersonItem';
import type { InsuredEntry } from './records';

export interface InsuranceOrderParam {
  insuredInfoList?: InsuredEntry[];
}

interface InsuredPersonBlockProps {
  orderParam: InsuranceOrderParam;
  multipleChooseAunt: boolean;
  navigation: Navigation;
  setOrderParam: (orderParam: InsuranceOrderParam) => void;
}

const DOMESTIC_WORKER = 6;

/** Whom an insurance order covers. */
export function InsuredPersonBlock({
  orderParam,
  multipleChooseAunt,
  navigation,
  setOrderParam,
}: InsuredPersonBlockProps) {
  const people = orderParam.insuredInfoList ?? [];
  const callName = getAuntCallName();
  const change = (insuredInfoList: InsuredEntry[]) =>
    setOrderParam({ ...orderParam, insuredInfoList });

  const choose = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: multipleChooseAunt,
      auntList: people,
      needSearchMatchResultHint: false,
      callBack: (chosen) =>
        change([
          ...people,
          ...chosen.map(({ idcard, phone, name }) => ({
            insuredCardNo: idcard ?? '',
            insuredNo: idcard ?? '',
            insuredMobile: phone ?? '',
            insuredName: name ?? '',
            insuredRole: DOMESTIC_WORKER,
          })),
        ]),
    });

  return (
    <View style={styles.row}>
      <FormLabel text={`被保${callName}`} mark="*" style={styles.label} />
      <View style={styles.people}>
        {people.map((person, index) => (
          <InsuredPersonItem
            key={person.insuredNo}
            index={index}
            aunt={person}
            onPress={() => change(people.filter(({ insuredNo }) => insuredNo !== person.insuredNo))}
          />
        ))}
        {(multipleChooseAunt || people.length === 0) && (
          <AddPersonLink text={`选择${callName}`} onPress={choose} />
        )}
      </View>
    </View>
  );
}

const { space } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: space.edge, paddingVertical: space.line },
  label: { height: 44, alignItems: 'center' },
  people: { flex: 1, marginLeft: space.edge },
});
