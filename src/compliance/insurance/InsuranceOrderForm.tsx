import { StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { LoadFailed } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { InsuranceTermChooser } from './InsuranceTermChooser';
import { InsuredPersonBlock } from './InsuredPersonBlock';
import { takesSeveral, type useInsuranceOrder } from './useInsuranceOrder';

interface InsuranceOrderFormProps {
  navigation: Navigation;
  order: ReturnType<typeof useInsuranceOrder>;
}

/** Term and workers of an order. It is blank until the chosen plan is known. */
export function InsuranceOrderForm({ navigation, order }: InsuranceOrderFormProps) {
  const { detail, term, orderParam, setOrderParam, setSelectGoodsPrice } = order;
  if (!detail.value) {
    return (
      detail.state === 'failed' && (
        <LoadFailed retry={detail.load} failure={detail.failure} top={viewStyle.space.wide} />
      )
    );
  }
  return (
    <View style={styles.form}>
      <InsuranceTermChooser
        goodsPriceBoList={detail.value.goodsPriceBoList ?? []}
        selected={term}
        setSelectGoodsPrice={setSelectGoodsPrice}
      />
      <Line inset />
      <InsuredPersonBlock
        orderParam={orderParam}
        multipleChooseAunt={takesSeveral(detail.value)}
        navigation={navigation}
        setOrderParam={setOrderParam}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { marginTop: viewStyle.space.block, backgroundColor: viewStyle.background.white },
});
