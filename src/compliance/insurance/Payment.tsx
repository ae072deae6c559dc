import { ScrollView, StyleSheet, View } from 'react-native';
import { TopBar } from '../../kit/bars/TopBar';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { useOnLeave } from '../../kit/leaving/useOnLeave';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { shownValue } from '../../kit/ValueRow';
import { Icon } from '../../look/Icon';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { tellWords } from '../../services/feedback/tellFailure';
import { yuanOf } from '../../services/values/money';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { InsuranceConstants } from '../../shared/insurance/InsuranceConstants';
import { GO_ON_PAYING, payInWechat } from './paymentPage';
import { isKnown } from './policyTexts';
import { tellAnalytics } from './tellAnalytics';

/** Sums up an order, and hands the user to the insurer's payment page. */
export function Payment({ navigation, route }: ScreenProps<'payment'>) {
  const { insurance, order, unitId } = route.params;
  const { price, mwebUrl } = order.insuranceWorkBo ?? {};
  useNavigatorBgColor(navigation, font.color.main, font.color.white);
  const lines = [
    ['保险：', insurance.name],
    ['保期：', InsuranceConstants.getUnitStr(unitId)],
    ['有效期：', InsuranceConstants.getTimeRangeStr(unitId, order.effectiveTime)],
  ];

  function pay() {
    tellAnalytics('insuranceAddPay', '去支付');
    if (mwebUrl) payInWechat(navigation, mwebUrl);
    else tellWords('暂时无法打开支付页面，请到“历史保单”查看这笔订单');
  }
  useOnLeave(navigation, () => mwebUrl && tellWords(GO_ON_PAYING));

  return (
    <View style={viewStyle.style.page}>
      <TopBar title="确认支付" onBack={() => goBack(navigation)} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.band}>
          <Text style={styles.caption}>保险信息</Text>
        </View>
        <View style={styles.card}>
          {lines.map(([label, value]) => (
            <View key={label} style={styles.line}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
          <View style={styles.line}>
            <Text style={styles.label}>金额：</Text>
            <Text style={styles.value}>
              <Text style={styles.price}>{isKnown(price) ? yuanOf(price) : '--'}</Text> 元
            </Text>
          </View>
        </View>
        <Text style={styles.heading}>被保险家政员</Text>
        <View style={styles.block}>
          {order.insuredInfoList.map(({ insuredName }, index) => (
            <Text key={index} style={styles.fact}>{`姓名：${shownValue(insuredName)}`}</Text>
          ))}
        </View>
        <Text style={styles.heading}>投保企业</Text>
        <View style={styles.block}>
          <Text
            style={styles.fact}
          >{`企业名称：${shownValue(order.applicantInfo.applicantName)}`}</Text>
        </View>
        <Text style={styles.heading}>选择支付方式</Text>
        <View style={[styles.block, styles.way]}>
          <Icon iconCode={glyphs.wechat} style={styles.wechat} />
          <Text style={[text.row, styles.wayName]}>微信支付</Text>
          <Icon iconCode={glyphs.tick} style={styles.tick} />
        </View>
      </ScrollView>
      <PublicPageBtn btnConfig={[{ text: '立即支付', click: pay }]} />
    </View>
  );
}

const { text, space, radius, colours, font, background } = viewStyle;
const OVERLAP = 48;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide },
  band: {
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: space.gap + OVERLAP,
    backgroundColor: font.color.main,
  },
  caption: { ...text.body, color: font.color.white },
  card: {
    marginTop: -OVERLAP,
    marginHorizontal: space.edge,
    padding: space.edge,
    rowGap: space.gap,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  line: { flexDirection: 'row' },
  label: { ...text.body, width: 60, textAlign: 'right', color: font.color.c666 },
  value: { ...text.body, flex: 1, fontSize: 13 },
  price: { color: colours.premium },
  heading: {
    ...text.body,
    marginTop: space.edge,
    marginHorizontal: space.edge,
    marginBottom: space.gap,
    color: font.color.c666,
  },
  block: {
    paddingHorizontal: space.edge,
    paddingVertical: space.gap,
    backgroundColor: background.white,
  },
  fact: { ...text.body, paddingVertical: space.line },
  way: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  wechat: { fontSize: 24, color: colours.wechatPay },
  wayName: { flex: 1 },
  tick: { fontSize: 20, color: font.color.main },
});
