import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import { isSame } from '../../services/isSame';
import type { SiteMessage } from './records';

interface MessageRowProps {
  message: SiteMessage;
  /** Without it the row can't be tapped. */
  onPress?: (message: SiteMessage) => void;
}

const { main, c333, c999 } = viewStyle.font.color;

export const MessageRow = memo(function MessageRow({ message, onPress }: MessageRowProps) {
  const isRead = isSame(message.readFlag, 1);
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      style={styles.card}
      onPress={() => onPress?.(message)}
    >
      <View style={styles.head}>
        <Text style={[styles.title, { color: isRead ? c999 : main }]} numberOfLines={2}>
          {message.title}
        </Text>
        <Text style={styles.date}>{timeTool.YYYY_MM_DD(message.addTime)}</Text>
      </View>
      <View style={styles.line} />
      <Text style={[styles.content, { color: isRead ? c999 : c333 }]}>{message.content}</Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, padding: 12, borderRadius: 8, backgroundColor: '#FFFFFF' },
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  date: { marginLeft: 12, fontSize: 12, lineHeight: 22, color: c999 },
  line: {
    height: StyleSheet.hairlineWidth,
    marginVertical: 10,
    backgroundColor: viewStyle.border.color.E0E0E0,
  },
  content: { fontSize: 14, lineHeight: 21 },
});
