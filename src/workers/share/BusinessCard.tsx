import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image, Text } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import type { ShopInfo } from '../../services/config/globalValueConfig';
import { settings } from '../../services/config/settings';
import { avatarOf } from '../avatarOf';
import type { AuntRecord } from '../records';
import {
  headerColumns,
  headerLines,
  jobFacts,
  periodText,
  skillFacts,
  type CardFact,
} from './businessCardTexts';
import { CardBackground } from './CardBackground';

interface BusinessCardProps {
  aunt: AuntRecord;
  /** Draws the shop's panel; an empty record while the shop is not known. */
  shop?: ShopInfo;
  /** Address of the mini-program code, empty until it is there. */
  code: string;
}

const sections = `${settings.hosts.image}/hvr/houseKeeper/detail`;

/** A worker's business card, as it is taken for the picture. */
export function BusinessCard({ aunt, shop, code }: BusinessCardProps) {
  const jobs = jobFacts(aunt);
  const skills = skillFacts(aunt);
  const experiences = aunt.workingExperiencesList ?? [];
  return (
    <>
      <Header aunt={aunt} />
      {shop && (
        <View style={styles.panel}>
          <Text style={styles.shopLine}>所属门店: {shop.name}</Text>
          <Text style={styles.shopLine}>
            门店地址: {[shop.province, shop.city, shop.district, shop.address].join('')}
          </Text>
        </View>
      )}
      <View style={styles.panel}>
        {jobs.length > 0 && (
          <Section title="求职信息" picture="job.png">
            <Facts facts={jobs} />
          </Section>
        )}
        {experiences.length > 0 && (
          <Section title="工作经历" picture="workingExperiences.png">
            {experiences.map((experience, index) => (
              <View key={index} style={styles.experience}>
                <View style={[styles.rail, index === experiences.length - 1 && styles.lastRail]} />
                <View style={styles.dot} />
                <View style={styles.job}>
                  {!!experience.serviceName && (
                    <Text style={styles.service}>{experience.serviceName}</Text>
                  )}
                  <Text style={styles.period}>{periodText(experience)}</Text>
                </View>
                <Text style={styles.value}>{experience.experienceDiscription}</Text>
              </View>
            ))}
          </Section>
        )}
        {skills.length > 0 && (
          <Section title="技能信息" picture="qualifications.png">
            <Facts facts={skills} />
          </Section>
        )}
        <Image source={{ uri: code }} style={styles.code} accessibilityLabel="小程序码" />
        <Text style={styles.hint}>扫描二维码,获取更多信息</Text>
      </View>
      <View style={styles.end} />
    </>
  );
}

function Header({ aunt }: { aunt: AuntRecord }) {
  const columns = headerColumns(aunt);
  return (
    <View style={styles.header}>
      <CardBackground />
      <Image source={{ uri: avatarOf(aunt) }} style={styles.avatar} />
      <View style={styles.person}>
        <Text numberOfLines={1} style={styles.name}>
          {aunt.identity?.name}
        </Text>
        {headerLines(aunt).map((line, index) => (
          <View key={index} style={styles.line}>
            {line.map(([label, value]) => (
              <Text key={label} numberOfLines={1} style={styles.headerFact}>
                <Text style={styles.faint}>{label}</Text>
                {value}
              </Text>
            ))}
          </View>
        ))}
        {columns.length > 0 && (
          <View style={styles.columns}>
            {columns.map(([label, value]) => (
              <View key={label} style={styles.column}>
                <Text style={[styles.columnLabel, styles.faint]}>{label}</Text>
                <Text numberOfLines={1} style={styles.columnValue}>
                  {value}
                </Text>
              </View>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

interface SectionProps {
  title: string;
  picture: string;
  children: ReactNode;
}

const Section = ({ title, picture, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <Image source={{ uri: `${sections}/${picture}` }} style={styles.headingPicture} />
      <Text style={styles.title}>{title}</Text>
    </View>
    {children}
  </View>
);

const Facts = ({ facts }: { facts: CardFact[] }) =>
  facts.map(([label, value]) => (
    <View key={label} style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, styles.factValue]}>{value}</Text>
    </View>
  ));

const { font, border } = viewStyle;
const { c333, c666, c999, main } = font.color;

const styles = StyleSheet.create({
  header: { height: 240, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  avatar: { width: 120, height: 160, borderRadius: 8, backgroundColor: '#FFFFFF' },
  person: { flex: 1, height: 160, marginLeft: 14, paddingVertical: 4 },
  name: {
    marginBottom: 8,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: 'bold',
    color: '#FFFFFF',
  },
  line: { flexDirection: 'row', gap: 10 },
  headerFact: { flexShrink: 1, fontSize: 12, lineHeight: 20, color: '#FFFFFF' },
  faint: { color: 'rgba(255, 255, 255, 0.6)' },
  columns: { flexDirection: 'row', marginTop: 'auto' },
  column: { flex: 1 },
  columnLabel: { fontSize: 12, lineHeight: 18 },
  columnValue: { fontSize: 14, lineHeight: 22, color: '#FFFFFF' },
  panel: {
    marginHorizontal: 12,
    marginTop: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  shopLine: { fontSize: 14, lineHeight: 24, color: c333 },
  section: { marginBottom: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  headingPicture: { width: 20, height: 15, marginRight: 8 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: c333 },
  fact: { flexDirection: 'row', marginBottom: 6 },
  label: { width: 84, fontSize: 14, lineHeight: 22, color: c999 },
  value: { fontSize: 14, lineHeight: 22, color: c333 },
  factValue: { flex: 1 },
  experience: { paddingLeft: 28, paddingBottom: 12 },
  rail: {
    position: 'absolute',
    top: 11,
    bottom: -11,
    left: 9.5,
    width: 1,
    backgroundColor: border.color.E0E0E0,
  },
  lastRail: { bottom: 12 },
  dot: {
    position: 'absolute',
    top: 7,
    left: 6,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: main,
  },
  job: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: 2 },
  service: { marginRight: 8, fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: c333 },
  period: { fontSize: 14, lineHeight: 22, color: c666 },
  code: { width: 120, height: 120, alignSelf: 'center' },
  hint: { marginTop: 10, fontSize: 12, lineHeight: 18, color: c999, textAlign: 'center' },
  end: { height: 40 },
});
