import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { menuButton, useHeaderButton } from '../../kit/useHeaderButton';
import { useLeaveIf } from '../../kit/useLeaveIf';
import { useLoad } from '../../kit/useLoad';
import { getAuntCallName } from '../../services/auntCallName';
import { appConfig } from '../../services/config/appConfig';
import { isSame } from '../../services/isSame';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { given } from '../../services/request/envelope';
import { useSend } from '../../services/useSend';
import { findSignAddress, queryContract, queryElecContract } from '../api';
import { pageAddress, signSucPrvuew } from '../editor/contractPages';
import { handleShareClick } from '../editor/handleShareClick';
import { AddContractTypeEnum } from '../getContractType';
import { DocumentArea } from './DocumentArea';
import { PageFoot } from './PageFoot';
import { shareInvitation } from './shareInvitation';
import { awaitsParties, hasSigned, isLocked } from './signStages';
import { useDocumentMenu } from './useDocumentMenu';

type Props = ScreenProps<'ElectronicCustomContractDetail'>;

const inSilence = { failed: '' };
const covered = { loading: '' };
const READING_TIME = 2000;
const SIGNED = '已签署';

/** An electronic contract as it is signed so far. */
export const ElectronicCustomContractDetail = (props: Props) => (
  // The way back from a copy that is signed anew leads here as well: nothing of the former stays.
  <SignedSoFar key={String(props.route.params.lqContractId)} {...props} />
);

function SignedSoFar({ navigation, route }: Props) {
  const { lqContractId, callback } = route.params;
  const { value: record, state } = useLoad(
    useCallback(async () => given(await queryElecContract(lqContractId)), [lqContractId]),
    covered,
  );
  useLeaveIf(navigation, state === 'failed');

  const contractId = record?.contractId;
  const askContract = useCallback(() => queryContract(contractId!), [contractId]);
  const { value: contract } = useLoad(contractId ? askContract : undefined, inSilence);
  const contractType = contract?.contractType ?? route.params.contractType;

  const askSignPage = useCallback(() => findSignAddress(lqContractId, 90), [lqContractId]);
  const signPage = useLoad(record && !isLocked(record) ? askSignPage : undefined);

  useEffect(() => {
    // A share then need not wait for it. It tells of a failure itself.
    appTool.getShopInfo().catch(() => {});
  }, []);

  const openMenu = useDocumentMenu(navigation, { lqContractId, contractId, contractType }, () => {
    callback?.();
    leaveWhenShown(navigation, READING_TIME);
  });
  useHeaderButton(navigation, record ? menuButton : undefined, viewStyle.font.color.c333, openMenu);

  const worker = getAuntCallName();
  const { send: invite } = useSend(
    async (party: 1 | 6) => given(await findSignAddress(lqContractId, party)),
    { stays: true },
    (url, party) =>
      void shareInvitation({
        url,
        title: `电子合同在线签约 【${party === 1 ? '客户' : worker}】`,
        request: '邀请你远程签约电子合同，请查收',
      }),
  );

  if (!record) return <View style={viewStyle.style.page} />;

  const isWithCustomer = isSame(contractType, AddContractTypeEnum.clue);
  const parties = [
    { name: '门店', flag: record.companySigned },
    ...(isWithCustomer ? [{ name: '客户', flag: record.customerSigned }] : []),
    { name: worker, flag: record.auntSigned },
  ];
  const invitations = [
    { title: '分享客户', flag: record.customerSigned, onPress: () => void invite(1) },
    { title: `分享${worker}`, flag: record.auntSigned, onPress: () => void invite(6) },
  ];
  const shareSigned = () =>
    handleShareClick({
      url: pageAddress(signSucPrvuew, { lqContractId, companyId: appConfig.companyId }),
      title: `与${contract?.customerName ?? ''}签署的电子合同`,
      message: '点击查看电子合同',
    });
  const buttons = awaitsParties(record, isWithCustomer)
    ? invitations.map((each) => ({ ...each, badge: hasSigned(each.flag) ? SIGNED : undefined }))
    : [{ title: '分享电子合同', onPress: shareSigned }];

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.parties}>
        {parties.map(({ name, flag }) => (
          <Text key={name} style={styles.party} numberOfLines={1}>
            {`${name}: ${hasSigned(flag) ? SIGNED : '未签署'}`}
          </Text>
        ))}
      </View>
      <View style={styles.document}>
        <DocumentArea record={record} signPage={signPage} />
      </View>
      <PageFoot buttons={buttons} />
    </View>
  );
}

const { background, font, space, text } = viewStyle;

const styles = StyleSheet.create({
  parties: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: space.gap,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
    backgroundColor: background.hint,
  },
  party: { ...text.body, flexShrink: 1, color: font.color.hint },
  document: { flex: 1, overflow: 'hidden' },
});
