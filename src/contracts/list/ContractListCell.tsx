/*
 * Draws one contract as a card that opens its detail screen when pressed. The record is turned
 * into finished lines of text by small pure functions, while the component works out the status,
 * the signatures and the insurance. The list's `type` decides whether the worker or the customer
 * is named, and it travels on to the detail screen as `addType`. Nothing is held in state, so a
 * card shows just what its record says.
 */
import { StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { StateTag } from '../../kit/StateTag';
import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { shortened } from '../../services/values/graphemes';
import { statusOf } from '../contractState';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { isMaternityCare } from '../../shared/contract/isMaternityCare';
import { periodText } from '../../shared/contract/periodText';
import type { ContractRecord } from '../../shared/contract/records';

interface ContractListCellProps {
  contract: ContractRecord;
  /** An `AddContractTypeEnum`: whose contracts the list shows. */
  type: number;
  navigation: Navigation;
}

/**
 * Limit for the party's name alone; the product is added after the name has been shortened and
 * does not count towards it.
 */
const LONGEST_NAME = 6;

/**
 * A contract of 张先生 for the product 月嫂 reads "客户:  张先生(月嫂)" in the customers' list. In the
 * workers' list the same record names the worker instead. Without a product the brackets go as
 * well.
 */
function partyLine({ customerName, auntName, productName }: ContractRecord, isAunt: boolean) {
  const shown = shortened(isAunt ? auntName : customerName, LONGEST_NAME);
  return `${isAunt ? '阿姨' : '客户'}:  ${shown}${productName ? `(${productName})` : ''}`;
}

/**
 * The name of whoever entered the contract follows in brackets, which are left out when there is
 * none.
 */
const periodLine = (contract: ContractRecord) =>
  `合同期：${periodText(contract)}${contract.addUserName ? `(${contract.addUserName}录入)` : ''}`;

/**
 * Maternity care must be asked about first: such a contract shows its one agreed amount and
 * neither wage nor fee. For the others the list decides which of the two fees is shown.
 */
function moneyLine(contract: ContractRecord, isAunt: boolean) {
  if (isMaternityCare(contract)) return `合同金额: ${yuanOf(contract.contractMoney)}`;
  const { auntSalary, auntMidFee, customerMidFee } = contract;
  return `工资: ${yuanOf(auntSalary)}，客户服务费: ${yuanOf(isAunt ? auntMidFee : customerMidFee)}`;
}

/** One contract of the list. */
export function ContractListCell({ contract, type, navigation }: ContractListCellProps) {
  // Tells which list this is, not what the contract is: the same record gets another name line and
  // another fee when `type` differs.
  const isAunt = type === AddContractTypeEnum.aunt;
  const { auntHeadPhoto, auntName, sex } = contract;
  // May come out empty for a state, in which case the tag beside the name is left out.
  const status = statusOf(contract.state);
  // A missing count becomes 0. Text that is no number becomes NaN, which is not above 0 either, so
  // both read as unsigned, while "2" and 2 both read as two signed copies.
  const signCount = Number(contract.signCount ?? 0);
  // Converting first lets 1 and "1" both count as insured. A null turns into 0 and a missing value
  // into NaN, so both show as not insured.
  const isInsured = Number(contract.insuranceState) === 1;

  // The photo is the worker's in either list, with her name laid over its lower edge. Without a
  // photo an avatar chosen by `sex` takes its place.
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={styles.card}
      onPress={() =>
        pageTool.navigate(navigation, 'ContractDetail', { id: contract.id, addType: type })
      }
    >
      <View style={styles.top}>
        <View style={styles.photoFrame}>
          <Image
            source={{
              uri: auntHeadPhoto ? resized(auntHeadPhoto, SIZE_240) : viewStyle.getAuntAvatar(sex),
            }}
            style={styles.photo}
          />
          <Text numberOfLines={1} style={styles.auntName}>
            {auntName}
          </Text>
        </View>
        <View style={styles.texts}>
          <View style={styles.party}>
            <Text numberOfLines={1} style={styles.partyName}>
              {partyLine(contract, isAunt)}
            </Text>
            {status && <StateTag text={status.title} color={status.color} />}
          </View>
          <Text style={styles.money}>{moneyLine(contract, isAunt)}</Text>
          <Text style={text.tag}>{periodLine(contract)}</Text>
        </View>
      </View>
      <Line />
      <View style={styles.foot}>
        <Text style={styles.signed}>
          电子合同:{signCount > 0 ? `成功签署 ${signCount} 份` : '未签署'}
        </Text>
        <Text style={[styles.insurance, isInsured && styles.insured]}>
          {isInsured ? '已购保险' : '未购买保险'}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const { text, space, radius, font, background } = viewStyle;
/**
 * Shared by the frame and the picture in it, so that the picture fills the frame exactly. The
 * frame cuts off what goes beyond its rounded corners, and the name strip is placed against its
 * edges.
 */
const PHOTO = 72;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space.edge,
    paddingTop: space.edge,
    paddingHorizontal: space.edge,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    paddingBottom: space.edge,
  },
  photoFrame: {
    width: PHOTO,
    height: PHOTO,
    borderRadius: radius.chip,
    overflow: 'hidden',
    backgroundColor: background.default,
  },
  photo: { width: PHOTO, height: PHOTO },
  auntName: {
    ...text.note,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 2,
    textAlign: 'center',
    color: font.color.white,
    backgroundColor: background.black_0_5,
  },
  texts: { flex: 1, rowGap: space.line },
  party: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  partyName: { ...text.title, flexShrink: 1 },
  money: { ...text.body, fontSize: 13, color: font.color.c999 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
  },
  signed: { ...text.body, fontSize: 13 },
  insurance: { ...text.body, fontSize: 13, color: font.color.red },
  insured: { color: font.color.green },
});
