import { StyleSheet, View } from 'react-native';
import { FormLabel } from '../../kit/form/formLook';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import { InsuranceConstants } from '../../shared/insurance/InsuranceConstants';
import { isKnown } from './policyTexts';
import type { InsuranceTerm } from './records';

interface InsuranceTermChooserProps {
  goodsPriceBoList: InsuranceTerm[];
  selected?: InsuranceTerm;
  setSelectGoodsPrice: (term: InsuranceTerm) => void;
}

const UNKNOWN = '未知单位';

/** "30元/年" */
export const priceText = (term?: InsuranceTerm): string =>
  term
    ? `${isKnown(term.price) ? yuanOf(term.price) : '--'}元/${InsuranceConstants.unitDict[Number(term.unitId)] ?? UNKNOWN}`
    : '-';

/** For how long somebody is insured, and what it costs. */
export const InsuranceTermChooser = ({
  goodsPriceBoList,
  selected,
  setSelectGoodsPrice,
}: InsuranceTermChooserProps) => (
  <View style={styles.row}>
    <FormLabel text="保障期限" mark="*" style={styles.label} />
    <View style={styles.terms}>
      {goodsPriceBoList.map((term) => (
        <ChoiceChip
          key={term.id}
          hasTick
          width={78}
          fontSize={14}
          text={InsuranceConstants.getUnitStr(term.unitId) ?? UNKNOWN}
          isChosen={term.id === selected?.id}
          onPress={() => setSelectGoodsPrice(term)}
        />
      ))}
      <Text style={styles.price}>{priceText(selected)}</Text>
    </View>
  </View>
);

const { text, space, font, height } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: space.edge },
  label: { height: height.chip, alignItems: 'center' },
  terms: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.gap,
    marginLeft: space.edge,
  },
  /** At the right end: beside the terms, or below where these fill the line. */
  price: { ...text.body, lineHeight: height.chip, marginLeft: 'auto', color: font.color.main },
});
