/*
 * Lists the shop's collection accounts as radio rows and passes the tapped one to `select`. The
 * list keeps no choice of its own: a row is marked when its `payType` equals that of `params`, so
 * the mark moves only when the owner passes another account.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Icon } from '../../look/Icon';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { queryPayAccounts } from './api';
import { BY_HAND, type PayAccount } from './books';

/**
 * Only `payType` is read from `params`. Without one, or with 0, no row is marked.
 */
interface PayAccountListProps {
  /** The account chosen so far. */
  params?: Partial<PayAccount> | null;
  select: (account: PayAccount) => void;
}

/** The shop's collection accounts, all in one page. */
export function PayAccountList({ params, select }: PayAccountListProps) {
  // `queryPayAccounts` reports a total equal to the rows it returns, so there is no second page to
  // expect.
  const accounts = usePages({}, queryPayAccounts, { quiet: true });
  return (
    <PagedRows
      pages={accounts}
      line
      footer={null}
      emptyText={'暂无可用的资金账户\n请管理员到“设置>公司设置”添加或打开，\n并选好适用门店'}
      renderItem={(account) => (
        <AccountRow
          account={account}
          isChosen={!!params?.payType && isSame(account.payType, params.payType)}
          onPress={() => select(account)}
        />
      )}
    />
  );
}

interface AccountRowProps {
  account: PayAccount;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Draws one account. An account whose code is not open looks grey but can still be chosen, since
 * the tap does not depend on it; the one for payment by hand shows no code mark.
 */
function AccountRow({ account, isChosen, onPress }: AccountRowProps) {
  // The flag may come as text, and the text '0' is truthy, so it is made a number first. '1' gives
  // open; '0', an empty text and a missing flag, which becomes NaN, give not open.
  const isOpen = !!Number(account.qrcodeIsOpen);
  const color = isOpen ? font.color.c333 : font.color.cccc;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      style={styles.row}
      onPress={onPress}
    >
      <ChoiceMark isOn={isChosen} />
      <Text style={styles.name} numberOfLines={1}>
        {account.payTypeName}
      </Text>
      {!isSame(account.payType, BY_HAND) && (
        <View style={styles.code}>
          <Icon iconCode={glyphs.qrCode} style={[styles.codeMark, { color }]} />
          <Text style={[styles.codeText, { color }]}>{isOpen ? '已开通' : '未开通'}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

const { text, space, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    height: height.formRow,
    paddingHorizontal: space.edge,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: background.white,
  },
  name: { ...text.row, flex: 1, marginHorizontal: space.edge },
  code: { alignItems: 'center' },
  codeMark: { fontSize: 16 },
  codeText: { marginTop: 2, fontSize: 10 },
});
