import { myToken } from '../../services/login/session';
import { WebViewActionEnum, type WebViewAction } from '../../services/enums';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { pageAddress } from '../../services/sharing/pageAddress';
import { editContractUrl, editContractUrl_view } from '../../shared/contract/contractPages';
import { editContractCallback, type EditedContract } from './editContractCallback';
import { obsoleteContract } from './obsoleteContract';

interface OpenedEditor {
  navigation: Navigation;
  contract: EditedContract;
  contractType?: number;
  /** Of the address, in their order; the login is added. */
  parameters: Record<string, unknown>;
  /** Behind the login. */
  version?: string;
  type: WebViewAction;
}

/** Opens the hosted editor, and does what it asks for. */
export function openContractEditor(opened: OpenedEditor): void {
  const { navigation, contract, contractType, parameters, version, type } = opened;
  const query = {
    ...parameters,
    token: myToken(),
    ...(version && { v: version }),
  };
  const viewAddress = pageAddress(editContractUrl_view, query);
  pageTool.openH5Page(
    navigation,
    pageAddress(editContractUrl, query),
    '合同编辑',
    (editor, message) =>
      editContractCallback(
        contract,
        viewAddress,
        { navigation: editor, contractType },
        editor,
        message,
        obsoleteContract,
      ),
    type,
  );
}

interface NewElectronicContract {
  item: EditedContract & { companyId?: string | null };
  /** 2 a template of the company, 1 one of the system. */
  type: number;
  lqTemplateId: Id;
  navigation: Navigation;
  closeAlert: () => void;
  contractId: Id;
  contractType?: number;
}

/** Begins an electronic contract from a template. */
export function createElectronicContract(begun: NewElectronicContract): void {
  const { item, type, lqTemplateId, navigation, closeAlert, contractId, contractType } = begun;
  closeAlert();
  openContractEditor({
    navigation,
    contract: { ...item, contractId },
    contractType,
    parameters: {
      type: 1,
      contractId,
      companyId: item.companyId,
      lqContractId: item.lqContractId,
      templateId: lqTemplateId,
    },
    type: WebViewActionEnum.PREVIEW,
  });
  umeng.onEventWithMap('useContractTemplate', {
    type: type === 2 ? '可用合同模板' : '系统合同模板',
  });
}
