import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { PagedRows } from '../../kit/list/PagedRows';
import type { Pages } from '../../kit/list/usePages';
import { shownValue } from '../../kit/ValueRow';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { PolicyRow } from './api';
import { electronicInvoicePreview, insurancePreviewPolicy } from './policyDocuments';
import { actionsOf, isKnown, shortNameOf, timeLineOf } from './policyTexts';
import { inForce, isOldInsurance } from './records';

interface InsuranceRecordListProps {
  navigation: Navigation;
  /** One of `InsuranceConstants.page`. */
  type: number;
  pages: Pages<PolicyRow>;
  onRefresh: () => void;
}

const GAP = 10;

export function InsuranceRecordList({ navigation, type, ...list }: InsuranceRecordListProps) {
  function changePeople(policy: PolicyRow) {
    if (actionsOf(policy, type).canAdd) {
      pageTool.navigate(navigation, 'InsuranceAddHuman', { insurance: policy });
      return;
    }
    const params = { insuredInfoList: inForce(policy), insuranceOrder: policy };
    if (isOldInsurance(policy.dockCompany)) {
      pageTool.navigate(navigation, 'InsuranceReplaceHumanOld', params);
    } else {
      pageTool.navigate(navigation, 'InsuranceReplaceHuman', params);
    }
  }
  return (
    <PagedRows
      {...list}
      emptyText="暂无保单"
      gap={GAP}
      header={<View style={styles.top} />}
      renderItem={(policy) => (
        <PolicyCard
          policy={policy}
          type={type}
          navigation={navigation}
          onChange={() => changePeople(policy)}
        />
      )}
    />
  );
}

interface PolicyCardProps {
  policy: PolicyRow;
  type: number;
  navigation: Navigation;
  onChange: () => void;
}

function PolicyCard({ policy, type, navigation, onChange }: PolicyCardProps) {
  const { orderNo, totalPrice, insuranceCompanyLogo } = policy;
  const { canAdd, canReplace, changeText, hasPolicy, hasInvoice } = actionsOf(policy, type);
  const canChange = canAdd || canReplace;
  const open = () =>
    pageTool.navigate(navigation, 'InsuranceOrderDetailPage', {
      orderNo: orderNo ?? '',
      record: { ...policy },
    });
  const actions = [
    { text: changeText, isOn: canChange, press: onChange },
    {
      text: '电子保单',
      isOn: hasPolicy,
      press: () => insurancePreviewPolicy(navigation, policy),
    },
    {
      text: '电子发票',
      isOn: hasInvoice,
      press: () => electronicInvoicePreview(navigation, policy),
    },
  ];
  return (
    <Card hasButtons style={styles.card} onPress={open}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.number}>{`保单号：${shownValue(orderNo)}`}</Text>
        {isKnown(totalPrice) && <Text style={styles.price}>{`${yuanOf(totalPrice)}元`}</Text>}
      </View>
      <View style={styles.line}>
        <Text style={styles.time}>{timeLineOf(policy, type)}</Text>
        <Image
          source={{ uri: insuranceCompanyLogo ?? '' }}
          resizeMode="contain"
          style={styles.logo}
        />
      </View>
      <Text style={styles.heading}>家政人员：</Text>
      <View style={styles.names}>
        {(policy.inInsuredUserList ?? []).map((person, index) => (
          <Text key={`in${index}`} style={styles.name}>
            {shortNameOf(person)}
          </Text>
        ))}
        {(policy.outInsuredUserList ?? []).map((person, index) => (
          <Text key={`out${index}`} style={[styles.name, styles.gone]}>
            {shortNameOf(person)}
          </Text>
        ))}
      </View>
      {actions.some(({ isOn }) => isOn) && (
        // A grey button takes no touch, and would leave it to the card.
        <View style={styles.actions} onStartShouldSetResponder={() => true}>
          {actions.map(({ text: title, isOn, press }) => (
            <TouchableOpacity
              key={title}
              accessibilityRole="button"
              accessibilityState={{ disabled: !isOn }}
              disabled={!isOn}
              style={styles.action}
              onPress={press}
            >
              <Text style={[styles.actionText, !isOn && styles.off]}>{title}</Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
    </Card>
  );
}

const { text, space, grey, font } = viewStyle;

const styles = StyleSheet.create({
  top: { height: GAP },
  card: { marginTop: 0, paddingBottom: 0 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap, marginBottom: 4 },
  number: { ...text.note, flex: 1, color: font.color.main },
  price: { ...text.body, color: font.color.main },
  time: { ...text.hint, flex: 1 },
  logo: { width: 80, height: 20 },
  heading: { ...text.body, marginTop: space.line },
  names: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: space.edge },
  name: { ...text.body, width: '50%', color: font.color.c666 },
  gone: { color: font.color.c999, textDecorationLine: 'line-through' },
  actions: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
  },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 44 },
  actionText: { ...text.body, color: font.color.main },
  off: { color: font.color.cccc },
});
