import { View } from 'react-native';
import { loginScript } from '../../shared/web-page/loginScript';
import { WebPage } from '../../shared/web-page/WebPage';
import { Loaded } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import { appTool } from '../../services/publicTool/appTool';
import { myToken } from '../../services/login/session';
import { WebViewActionEnum } from '../../services/enums';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageAddress } from '../../services/sharing/pageAddress';
import { editContractUrl_view, prvuewElecontractH5 } from '../../shared/contract/contractPages';
import { openContractEditor } from '../editor/createElectronicContract';
import { PageFoot } from './PageFoot';
import { shareInvitation } from './shareInvitation';

/** A template of electronic contracts, from which one can be made where a contract is given. */
export function ElectronicContactTplPreview({
  navigation,
  route,
}: ScreenProps<'ElectronicContactTplPreview'>) {
  const { lqTemplateId, contractId, contractType, isFromSettingContractMoudle, onUse } =
    route.params;
  const loaded = useLoad(
    async () =>
      isFromSettingContractMoudle
        ? { companyId: (await appTool.getUserInfo()).companyId }
        : { contractId },
    [isFromSettingContractMoudle, contractId],
  );

  const create = {
    title: '使用模板创建合同',
    onPress: () => {
      onUse?.();
      openContractEditor({
        navigation,
        contract: { contractId },
        contractType,
        parameters: { type: 1, contractId, templateId: lqTemplateId },
        type: WebViewActionEnum.CONTRACT_EDIT,
      });
    },
  };
  const shareFor = (owner: object) => ({
    title: '分享预览模板',
    onPress: () =>
      shareInvitation({
        navigation,
        url: pageAddress(prvuewElecontractH5, { lqTemplateId, ...owner }),
        title: '电子合同预览',
        request: '邀请你远程预览电子合同，请查收',
      }),
  });

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={loaded}>
        {(owner) => (
          <>
            <WebPage
              address={pageAddress(editContractUrl_view, {
                type: 2,
                ...owner,
                templateId: lqTemplateId,
                token: myToken(),
              })}
              script={loginScript(editContractUrl_view)}
            />
            <PageFoot
              buttons={isFromSettingContractMoudle ? [shareFor(owner)] : [create, shareFor(owner)]}
            />
          </>
        )}
      </Loaded>
    </View>
  );
}
