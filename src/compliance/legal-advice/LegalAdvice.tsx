import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { usePurchase } from '../../kit/sending/usePurchase';
import { Icon } from '../../look/Icon';
import { Loaded } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLoad } from '../../kit/loading/useLoad';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { inform } from '../../services/feedback/confirm';
import type { ScreenProps } from '../../services/navigation/navigation';
import { orderResource } from '../../services/payment/payment';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/sending/useSend';
import { isHvRApp } from '../../services/nativeAPI/versionGate';
import { bindLawyer, cancelCall } from './api';
import { BoundCall } from './BoundCall';
import { priceText, stageOf, sumOf } from './consultation';
import { LawyerCallConfirmModal } from './LawyerCallConfirmModal';
import { LawyerCard } from './LawyerCard';
import { LegalAdviceConfirmModal } from './LegalAdviceConfirmModal';
import { LegalAdvicePayModal } from './LegalAdvicePayModal';
import { useLegalAdvice } from './useLegalAdvice';

const PRODUCT = 'lawyer-consultation-1';

const records = { glyph: glyphs.note, label: '购买记录' };

const loadShop = () => appTool.getShopInfo();

type Question = 'pay' | 'charge' | 'call' | 'cancel';

/** Advice by phone from the company's lawyer. */
export function LegalAdvice({ navigation }: ScreenProps<'LegalAdvice'>) {
  const shop = useLoad(loadShop, [], { failed: '读取店铺信息失败，请重试' });
  const { advice, markReviewKnown } = useLegalAdvice();
  const { load } = advice;
  const { num, price, minBuyNum, selfPhone, lawyerList, isReviewKnown } = advice.value ?? {};
  const lawyer = lawyerList?.[0];
  const stage = stageOf(lawyer?.call);
  const count = Number(minBuyNum ?? 0);
  const [question, setQuestion] = useState<Question>();
  const close = () => setQuestion(undefined);

  useHeaderButton(navigation, records, font.color.c333, () =>
    pageTool.navigate(navigation, 'LegalAdviceRecordList'),
  );

  const { send: bind } = useSend({ send: bindLawyer, stays: true, next: load });
  const { send: cancel } = useSend({
    send: () => cancelCall(lawyer?.call?.id),
    failed: '取消咨询失败,请稍后重试',
    stays: true,
    next: load,
  });
  const pay = usePurchase(navigation);
  const buy = () =>
    pay({
      what: [PRODUCT, count],
      sum: Math.round(sumOf(Number(price), count) * 100),
      order: () => orderResource(PRODUCT, count),
    });
  /** Nobody buys for an unknown price. */
  const askToBuy = (why: 'pay' | 'charge') => (price && minBuyNum ? setQuestion(why) : load());
  const closeAnd = (next: () => unknown) => () => {
    close();
    next();
  };

  const askToCall = () => {
    if (Number(num ?? 1) <= 0) askToBuy('charge');
    else if (lawyer) setQuestion('call');
    // There is nobody to call: the load tells why.
    else load();
  };
  const tellOfReview = () => {
    if (isReviewKnown) {
      inform('取消进行审核，次数预计在2小时左右返还。', '确定');
      return;
    }
    markReviewKnown();
    setQuestion('cancel');
  };

  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.content}>
      <Card>
        <Text style={text.title}>{shop.value?.name || '--'}</Text>
        <Text style={styles.quota}>
          可用法律咨询次数：<Text style={styles.number}>{num ?? '--'}</Text>次
        </Text>
        <View style={styles.actions}>
          {stage === 'free' && <Action title="拨打" glyph={glyphs.phone} onPress={askToCall} />}
          {stage === 'review' && <Action title="返还次数审核中…" onPress={tellOfReview} />}
          {!globalValueConfig.iosReview && (
            <>
              {stage !== 'active' && <View style={styles.divider} />}
              <Action
                title="充值"
                glyph={glyphs.money}
                color={colours.coin}
                onPress={() => askToBuy('pay')}
              />
            </>
          )}
        </View>
        {stage === 'active' && (
          <BoundCall call={lawyer!.call!} onCancel={() => setQuestion('cancel')} />
        )}
      </Card>
      <Card style={styles.notes}>
        <Note title="收费标准：" words={advice.value ? priceText(advice.value) : '--'} />
        <Note title="咨询说明：" words="每次咨询不超过60分钟，超过后自动挂断" />
        <Note
          title="温馨提示："
          words={`${isHvRApp() ? '凡购买过TorvinHomvera系统的客户' : '凡使用该系统的客户'}，系统免费提供4次法律咨询，不收取任何费用，公益法律咨询的范围为民商事法律问题，包括但不限于家政行业从业过程中遇到的民商事法律问题。您所拨打的咨询电话为隐私号码，咨询结束后，私自拨打将无法拨通。`}
        />
      </Card>
      <Loaded from={advice} isEmpty={() => !lawyer} emptyText="暂无律师信息">
        {() => <LawyerCard lawyer={lawyer!} />}
      </Loaded>

      <LegalAdvicePayModal
        type={question === 'charge' ? 'charge' : 'pay'}
        count={count}
        price={price ?? undefined}
        visible={question === 'pay' || question === 'charge'}
        onPay={closeAnd(buy)}
        onCancel={close}
      />
      <LawyerCallConfirmModal
        selfPhone={selfPhone}
        visible={question === 'call'}
        onConfirm={(phone) => closeAnd(() => bind(lawyer!.id, phone))()}
        onCancel={close}
      />
      <LegalAdviceConfirmModal
        modalVisible={question === 'cancel'}
        title="确认申请取消?"
        content="取消后系统将进行审核，次数预计在2小时左右返还。"
        onLeftPress={close}
        onRightPress={closeAnd(cancel)}
      />
    </ScrollView>
  );
}

interface ActionProps {
  title: string;
  glyph?: Glyph;
  /** Of the glyph. */
  color?: string;
  onPress: () => void;
}

const Action = ({ title, glyph, color = font.color.main, onPress }: ActionProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.action} onPress={onPress}>
    {glyph && <Icon iconCode={glyph} style={[styles.glyph, { color }]} />}
    <Text style={text.row}>{title}</Text>
  </TouchableOpacity>
);

const Note = ({ title, words }: { title: string; words: string }) => (
  <Text style={text.body}>
    <Text style={styles.noteTitle}>{title}</Text>
    {words}
  </Text>
);

const { text, space, grey, height, font, colours, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide + bottomSafeHeight },
  quota: { ...text.body, marginTop: space.line, marginBottom: space.edge },
  number: { ...text.figure, color: font.color.main },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: -space.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
  },
  divider: { width: 1, height: 20, backgroundColor: grey.line },
  action: {
    // By its words: the longest would touch the divider.
    flexGrow: 1,
    paddingHorizontal: space.gap,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.gap,
    height: height.listRow,
  },
  glyph: { fontSize: 20 },
  notes: { rowGap: space.gap },
  noteTitle: { fontWeight: 'bold' },
});
