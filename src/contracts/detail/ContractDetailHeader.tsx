/*
 * Draws the top of the contract page: a coloured band saying who entered the contract and when,
 * and a white card that overlaps it with product, state, parties and the worker's checks. It holds
 * no state; everything comes from the contract record, apart from the credit items, which are
 * passed in because they arrive separately. Party draws the rows for customer and worker, Fact
 * draws a check with its label, and Status draws a verdict with its icon. Presses end in a
 * navigation, or in a tip when the record marks the person as deleted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { isMarked } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { statusOf } from '../contractState';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import type { CreditItem } from './creditItems';
import type { ContractRecord } from '../../shared/contract/records';

/** A contract that came of no lead names no source. */
const withNote = (name?: string | null, note?: string | null) =>
  `${name ?? ''}${note ? `(${note})` : ''}`;

/**
 * The header changes nothing in the record; it reads it and opens other screens.
 */
interface ContractDetailHeaderProps {
  /**
   * Many of its fields may be null, hence the fallbacks to undefined or to empty text below.
   */
  detail: ContractRecord;
  /** An `AddContractTypeEnum`. */
  addType: number;
  navigation: Navigation;
  /** Empty until the worker's report is there. */
  auntCreditInfo: CreditItem[];
}

/** What a contract is about, who made it with whom, and how the worker has been checked. */
export function ContractDetailHeader(props: ContractDetailHeaderProps) {
  // The credit items are drawn as they come, so an empty list leaves the credit row with its label
  // alone, and the row can still be pressed.
  const { detail, addType, navigation, auntCreditInfo } = props;
  const { bizId, bizType, auntId, auntName, orderNo } = detail;
  // When this yields nothing, the title shows the product name without a state beside it.
  const state = statusOf(detail.state);

  // Opens the lead behind the contract. The same bizId decides whether the row has an arrow, so a
  // row without one does nothing when pressed, unless the customer is marked as deleted.
  function openCustomer(): void {
    // The deletion mark is tested first because a deleted customer may still have a bizId, and
    // following it would open a page for data that is gone.
    if (isMarked(detail.customerDelete)) MessageTips.showTips('客户数据已被删除，无法访问');
    else if (bizId) pageTool.navigate(navigation, 'ClueDetails', { clueId: bizId });
  }
  // Works like openCustomer, with the worker's own mark and id: the mark wins over the id, and
  // without either nothing happens.
  function openWorker(): void {
    if (isMarked(detail.auntDelete)) MessageTips.showTips('家政员数据已被删除，无法访问');
    else if (auntId) {
      // The lead goes along with the worker. A null bizId or bizType is turned into undefined,
      // which leaves the parameter unset.
      pageTool.navigate(navigation, 'AuntDetail', {
        id: auntId,
        bizId: bizId ?? undefined,
        bizType: bizType ?? undefined,
        goPrePage: true,
      });
    }
  }
  // The order number decides where a press leads: to that order if there is one, otherwise to the
  // general insurance page. The text in the row depends on insuranceExpireTime instead, so the two
  // are independent of each other.
  const openInsurance = () =>
    orderNo
      ? pageTool.navigate(navigation, 'InsuranceOrderDetailPage', { orderNo })
      : pageTool.navigate(navigation, 'insurance');
  // Fills the credit query with the worker's card number, name and phone from the contract, so
  // they need not be typed again.
  const openCredit = () =>
    pageTool.navigate(navigation, 'queryCredit', {
      cardNo: detail.auntIdcard,
      auntName,
      mobile: detail.auntPhone,
      auntId: auntId ?? undefined,
    });

  // The customer row appears for contracts of type clue alone, while the worker row is there for
  // every type. The insurance row shows the expiry date when the record has a time that epoch
  // accepts, and a failed Status otherwise.
  return (
    <>
      <View style={styles.band}>
        <Text style={styles.entry}>录入信息：</Text>
        <Text numberOfLines={1} style={[styles.entry, styles.entered]}>
          {`${timeTool.friendConvertTime(detail.addTime)}由${detail.addUserName ?? ''}录入`}
        </Text>
      </View>
      <View style={styles.card}>
        <View style={styles.title}>
          <Text numberOfLines={1} style={styles.product}>
            {detail.productName}
          </Text>
          {state && <Text style={[styles.state, { color: state.color }]}>{state.title}</Text>}
        </View>
        <Text style={[text.note, styles.number]}>{`(合同编号: ${detail.id})`}</Text>
        {addType === AddContractTypeEnum.clue && (
          <Party
            label="客户："
            name={withNote(detail.customerName, detail.source)}
            hasArrow={!!bizId}
            onPress={openCustomer}
          />
        )}
        <Line />
        <Party
          label={`${getAuntCallName()}：`}
          name={withNote(auntName, detail.productName)}
          hasArrow
          onPress={openWorker}
        />
        <View style={styles.box}>
          <Icon iconCode={glyphs.triangleUp} style={styles.pointer} />
          <Fact label="保险：" onPress={openInsurance}>
            {timeTool.epoch(detail.insuranceExpireTime) ? (
              <Text style={text.note}>
                {`${timeTool.YYYY_MM_DD(detail.insuranceExpireTime)} 到期 已购保险`}
              </Text>
            ) : (
              <Status label="未购买保险" hasPassed={false} />
            )}
          </Fact>
          <Fact label="体检：">
            <Text style={text.note}>未知</Text>
          </Fact>
          <Fact label="信用：" onPress={openCredit}>
            {auntCreditInfo.map(({ id, ...item }) => (
              <Status key={id} {...item} />
            ))}
          </Fact>
        </View>
      </View>
    </>
  );
}

