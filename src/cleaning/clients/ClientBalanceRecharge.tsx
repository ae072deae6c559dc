/*
 * A form that either adds prepaid money for a client or deducts it, in principal, gift money or
 * both. The account and the client are loaded only for display; the request is built from the form
 * values and the userId of the route. useForm ties the steps together: refusal checks the entries,
 * send picks the request for the chosen kind, and tell informs the opener.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeBand } from '../pieces/ThemeBand';
import { Card } from '../../kit/Card';
import { ChipsRow, SumRow, wholeRecords } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useForm } from '../../kit/form/useForm';
import { useLoad } from '../../kit/loading/useLoad';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { fenToSend } from '../../services/values/typedNumber';
import { AccountRow } from '../../shared/books/AccountRow';
import type { PayAccount } from '../../shared/books/books';
import { deductOffline, queryClient, queryOfflineAccount, rechargeOffline } from './api';
import { BottomConfirmBar } from '../pieces/BottomConfirmBar';
import { SEX_LIST, textOf } from './states';

/**
 * The kind is compared by identity throughout, so the form must hold this very object or DEDUCT. A
 * copy with the same value would be treated as a deduction when sent.
 */
const RECHARGE = { text: '充值', value: 1 };
const DEDUCT = { text: '扣减', value: 2 };
/**
 * Sums start as text because they hold what is typed; they are converted only on sending. The cast
 * widens the type of payAccount so that an account can be entered later.
 */
const nothingYet = {
  kind: RECHARGE,
  principal: '',
  giveCash: '',
  payAccount: undefined as PayAccount | undefined,
};

/** Books money that a client pays in advance, or takes some of it back. */
export function ClientBalanceRecharge({ navigation, route }: ScreenProps<'ClientBalanceRecharge'>) {
  const { userId, callback } = route.params;
  // The list holds the query's argument; without a userId the falsy value itself is passed in its
  // place. The same goes for the client below.
  const { value: account } = useLoad(queryOfflineAccount, userId && [userId], { quiet: true });
  const { value: client } = useLoad(queryClient, userId && [userId], { quiet: true });
  // Gives the header the main colour with white on it, to go with the white client text at the top
  // of the page.
  useNavigatorBgColor(navigation, font.color.main, font.color.white);

  const { values, enter, submit } = useForm(navigation, {
    start: nothingYet,
    // One sum is enough: '' and '50' pass, while '' and '  ' are refused because blanks are
    // trimmed. A pay account is demanded only for a recharge, matching the row that is shown only
    // for that kind.
    refusal({ kind, principal, giveCash, payAccount }) {
      if (!principal.trim() && !giveCash.trim()) return '请输入金额';
      return kind === RECHARGE && !payAccount ? '请选择支付方式' : undefined;
    },
    // When fenToSend yields null or undefined, as a sum left out may, an empty string is sent in
    // its place. The ?? keeps a converted 0 as 0.
    send({ kind, principal, giveCash, payAccount }) {
      const sums = {
        userId,
        principal: fenToSend(principal) ?? ('' as const),
        giveCash: fenToSend(giveCash) ?? ('' as const),
      };
      // The assertion on payAccount relies on refusal having turned away a recharge without one.
      // An account picked before switching to a deduction may still be in the values, but
      // deductOffline gets only the sums.
      return kind === RECHARGE
        ? rechargeOffline({ ...sums, payType: payAccount!.payType })
        : deductOffline(sums);
    },
    loading: '保存中...',
    done: '操作成功',
    // Lets the opener refresh what it shows; the callback is optional.
    tell: () => callback?.(),
    pause: 0,
  });

  // What is left before this booking. Both figures read '--' while the account is undefined, so an
  // unknown balance is not mistaken for zero.
  const halves = [
    ['本金剩余', account?.principal],
    ['赠金剩余', account?.giveCash],
  ] as const;
  return (
    <FormPage footer={<BottomConfirmBar onPress={submit} />}>
      <ThemeBand height={90} />
      <Text style={styles.client}>
        {`客户信息：客户 ${client?.name ?? ''} ${textOf(SEX_LIST, client?.sex)} ${client?.phone ?? ''}`}
      </Text>
      <Card style={styles.halves}>
        {halves.map(([caption, fen]) => (
          <View key={caption} style={styles.half}>
            <Text style={viewStyle.text.note}>{caption}</Text>
            <Text style={viewStyle.text.figure}>{account === undefined ? '--' : yuanOf(fen)}</Text>
          </View>
        ))}
      </Card>
      <FormRows>
        <ChipsRow
          isBelow
          label="类型"
          columns={3}
          options={wholeRecords([RECHARGE, DEDUCT])}
          value={values.kind}
          onChange={(kind) => enter({ kind })}
        />
        <SumRow
          label="本金"
          placeholder="请输入本金"
          value={values.principal}
          onChange={(principal) => enter({ principal })}
        />
        <SumRow
          label="赠金"
          placeholder="请输入赠金"
          value={values.giveCash}
          onChange={(giveCash) => enter({ giveCash })}
        />
        {values.kind === RECHARGE && (
          <AccountRow
            required
            navigation={navigation}
            label="支付方式"
            value={values.payAccount}
            onChange={(payAccount) => enter({ payAccount })}
          />
        )}
      </FormRows>
    </FormPage>
  );
}

/**
 * Set below the component yet used in it for the header colours, which is fine because the
 * component runs only after the module has loaded.
 */
const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  client: { ...text.body, margin: space.edge, marginBottom: 0, color: font.color.white },
  halves: { flexDirection: 'row' },
  half: { flex: 1, alignItems: 'center' },
});
