import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import type { SignRecord } from './api';

export const MINUTE = 'YYYY年MM月DD日 HH:mm';

export const SignRecordRow = ({ item }: { item: SignRecord }) => (
  <View style={styles.row}>
    <Icon iconCode={glyphs.place} style={styles.marker} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {item.addUserName}
        </Text>
        <Text style={styles.time}>{timeTool.format(item.addTime, MINUTE)}</Text>
      </View>
      {item.amapAddress && (
        <Text numberOfLines={1} style={text.note}>
          {item.amapAddress.formattedAddress}
        </Text>
      )}
    </View>
  </View>
);

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    columnGap: space.gap,
    padding: space.edge,
    backgroundColor: background.white,
  },
  marker: { fontSize: 14, lineHeight: 20, color: font.color.main },
  texts: { flex: 1, rowGap: space.line },
  line: { flexDirection: 'row', justifyContent: 'space-between', columnGap: space.gap },
  name: { ...text.body, maxWidth: 100 },
  time: { ...text.body, color: font.color.main },
});