/**
 * A row for one party to the contract.
 */
interface PartyProps {
  label: string;
  name: string;
  /**
   * Governs the arrow and nothing else; the row takes presses either way, so onPress must handle
   * the case where there is nowhere to go.
   */
  hasArrow: boolean;
  onPress: () => void;
}

/**
 * The label keeps its width and the link takes the rest. A long name shrinks to one line so that
 * the arrow stays in view.
 */
const Party = ({ label, name, hasArrow, onPress }: PartyProps) => (
  <View style={styles.party}>
    <Text style={styles.label}>{label}</Text>
    <TouchableOpacity accessibilityRole="button" style={styles.link} onPress={onPress}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {hasArrow && <RowArrow />}
    </TouchableOpacity>
  </View>
);

interface FactProps {
  label: string;
  /**
   * For a pressable fact these sit in a wrapping row, so several credit verdicts can run on to a
   * second line.
   */
  onPress?: () => void;
  children: ReactNode;
}

/**
 * Without onPress the children are drawn bare, as for the health check, so nothing offers itself
 * as a button. With it, the hit area reaches 4 points above and below the low line of text.
 */
const Fact = ({ label, onPress, children }: FactProps) => (
  <View style={styles.fact}>
    <Text style={text.note}>{label}</Text>
    {onPress ? (
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={{ top: 4, bottom: 4 }}
        style={styles.checks}
        onPress={onPress}
      >
        {children}
      </TouchableOpacity>
    ) : (
      children
    )}
  </View>
);

/**
 * The mark is red by default. A passed check swaps the alarm for the tick and adds the passed
 * colour, which wins because it comes later in the style array.
 */
const Status = ({ label, hasPassed }: Omit<CreditItem, 'id'>) => (
  <View style={styles.status}>
    <Text style={text.note}>{label}</Text>
    <Icon
      iconCode={hasPassed ? glyphs.badgeTick : glyphs.alarm}
      style={[styles.mark, hasPassed && styles.passed]}
    />
  </View>
);

/**
 * The components above use these constants when they render, after the whole module has been
 * evaluated. Code that runs at module level must stay below this line to read them.
 */
const { text, space, radius, font, grey, background, colours } = viewStyle;
/**
 * With the overlap of 40, a strip of 76 - 40 = 36 stays visible. The entry line, 20 high plus the
 * top padding, has to fit in it.
 */
const BAND = 76;
/**
 * The card is pulled up by this much, so the band's colour shows behind its rounded top corners.
 */
const OVERLAP = 40;

/**
 * The pointer is placed absolutely at the top edge of the grey box and shares its colour, so the
 * two look like one speech bubble.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: BAND,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    backgroundColor: font.color.main,
  },
  entry: { fontSize: 13, lineHeight: 20, color: font.color.white },
  entered: { flexShrink: 1 },
  card: {
    marginTop: -OVERLAP,
    padding: space.edge,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  product: { ...text.page, flex: 1 },
  state: { fontSize: 16 },
  number: { marginBottom: space.line },
  party: { flexDirection: 'row', alignItems: 'center', height: viewStyle.height.bar },
  label: { ...text.body, color: font.color.c666 },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  name: { ...text.body, flexShrink: 1 },
  box: {
    gap: space.line,
    padding: space.gap,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  pointer: { position: 'absolute', top: -9, left: space.edge, fontSize: 14, color: grey.page },
  fact: { flexDirection: 'row' },
  checks: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: space.gap },
  status: { flexDirection: 'row', alignItems: 'center', columnGap: 2 },
  mark: { fontSize: 12, color: font.color.red },
  passed: { color: colours.checkPassed },
});
