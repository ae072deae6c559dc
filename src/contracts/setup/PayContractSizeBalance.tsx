/*
 * Offers the loaded packages as a grid of choices and pays for the chosen one. Only the product id
 * is kept as state; the package, the total and whether the button works are worked out from it and
 * the loaded list at every render. The button passes the chosen package to `buy`, which turns its
 * price into fen and gives `pay` a function that places the order. The dialog for a paid order
 * then leads on to the history or to a new contract.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Grid } from '../../kit/Grid';
import { usePurchase } from '../../kit/sending/usePurchase';
import { Icon } from '../../look/Icon';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { isEmpty } from '../../services/values/checks';
import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { orderResource } from '../../services/payment/payment';
import { pageTool } from '../../services/publicTool/pageTool';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { queryQuotaPackages } from './api';
import type { QuotaPackage } from './records';
import { showPaidDialog } from './showPaidDialog';

/**
 * Each text is also the React key of its line, so no two may be equal.
 */
const tips = [
  '1.电子合同签章服务涉及到企业/个人认证服务、企业/个人CA证书申请服务、合同固化防篡改服务等，签署过程中自动完成，保证签约安全性。',
  '2.购买后，公司下全部门店使用消耗。',
  '3.操作远程签约时，保存合同模板发起签约后，则自动扣除合同份数。',
  '4.当签约合同份数不足时，无法发起远程签约，需要先购买份数。',
];

