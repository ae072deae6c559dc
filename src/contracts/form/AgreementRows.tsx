import { ChooseRow, DateRow } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { useListSheet } from '../../kit/sheets/useListSheet';
import type { Load } from '../../kit/loading/useLoad';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { NO_SERVICES } from '../../shared/lead/clueTexts';
import type { ContractProduct } from '../records';
import { serviceOf, usualPeriod } from './contractDraft';
import type { DraftProps } from './useContractForm';

interface AgreementRowsProps extends DraftProps {
  navigation: Navigation;
  products: Load<ContractProduct[]>;
  isServiceFixed: boolean;
  isWorkerFixed: boolean;
}

const optionOf = ({ id, name }: ContractProduct) => ({ text: name ?? '', value: String(id) });

/** Which service is agreed, for how long, and who serves. */
export function AgreementRows(props: AgreementRowsProps) {
  const { draft, enter, navigation, products, isServiceFixed, isWorkerFixed } = props;
  const { productId, productName, period } = draft;
  const sheet = useListSheet(products);

  const chooseWorker = () =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      showBottomButton: true,
      showAddNewBtn: 1,
      callBack: ([chosen]) => chosen && enter({ auntId: chosen.auntId, auntName: chosen.name }),
    });

  return (
    <>
      <FormRows>
        <ChooseRow
          label="合同类型"
          required
          value={productName}
          placeholder={sheet.isAwaited ? '加载中...' : '请选择合同类型'}
          onPress={isServiceFixed ? undefined : sheet.open}
        />
        <DateRow
          label="合同期限"
          required
          isPeriod
          placeholder="请选择合同期限"
          value={period?.effectTime}
          end={period?.effectTime ? period.expireTime : usualPeriod().expireTime}
          onChange={(effectTime, expireTime) => enter({ period: { effectTime, expireTime } })}
        />
        <ChooseRow
          label="服务人员"
          required
          value={draft.auntName}
          placeholder={`请选择${getAuntCallName()}`}
          onPress={isWorkerFixed ? undefined : chooseWorker}
        />
      </FormRows>
      <SelectBoxGrid
        title="请选择合同类型"
        visible={sheet.isOpen}
        dataSource={(products.value ?? []).map(optionOf)}
        value={productId ? [optionOf({ id: productId, name: productName })] : []}
        emptyText={products.value ? NO_SERVICES : products.failure?.message}
        onSelect={([chosen]) => {
          sheet.close();
          if (chosen) enter(serviceOf({ id: chosen.value, name: chosen.text }));
        }}
        onCancel={sheet.close}
      />
    </>
  );
}
