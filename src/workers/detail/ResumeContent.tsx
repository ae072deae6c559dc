import { memo, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import type { AuntComment, AuntRecord } from '../../shared/worker/records';
import { EvaluationRow } from './EvaluationRow';
import { MediaSection } from '../../shared/worker/MediaSection';
import { ResumeHead } from './ResumeHead';
import { EntryFooter, ExperienceSection, FamilySection, InfoSection } from './ResumeSections';
import { trainPeriodText } from './resumeText';
import { workPeriodText } from '../../shared/worker/workPeriodText';
import type { ResumeExtras } from './useResume';
import { CertificationSection } from '../../shared/worker/CertificationSection';

interface ResumeContentProps {
  aunt: AuntRecord;
  extras: ResumeExtras;
  fromHeDan?: boolean;
  /** From another company: what concerns only the worker's own one stays hidden. */
  isRecommended?: boolean;
  onShowImages: (urls: string[], index: number) => void;
  onCall: () => void;
  onOpenUpdate: () => void;
  onOpenEvaluation: (comment: AuntComment) => void;
}

function shownLevel({ skills }: AuntRecord, { salaryLevels }: ResumeExtras) {
  if (!Number(skills?.salaryLevelShowFlag)) return undefined;
  return salaryLevels.find(({ id }) => isSame(id, skills?.salaryLevel))?.name;
}

const drawSection = ({ item }: { item: ReactElement }) => item;
const keyOfSection = (section: ReactElement) => String(section.key);

/** The résumé from top to bottom. Evaluations may be many: each is a row of its own. */
export const ResumeContent = memo(function ResumeContent({
  aunt,
  extras,
  fromHeDan,
  isRecommended,
  onShowImages,
  onCall,
  onOpenUpdate,
  onOpenEvaluation,
}: ResumeContentProps) {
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
      salaryLevel={shownLevel(aunt, extras)}
      fromHeDan={fromHeDan}
      onShowImages={onShowImages}
      onCall={onCall}
      onOpenUpdate={onOpenUpdate}
    />,
    <CertificationSection
      key="certification"
      certificates={aunt.skills?.auntCert}
      isIdentityChecked={extras.identityState === 1}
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
      fits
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
    ...evaluations('客户评价', extras.customerComments, onOpenEvaluation),
    ...evaluations('老师评价', extras.teacherComments),
    <EntryFooter key="entry" aunt={isRecommended ? undefined : aunt} />,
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
    backgroundColor: viewStyle.font.color.main,
  },
  content: { minHeight: '100%', backgroundColor: viewStyle.background.default },
  end: { height: 63 },
});
