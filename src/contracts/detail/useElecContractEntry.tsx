import { useState } from 'react';
import { WebViewActionEnum } from '../../services/enums';
import { isSame } from '../../services/values/isSame';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { given } from '../../services/request/envelope';
import { useLoad } from '../../kit/loading/useLoad';
import { useSend } from '../../kit/sending/useSend';
import { sentTo } from '../../services/navigation/sentTo';
import { querySignValidity, type SignValidity } from '../api';
import { openContractEditor } from '../editor/createElectronicContract';
import { hasSigned, isPlainlySigned } from '../elec/signStages';
import { useSignAnew } from '../elec/useSignAnew';
import type { ElecContract } from '../records';
import { ContractTemplateSheet } from '../signing/ContractTemplateSheet';
import {
  type ContractRecord,
  ContractSetupOrganizationTypeEnum,
} from '../../shared/contract/records';

interface ElecContractEntry {
  navigation: Navigation;
  route: { params?: object };
  detail: ContractRecord;
  contractType: number;
}

const BEING_WRITTEN = 0;
const SIGNED = 1;
const SHOP = 2;

const SHOP_SEAL_ENDED =
  '该电子合同原签署流程为门店印章，现改为公司授权印章，则无法继续签约，请重新生成电子合同';
const COMPANY_SEAL_ENDED =
  '该电子合同原签署流程为公司授权印章，现改为门店印章，则无法继续签约，请重新生成电子合同';

/** Whose seal is used: 1 the company's, 2 the shop's own. */
const querySealFlow = async () => (await querySignValidity())?.linkPage ?? null;

/** An electronic contract that is not signed yet goes on only under the seal with which it began. */
const canGoOn = (entry: ElecContract, linkPage?: number | null) =>
  isPlainlySigned(entry) ||
  isSame(entry.contractSignStatus, BEING_WRITTEN) ||
  (isSame(entry.contractSignStatus, SIGNED) && hasSigned(entry.companySigned)) ||
  isSame(entry.configType, linkPage);

function tellWhyNot(navigation: Navigation, { description, showSetting, linkPage }: SignValidity) {
  const openSettings = () => {
    const { shop, company } = ContractSetupOrganizationTypeEnum;
    const isShop = isSame(linkPage, SHOP);
    sentTo().add(isShop ? 'ShopContractSetup' : 'ContractSetup');
    pageTool.navigate(navigation, 'ContractSetup', { organizationType: isShop ? shop : company });
  };
  MessageTips.showNormalAlertTips({
    title: '提示',
    desc: description ?? '',
    buttons: [
      { text: '我知道了' },
      ...(Number(showSetting) === 1 ? [{ text: '去设置', clickCallback: openSettings }] : []),
    ],
  });
}

/** Begins the electronic contracts of a contract, and opens those it has. */
export function useElecContractEntry(entrance: ElecContractEntry) {
  const { navigation, route, detail, contractType } = entrance;
  const sealFlow = useLoad(querySealFlow, [], { onlyAfterChange: true });
  const [isChoosing, setChoosing] = useState(false);
  const signAnew = useSignAnew(navigation, detail.contractType);

  const { send: begin } = useSend({
    send: async () => given(await querySignValidity()),
    stays: true,
    next: (validity) => {
      if (isSame(validity.state, 1)) setChoosing(true);
      else tellWhyNot(navigation, validity);
    },
  });

  function open(entry: ElecContract): void {
    const { lqContractId, contractId, companyId, templateId } = entry;
    const shown = { lqContractId: lqContractId!, contractId: contractId!, contractType };
    if (isSame(entry.contractSignStatus, BEING_WRITTEN)) {
      openContractEditor({
        navigation,
        contract: entry,
        contractType,
        parameters: { type: 1, contractId, companyId, lqContractId, templateId },
        version: '002',
        type: WebViewActionEnum.CONTRACT_EDIT,
      });
    } else if (!isPlainlySigned(entry) && !hasSigned(entry.companySigned)) {
      pageTool.navigate(navigation, 'SignRealNameContact', {
        ...shown,
        callback: () => pageTool.navigate(navigation, 'ContractDetail', { id: detail.id }),
      });
    } else {
      pageTool.navigate(navigation, 'ElectronicCustomContractDetail', shown);
    }
  }

  function judge(entry: ElecContract, linkPage?: number | null): void {
    if (canGoOn(entry, linkPage)) {
      open(entry);
      return;
    }
    confirm(
      isSame(entry.configType, SHOP) ? SHOP_SEAL_ENDED : COMPANY_SEAL_ENDED,
      '重新签署',
      () => void signAnew(entry.lqContractId!),
    );
  }

  const { send: learnFlowFor } = useSend({
    send: async (_entry: ElecContract) => given(await querySealFlow()),
    stays: true,
    next: (linkPage, entry) => {
      sealFlow.setValue(linkPage);
      judge(entry, linkPage);
    },
  });

  return {
    singleRemoteContract() {
      umeng.onEventWithMap('signOnlineContractClick', {});
      void begin();
    },
    viewEcContract(entry: ElecContract) {
      if (sealFlow.value || canGoOn(entry)) judge(entry, sealFlow.value);
      else void learnFlowFor(entry);
    },
    templateSheet: (
      <ContractTemplateSheet
        visible={isChoosing}
        route={route}
        navigation={navigation}
        productId={detail.itemId ?? 0}
        contractId={detail.id}
        onCancel={() => setChoosing(false)}
      />
    ),
  };
}
