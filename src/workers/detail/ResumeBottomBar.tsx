import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { isHaveCatHeader } from '../../look/device';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import { isSame } from '../../services/values/isSame';
import type { AuntRecord } from '../../shared/worker/records';
import type { ResumeActions } from './resumeActions';

interface BarButtonProps {
  title: string;
  glyph?: Glyph;
  /** File on the image host, in place of a glyph. */
  picture?: string;
  hasWarning?: boolean;
  isMain?: boolean;
  onPress: () => void;
}

const BarButton = ({ title, glyph, picture, hasWarning, isMain, onPress }: BarButtonProps) => (
  <TouchableOpacity style={styles.button} accessibilityRole="button" onPress={onPress}>
    <View style={styles.icon}>
      {picture ? (
        <Image
          source={{ uri: `${settings.hosts.image}/queloresource/appimage/${picture}.png` }}
          resizeMode="contain"
          style={styles.picture}
        />
      ) : (
        <Icon iconCode={glyph} style={[styles.glyph, isMain && styles.main]} />
      )}
      {hasWarning && <Icon iconCode={glyphs.warning} style={styles.warning} />}
    </View>
    <Text style={[text.tag, isMain && styles.main]} numberOfLines={1}>
      {title}
    </Text>
  </TouchableOpacity>
);

interface ResumeBottomBarProps {
  aunt: AuntRecord;
  /** 0 no report, 1 everything in it passed, 2 something did not. */
  creditState: 0 | 1 | 2;
  actions: ResumeActions;
}

export function ResumeBottomBar({ aunt, creditState, actions }: ResumeBottomBarProps) {
  // There is a picture for each whole score.
  const score = Math.round(Number(aunt.evalSummary?.evalAvgScore) || 0);
  return (
    <View style={styles.bar}>
      <BarButton
        title="信用查询"
        picture={`aunt_credit_${creditState}`}
        onPress={actions.openCredit}
      />
      <BarButton title="资金/合同" glyph={glyphs.money} onPress={actions.openMoney} />
      <BarButton title="编辑简历" glyph={glyphs.editFile} onPress={actions.edit} />
      <BarButton
        title="评价/备注"
        picture={`aunt_evel_${score}`}
        hasWarning={isSame(aunt.warningCommentFlag, 1)}
        onPress={actions.openEvaluations}
      />
      <BarButton title="分享简历" glyph={glyphs.share} onPress={actions.shareResume} />
      <BarButton title="拨打电话" glyph={glyphs.phone} isMain onPress={actions.call} />
    </View>
  );
}

interface MergedOrderBarProps {
  showShare?: boolean;
  onFeedback: () => void;
  actions: ResumeActions;
}

/** For the publisher of a merged order, who answers a recommendation. */
export const MergedOrderBar = ({ showShare, onFeedback, actions }: MergedOrderBarProps) => (
  <View style={[styles.bar, styles.wide]}>
    {showShare && <BarButton title="分享简历" glyph={glyphs.share} onPress={actions.shareResume} />}
    <Button
      outlined
      size="foot"
      title="反馈结果"
      glyph={glyphs.unfold}
      style={styles.large}
      onPress={onFeedback}
    />
    <Button size="foot" title="联系老师" style={styles.large} onPress={actions.call} />
  </View>
);

const { text, space, grey } = viewStyle;
const { main, white, c666 } = viewStyle.font.color;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingBottom: isHaveCatHeader() ? 30 : 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
    backgroundColor: white,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 54 },
  icon: { alignItems: 'center', justifyContent: 'center', width: 26, height: 24 },
  picture: { width: 22, height: 22 },
  glyph: { fontSize: 20, color: c666 },
  warning: {
    position: 'absolute',
    top: -2,
    right: -6,
    fontSize: 14,
    color: viewStyle.colours.alarm,
  },
  main: { color: main },
  wide: { alignItems: 'center', columnGap: space.edge, paddingHorizontal: space.edge },
  large: { flex: 2 },
});
