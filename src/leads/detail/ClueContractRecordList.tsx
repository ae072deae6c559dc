import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getContractAddTimeText } from './getContractAddTimeText';
import { Card } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { PagedRows } from '../../kit/list/PagedRows';
import type { Pages } from '../../kit/list/usePages';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { settings } from '../../config/settings';
import { yuanOf } from '../../services/values/money';
import { type Navigation } from '../../services/navigation/navigation';
import type { Id } from '../../services/request/sent';
import { pageTool } from '../../services/publicTool/pageTool';
import { AssignRecordQuickEdit } from './AssignRecordQuickEdit';
import { isMaternityCare } from '../../shared/contract/isMaternityCare';
import { periodText } from '../../shared/contract/periodText';
import type { ContractAssignRecord, ContractRecord } from '../../shared/contract/records';

interface ClueContractRecordListProps {
  pages: Pages<ContractRecord>;
  navigation: Navigation;
}

/** The contracts that came of a lead, newest first. */
export function ClueContractRecordList({ pages, navigation }: ClueContractRecordListProps) {
  const [edited, setEdited] = useState<{ contractId?: Id | null; record: ContractAssignRecord }>();
  const openContract = ({ id }: ContractRecord) =>
    pageTool.navigate(navigation, 'ContractDetail', { id });
  const openWorker = ({ auntId }: ContractAssignRecord) =>
    auntId && pageTool.navigate(navigation, 'AuntDetail', { id: auntId, goPrePage: true });

  return (
    <View style={styles.page}>
      <PagedRows
        pages={pages}
        // On a small phone little room is left below the customer.
        empty={<ListEmptyView noDataTipText="暂无合同记录" top={viewStyle.space.edge} />}
        renderItem={(contract) => (
          <ClueContractRecordCell
            contract={contract}
            onPress={() => openContract(contract)}
            onEdit={(record) => setEdited({ contractId: contract.id, record })}
            onOpenWorker={openWorker}
          />
        )}
      />
      {edited && <AssignRecordQuickEdit {...edited} onClose={() => setEdited(undefined)} />}
    </View>
  );
}

const stamps = ['sign', 'server', 'cancle', 'pause', 'finish'];
const stampOf = (state?: number | null) => stamps[Number(state ?? -1)];

interface ClueContractRecordCellProps {
  contract: ContractRecord;
  onPress: () => void;
  onEdit: (record: ContractAssignRecord) => void;
  onOpenWorker: (record: ContractAssignRecord) => void;
}

function ClueContractRecordCell({
  contract,
  onPress,
  onEdit,
  onOpenWorker,
}: ClueContractRecordCellProps) {
  const { id, productName, customerName, customerMidFee, remark, addTime } = contract;
  // One amount stands for fee and salary.
  const sum = isMaternityCare(contract) && `合同金额:${yuanOf(contract.contractMoney)}元`;
  const stamp = stampOf(contract.state);
  return (
    <TouchableOpacity onPress={onPress}>
      <Card style={styles.card}>
        {!!stamp && (
          <Image
            source={{
              uri: `${settings.hosts.image}/queloresource/appimage/contract_state_${stamp}.png`,
            }}
            style={styles.stamp}
          />
        )}
        <Text style={styles.line}>
          {`合同编号：${id || '--'}${productName ? `(${productName})` : ''}`}
        </Text>
        <Text style={styles.line}>
          {`客户:${customerName || '--'}(${sum || `客户服务费:${yuanOf(customerMidFee)}元`})`}
        </Text>
        <Text numberOfLines={1} style={styles.line}>{`备注:${remark || '暂无备注'}`}</Text>
        <Text style={styles.line}>{`录入时间：${getContractAddTimeText(addTime)}`}</Text>
        {contract.contractAssignRecordList?.map((record, index) => (
          <Assignment
            key={index}
            number={index + 1}
            record={record}
            sum={sum}
            onEdit={() => onEdit(record)}
            onOpenWorker={() => onOpenWorker(record)}
          />
        ))}
      </Card>
    </TouchableOpacity>
  );
}

interface AssignmentProps {
  number: number;
  record: ContractAssignRecord;
  /** Of a contract that names no salary. */
  sum: string | false;
  onEdit: () => void;
  onOpenWorker: () => void;
}

function Assignment({ number, record, sum, onEdit, onOpenWorker }: AssignmentProps) {
  const { auntName, auntSalary, customerMidFee } = record;
  const callName = getAuntCallName();
  return (
    <>
      <View style={styles.rule}>
        <Line />
      </View>
      <View style={styles.assignment}>
        <View style={styles.facts}>
          <Text accessibilityRole="link" style={styles.worker} onPress={onOpenWorker}>
            {`${callName}${number}:${auntName || '--'}`}
          </Text>
          <Text numberOfLines={1} style={styles.pay} onPress={onEdit}>
            {`(${sum || `工资:${yuanOf(auntSalary)}元/月 ，${callName}服务费: ${yuanOf(customerMidFee)}元`})`}
          </Text>
          <TouchableOpacity accessibilityRole="button" onPress={onEdit}>
            <Text style={styles.line}>{`上下户时间:${periodText(record, '到')}`}</Text>
            <Text style={styles.line}>
              {`应发工资:${yuanOf(record.mustSalary)}元,实发工资${yuanOf(record.actualSalary)}元`}
            </Text>
          </TouchableOpacity>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`查看${callName}`}
          style={styles.open}
          onPress={onOpenWorker}
        >
          <RowArrow />
        </TouchableOpacity>
      </View>
    </>
  );
}

const { space, text, font } = viewStyle;
const STAMP = 48;

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { marginTop: space.block },
  stamp: { position: 'absolute', top: -8, right: 10, width: STAMP, height: STAMP },
  line: { ...text.note, lineHeight: 20 },
  rule: { marginVertical: space.gap },
  assignment: { flexDirection: 'row', alignItems: 'center' },
  facts: { flex: 1 },
  worker: {
    ...text.note,
    lineHeight: 20,
    alignSelf: 'flex-start',
    textDecorationLine: 'underline',
    color: font.color.main,
  },
  pay: { ...text.note, lineHeight: 20, color: font.color.main },
  open: { height: 30, justifyContent: 'center', paddingLeft: space.gap },
});
