import { ScrollView, StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';
import { SelectServiceItemList, type ServiceKind } from './SelectServiceItemList';

interface SelectServiceTypeProps {
  visible: boolean;
  dataList?: ServiceKind[];
  ok: (kind: ServiceKind) => void;
  onClose: () => void;
}

/** A sheet that offers the kinds of services, each with what it is for. */
export const SelectServiceType = ({
  visible,
  dataList = SelectServiceItemList,
  ok,
  onClose,
}: SelectServiceTypeProps) => (
  <EntrySheet visible={visible} onClose={onClose}>
    <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
      {dataList.map((kind) => (
        <View key={kind.type}>
          <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => ok(kind)}>
            <Text style={text.row}>{kind.title}</Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
              {kind.text}
            </Text>
          </TouchableOpacity>
          <Line />
        </View>
      ))}
      <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onClose}>
        <Text style={text.row}>取消</Text>
      </TouchableOpacity>
    </ScrollView>
  </EntrySheet>
);

const { text, space, radius, font, background } = viewStyle;

const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    minHeight: 260,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  content: { paddingBottom: viewStyle.bottomSafeHeight },
  row: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 70,
    paddingHorizontal: space.edge,
  },
  text: { ...text.body, color: font.color.c666 },
});
