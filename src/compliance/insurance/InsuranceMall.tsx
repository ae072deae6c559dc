import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loaded } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { myCompany } from '../../services/login/session';
import { equalsCode } from '../../services/values/companyCodes';
import { settings } from '../../config/settings';
import { isSame } from '../../services/values/isSame';
import type { Navigation } from '../../services/navigation/navigation';
import { queryPlans } from './api';
import { InsuranceAgreementBar } from './InsuranceAgreementBar';
import { InsuranceOrderForm } from './InsuranceOrderForm';
import { InsurancePlanList } from './InsurancePlanList';
import type { InsurancePlan } from './records';
import { useInsuranceOrder } from './useInsuranceOrder';

interface InsuranceMallProps {
  navigation: Navigation;
  gotoHelperPage: () => void;
  gotoRecordList: () => void;
}

const notes = [
  '2.本平台仅为互联网保险提供网络技术支持和辅助服务。产品的提供、销售、收费等行为均由保险公司或保险中介机构进行。',
  '3.本保险将生成电子保单和电子发票，分享和打印同样具有法律效力。',
];

const isAppointed = () =>
  settings.appointedInsuranceCompanies.some((code) => equalsCode(myCompany(), code));

/** The plans that the company may buy, and the one that is chosen at first. */
async function offeredPlans() {
  const { plans, appointed } = await queryPlans();
  if (!appointed.length || !isAppointed()) {
    const offered = plans.length ? plans : appointed;
    return { plans: offered, first: offered[0] };
  }
  return { plans: appointed, first: { ...appointed[0]!, appointCus: true } };
}

/** Buys an insurance for workers. */
export function InsuranceMall({ navigation, gotoHelperPage, gotoRecordList }: InsuranceMallProps) {
  const offered = useLoad(offeredPlans);
  const [chosen, setChosen] = useState<InsurancePlan>();
  const { plans: onSale, first } = offered.value ?? {};
  // What is shown as chosen stays so, whatever comes first later, until it is offered no longer.
  if (!chosen && first) setChosen(first);
  const plan = onSale?.some(({ id }) => isSame(id, chosen?.id)) ? chosen : undefined;
  const order = useInsuranceOrder(navigation, plan, gotoRecordList);

  return (
    <View style={viewStyle.style.page}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Loaded
          from={offered}
          isEmpty={({ plans }) => !plans.length}
          emptyText="暂无在售的保险方案"
        >
          {({ plans }) => (
            <>
              <InsurancePlanList
                plans={plans}
                chosen={plan}
                chooseInsurance={setChosen}
                lookInfo={gotoHelperPage}
              />
              <InsuranceOrderForm navigation={navigation} order={order} />
            </>
          )}
        </Loaded>
        <View style={styles.notes}>
          <Text style={styles.warning}>
            1.营业执照名称与劳务合同签章名称必须保持一致，否则不予理赔。
          </Text>
          {notes.map((note) => (
            <Text key={note} style={viewStyle.text.hint}>
              {note}
            </Text>
          ))}
        </View>
      </ScrollView>
      <InsuranceAgreementBar
        navigation={navigation}
        plan={plan}
        pay={order.pay}
        gotoHelperPage={gotoHelperPage}
      />
    </View>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  notes: { padding: space.edge, rowGap: space.line },
  warning: { ...text.note, color: font.color.red },
});
