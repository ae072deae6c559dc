import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { AddRowButtons } from '../../kit/form/AddRowButtons';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useOnLeave } from '../../kit/leaving/useOnLeave';
import { getAuntCallName } from '../../services/login/auntCallName';
import { AlertTipsCenterInput } from '../../kit/dialogs/AlertTipsCenterInput';
import { MessageTips } from '../../services/feedback/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { WorkDayRow } from '../WorkDayRow';
import { addedRows, offeredFields } from './addedRows';
import { AgreementRows } from './AgreementRows';
import { AmountRow } from './AmountRow';
import { mainAmounts } from './amounts';
import { CustomContentRows } from './CustomContentRows';
import { CustomerRows } from './CustomerRows';
import { useContractForm } from './useContractForm';

const CLAUSE = '自定义内容';
const clauseFields = [
  { filed: 'title', text: '标题', maxLength: 10 },
  { filed: 'content', text: '内容', hasLines: true },
];

/** Enters a contract, or edits one. */
export function ContractAdd({ navigation, route }: ScreenProps<'ContractAdd'>) {
  const { addType = AddContractTypeEnum.clue, clueId, auntId, contract } = route.params;
  const [openedAt] = useState(Date.now);
  const { draft, enter, submit, hold, products } = useContractForm(navigation, route.params);
  const [isAddingClause, setAddingClause] = useState(false);
  const isWithCustomer = addType === AddContractTypeEnum.clue;
  const isNew = !contract;
  // Without these and a worker a contract can't be saved, not even with another period.
  const isCustomerMissing = !contract?.customerPhone || !contract.customerName;
  const row = { draft, enter };

  const title = isNew ? '新增合同' : '编辑合同';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useOnLeave(navigation, () =>
    umeng.onEventWithMap('addContractTime', { duration: (Date.now() - openedAt) / 1000 }),
  );

  function addClause({ title: name = '', content = '' }: Record<string, string>) {
    if (!name.trim()) {
      MessageTips.showTips('标题不能为空');
      return false;
    }
    enter({ customContentList: [...(draft.customContentList ?? []), { title: name, content }] });
    return true;
  }

  const added = Object.entries(addedRows).filter(
    ([field]) => draft[field as keyof typeof addedRows] !== undefined,
  );
  const offered = offeredFields.filter((field) => draft[field] === undefined);
  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: submit }]} />}>
      <View style={styles.note}>
        <Text style={viewStyle.text.note}>录入时间:系统自动生成</Text>
        <Text style={viewStyle.text.note}>合同编号:系统自动生成</Text>
        <Text style={viewStyle.text.note}>
          如下内容和真实合同显示一致，将会自动添加到电子合同中
        </Text>
      </View>
      <CustomerRows
        {...row}
        required={isWithCustomer}
        editable={isNew || !isWithCustomer || isCustomerMissing}
        looksUp={isNew && !clueId}
        hold={hold}
      />
      <AgreementRows
        {...row}
        navigation={navigation}
        products={products}
        isServiceFixed={!isNew}
        isWorkerFixed={!!(contract?.auntId || auntId)}
      />
      <FormRows>
        {mainAmounts(draft).map((field) => (
          <AmountRow key={field} field={field} required={field === 'auntSalary'} {...row} />
        ))}
        {!draft.isMonthWoman && (
          <WorkDayRow workDay={draft.workDay} onChoose={(workDay) => enter({ workDay })} />
        )}
      </FormRows>
      {added.length > 0 && (
        <FormRows>
          {added.map(([field, { Row }]) => (
            <Row key={field} {...row} />
          ))}
        </FormRows>
      )}
      <CustomContentRows {...row} />
      <AddRowButtons
        title="增加以下内容:"
        columns={3}
        rows={[...offered.map((field) => addedRows[field]), { label: CLAUSE, initial: undefined }]}
        onAdd={({ initial }) => (initial ? enter(initial) : setAddingClause(true))}
      />
      <Text style={[viewStyle.text.note, styles.note]}>
        提示：添加合同，将自动在上户前3天，添加一个上户提醒。{getAuntCallName()}
        下户3天，添加一个合同到期提醒(详见手机软件首页)。
      </Text>
      <AlertTipsCenterInput
        visible={isAddingClause}
        title={CLAUSE}
        inputConfig={clauseFields}
        onOk={addClause}
        onCancel={() => setAddingClause(false)}
      />
    </FormPage>
  );
}

const { edge, block } = viewStyle.space;

const styles = StyleSheet.create({ note: { marginTop: block, paddingHorizontal: edge } });
