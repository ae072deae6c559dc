/*
 * Lays out a worker's record as the card that is captured: a header band, an optional shop panel,
 * and a panel with the sections and the mini-program code. The helpers in businessCardTexts turn
 * the record into label and value pairs without blanks, and the length of their lists decides
 * whether a section appears. Nothing is loaded or remembered here, so the drawing follows from the
 * props alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ShopInfo } from '../../services/login/loginRecord';
import { settings } from '../../config/settings';
import { avatarOf } from '../../shared/worker/avatarOf';
import type { AuntRecord } from '../../shared/worker/records';
import {
  headerColumns,
  headerLines,
  jobFacts,
  periodText,
  skillFacts,
  type CardFact,
} from './businessCardTexts';
import { CardBackground } from './CardBackground';

/**
 * The name is passed beside the record because the card must show the form the shop allows; the
 * layout does not read the name inside aunt.
 */
interface BusinessCardProps {
  aunt: AuntRecord;
  /** As the shop lets it be shared. */
  name: string;
  /** Draws the shop's panel; an empty record while the shop is not known. */
  shop?: ShopInfo;
  /** Address of the mini-program code, empty until it is there. */
  code: string;
}

/**
 * Folder of the heading pictures; Section adds the file name, so "job.png" becomes
 * ".../detail/job.png".
 */
const sections = `${settings.hosts.image}/hvr/houseKeeper/detail`;

/** A worker's business card, as it is taken for the picture. */
export function BusinessCard({ aunt, name, shop, code }: BusinessCardProps) {
  // Facts without a value are already gone, so an empty list means that the heading goes too. A
  // record with just jobIntensionsList ['月嫂'] gives one job fact, ['工作类型', '月嫂'], and no skills.
  const jobs = jobFacts(aunt);
  const skills = skillFacts(aunt);
  // A missing list becomes an empty one, since both its length and its entries are read below.
  const experiences = aunt.workingExperiencesList ?? [];
  // An empty shop record is truthy, so the panel is drawn with its labels and nothing after them;
  // join turns missing address parts into empty text. The sections test length > 0 rather than the
  // bare length, because React Native would try to draw a 0 outside a Text and fail. In the
  // experiences, the last entry swaps the rail's lower end so that the line does not run on past
  // it.
  return (
    <>
      <Header aunt={aunt} name={name} />
      {shop && (
        <Card>
          <Text style={styles.shopLine}>所属门店: {shop.name}</Text>
          <Text style={styles.shopLine}>
            门店地址: {[shop.province, shop.city, shop.district, shop.address].join('')}
          </Text>
        </Card>
      )}
      <Card>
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
                <Text style={text.body}>{experience.experienceDiscription}</Text>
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
      </Card>
      <View style={styles.end} />
    </>
  );
}

/**
 * Draws the avatar beside the name, the lines of facts and the row of columns. It takes the name
 * as a prop for the same reason as the card does.
 */
function Header({ aunt, name }: Pick<BusinessCardProps, 'aunt' | 'name'>) {
  // Kept in a variable because the length decides whether the row exists at all; headerLines drops
  // its own empty lines and needs no such test.
  const columns = headerColumns(aunt);
  return (
    <View style={styles.header}>
      <CardBackground />
      <Image source={{ uri: avatarOf(aunt) }} style={styles.avatar} />
      <View style={styles.person}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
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

/**
 * Puts a heading with its small picture above the children. The picture prop is a file name within
 * the sections folder, not a whole address.
 */
const Section = ({ title, picture, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <Image source={{ uri: `${sections}/${picture}` }} style={styles.headingPicture} />
      <Text style={text.title}>{title}</Text>
    </View>
    {children}
  </View>
);

/**
 * Returns the rows as a bare array, so they become direct children of the section. The label
 * serves as the key, so labels within one list must differ.
 */
const Facts = ({ facts }: { facts: CardFact[] }) =>
  facts.map(([label, value]) => (
    <View key={label} style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[text.body, styles.factValue]}>{value}</Text>
    </View>
  ));

/**
 * Must stay above styles, which reads these while the module loads; the components read them
 * later, when they render.
 */
const { text, space, radius, grey, font } = viewStyle;
const { white, white_0_6 } = font.color;

/**
 * The timeline rests on matching numbers. The dot's centre lies at 6 + 8 / 2 = 10 from the left
 * and from the top; the rail's centre is 9.5 + 0.5 = 10, and it starts at top 10. Its bottom of
 * -10 reaches into the next entry as far as that entry's dot. Changing the dot's size or place
 * means changing the rail as well. The header's height of 240 has to equal BAND_HEIGHT in
 * CardBackground, or the picture no longer fits the band.
 */
const styles = StyleSheet.create({
  header: {
    height: 240,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    paddingHorizontal: space.edge,
  },
  avatar: { width: 120, height: 160, borderRadius: radius.card, backgroundColor: white },
  person: { flex: 1, height: 160 },
  name: { ...text.figure, marginBottom: space.gap, color: white },
  line: { flexDirection: 'row', columnGap: space.edge, marginBottom: space.line },
  headerFact: { ...text.note, flexShrink: 1, color: white },
  faint: { color: white_0_6 },
  columns: { flexDirection: 'row', marginTop: 'auto' },
  column: { flex: 1 },
  columnLabel: text.note,
  columnValue: { ...text.body, color: white },
  shopLine: { ...text.body, marginVertical: space.line / 2 },
  section: { marginBottom: space.wide },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: space.gap },
  headingPicture: { width: 20, height: 15, marginRight: space.gap },
  fact: { flexDirection: 'row', marginBottom: space.gap },
  label: { ...text.body, width: 84, color: font.color.c666 },
  factValue: { flex: 1 },
  // The contents stand in line with the title beside its picture.
  experience: { paddingLeft: 28, paddingBottom: space.edge },
  rail: {
    position: 'absolute',
    top: 10,
    bottom: -10,
    left: 9.5,
    width: 1,
    backgroundColor: grey.line,
  },
  lastRail: { bottom: space.edge },
  dot: {
    position: 'absolute',
    top: 6,
    left: 6,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: font.color.main,
  },
  job: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.gap, marginBottom: space.line },
  service: { ...text.body, fontWeight: 'bold' },
  period: { ...text.body, color: font.color.c666 },
  code: { width: 120, height: 120, alignSelf: 'center' },
  hint: { ...text.note, marginTop: space.gap, textAlign: 'center' },
  end: { height: 40 },
});
