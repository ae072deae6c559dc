import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { ValueRow } from '../../kit/ValueRow';
import { Icon } from '../../look/Icon';
import { Image, Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import type { AuntRecord, WorkExperience } from '../../shared/worker/records';
import { workPeriodText } from '../../shared/worker/workPeriodText';
import {
  basicRows,
  changedList,
  jobRows,
  OR_DASH,
  otherRows,
  skillRows,
  type ChangedRow,
} from './changedFields';
import { MediaTiles } from '../../shared/worker/MediaTiles';

interface ChangedSectionsProps {
  /** Holds only what the worker changed. */
  aunt: AuntRecord;
  onShowImages: (urls: string[], index: number) => void;
}

/** What a worker changed in her résumé, section by section. */
export function ChangedSections({ aunt, onShowImages }: ChangedSectionsProps) {
  const { skills, photoVideo } = aunt;
  const hasHead = 'auntHeadPhoto' in aunt;
  const basics = basicRows(aunt);
  const certificates = changedList<string>(skills, 'auntCert');
  const experiences = changedList<WorkExperience>(aunt, 'workingExperiencesList');
  const photos = changedList<string>(photoVideo, 'photos', 'videos') && (photoVideo?.photos ?? []);
  const certificatePhotos = changedList<string>(photoVideo, 'certPhotos');

  return (
    <>
      {(hasHead || basics.length > 0) && (
        <Section title="基本信息">
          {hasHead && (
            <ValueRow label="头像" value={OR_DASH} labelWidth={LABEL}>
              {!!aunt.auntHeadPhoto && (
                <Image source={{ uri: resized(aunt.auntHeadPhoto) }} style={styles.head} />
              )}
            </ValueRow>
          )}
          <Rows rows={basics} />
        </Section>
      )}
      <RowSection title="求职信息" rows={jobRows(aunt)} />
      {certificates && (
        <Section title="证书">
          <View style={styles.wrap}>
            {certificates.map((name, index) => (
              <View key={index} style={styles.certificate}>
                <Icon iconCode={glyphs.tickedCircle} style={styles.certificateText} />
                <Text style={[text.note, styles.certificateText]}>{name}</Text>
              </View>
            ))}
          </View>
          {certificates.length === 0 && <None of="证书信息" />}
        </Section>
      )}
      <RowSection title="技能信息" rows={skillRows(aunt)} />
      {experiences && (
        <Section title="从业信息">
          {experiences.map((experience, index) => (
            <Experience key={index} {...experience} />
          ))}
          {experiences.length === 0 && <None of="从业信息" />}
        </Section>
      )}
      <RowSection title="其他信息" rows={otherRows(aunt)} />
      {photos && (
        <Section title="照片视频">
          <MediaTiles
            title="照片"
            photos={photos}
            videos={photoVideo?.videos ?? []}
            onShowImages={onShowImages}
          />
          {photos.length + (photoVideo?.videos?.length ?? 0) === 0 && <None of="照片视频" />}
        </Section>
      )}
      {certificatePhotos && (
        <Section title="证书照片">
          <MediaTiles
            title="证书照片"
            photos={certificatePhotos}
            fits
            onShowImages={onShowImages}
          />
          {certificatePhotos.length === 0 && <None of="证书照片" />}
        </Section>
      )}
    </>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card>
    <View style={styles.heading}>
      <View style={styles.bar} />
      <Text style={text.title}>{title}</Text>
    </View>
    {children}
  </Card>
);

const Rows = ({ rows }: { rows: ChangedRow[] }) =>
  rows.map((row) => (
    <ValueRow key={row.label} label={row.label} value={row.text} labelWidth={LABEL} />
  ));

const RowSection = ({ title, rows }: { title: string; rows: ChangedRow[] }) =>
  rows.length > 0 && (
    <Section title={title}>
      <Rows rows={rows} />
    </Section>
  );

const None = ({ of }: { of: string }) => <Text style={[text.body, styles.none]}>{`无${of}`}</Text>;

const Experience = (experience: WorkExperience) => (
  <View style={styles.experience}>
    <View style={styles.dot} />
    <View style={styles.texts}>
      {!!experience.serviceName && <Text style={text.row}>{experience.serviceName}</Text>}
      <Text style={text.note}>{workPeriodText(experience)}</Text>
      <Text style={text.body}>{experience.experienceDiscription}</Text>
    </View>
  </View>
);

const { text, space, radius } = viewStyle;
const { main } = viewStyle.font.color;
const HEAD = 48;
const LABEL = 74;

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    marginBottom: space.gap,
  },
  bar: { width: 4, height: 16, borderRadius: 2, backgroundColor: main },
  head: { width: HEAD, height: HEAD, borderRadius: HEAD / 2 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap },
  certificate: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    height: 28,
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: main,
  },
  certificateText: { color: main },
  experience: { flexDirection: 'row', columnGap: space.gap, marginVertical: space.line },
  dot: { width: 8, height: 8, marginTop: 8, borderRadius: 4, backgroundColor: main },
  texts: { flex: 1, rowGap: space.line },
  none: { color: viewStyle.font.color.c999 },
});
