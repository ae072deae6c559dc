import { memo, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { viewStyle } from '../../kit/theme/viewStyle';
import { isSame } from '../../services/isSame';
import type { AuntComment, AuntRecord } from '../records';
import { EvaluationRow } from './EvaluationRow';
import { MediaSection } from './MediaSection';
import { ResumeHead } from './ResumeHead';
import {
  CertificationSection,
  EntryFooter,
  ExperienceSection,
  FamilySection,
  InfoSection,
} from './ResumeSections';
import { trainPeriodText, workPeriodText } from './resumeText';
import type { Resume } from './useResume';

interface ResumeContentProps {
  resume: Resume;
  fromHeDan?: boolean;
  /** From another company: what concerns only the worker's own one stays hidden. */
  isRecommended?: boolean;
  onShowImages: (urls: string[], index: number) => void;
  onCall: () => void;
  onOpenUpdate: () => void;
  onOpenEvaluation: (comment: AuntComment) => void;
}

const unknown: AuntRecord = {};

function shownLevel({ aunt, salaryLevels }: Resume): string | undefined {
  const { salaryLevel, salaryLevelShowFlag } = aunt?.skills ?? {};
  if (!isSame(salaryLevelShowFlag, 1)) return undefined;
  return salaryLevels.find(({ id }) => isSame(id, salaryLevel))?.name ?? undefined;
}

const drawSection = ({ item }: { item: ReactElement }) => item;
const keyOfSection = (section: ReactElement) => String(section.key);

/** The résumé from top to bottom. Evaluations may be many: each is a row of its own. */
export const ResumeContent = memo(function ResumeContent({
  resume,
  fromHeDan,
  isRecommended,
  onShowImages,
  onCall,
  onOpenUpdate,
  onOpenEvaluation,
}: ResumeContentProps) {
  const { aunt = unknown } = resume;
  const { photoVideo, workingExperiencesList, trainExperiencesList, familyMemberList } = aunt;
  const evaluations = (title: string, comments: AuntComment[], onMore?: typeof onOpenEvaluation) =>
    isRecommended
      ? []
      : comments.map((comment, index) => (
          <EvaluationRow
            key={`${title}${comment.id}`}
            comment={comment}
            title={index === 0 ? title : undefined}
            isLast={index === comments.length - 1}
            onMore={onMore}
            onShowImages={onShowImages}
          />
        ));

  const sections = [
    <ResumeHead
      key="head"
      aunt={aunt}
      salaryLevel={shownLevel(resume)}
      fromHeDan={fromHeDan}
      onShowImages={onShowImages}
      onCall={onCall}
      onOpenUpdate={onOpenUpdate}
    />,
    <CertificationSection
      key="certification"
      certificates={aunt.skills?.auntCert}
      isIdentityChecked={resume.identityState === 1}
    />,
    <MediaSection
      key="work photos"
      title="工作照片"
      photos={photoVideo?.photos}
      videos={photoVideo?.videos}
      onShowImages={onShowImages}
    />,
    <MediaSection
      key="certificate photos"
      title="资格证照片"
      photos={photoVideo?.certPhotos}
      onShowImages={onShowImages}
    />,
    <InfoSection key="info" aunt={aunt} isRecommended={isRecommended} />,
    <ExperienceSection
      key="work"
      title="工作经历"
      entries={workingExperiencesList}
      periodText={workPeriodText}
    />,
    <ExperienceSection
      key="training"
      title="培训经历"
      entries={trainExperiencesList}
      periodText={trainPeriodText}
    />,
    <FamilySection key="family" members={isRecommended ? undefined : familyMemberList} />,
    ...evaluations('客户评价', resume.customerComments, onOpenEvaluation),
    ...evaluations('老师评价', resume.teacherComments),
    <EntryFooter key="entry" aunt={isRecommended ? undefined : resume.aunt} />,
  ];

  return (
    <View style={styles.room}>
      <View style={styles.above} />
      <FlatList
        data={sections}
        renderItem={drawSection}
        keyExtractor={keyOfSection}
        initialNumToRender={12}
        contentContainerStyle={styles.content}
        ListFooterComponent={<View style={styles.end} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  room: { flex: 1 },
  // Seen above the content while it is pulled down.
  above: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 240,
    backgroundColor: viewStyle.background.main,
  },
  content: { minHeight: '100%', backgroundColor: viewStyle.background.default },
  end: { height: 63 },
});
