/*
 * Edits the sale and market price of one course. The form starts from the record the route brought
 * and takes the freshly loaded one once it is there; the same record gives the bounds for the
 * check and the tip. Boxes hold yuan, while the record and the request count in fen.
 */
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage } from '../../kit/form/FormPage';
import { SumRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { useLoad } from '../../kit/loading/useLoad';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { fenToSend } from '../../services/values/typedNumber';
import { queryCourse } from '../course-page/api';
import { marketPriceOf, salePriceOf, TOO_FINE } from '../coursePrice';
import { changePrice } from './api';
import { priceProblem, priceTip } from './coursePricing';
import type { CourseRecord } from '../records';

/**
 * Turns the stored fen into the yuan shown in the two boxes.
 */
const pricesOf = (course: Partial<CourseRecord>) => ({
  sale: yuanOf(salePriceOf(course)),
  market: yuanOf(marketPriceOf(course)),
});

/**
 * Shared by both boxes, so they refuse too fine a sum with the same words.
 */
const priceBox = { placeholder: '请输入价格', unit: '元', refusal: TOO_FINE };

/** The company's own prices of a course. */
export function RecordClassPrice({ navigation, route }: ScreenProps<'RecordClassPrice'>) {
  // The opener may bring its own way to load the course; otherwise `queryCourse` is used.
  const { referralInfo, callback, ask = queryCourse } = route.params;
  const { id } = route.params.detail;
  const stored = useLoad(ask, [id], { quiet: true });
  // Until the load succeeds, or if it fails, the route's record serves, so the page has prices and
  // bounds from the start.
  const detail = stored.value ?? route.params.detail;
  const { values, enter, submit } = useForm(navigation, {
    start: pricesOf(detail),
    record: stored,
    labels: { sale: '售价', market: '原价' },
    // The bounds apply to the sale price; the market price is for display on the course page.
    refusal: ({ sale }) => priceProblem(sale, detail),
    // Back from yuan to fen. Where `fenToSend` yields null or undefined, 0 is sent as the price.
    send: ({ sale, market }) => changePrice(id, fenToSend(sale) ?? 0, fenToSend(market) ?? 0),
    done: '调价成功',
    tell: () => callback?.(),
  });

  return (
    <FormPage
      footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '确认提交', click: submit }]} />}
    >
      <View style={styles.block}>
        <SumRow
          {...priceBox}
          label="售价(元)"
          value={values.sale}
          onChange={(sale) => enter({ sale })}
        />
        <Text style={styles.tip}>{priceTip(values.sale, detail, referralInfo)}</Text>
      </View>
      <View style={styles.block}>
        <SumRow
          {...priceBox}
          label="原价(元)"
          value={values.market}
          onChange={(market) => enter({ market })}
        />
        <Text style={styles.tip}>
          将以<Text style={styles.struck}>原价***元</Text>显示在课程页面，用于展示
        </Text>
      </View>
    </FormPage>
  );
}

/**
 * The styles below read these as the module runs, so this line must precede them.
 */
const { text, space, background } = viewStyle;

const styles = StyleSheet.create({
  block: { marginTop: space.block, backgroundColor: background.white },
  tip: { ...text.note, paddingHorizontal: space.edge, paddingVertical: space.gap },
  struck: { textDecorationLine: 'line-through' },
});
