/*
 * Draws one message as a card with title, date and content. The read flag alone decides the
 * colours, so a list that changes the flag of a record gets the row greyed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import { isSame } from '../../services/values/isSame';
import type { SiteMessage } from './records';

interface MessageRowProps {
  message: SiteMessage;
  /** Without it the row can't be tapped. */
  onPress?: (message: SiteMessage) => void;
}

const { text, space, font } = viewStyle;

/**
 * Memoised, so a row is drawn again only for a new message record or another onPress. A changed
 * message must therefore come as a new object; one altered in place would keep its old look.
 */
export const MessageRow = memo(function MessageRow({ message, onPress }: MessageRowProps) {
  // Read messages are grey in title and content, unread ones have the title in the main colour.
  const isRead = isSame(message.readFlag, 1);
  return (
    <Card style={styles.card} onPress={onPress && (() => onPress(message))}>
      <View style={styles.head}>
        <Text
          style={[text.title, styles.title, { color: isRead ? font.color.c999 : font.color.main }]}
          numberOfLines={2}
        >
          {message.title}
        </Text>
        <Text style={styles.date}>{timeTool.YYYY_MM_DD(message.addTime)}</Text>
      </View>
      <Line />
      <Text style={[text.body, isRead && styles.read]}>{message.content}</Text>
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { rowGap: space.gap },
  head: { flexDirection: 'row', columnGap: space.gap },
  title: { flex: 1 },
  date: { ...text.hint, lineHeight: text.title.lineHeight },
  read: { color: font.color.c999 },
});
