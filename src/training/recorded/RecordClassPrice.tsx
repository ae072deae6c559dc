import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { MessageTips } from '../../services/MessageTips';
import { fenFromYuan, yuanOf } from '../../services/money';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { changePrice } from './api';
import { marketPriceOf, salePriceOf } from '../coursePrice';
import { priceProblem, priceTip } from './coursePricing';

const priceBox = {
  keyboardType: 'numeric',
  placeholder: '请输入价格',
  unit: '元',
  maxLength: 10,
} as const;

/** The company's own prices of a course. */
export function RecordClassPrice({ navigation, route }: ScreenProps<'RecordClassPrice'>) {
  const { detail, referralInfo, callback } = route.params;
  // As typed: a number would lose the "0" of "19.0" on the way to "19.01".
  const [sale, setSale] = useState(() => yuanOf(salePriceOf(detail)));
  const [market, setMarket] = useState(() => yuanOf(marketPriceOf(detail)));
  useAskToLeave(navigation, { sale, market });

  const { send } = useSend(
    () => changePrice(detail.id, fenFromYuan(sale), fenFromYuan(market)),
    { done: '调价成功' },
    () => {
      leaveWhenShown(navigation);
      callback?.();
    },
  );
  function submit() {
    const problem = priceProblem(sale, market, detail);
    if (problem) MessageTips.showTips(problem);
    else void send();
  }
  return (
    <FormPage
      footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '确认提交', click: submit }]} />}
    >
      <View style={styles.block}>
        <TextRow {...priceBox} label="售价(元)" value={sale} onChange={setSale} />
        <Text style={styles.tip}>{priceTip(sale, detail, referralInfo)}</Text>
      </View>
      <View style={styles.block}>
        <TextRow {...priceBox} label="原价(元)" value={market} onChange={setMarket} />
        <Text style={styles.tip}>
          将以<Text style={styles.struck}>原价***元</Text>显示在课程页面，用于展示
        </Text>
      </View>
    </FormPage>
  );
}

const { text, space, background } = viewStyle;

const styles = StyleSheet.create({
  block: { marginTop: space.block, backgroundColor: background.white },
  tip: { ...text.note, paddingHorizontal: space.edge, paddingVertical: space.gap },
  struck: { textDecorationLine: 'line-through' },
});
