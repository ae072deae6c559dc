import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Image, Text, TouchableOpacity } from '../../kit/primitives';
import { isHaveCatHeader } from '../../kit/theme/device';
import { glyphs, type Glyph } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { settings } from '../../services/config/settings';
import { isSame } from '../../services/isSame';
import type { AuntRecord } from '../records';
import type { ResumeActions } from './resumeActions';

interface BarButtonProps {
  text: string;
  glyph?: Glyph;
  /** File on the image host, in place of a glyph. */
  picture?: string;
  hasWarning?: boolean;
  isMain?: boolean;
  onPress: () => void;
}

const BarButton = ({ text, glyph, picture, hasWarning, isMain, onPress }: BarButtonProps) => (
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
    <Text style={[styles.text, isMain && styles.main]} numberOfLines={1}>
      {text}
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
  const score = aunt.evalSummary?.evalAvgScore ?? 0;
  return (
    <View style={styles.bar}>
      <BarButton
        text="信用查询"
        picture={`aunt_credit_${creditState}`}
        onPress={actions.openCredit}
      />
      <BarButton text="资金/合同" glyph={glyphs.money} onPress={actions.openMoney} />
      <BarButton text="编辑简历" glyph={glyphs.editFile} onPress={actions.edit} />
      <BarButton
        text="评价/备注"
        picture={`aunt_evel_${score}`}
        hasWarning={isSame(aunt.warningCommentFlag, 1)}
        onPress={actions.openEvaluations}
      />
      <BarButton text="分享简历" glyph={glyphs.share} onPress={actions.shareResume} />
      <BarButton text="拨打电话" glyph={glyphs.phone} isMain onPress={actions.call} />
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
    {showShare && <BarButton text="分享简历" glyph={glyphs.share} onPress={actions.shareResume} />}
    <TouchableOpacity
      style={[styles.large, styles.outlined]}
      accessibilityRole="button"
      onPress={onFeedback}
    >
      <Text style={[styles.largeText, styles.main]}>反馈结果</Text>
      <Icon iconCode={glyphs.unfold} style={[styles.arrow, styles.main]} />
    </TouchableOpacity>
    <TouchableOpacity
      style={[styles.large, styles.filled]}
      accessibilityRole="button"
      onPress={actions.call}
    >
      <Text style={styles.largeText}>联系老师</Text>
    </TouchableOpacity>
  </View>
);

const { main, white, c666 } = viewStyle.font.color;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingBottom: isHaveCatHeader() ? 30 : 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: viewStyle.border.color.light_grey,
    backgroundColor: white,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 54 },
  icon: { alignItems: 'center', justifyContent: 'center', width: 26, height: 24 },
  picture: { width: 22, height: 22 },
  glyph: { fontSize: 20, color: c666 },
  warning: { position: 'absolute', top: -2, right: -6, fontSize: 13, color: '#E80D0D' },
  text: { marginTop: 3, fontSize: 11, lineHeight: 15, color: c666 },
  main: { color: main },
  wide: { alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  large: {
    flex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    marginVertical: 7,
    borderRadius: 20,
  },
  outlined: { borderWidth: 1, borderColor: main },
  filled: { backgroundColor: main },
  largeText: { fontSize: 15, color: white },
  arrow: { marginLeft: 4, fontSize: 14 },
});
