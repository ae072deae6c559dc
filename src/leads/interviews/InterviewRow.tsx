import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../kit/primitives';
import { resized, SIZE_240 } from '../../kit/theme/pictures';
import { viewStyle } from '../../kit/theme/viewStyle';
import { telTool } from '../../services/publicTool/telTool';
import { timeTool } from '../../services/publicTool/timeTool';

interface InterviewRowProps {
  photo?: string | null;
  defaultPhoto: string;
  name?: string | null;
  phone?: string | null;
  time?: number | null;
  onPress?: () => void;
  /** At the right end. */
  children: ReactNode;
}

/** A worker who is to be interviewed, or has offered herself. */
export function InterviewRow(props: InterviewRowProps) {
  const { photo, defaultPhoto, name, phone, time, onPress, children } = props;
  return (
    <TouchableOpacity disabled={!onPress} style={styles.row} onPress={onPress}>
      <Image
        source={{ uri: photo ? resized(photo, SIZE_240) : defaultPhoto }}
        style={styles.photo}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={viewStyle.text.title}>
          {name}
        </Text>
        {!!phone && (
          <Text
            accessibilityRole="button"
            style={styles.phone}
            onPress={() => void telTool.call(phone)}
          >
            {phone}
          </Text>
        )}
        <Text style={viewStyle.text.note}>
          时间：{timeTool.format(time, 'YYYY-MM-DD HH:mm:00')}
        </Text>
      </View>
      {children}
    </TouchableOpacity>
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
