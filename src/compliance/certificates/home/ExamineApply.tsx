/*
 * Collects what an exam order needs and sends it. The catalogue goes through `useAgency`, which
 * gives the courses of the chosen agency, and `useOneOf` keeps the course among them; the students
 * are held here and changed by `ExamineStudentChoose`. `submit` checks course and students and
 * passes them to `useExamOrder`, whose callback clears the form, turns to the records and opens
 * the order. The banner on top has a count of its own and leads to the students' certificates.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { Card, CardTitle } from '../../../kit/Card';
import { Loaded } from '../../../kit/loading/Loaded';
import { Image, Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { viewStyle } from '../../../look/viewStyle';
import { useAskToLeave } from '../../../kit/leaving/useAskToLeave';
import { useLoad, type Load } from '../../../kit/loading/useLoad';
import { useOneOf } from '../../../kit/useOneOf';
import { settings } from '../../../config/settings';
import { isSame } from '../../../services/values/isSame';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { type Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { ExamCatalogue } from '../records';
import { useAgency } from '../useAgency';
import { useExamOrder } from '../useExamOrder';
import { ExamineStudentChoose, type ExamApplicant } from './ExamineStudentChoose';
import { NameChips } from './NameChips';
import { queryStatisticsCount } from '../../../shared/student/api';

/**
 * Joined by line breaks into one text, the heading first, so a single `Text` shows it all.
 */
const notice = [
  '考试报证须知',
  '1.考试报证流程：选择证书类型添加学员->支付报考费用->上传证书照片。',
  '2.提报后，公司安排时间让学员扫码参加考试，如公司组织考试则需提交考试场面的照片。',
  '3.证书上报后预计2-4周出证，遇节假日有所延迟。由于对接机构不同，部分证书出证时间为1-2个月，详询您的专属客户经理。',
  '4.严禁家政公司未进行培训，直接倒卖证书，一经发现直接取消其考试报证业务。',
].join('\n');

/** There is one. */
const level = { id: 1, name: '高级' };

/**
 * Folder of the sample pictures. Agency 3 gets examine_certificate_sample_2.png, another agency
 * examine_certificate_sample.png.
 */
const samples = `${settings.hosts.image}/queloresource/appimage`;
/** Its certificates look different. */
const AGENCY_WITH_OWN_SAMPLE = 3;

/** What the chooser gives for who has no portrait. As a photo for the certificate the order would take it for hers. */
const figures = [1, 2].map(viewStyle.getAuntAvatar);

/** The portrait as it is stored. The chooser gives a small copy, which no certificate can be printed from. */
const original = (photo = '') =>
  figures.includes(photo) ? '' : photo.split('?x-oss-process=')[0]!;

interface ExamineApplyProps {
  navigation: Navigation;
  catalogue: Load<ExamCatalogue>;
  gotoRecordList: () => void;
}

/** Composes an order: an agency, one of its courses, and who takes the exam. */
export function ExamineApply({ navigation, catalogue, gotoRecordList }: ExamineApplyProps) {
  // Counts as 0 until the number is there, so the banner can be drawn at once. With 3 it reads
  // 待提交报证学员订单 and "3 未报"; with 0 the first word and the badge are gone.
  const unreported =
    useLoad(queryStatisticsCount, [], { quiet: true, onlyAfterChange: true }).value?.notReportNum ??
    0;
  // `catalogue.value` may still be undefined here. `lack` is the text that stands in place of the
  // courses when there are none.
  const { agency, chooseAgency, courses, lack } = useAgency(catalogue.value);
  // `chooseCourse` takes the id of a course; called with nothing it takes the choice back, as is
  // done after an order and at a change of agency.
  const [course, chooseCourse] = useOneOf(courses);
  const [students, setStudents] = useState<ExamApplicant[]>([]);
  // Chosen students alone make the form count as begun; an agency or a course does not.
  useAskToLeave(navigation, { isBegun: students.length > 0 });

  // Course and students are emptied so that the same order isn't sent again by the next press; the
  // agency stays. The students must go for the form to stop counting as begun. The tab is turned
  // before the detail page opens over it.
  const order = useExamOrder(navigation, (id) => {
    chooseCourse();
    setStudents([]);
    gotoRecordList();
    pageTool.navigate(navigation, 'ExamineDetail', { id });
  });
  // The course is asked for before the students, so one tip shows at a time, and `order` is
  // reached only with both.
  const submit = () => {
    if (!course) return MessageTips.showTips('请选择考试课程');
    if (!students.length) return MessageTips.showTips('请选择考试学员');
    // The fields get the names that the order uses, such as `insuredNo` as `idCard`. A photo
    // "a.jpg?x-oss-process=x" goes out as "a.jpg", and one of the drawn figures as an empty text.
    void order(
      course.id,
      students.map(({ auntId, auntHeadPhoto, insuredNo, insuredName, insuredMobile }) => ({
        auntId,
        paperworkImgUrl: original(auntHeadPhoto),
        idCard: insuredNo,
        name: insuredName,
        phone: insuredMobile,
      })),
    );
  };

  // The student card and the button stand outside `Loaded`, so they don't depend on the catalogue.
  // A press on the button before a course can be chosen ends at the first tip in `submit`.
  return (
    <View style={viewStyle.style.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.banner}
          onPress={() => pageTool.navigate(navigation, 'StudentCertificate')}
        >
          <Text style={styles.bannerText}>{unreported > 0 && '待提交'}报证学员订单</Text>
          {unreported > 0 && <Text style={styles.badge}>{unreported} 未报</Text>}
          <RowArrow color={font.color.hint} />
        </TouchableOpacity>
        <Loaded from={catalogue} isEmpty={({ organization }) => !organization.length}>
          {({ organization }) => (
            <>
              <Card>
                <CardTitle text="发证机构" />
                <NameChips
                  named={organization}
                  chosen={agency}
                  onChoose={(id) => {
                    chooseAgency(id);
                    // The chosen course belongs to the former agency's list and must not be
                    // ordered under the new one.
                    chooseCourse();
                  }}
                />
                <Image
                  source={{
                    uri: `${samples}/examine_certificate_${isSame(agency?.id, AGENCY_WITH_OWN_SAMPLE) ? 'sample_2' : 'sample'}.png`,
                  }}
                  resizeMode="contain"
                  style={styles.sample}
                />
              </Card>
              <Card>
                <CardTitle text="课程" />
                <NameChips named={courses} chosen={course} onChoose={chooseCourse} />
                {!courses.length && <Text style={text.hint}>{lack}</Text>}
                <View style={styles.level}>
                  <CardTitle text="等级" />
                  <NameChips named={[level]} chosen={level} />
                </View>
              </Card>
            </>
          )}
        </Loaded>
        <ExamineStudentChoose
          navigation={navigation}
          studentList={students}
          onChange={setStudents}
        />
        <Text style={styles.notice}>{notice}</Text>
      </ScrollView>
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '提交订单', click: submit }]} />
    </View>
  );
}

const { text, space, radius, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    minHeight: height.bar,
    paddingHorizontal: space.edge,
    backgroundColor: background.hint,
  },
  bannerText: { ...text.body, flex: 1, color: font.color.hint },
  badge: {
    ...text.tag,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: radius.tag,
    borderColor: font.color.red,
    color: font.color.red,
  },
  sample: { width: '38%', height: 80, marginTop: space.edge },
  level: { marginTop: space.edge },
  notice: { ...text.hint, margin: space.edge },
});
