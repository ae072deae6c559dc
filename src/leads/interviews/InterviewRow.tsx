import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { telTool } from '../../services/publicTool/telTool';
import { timeTool } from '../../services/publicTool/timeTool';

interface InterviewRowProps {
  auntName?: string | null;
  auntPhone?: string | null;
  auntPhoto?: string | null;
  defaultPhoto: string;
  time?: number | null;
  onPress?: () => void;
  /** At the right end. */
  children: ReactNode;
}

/** A worker who is to be interviewed, or has offered herself. */
export function InterviewRow(props: InterviewRowProps) {
  const { auntName, auntPhone, auntPhoto, defaultPhoto, time, onPress, children } = props;
  const Row = onPress ? TouchableOpacity : View;
  return (
    <Row style={styles.row} onPress={onPress}>
      <Image
        source={{ uri: auntPhoto ? resized(auntPhoto, SIZE_240) : defaultPhoto }}
        style={styles.photo}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={viewStyle.text.title}>
          {auntName}
        </Text>
        {!!auntPhone && (
          <Text
            accessibilityRole="button"
            style={styles.phone}
            onPress={() => void telTool.call(auntPhone)}
          >
            {auntPhone}
          </Text>
        )}
        <Text style={viewStyle.text.note}>
          时间：{timeTool.format(time, 'YYYY-MM-DD HH:mm:00')}
        </Text>
      </View>
      {children}
    </Row>
  );
}

const { space, radius, grey, text, font } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    paddingVertical: space.gap,
  },
  photo: { width: 40, height: 40, borderRadius: radius.chip, backgroundColor: grey.page },
  texts: { flex: 1, alignItems: 'flex-start' },
  phone: { ...text.body, color: font.color.main },
});
