/*
 * Shows what was received from and paid to each party of a contract, with the book entries behind
 * the sums. The parties come as one mixed array and are sorted out by `type`: customers first,
 * then workers, a part at a time. Both kinds go through the same card, and the presence of `terms`
 * is what makes it a worker's. The card in turn words its party once and passes that on to each
 * entry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { FoldToggle } from '../../kit/form/FoldToggle';
import { Line } from '../../kit/Line';
import { NoDataView } from '../../kit/list/NoDataView';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { isSame } from '../../services/values/isSame';
import { signed, yuanOf } from '../../services/values/money';
import { timeTool } from '../../services/publicTool/timeTool';
import { CUSTOMER, RECEIVED, WORKER, type BookEntry } from '../../shared/books/books';
import { isMaternityCare } from '../../shared/contract/isMaternityCare';
import { periodText } from '../../shared/contract/periodText';
import type { ContractCostDetail } from '../records';
import type { ContractRecord } from '../../shared/contract/records';

interface ContractFeeTabProps {
  detail?: ContractRecord | null;
  feeArray?: ContractCostDetail[] | null;
}

/** Workers that are drawn at once: a long contract may have had hundreds. */
const PART = 20;

/** The money of a contract: the customer's, then that of each worker who has served on it. */
export function ContractFeeTab({ detail, feeArray }: ContractFeeTabProps) {
  // Grows by 20 with each press and is never lowered: 45 workers are shown as 20, 40, then all, as
  // `slice` simply stops at the end. It must stay above the early return below, since React needs
  // the same hooks in each draw.
  const [count, setCount] = useState(PART);
  // Covers null, a missing array and an empty one alike.
  if (!feeArray?.length) return <NoDataView content="无内容" />;
  // Keeps the order in which the parties came. A party of a type that is not asked for below is
  // not drawn at all.
  const of = (type: number) => feeArray.filter((party) => isSame(party.type, type));
  const workers = of(WORKER);
  // Position serves as the key because names may repeat. That holds while the cards keep no state
  // of their own and further workers are added only at the end.
  return (
    <>
      {of(CUSTOMER).map((party, index) => (
        <PartyCard key={index} party={party} title={`客户：${party.name ?? ''}`} />
      ))}
      {workers.slice(0, count).map((party, index) => (
        <PartyCard
          key={index}
          party={party}
          title={`${getAuntCallName()}：${party.name ?? ''}`}
          terms={termsOf(party, detail)}
        />
      ))}
      {workers.length > count && (
        <FoldToggle isOpen={false} style={styles.more} onPress={() => setCount(count + PART)} />
      )}
    </>
  );
}

/**
 * A salary of 100 over 26 days gives "工资:1元/26天". A missing salary shows as "-", but one of 0 is
 * still shown as an amount, whereas 0 days turn into "-" too. The result is never empty, which
 * `PartyCard` relies on to know a worker.
 */
function termsOf({ auntSalary, workDay }: ContractCostDetail, contract?: ContractRecord | null) {
  // The amount is the contract's and not the party's, so all workers of such a contract show the
  // same one.
  if (isMaternityCare(contract)) return `合同金额：${yuanOf(contract?.contractMoney)}元`;
  return `工资:${auntSalary == null ? '-' : yuanOf(auntSalary)}元/${workDay || '-'}天`;
}

interface PartyCardProps {
  party: ContractCostDetail;
  title: string;
  /** What a worker was taken on for. */
  terms?: string;
}

/**
 * `terms` does more than fill the brackets after the title: with it the card shows the time
 * served, leaves out the balance and calls the party 阿姨. A worker's card without it would be drawn
 * as a customer's.
 */
function PartyCard({ party, title, terms }: PartyCardProps) {
  // Pairs of caption and amount, in the order of the columns. The captions are also the keys, so
  // they have to differ from one another.
  const sums: [string, number | null | undefined][] = [
    ['向他/她收取', party.inAmount],
    ['向他/她支出', party.outAmount],
  ];
  // Makes a third column for the customer; a worker has two.
  if (!terms) sums.push(['结余', party.balanceAmount]);
  // For a worker named 朱海燕 this is "阿姨(朱海燕)", and an entry then reads "向阿姨(朱海燕)收取上户费". Without a
  // name the bare word remains.
  const who = (terms ? '阿姨' : '客户') + (party.name ? `(${party.name})` : '');
  return (
    <Card>
      <Text style={text.title}>
        {title}
        {!!terms && <Text style={styles.terms}>{` (${terms})`}</Text>}
      </Text>
      {!!terms && <Text style={styles.period}>{`上下户时间: ${periodText(party, '到')}`}</Text>}
      <View style={styles.sums}>
        {sums.map(([caption, amount], index) => (
          <View key={caption} style={[styles.sum, index > 0 && styles.divided]}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={text.row}>
              {`${yuanOf(amount)}元`}
            </Text>
            <Text numberOfLines={1} style={styles.caption}>
              {caption}
            </Text>
          </View>
        ))}
      </View>
      {party.shopBookkeepVOList?.map((entry, index) => (
        <View key={String(entry.id)}>
          {index > 0 && <Line />}
          <BookEntry entry={entry} who={who} />
        </View>
      ))}
    </Card>
  );
}

interface BookEntryProps {
  /**
   * The type is the imported one; the component below shares its name, but only as a value.
   */
  entry: BookEntry;
  who: string;
}

function BookEntry({ entry, who }: BookEntryProps) {
  // Settles the wording, the sign and the colour together: an amount of 150 reads "+1.5" when
  // received and "-1.5" otherwise. Whatever is not `RECEIVED`, a missing kind included, is drawn
  // as paid out.
  const isReceived = isSame(entry.inOutType, RECEIVED);
  return (
    <View style={styles.entry}>
      <View style={styles.facts}>
        <Text style={text.note}>
          {`${timeTool.YYYY_MM_DD_HH_mm_ss(entry.addTime)} ${entry.addUserName || '-'}`}
        </Text>
        <Text style={text.row}>
          {`向${who}${isReceived ? '收取' : '支出'}${entry.itemName ?? ''}`}
        </Text>
        <Text style={text.note}>{`备注: ${entry.remark || '-'}`}</Text>
      </View>
      <View style={styles.amount}>
        <Text style={[text.row, isReceived && styles.received]}>
          {signed(yuanOf(entry.amount), isReceived)}
        </Text>
        <Text style={[text.note, styles.account]}>{entry.payTypeName}</Text>
      </View>
    </View>
  );
}

/**
 * Within `PartyCard` and `BookEntry`, `text` means these shared text styles and not any words to
 * be shown.
 */
const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  more: { paddingVertical: space.edge },
  terms: { fontSize: 13, fontWeight: 'normal', color: font.color.c666 },
  period: { ...text.body, marginTop: space.line },
  sums: {
    flexDirection: 'row',
    marginTop: space.gap,
    paddingVertical: space.gap,
    borderRadius: viewStyle.radius.chip,
    backgroundColor: viewStyle.background.F7F7F7,
  },
  sum: { flex: 1, alignItems: 'center', paddingHorizontal: space.line },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: viewStyle.grey.line },
  caption: { ...text.body, color: font.color.c666 },
  entry: { flexDirection: 'row', columnGap: space.edge, paddingVertical: space.gap },
  facts: { flex: 1 },
  amount: { minWidth: 60, maxWidth: '40%', alignItems: 'flex-end', justifyContent: 'center' },
  account: { textAlign: 'right' },
  received: { color: font.color.orange },
});
