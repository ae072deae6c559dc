import { ScrollView, StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { Grid } from '../../kit/Grid';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import { useOneOf } from '../../kit/useOneOf';
import { usePurchase } from '../../kit/sending/usePurchase';
import { useSend } from '../../kit/sending/useSend';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { silentFailure } from '../../services/failure';
import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation/navigation';
import { orderResource, queryPackage } from '../../services/payment/payment';
import { buyFromBalance, queryPackages } from './api';
import type { SmsPackage } from './records';

const notes = [
  '1.本短信使用三网合一专属通道，99%的到达率。',
  '2.推广短信，内容将会自动审核，内容不允许有色情、暴力、反政府等言论内容。',
  '3.短信购买后，门店中业务老师均可使用。',
  '4.短信将在如下场景消耗:发送营销短信、客户在热文推广和微网站留单等。',
];

const FROM_BALANCE = 1500;
const PAID = 2000;

/** "0.0551": the price of one message. */
const priceOfOne = ({ salePrice, num }: SmsPackage) =>
  salePrice && Number(num) ? Number((Number(salePrice) / Number(num)).toFixed(4)) : '--';

const fenOf = ({ salePrice }: SmsPackage) => Math.round(Number(salePrice) * 100);

/** Buys messages, from what the company has on its account if that is enough. */
export function SmsMarketingPay({ navigation, route }: ScreenProps<'SmsMarketingPay'>) {
  const { callback } = route.params;
  const packages = useLoad(queryPackages);
  const [chosen, choose] = useOneOf(packages.value, ({ productId }) => productId);

  const pay = usePurchase(navigation, () => leaveWhenShown(navigation, PAID));
  const { send: buy } = useSend({
    send: async (offer: SmsPackage) => {
      const way = await queryPackage(offer.productId!, true, 1, fenOf(offer));
      // Who has left before it was bought has bought nothing.
      if (!navigation.isFocused()) throw silentFailure();
      if (way === 'deduction') await buyFromBalance(offer.productId!);
      return way;
    },
    loading: '',
    what: ({ productId }) => ['sms package', productId],
    next: (way, offer) => {
      if (way === 'deduction') {
        leaveWhenShown(navigation, FROM_BALANCE);
        return;
      }
      pay({
        what: [offer.productId],
        sum: fenOf(offer),
        order: () => orderResource(offer.productId!, 1),
      });
    },
    tell: (way) => {
      if (way !== 'deduction') return;
      // Who has left meanwhile has paid as well.
      MessageTips.showTips('充值成功');
      callback?.();
    },
  });

  function recharge() {
    if (!packages.value?.length) return;
    if (!chosen) MessageTips.showTips('请选择短信套餐');
    else if (chosen.productId && chosen.salePrice) void buy(chosen);
    else MessageTips.showTips('该套餐暂无价格，请选择其他套餐');
  }

  return (
    <View style={viewStyle.style.page}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.block}>
          <Text style={text.title}>短信套餐包</Text>
          {packages.value?.length ? (
            <Grid columns={3}>
              {packages.value.map((offer) => (
                <PackageTile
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
          <Text style={text.body}>
            合计:<Text style={styles.sum}>{chosen?.salePrice ?? '--'}</Text>元
          </Text>
        </View>
        <View style={styles.notes}>
          {notes.map((note) => (
            <Text key={note} style={text.hint}>
              {note}
            </Text>
          ))}
        </View>
      </ScrollView>
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '充值', click: recharge }]} />
    </View>
  );
}

interface PackageTileProps {
  offer: SmsPackage;
  isChosen: boolean;
  onPress: () => void;
}

const PackageTile = ({ offer, isChosen, onPress }: PackageTileProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    style={[styles.tile, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <Text numberOfLines={2} style={[styles.name, isChosen && styles.chosenText]}>
      {offer.name}
    </Text>
    <Text numberOfLines={1} style={[text.note, isChosen && styles.chosenText]}>
      {`${priceOfOne(offer)} 元/条`}
    </Text>
    {isChosen && (
      <View style={styles.corner}>
        <Icon iconCode={glyphs.tick} style={styles.tick} />
      </View>
    )}
  </TouchableOpacity>
);

const { text, space, radius, grey, colours, font, background } = viewStyle;
const CORNER = 24;

const styles = StyleSheet.create({
  block: {
    marginTop: space.block,
    padding: space.edge,
    rowGap: space.edge,
    backgroundColor: background.white,
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 80,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: grey.line,
    borderRadius: radius.chip,
    overflow: 'hidden',
  },
  name: { ...text.body, textAlign: 'center' },
  chosen: { borderColor: colours.pickerConfirm },
  chosenText: { color: font.color.main },
  corner: {
    position: 'absolute',
    right: -CORNER / 2,
    bottom: -CORNER / 2,
    width: CORNER,
    height: CORNER,
    transform: [{ rotate: '45deg' }],
    backgroundColor: font.color.main,
  },
  tick: {
    position: 'absolute',
    left: 0,
    top: 6,
    fontSize: 9,
    color: font.color.white,
    transform: [{ rotate: '-45deg' }],
  },
  sum: { fontWeight: 'bold', color: font.color.main },
  notes: { padding: space.edge, rowGap: space.line },
});
