/*
 * Draws the top card of a worker's résumé: picture, name, level, state, summary, phone button and
 * wanted jobs. The texts are worked out from one record by the helpers in resumeText, while each
 * press is handed to a callback from the parent. Two switches shape the result: the preview
 * context disables the picture and phone buttons and leaves out the state tag, and fromHeDan
 * shortens the name and drops the completion degree and the update row. The card keeps no state of
 * its own.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { PreviewImage } from '../../kit/form/PreviewImage';
import { PreviewText } from '../../kit/form/PreviewText';
import { Card } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { StateTag } from '../../kit/StateTag';
import { glyphs } from '../../look/glyphs';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { initialOf } from '../../services/values/graphemes';
import { avatarOf } from '../../shared/worker/avatarOf';
import { getAuntStateColor } from '../../shared/worker/getAuntStateColor';
import type { AuntRecord } from '../../shared/worker/records';
import { jobIntentionText, summaryText } from './resumeText';

/**
 * The component is wrapped in memo, which compares these props by reference. A parent that passes
 * newly made callbacks on each render makes the card draw again every time.
 */
interface ResumeHeadProps {
  /**
   * Must be replaced, not changed in place: with the same object memo sees no difference and the
   * card keeps its old texts.
   */
  aunt: AuntRecord;
  /** Name of the worker's level, where the résumé shows it. */
  salaryLevel?: string | null;
  /** To the publisher of a merged order a worker is a surname, and her updates are no matter of his. */
  fromHeDan?: boolean;
  /**
   * Called with a list that holds just the avatar and with index 0. It gets the address as
   * avatarOf returns it, while the card itself shows the result of resized.
   */
  onShowImages: (urls: string[], index: number) => void;
  /**
   * The phone button is disabled in preview only, not when a number is lacking, so the handler has
   * to deal with a missing number itself.
   */
  onCall: () => void;
  /**
   * Reached from the row at the foot of the card, which is drawn when fromHeDan is not set and the
   * syncState of lqResume matches 0.
   */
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
  // Read from context and not from a prop, so a change of the preview state redraws the card even
  // though memo finds the props unchanged.
  const isPreview = useContext(PreveiwControlContext);
  // Worked out once and used twice, so the small picture and the one opened by a press come from
  // the same address.
  const avatar = avatarOf(aunt);
  // A record without an identity gives an empty string, so initialOf and the name text are never
  // handed undefined.
  const name = aunt.identity?.name ?? '';
  return (
    <View>
      <View style={styles.band} />
      <Card style={styles.card}>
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
                style={text.hint}
                numberOfLines={1}
              />
            )}
          </View>
          <View style={styles.facts}>
            <View style={styles.nameRow}>
              <PreviewText
                value={fromHeDan ? initialOf(name) : name}
                style={[text.page, styles.name]}
                numberOfLines={2}
                previewWidth={64}
              />
              {!!salaryLevel && (
                <Text style={[text.tag, styles.level]} numberOfLines={1}>
                  {salaryLevel}
                </Text>
              )}
              {!isPreview && !!aunt.jobStatus && (
                <StateTag text={aunt.jobStatus} color={getAuntStateColor(aunt.jobStatus)} />
              )}
            </View>
            <PreviewText
              value={summaryText(aunt)}
              style={[text.note, styles.left]}
              previewWidth={150}
            />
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
        <Line />
        <View style={styles.jobs}>
          <Icon iconCode={glyphs.jobs} style={styles.jobsGlyph} />
          <PreviewText
            value={jobIntentionText(aunt)}
            style={[text.body, styles.jobsText]}
            previewWidth={180}
          />
        </View>
        {!fromHeDan && isSame(aunt.lqResume?.syncState, 0) && (
          <TouchableOpacity style={styles.update} accessibilityRole="button" onPress={onOpenUpdate}>
            <Text style={[text.body, styles.updateText]}>该简历有阿姨自行更新的版本</Text>
            <Text style={[text.body, styles.updateLink]}>查看</Text>
            <RowArrow size={14} color={main} />
          </TouchableOpacity>
        )}
      </Card>
    </View>
  );
});

/**
 * These constants stand below the component, which reads them only when it renders, after the
 * whole module has run. Code that runs while the module loads, such as the style sheet, must come
 * after them, or it would throw.
 */
const { text, space, radius, background } = viewStyle;
const { main, hint } = viewStyle.font.color;
/**
 * Side of the square picture; half of it, 32, is the corner radius that makes it a circle. PHONE
 * does the same for the button, with 40 and 20.
 */
const AVATAR = 64;
const PHONE = 40;

/**
 * Some of these styles depend on each other. The band is positioned absolutely and drawn first, so
 * the card lies over it. The update row reaches beyond the card's content by space.edge on both
 * sides through its negative margin; the card's hidden overflow clips it at the corners, and its
 * bottom padding of 0 lets the row rest on the lower edge.
 */
const styles = StyleSheet.create({
  // Goes on from the header, and scrolls away with the card that lies on it.
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 72, backgroundColor: main },
  card: { marginTop: space.block, paddingBottom: 0, overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'center', paddingBottom: space.edge },
  side: { alignItems: 'center', rowGap: space.line },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  facts: { flex: 1, marginHorizontal: space.edge, rowGap: space.line },
  nameRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.line },
  name: { flexShrink: 1, marginRight: space.line },
  left: { textAlign: 'left' },
  level: {
    flexShrink: 1,
    paddingHorizontal: 6,
    borderRadius: radius.tag,
    overflow: 'hidden',
    color: hint,
    backgroundColor: background.hint,
  },
  phone: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PHONE,
    height: PHONE,
    borderRadius: PHONE / 2,
    backgroundColor: background.mainThemeColor10,
  },
  phoneGlyph: { fontSize: 20, color: main },
  jobs: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.edge },
  jobsGlyph: { marginRight: space.gap, fontSize: 16, color: main },
  jobsText: { flex: 1, textAlign: 'left' },
  update: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: -space.edge,
    padding: space.edge,
    backgroundColor: background.hint,
  },
  updateText: { flex: 1, color: hint },
  updateLink: { color: main },
});
