/*
 * Lays out a loaded contract: the header, a tab bar that sticks on scrolling, the content of the
 * chosen tab, and a footer that changes with the tab. It settles the contract type once and gives
 * the same value to the header, the actions, the electronic contract entry and the signing tab.
 * The two hooks supply the handlers for buttons and tabs as well as the sheets, which are drawn
 * last, outside the scroll view.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { ContractFeeTab } from '../money/ContractFeeTab';
import { ContractSignTab } from '../signing/ContractSignTab';
import { ContractDetailHeader } from './ContractDetailHeader';
import { MoneyFooter } from './MoneyFooter';
import { useContractActions } from './useContractActions';
import type { useContract } from './useContract';
import { useElecContractEntry } from './useElecContractEntry';
import type { ContractRecord } from '../../shared/contract/records';

/**
 * Takes over what useContract returns, except the contract itself, which arrives unwrapped as
 * detail. A field added to that hook's result therefore becomes a prop here.
 */
interface ContractPageProps extends Omit<ReturnType<typeof useContract>, 'contract'> {
  detail: ContractRecord;
  /** As the opener knows it: the contract itself tells what is missing. */
  addType?: number;
  navigation: Navigation;
  route: { params?: object };
}

/**
 * The position is the tab's number: 0 goes with signing and its two buttons, 1 with costs and
 * MoneyFooter. Reordering these texts means changing the comparisons below too.
 */
const tabs = ['合同/签署', '换人/收支'];

/** A contract that has been loaded, under its header. */
export function ContractPage(props: ContractPageProps) {
  const { detail, costs, creditItems, navigation, route } = props;
  const [tab, setTab] = useState(0);
  // Set by the signing tab through onDragging. The page stops scrolling meanwhile, so that it does
  // not compete with the drag for the same touch.
  const [isDragging, setDragging] = useState(false);
  const { aunt, none } = AddContractTypeEnum;
  // The opener's word counts only when it says aunt. Any other value, or none at all
  // (Number(undefined) is NaN and equals nothing), gives way to the contract's own type, and a
  // null type becomes none.
  const addType = Number(props.addType) === aunt ? aunt : Number(detail.contractType ?? none);

  // The settled addType comes after the spread so that it replaces the opener's raw value.
  const { perform, modify, sheets } = useContractActions(navigation, { ...props, addType });
  const { singleRemoteContract, viewEcContract, templateSheet } = useElecContractEntry({
    navigation,
    route,
    detail,
    contractType: addType,
  });

  // Index 1 in stickyHeaderIndices is the tab bar, counted among the direct children of the scroll
  // view. Putting another child before it would make the wrong one stick. The costs tab, unlike
  // the signing tab, is mounted anew when chosen.
  return (
    <>
      <ScrollView style={styles.page} stickyHeaderIndices={[1]} scrollEnabled={!isDragging}>
        <View>
          <ContractDetailHeader
            detail={detail}
            addType={addType}
            navigation={navigation}
            auntCreditInfo={creditItems}
          />
        </View>
        <WhiteTabBar
          tabs={tabs}
          activeTab={tab}
          goToPage={setTab}
          tabNormalTextColor={font.color.c666}
          tabNormalTextSize={16}
          tabButtonWap={styles.tab}
        />
        {/* It goes on storing photos while the other one shows. */}
        <View style={[styles.content, tab !== 0 && styles.hidden]}>
          <ContractSignTab
            detail={detail}
            addType={addType}
            navigation={navigation}
            singleRemoteContract={singleRemoteContract}
            viewEcContract={viewEcContract}
            modifyContract={modify}
            onDragging={setDragging}
          />
        </View>
        {tab === 1 && (
          <View style={styles.content}>
            <Loaded from={costs}>
              {(parties) => <ContractFeeTab detail={detail} feeArray={parties} />}
            </Loaded>
          </View>
        )}
      </ScrollView>
      {tab === 0 ? (
        <PublicPageBtn
          needWhiteBg
          btnConfig={[
            { text: '修改合同', click: modify, btnStyle: styles.modify },
            { text: '签署远程电子合同', click: singleRemoteContract, btnStyle: styles.sign },
          ]}
        />
      ) : (
        <MoneyFooter onPress={perform} />
      )}
      {sheets}
      {templateSheet}
    </>
  );
}

const { font, space } = viewStyle;

/**
 * The hidden style takes the signing tab out of the layout without unmounting it, so its state
 * survives a change of tab.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  tab: { flex: 1 },
  content: { paddingBottom: space.card },
  hidden: { display: 'none' },
  modify: { flex: 2 },
  sign: { flex: 3 },
});
