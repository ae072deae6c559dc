import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Image, Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { resized } from '../../kit/theme/pictures';
import { viewStyle } from '../../kit/theme/viewStyle';
import { VideoPlayer } from '../../kit/viewers/VideoPlayer';
import { timeTool } from '../../services/publicTool/timeTool';
import type { AuntRecord, WorkExperience } from '../records';
import {
  basicRows,
  changedList,
  jobRows,
  otherRows,
  skillRows,
  type ChangedRow,
} from './changedFields';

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
            <View style={styles.row}>
              <Text style={styles.label}>头像</Text>
              {!!aunt.auntHeadPhoto && (
                <Image source={{ uri: resized(aunt.auntHeadPhoto) }} style={styles.head} />
              )}
            </View>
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
                <Text style={styles.certificateText}> {name}</Text>
              </View>
            ))}
          </View>
          {certificates.length === 0 && <None text="无证书信息" />}
        </Section>
      )}
      <RowSection title="技能信息" rows={skillRows(aunt)} />
      {experiences && (
        <Section title="从业信息">
          {experiences.map((experience, index) => (
            <Experience key={index} {...experience} />
          ))}
          {experiences.length === 0 && <None text="无从业信息" />}
        </Section>
      )}
      <RowSection title="其他信息" rows={otherRows(aunt)} />
      {photos && (
        <Section title="照片视频">
          <Tiles photos={photos} videos={photoVideo?.videos ?? []} onShowImages={onShowImages} />
          {photos.length + (photoVideo?.videos?.length ?? 0) === 0 && <None text="无照片视频" />}
        </Section>
      )}
      {certificatePhotos && (
        <Section title="证书照片">
          <Tiles photos={certificatePhotos} onShowImages={onShowImages} />
          {certificatePhotos.length === 0 && <None text="无证书照片" />}
        </Section>
      )}
    </>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <View style={styles.bar} />
      <Text style={styles.title}>{title}</Text>
    </View>
    {children}
  </View>
);

const Rows = ({ rows }: { rows: ChangedRow[] }) =>
  rows.map(({ label, text }) => (
    <View key={label} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{text}</Text>
    </View>
  ));

const RowSection = ({ title, rows }: { title: string; rows: ChangedRow[] }) =>
  rows.length > 0 && (
    <Section title={title}>
      <Rows rows={rows} />
    </Section>
  );

const None = ({ text }: { text: string }) => <Text style={styles.none}>{text}</Text>;

function Experience({ serviceName, startTime, endTime, experienceDiscription }: WorkExperience) {
  const end = endTime ? ` ${timeTool.YYYY_MM_DD(endTime)}` : '今';
  return (
    <View style={styles.experience}>
      <View style={styles.dot} />
      <View style={styles.value}>
        {!!serviceName && <Text style={styles.service}>{serviceName}</Text>}
        <Text style={styles.period}>{`${timeTool.YYYY_MM_DD(startTime)} 至${end}`}</Text>
        <Text style={styles.description}>{experienceDiscription}</Text>
      </View>
    </View>
  );
}

interface TilesProps {
  photos: string[];
  videos?: string[];
  onShowImages: (urls: string[], index: number) => void;
}

const Tiles = ({ photos, videos = [], onShowImages }: TilesProps) => (
  <View style={styles.wrap}>
    {photos.map((photo, index) => (
      <TouchableOpacity
        key={index}
        accessibilityRole="imagebutton"
        onPress={() => onShowImages(photos, index)}
      >
        <Image source={{ uri: resized(photo) }} style={styles.tile} />
      </TouchableOpacity>
    ))}
    {videos.map((video, index) => (
      <VideoPlayer
        key={`video ${index}`}
        url={video}
        paused
        needPoster
        clickFullPlay
        style={styles.tile}
      />
    ))}
  </View>
);

const side = (viewStyle.device.width - 56 - 20) / 3;

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  heading: { marginBottom: 8, flexDirection: 'row', alignItems: 'center' },
  bar: {
    width: 4,
    height: 16,
    marginRight: 8,
    borderRadius: 2,
    backgroundColor: viewStyle.background.main,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  row: { minHeight: 32, paddingVertical: 5, flexDirection: 'row' },
  label: { width: 84, fontSize: 14, lineHeight: 20, color: '#999999' },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: '#333333' },
  head: { width: 48, height: 48, borderRadius: 24 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  certificate: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    height: 28,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: viewStyle.border.color.main,
  },
  certificateText: { fontSize: 12, color: viewStyle.font.color.main },
  experience: { flexDirection: 'row', marginTop: 6, marginBottom: 8 },
  dot: {
    width: 8,
    height: 8,
    marginTop: 7,
    marginRight: 10,
    borderRadius: 4,
    backgroundColor: viewStyle.background.main,
  },
  service: { fontSize: 16, lineHeight: 22, color: '#333333' },
  period: { fontSize: 13, lineHeight: 20, color: '#999999' },
  description: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '#666666' },
  tile: { width: side, height: side, borderRadius: 6, backgroundColor: '#F5F5F5' },
  none: { fontSize: 14, lineHeight: 20, color: '#999999' },
});