/** Buys electronic contracts for all shops of the company. */
export function PayContractSizeBalance({
  navigation,
  route,
}: ScreenProps<'PayContractSizeBalance'>) {
  // A missing list and an empty one both bring up `WhyEmpty`, which gets the whole load and not
  // just its value.
  const packages = useLoad(queryQuotaPackages, [], { loading: '加载套餐信息...' });
  // Holds the id and not the package, so that a list loaded again brings its new price into the
  // total. If the id is no longer in that list, `chosen` becomes undefined, the total falls back
  // to 0 and the button is disabled.
  const [chosenId, choose] = useState<QuotaPackage['productId']>();
  // Its price may change meanwhile.
  const chosen = packages.value?.find(({ productId }) => isSame(productId, chosenId));

  const pay = usePurchase(
    navigation,
    () =>
      showPaidDialog({
        onBalance() {
          // The opener need not pass `callBack`. When it does, it is called before the history
          // opens.
          route.params.callBack?.();
          pageTool.navigate(navigation, 'ContractSizeBalance');
        },
        onContract() {
          pageTool.navigate(navigation, 'ContractAdd', { addType: AddContractTypeEnum.clue });
          umeng.onEventWithMap('addContract', { source: '客户线索' });
        },
      }),
    { loading: '支付中...', tells: true },
  );
  // Turns yuan into whole fen. The rounding is needed because 19.9 * 100 comes out as
  // 1989.9999999999998 in floating point, and this makes it 1990. Number() also takes a price that
  // arrives as text. The product id and the count of 1 stand both in `what` and in the order, so
  // change them together.
  const buy = ({ productId, marketPrice }: QuotaPackage) =>
    pay({
      what: [productId, 1],
      sum: Math.round(Number(marketPrice) * 100),
      // Passed as a function, so that no order is placed before `pay` calls it. The `!` relies on
      // `canBuy`, which keeps the button disabled for a package without an id.
      order: () => orderResource(productId!, 1),
    });
  // A package that lacks an id or a price can be chosen but not paid for. Without the price check,
  // null would become a sum of 0 and undefined would become NaN.
  const canBuy = !!chosen?.productId && !isEmpty(chosen.marketPrice);

  // `chosen` was found in the same array that the grid maps, so comparing objects marks one card
  // at most, even if two packages shared an id. The total tells two cases apart: 0 while nothing
  // is chosen, and -- for a chosen package whose price is unknown.
  return (
    <View style={viewStyle.style.page}>
      <Text style={styles.notice}>购买的电子合同将用于公司下所有门店使用！</Text>
      <ScrollView contentContainerStyle={styles.content}>
        {packages.value?.length ? (
          <Grid columns={2} gap={GAP}>
            {packages.value.map((offer) => (
              <PackageCard
                key={offer.productId}
                offer={offer}
                isChosen={offer === chosen}
                onPress={() => choose(offer.productId)}
              />
            ))}
          </Grid>
        ) : (
          <WhyEmpty from={packages} />
        )}
        <View style={styles.tipsTitle}>
          <Icon iconCode={glyphs.paleInfo} style={styles.tipsGlyph} />
          <Text style={styles.tipsName}>小贴士</Text>
        </View>
        {tips.map((tip) => (
          <Text key={tip} style={styles.tip}>
            {tip}
          </Text>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <Text style={styles.total}>
          ￥<Text style={styles.sum}>{chosen ? (chosen.marketPrice ?? '--') : 0}</Text>元
        </Text>
        <TouchableOpacity
          isFinal
          accessibilityRole="button"
          accessibilityState={{ disabled: !canBuy }}
          disabled={!canBuy}
          style={[styles.pay, !canBuy && styles.payLater]}
          onPress={() => chosen && buy(chosen)}
        >
          <Text style={styles.payText}>立即充值</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

interface PackageCardProps {
  offer: QuotaPackage;
  isChosen: boolean;
  onPress: () => void;
}

/** Yuan for one, to the nearest fen: 1.005 is less than that for a computer. */
const eachOf = (yuan?: number | null, num?: number | null) =>
  yuan == null || !num ? '--' : yuanOf(Math.round(Math.round(Number(yuan) * 100) / num), 2);

/**
 * One choice in the grid. It is announced as a radio button and keeps no state, since the screen
 * above decides which card is checked.
 */
function PackageCard({ offer, isChosen, onPress }: PackageCardProps) {
  // `eachOf` first rounds the price to whole fen and then the share of one contract: 100 yuan for
  // 30 contracts is 10000 / 30, so 333 fen. A missing price, or a number that is missing or 0,
  // gives --, which also avoids dividing by zero.
  const { num, salePrice, marketPrice } = offer;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      style={[styles.card, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <Text style={styles.number}>
        {num ?? '--'}
        <Text style={styles.unit}>份</Text>
      </Text>
      <Text style={styles.each}>{eachOf(salePrice, num)}元/份</Text>
      <Text style={viewStyle.text.hint}>售价:￥{marketPrice ?? '--'}</Text>
    </TouchableOpacity>
  );
}

const { text, space, radius, grey, colours, font, background, bottomSafeHeight } = viewStyle;
/**
 * Serves as the space between the cards and as the side padding of the notice, the content and the
 * foot, so that their edges line up.
 */
const GAP = 14;
/**
 * Height of the foot without the safe area. That area is added to both the height and the bottom
 * padding: with 34 the bar is 102 high, and its content still has 68.
 */
const FOOT = 68;

/**
 * The pay button's radius is half its height, which gives it round ends, so both must follow the
 * same value.
 */
const styles = StyleSheet.create({
  notice: {
    ...text.body,
    paddingVertical: space.gap,
    paddingHorizontal: GAP,
    color: font.color.hint,
    backgroundColor: background.hint,
  },
  content: { padding: GAP },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 104,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: grey.frame,
    backgroundColor: background.white,
  },
  chosen: { borderColor: font.color.main, backgroundColor: colours.chipChosen },
  number: { fontSize: 32, lineHeight: 40, color: font.color.c333 },
  unit: { fontSize: 16 },
  each: { ...text.note, color: font.color.orange },
  tipsTitle: { flexDirection: 'row', alignItems: 'center', marginTop: space.wide },
  tipsGlyph: { marginRight: space.line, fontSize: 16, color: font.color.main },
  tipsName: { ...text.body, fontWeight: 'bold' },
  tip: { ...text.hint, marginTop: space.line },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: FOOT + bottomSafeHeight,
    paddingHorizontal: GAP,
    paddingBottom: bottomSafeHeight,
    backgroundColor: background.white,
  },
  total: { fontSize: 14, color: font.color.orange },
  sum: { fontSize: 24, fontWeight: 'bold' },
  pay: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 140,
    height: viewStyle.height.formButton,
    paddingHorizontal: space.wide,
    borderRadius: viewStyle.height.formButton / 2,
    backgroundColor: font.color.main,
  },
  payLater: { backgroundColor: background.mainThemeColor50 },
  payText: { fontSize: 18, fontWeight: 'bold', color: font.color.white },
});
