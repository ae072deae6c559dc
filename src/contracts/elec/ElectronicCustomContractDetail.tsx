import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { menuButton, useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useLoad } from '../../kit/loading/useLoad';
import { getAuntCallName } from '../../services/login/auntCallName';
import { isSame } from '../../services/values/isSame';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { given } from '../../services/request/envelope';
import { findSignAddress, queryContract, queryElecContract } from '../api';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { DocumentArea } from './DocumentArea';
import { SigningFoot } from './SigningFoot';
import { hasSigned, isLocked } from './signStages';
import { useDocumentMenu } from './useDocumentMenu';

const READING_TIME = 2000;

/** An electronic contract as it is signed so far. */
export function ElectronicCustomContractDetail({
  navigation,
  route,
}: ScreenProps<'ElectronicCustomContractDetail'>) {
  const { lqContractId, callback } = route.params;
  const { value: record, state } = useLoad(
    async () => given(await queryElecContract(lqContractId)),
    [lqContractId],
    { loading: '', onlyAfterChange: true },
  );
  useLeaveIf(navigation, state === 'failed' && !record);

  const contractId = record?.contractId;
  const { value: contract } = useLoad(queryContract, contractId && [contractId], {
    quiet: true,
    onlyAfterChange: true,
  });
  const contractType = contract?.contractType ?? route.params.contractType;

  const signPage = useLoad(findSignAddress, record && !isLocked(record) && [lqContractId, 90], {
    once: true,
  });

  useEffect(() => {
    // A share then need not wait for it. It tells of a failure itself.
    appTool.getShopInfo().catch(() => {});
  }, []);

  const openMenu = useDocumentMenu(
    navigation,
    { lqContractId, contractId, contractType, record },
    () => leaveWhenShown(navigation, READING_TIME),
    callback,
  );
  useHeaderButton(navigation, record ? menuButton : undefined, viewStyle.font.color.c333, openMenu);

  if (!record) return <View style={viewStyle.style.page} />;

  const isWithCustomer = isSame(contractType, AddContractTypeEnum.clue);
  const parties = [
    { name: '门店', flag: record.companySigned },
    ...(isWithCustomer ? [{ name: '客户', flag: record.customerSigned }] : []),
    { name: getAuntCallName(), flag: record.auntSigned },
  ];

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.parties}>
        {parties.map(({ name, flag }) => (
          <Text key={name} style={styles.party} numberOfLines={1}>
            {`${name}: ${hasSigned(flag) ? '已签署' : '未签署'}`}
          </Text>
        ))}
      </View>
      <View style={styles.document}>
        <DocumentArea record={record} signPage={signPage} />
      </View>
      <SigningFoot
        navigation={navigation}
        record={record}
        isWithCustomer={isWithCustomer}
        customerName={contract?.customerName}
      />
    </View>
  );
}

const { background, font, space, text } = viewStyle;

const styles = StyleSheet.create({
  parties: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: space.gap,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
    backgroundColor: background.hint,
  },
  party: { ...text.body, flexShrink: 1, color: font.color.hint },
  document: { flex: 1, overflow: 'hidden' },
});
