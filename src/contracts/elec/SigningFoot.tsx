import { getAuntCallName } from '../../services/login/auntCallName';
import { knowSharer } from '../../services/sharing/knowSharer';
import { myCompany } from '../../services/login/session';
import type { Navigation } from '../../services/navigation/navigation';
import { given } from '../../services/request/envelope';
import { pageAddress } from '../../services/sharing/pageAddress';
import { useSend } from '../../kit/sending/useSend';
import { findSignAddress } from '../api';
import { signSucPrvuew } from '../../shared/contract/contractPages';
import { handleShareClick } from './handleShareClick';
import type { ElecContract } from '../records';
import { PageFoot } from './PageFoot';
import { shareInvitation } from './shareInvitation';
import { awaitsParties, hasSigned } from './signStages';

interface SigningFootProps {
  navigation: Navigation;
  record: ElecContract;
  isWithCustomer: boolean;
  customerName?: string | null;
}

/** Sends customer and worker their links to sign, or shares what all have signed. */
export function SigningFoot(props: SigningFootProps) {
  const { navigation, record, isWithCustomer, customerName } = props;
  const { customerSigned, auntSigned } = record;
  const lqContractId = record.lqContractId!;
  const worker = getAuntCallName();

  const { send: invite } = useSend({
    send: async (party: 1 | 6) => given(await findSignAddress(lqContractId, party)),
    stays: true,
    next: (url, party) =>
      void shareInvitation({
        navigation,
        url,
        title: `电子合同在线签约 【${party === 1 ? '客户' : worker}】`,
        request: '邀请你远程签约电子合同，请查收',
      }),
  });
  const { send: share } = useSend({
    send: knowSharer,
    stays: true,
    next: () =>
      void handleShareClick({
        navigation,
        url: pageAddress(signSucPrvuew, { lqContractId, companyId: myCompany() }),
        title: `与${customerName ?? ''}签署的电子合同`,
        message: '点击查看电子合同',
      }),
  });

  if (!awaitsParties(record, isWithCustomer)) {
    return <PageFoot buttons={[{ title: '分享电子合同', onPress: () => void share() }]} />;
  }
  const badge = (flag?: number | null) => (hasSigned(flag) ? '已签署' : undefined);
  return (
    <PageFoot
      buttons={[
        { title: '分享客户', badge: badge(customerSigned), onPress: () => invite(1) },
        { title: `分享${worker}`, badge: badge(auntSigned), onPress: () => invite(6) },
      ]}
    />
  );
}
