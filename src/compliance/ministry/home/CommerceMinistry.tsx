import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '../../../kit/Card';
import { RetryText } from '../../../kit/loading/Loaded';
import { PullToLoad } from '../../../kit/loading/PullToLoad';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useLater } from '../../../kit/time/useLater';
import { useLoad } from '../../../kit/loading/useLoad';
import { useNavigatorBgColor } from '../../../kit/bars/useNavigatorBgColor';
import { shownValue } from '../../../kit/ValueRow';
import { goBack, type ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryBusinessInfo } from '../api';
import type { MinistryBusinessInfo } from '../records';
import { MinistryAgreementModal } from './MinistryAgreementModal';
import { MinistryStep } from './MinistryStep';
import { onboardingOf } from './onboarding';
import { useAgreement } from './useAgreement';

/** Before the first answer. Fields that are not known must stay absent: the forms send what they got. */
const unknown: MinistryBusinessInfo = { businessState: 0 };

/** The company's way to the ministry's platform: an account, an application, its workers. */
export function CommerceMinistry({ navigation }: ScreenProps<'commerceMinistry'>) {
  const company = useLoad(queryBusinessInfo, []);
  const businessInfo = company.value ?? unknown;
  const { hasAccount, hasApplication, canReport, count } = onboardingOf(businessInfo);
  const agreement = useAgreement();
  const later = useLater();
  useNavigatorBgColor(navigation, font.color.main, font.color.white);

  const refuse = () => {
    agreement.hide();
    later(() => goBack(navigation), 10);
  };
  /** The forms begin with the company's record, and wait for it. */
  const openForm = (name: 'ModifyBusiness' | 'RegisterBusiness') => () => {
    if (company.value !== undefined) pageTool.navigate(navigation, name, { businessInfo });
    else if (company.state === 'failed') company.load();
  };
  const openAunts = () => pageTool.navigate(navigation, 'CommerceMinistryAuntList');

  return (
    <ScrollView
      style={viewStyle.style.page}
      contentContainerStyle={styles.content}
      refreshControl={<PullToLoad loads={[company]} />}
    >
      <View style={styles.head}>
        <Text style={styles.title}>入驻商务部</Text>
        <Text style={styles.slogan}>妥善保管阿姨数据，实时更新信用数据！</Text>
      </View>
      <Card style={styles.company}>
        <View style={styles.facts}>
          <Text style={text.body}>当前注册手机号：{shownValue(businessInfo.phone)}</Text>
          <Text style={text.body}>公司名称：{shownValue(businessInfo.companyName)}</Text>
          <Text style={text.body}>信用代码：{shownValue(businessInfo.creditCode)}</Text>
          {company.state === 'failed' && !company.value && <RetryText retry={company.load} />}
        </View>
        {hasAccount ? (
          <Icon accessibilityLabel="已入驻" iconCode={glyphs.seal} style={styles.badge} />
        ) : (
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={8}
            style={styles.chip}
            onPress={openForm('ModifyBusiness')}
          >
            <Text style={styles.chipText}>修改信息</Text>
          </TouchableOpacity>
        )}
      </Card>
      <View style={styles.steps}>
        <MinistryStep
          number={1}
          name="同步商务部账号"
          isDone={hasAccount}
          onLook={
            hasAccount
              ? () => pageTool.navigate(navigation, 'WatchBusinessAccount', { businessInfo })
              : undefined
          }
          action="去同步"
          onPress={openForm('RegisterBusiness')}
        />
        <MinistryStep
          number={2}
          name="创建应用"
          isActive={hasAccount}
          isDone={hasApplication}
          action="去创建"
          onPress={() => pageTool.navigate(navigation, 'CreateApp')}
        />
        <MinistryStep
          number={3}
          name="新增家政员"
          isActive={canReport}
          action="去新增"
          onPress={openAunts}
        >
          {count && (
            <TouchableOpacity accessibilityRole="button" style={styles.count} onPress={openAunts}>
              <Text style={text.title}>{count}</Text>
              <Text style={text.note}>(同步成功/总数)</Text>
            </TouchableOpacity>
          )}
        </MinistryStep>
      </View>
      {hasAccount && (
        <Card style={styles.figures}>
          <Figure name="等待同步" value={businessInfo.waitingReportCount} />
          <Figure
            name="同步成功"
            value={businessInfo.successReportCount}
            color={colours.verified}
          />
          <Figure name="获取信用" value={businessInfo.obtainCreditCount} />
          <Figure name="同步失败" value={businessInfo.failureReportCount} color={colours.alarm} />
        </Card>
      )}
      <MinistryAgreementModal
        visible={agreement.isMissing}
        onConfirm={agreement.agree}
        onCancel={refuse}
      />
    </ScrollView>
  );
}

interface FigureProps {
  name: string;
  value?: number | null;
  color?: string;
}

const Figure = ({ name, value, color = viewStyle.font.color.black }: FigureProps) => (
  <View style={styles.figure}>
    <Text style={[text.figure, { color }]}>{value || 0}</Text>
    <Text style={text.note}>{name}</Text>
  </View>
);

const { text, space, radius, font, colours, bottomSafeHeight } = viewStyle;
const OVERLAP = 48;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide + bottomSafeHeight },
  head: {
    padding: space.edge,
    paddingBottom: space.edge + OVERLAP,
    backgroundColor: font.color.main,
  },
  title: { ...text.sum, color: font.color.white },
  slogan: { ...text.body, marginTop: space.line, color: font.color.white_0_8 },
  company: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    columnGap: space.gap,
    marginTop: -OVERLAP,
  },
  facts: { flex: 1, rowGap: space.line },
  badge: { fontSize: 32, lineHeight: 36, color: colours.creditBadge },
  chip: {
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: font.color.main,
  },
  chipText: { ...text.note, lineHeight: 24, color: font.color.main },
  steps: { rowGap: space.edge, marginTop: space.wide, marginHorizontal: space.edge },
  count: { alignItems: 'flex-end' },
  figures: { flexDirection: 'row', marginTop: space.wide, paddingHorizontal: 0 },
  figure: { flex: 1, alignItems: 'center' },
});
