import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { PreviewImage } from '../../kit/form/PreviewImage';
import { PreviewText } from '../../kit/form/PreviewText';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { resized } from '../../kit/theme/pictures';
import { viewStyle } from '../../kit/theme/viewStyle';
import { isSame } from '../../services/isSame';
import { avatarOf } from '../avatarOf';
import { getAuntStateColor } from '../getAuntStateColor';
import type { AuntRecord } from '../records';
import { jobIntentionText, summaryText } from './resumeText';
import { sectionLook } from './ResumeSection';

interface ResumeHeadProps {
  aunt: AuntRecord;
  /** Name of the worker's level, where the résumé shows it. */
  salaryLevel?: string | null;
  /** To the publisher of a merged order a worker is a surname without a completion degree. */
  fromHeDan?: boolean;
  onShowImages: (urls: string[], index: number) => void;
  onCall: () => void;
  onOpenUpdate: () => void;
}

/** Who the worker is, at a glance. */
export const ResumeHead = memo(function ResumeHead({
  aunt,
  salaryLevel,
  fromHeDan,
  onShowImages,
  onCall,
  onOpenUpdate,
}: ResumeHeadProps) {
  const isPreview = useContext(PreveiwControlContext);
  const avatar = avatarOf(aunt);
  const name = aunt.identity?.name ?? '';
  const stateColor = isPreview ? 'transparent' : getAuntStateColor(aunt.jobStatus);
  return (
    <View>
      <View style={styles.band} />
      <View style={[sectionLook.card, styles.card]}>
        <View style={styles.top}>
          <View style={styles.side}>
            <TouchableOpacity
              disabled={isPreview}
              accessibilityRole="imagebutton"
              accessibilityLabel="查看头像"
              onPress={() => onShowImages([avatar], 0)}
            >
              <PreviewImage uri={resized(avatar)} style={styles.avatar} />
            </TouchableOpacity>
            {!fromHeDan && (
              <PreviewText
                value={`完成度:${aunt.completionDegree ?? ''}`}
                style={styles.degree}
                numberOfLines={1}
              />
            )}
          </View>
          <View style={styles.facts}>
            <View style={styles.nameRow}>
              <PreviewText
                value={fromHeDan ? [...name][0] : name}
                style={styles.name}
                numberOfLines={1}
                previewWidth={64}
              />
              {!!salaryLevel && (
                <Text style={styles.level} numberOfLines={1}>
                  {salaryLevel}
                </Text>
              )}
              {(isPreview || !!aunt.jobStatus) && (
                <View style={[styles.chip, { borderColor: stateColor }]}>
                  <PreviewText
                    value={aunt.jobStatus}
                    style={[styles.chipText, { color: stateColor }]}
                    previewWidth={36}
                  />
                </View>
              )}
            </View>
            <PreviewText value={summaryText(aunt)} style={styles.summary} previewWidth={150} />
          </View>
          <TouchableOpacity
            disabled={isPreview}
            style={styles.phone}
            accessibilityRole="button"
            accessibilityLabel="打电话"
            onPress={onCall}
          >
            <Icon iconCode={glyphs.roundPhone} style={styles.phoneGlyph} />
          </TouchableOpacity>
        </View>
        <View style={[styles.jobs, sectionLook.rule]}>
          <Icon iconCode={glyphs.jobs} style={styles.jobsGlyph} />
          <PreviewText value={jobIntentionText(aunt)} style={styles.jobsText} previewWidth={180} />
        </View>
        {isSame(aunt.lqResume?.syncState, 0) && (
          <TouchableOpacity style={styles.update} accessibilityRole="button" onPress={onOpenUpdate}>
            <Text style={styles.updateText}>该简历有阿姨自行更新的版本</Text>
            <Text style={styles.updateLink}>查看</Text>
            <Icon iconCode={glyphs.arrow} style={styles.updateLink} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
});

const { main, c333, c666, c999, hint, orange } = viewStyle.font.color;
const AVATAR = 64;

const styles = StyleSheet.create({
  // Goes on from the header, and scrolls away with the card that lies on it.
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 72, backgroundColor: main },
  card: { marginTop: 12, paddingTop: 18, borderRadius: 8, overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'flex-start', paddingBottom: 14 },
  side: { alignItems: 'center', width: 72 },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  degree: { marginTop: 6, fontSize: 11, lineHeight: 16, color: c999 },
  facts: { flex: 1, marginLeft: 12, paddingTop: 4 },
  nameRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 6,
    rowGap: 2,
    minHeight: 28,
  },
  name: { flexShrink: 1, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: c333 },
  level: {
    flexShrink: 1,
    paddingHorizontal: 5,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: orange,
    backgroundColor: 'rgba(247, 110, 60, 0.1)',
  },
  chip: { paddingHorizontal: 5, borderWidth: 1, borderRadius: 2 },
  chipText: { fontSize: 11, lineHeight: 16 },
  summary: { marginTop: 6, fontSize: 13, lineHeight: 20, textAlign: 'left', color: c666 },
  phone: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    marginTop: 8,
    marginLeft: 8,
    borderRadius: 20,
    backgroundColor: viewStyle.background.mainThemeColor10,
  },
  phoneGlyph: { fontSize: 20, color: main },
  jobs: { flexDirection: 'row', paddingVertical: 12 },
  jobsGlyph: { marginRight: 8, fontSize: 16, lineHeight: 20, color: main },
  jobsText: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'left', color: c333 },
  update: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: -16,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: viewStyle.background.hint,
  },
  updateText: { flex: 1, fontSize: 13, lineHeight: 18, color: hint },
  updateLink: { fontSize: 13, lineHeight: 18, color: main },
});
