/*
 * Loads the templates of one kind page by page and draws each as a cell. The two actions of a cell
 * take different ways: using a template goes straight to `createElectronicContract`, while a
 * preview opens a screen of its own. Both ways are given `closeAlert`, so that either can end the
 * choice around this list.
 */
import { PagedRows } from '../../kit/list/PagedRows';
import { NoDataView } from '../../kit/list/NoDataView';
import { usePages } from '../../kit/list/usePages';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { queryTemplatesForContract } from '../api';
import { createElectronicContract } from '../editor/createElectronicContract';
import type { ContractTemplate } from '../records';
import { ContractTemplateCell, type TemplateKind } from './ContractTemplateCell';

interface ContractTemplateListProps {
  type: TemplateKind;
  productId: Id;
  contractId: Id;
  route: { params?: object };
  navigation: Navigation;
  closeAlert: () => void;
}

/** The templates for a contract's service, each to be looked at or used. */
export function ContractTemplateList({
  type,
  productId,
  contractId,
  route,
  navigation,
  closeAlert,
}: ContractTemplateListProps) {
  // The contract type is read from the screen that opened the choice, whose params are typed only
  // as an object here, hence the cast. A screen without params gives undefined.
  const use = (item: ContractTemplate) =>
    createElectronicContract({
      item,
      type,
      lqTemplateId: item.lqTemplateId!,
      contractId,
      contractType: (route.params as { contractType?: number } | undefined)?.contractType,
      closeAlert,
      navigation,
    });
  // The service goes to the query as `itemId`, next to the kind and the contract.
  const templates = usePages({ type, itemId: productId, contractId }, queryTemplatesForContract);
  return (
    <PagedRows
      pages={templates}
      keyExtractor={({ lqTemplateId }) => String(lqTemplateId)}
      empty={
        <NoDataView
          content={'当前门店没有可用合同模板\n可在设置>门店/公司电子合同设置内，上传合同哦'}
        />
      }
      renderItem={(item) => (
        <ContractTemplateCell
          type={type}
          item={item}
          previewContract={() =>
            pageTool.navigate(navigation, 'ElectronicContactTplPreview', {
              lqTemplateId: item.lqTemplateId!,
              contractId,
              onUse: closeAlert,
            })
          }
          createElectronicContract={use}
        />
      )}
    />
  );
}
