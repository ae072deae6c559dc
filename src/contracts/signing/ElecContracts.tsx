/*
 * Loads the electronic documents of a contract by its id and lists them as cards. It keeps apart a
 * list that is empty and one that is not known, since only the first may invite the user to make a
 * first document. The link in the title and the button of the empty list both lead to `onAdd`.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card, CardTitle } from '../../kit/Card';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { queryElecContracts } from '../api';
import type { ElecContract } from '../records';
import { ElecContractCard } from './ElecContractCard';
import { SectionLink } from './SectionLink';
import type { ContractRecord } from '../../shared/contract/records';

interface ElecContractsProps {
  detail: ContractRecord;
  onAdd: () => void;
  onOpen: (entry: ElecContract) => void;
}

/** The documents that were made of a contract to be signed on phones. */
export function ElecContracts({ detail, onAdd, onOpen }: ElecContractsProps) {
  // Customers and workers sign on their own phones.
  const documents = useLoad(queryElecContracts, [detail.id]);
  // An answer without a list counts as one without documents.
  const rows = documents.value?.dataList ?? [];
  // Undefined means that no answer has come yet or that loading failed, and `WhyEmpty` then speaks
  // for the load. Judging by `rows` alone would tell the user that there are no contracts after a
  // mere failure.
  const isKnown = documents.value !== undefined;
  return (
    <Card>
      <CardTitle text="已远程签署合同">
        <SectionLink glyph={glyphs.write} text="签署远程电子合同" onPress={onAdd} />
      </CardTitle>
      {rows.map((entry, index) => (
        <ElecContractCard key={index} entry={entry} onPress={() => onOpen(entry)} />
      ))}
      {!isKnown && <WhyEmpty from={documents} />}
      {isKnown && !rows.length && (
        <View style={styles.empty}>
          <Text style={styles.hint}>还没有签约的合同</Text>
          <Text style={styles.note}>可点击下方签署远程电子合同按钮</Text>
          <Button title="签署远程电子合同" glyph={glyphs.plus} style={styles.add} onPress={onAdd} />
        </View>
      )}
    </Card>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  empty: { alignItems: 'center', paddingVertical: space.edge },
  hint: { ...text.body, color: viewStyle.font.color.c999 },
  note: { ...text.hint, marginTop: space.line },
  add: { marginTop: space.edge },
});
