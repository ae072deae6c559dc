import { StyleSheet, View } from 'react-native';
import { memo, useContext } from 'react';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { PreviewText } from '../../kit/form/PreviewText';
import { Icon } from '../../look/Icon';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { ResumeSection } from './ResumeSection';
import { viewStyle } from '../../look/viewStyle';

interface CertificationSectionProps {
  certificates?: string[] | null;
  isIdentityChecked: boolean;
}

/** What has been checked about a worker. */
export const CertificationSection = memo(function CertificationSection({
  certificates,
  isIdentityChecked,
}: CertificationSectionProps) {
  const isPreview = useContext(PreveiwControlContext);
  const badges = [...(isIdentityChecked ? ['身份证已核实'] : []), ...(certificates ?? [])].filter(
    Boolean,
  );
  return (
    <ResumeSection title="工作认证">
      {isPreview && <PreviewText previewWidth={140} style={styles.left} />}
      {badges.length > 0 && (
        <View style={styles.badges}>
          {badges.map((badge, index) => (
            <View key={index} style={styles.badge}>
              <Icon iconCode={glyphs.badgeTick} style={styles.tick} />
              <Text style={text.body}>{badge}</Text>
            </View>
          ))}
        </View>
      )}
    </ResumeSection>
  );
});

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  left: { textAlign: 'left' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: space.gap },
  badge: { flexDirection: 'row', alignItems: 'center' },
  tick: { marginRight: space.line, fontSize: 16, color: viewStyle.font.color.main },
});
