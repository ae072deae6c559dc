import { StyleSheet } from 'react-native';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { AuditInfo } from './registration';

const REFUSED = 2;

interface RegisterProgressLineProps {
  record?: AuditInfo | null;
  onPress?: () => void;
}

/** How far the review of a sign-up has come; nothing before there is one. */
export function RegisterProgressLine({ record, onPress }: RegisterProgressLineProps) {
  const { auditState, auditStateComment } = record ?? {};
  if (auditState === undefined || auditState === null) return null;
  const color =
    Number(auditState) === REFUSED ? viewStyle.font.color.orange : viewStyle.font.color.main;
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      style={styles.line}
      onPress={onPress}
    >
      <Text style={viewStyle.text.label}>当前进度:</Text>
      <Text style={[styles.state, { color }]} numberOfLines={2}>
        {auditStateComment}
      </Text>
    </TouchableOpacity>
  );
}

const { text, space, height, background } = viewStyle;

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    minHeight: height.listRow,
    marginTop: space.block,
    paddingHorizontal: space.edge,
    paddingVertical: space.gap,
    backgroundColor: background.white,
  },
  state: { ...text.title, flex: 1 },
});
