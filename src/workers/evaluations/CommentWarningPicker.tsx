import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { Grid } from '../../kit/Grid';
import { Loaded } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { queryWarnings } from '../api';

export interface CommentWarning {
  name: string;
  checked: boolean;
}

interface CommentWarningPickerProps {
  visible: boolean;
  selectedList: CommentWarning[];
  /** Told at every tap: the choice takes effect while the sheet is open. */
  onSelected: (chosen: CommentWarning[]) => void;
  onOk: () => void;
  cancel: () => void;
}

const { text, space, height } = viewStyle;

/** The sheet with the warnings that a note may carry. */
export function CommentWarningPicker({
  visible,
  selectedList,
  onSelected,
  onOk,
  cancel,
}: CommentWarningPickerProps) {
  const offered = useLoad(queryWarnings);
  const { height: screen } = useWindowDimensions();
  const isChosen = (name: string) => selectedList.some((chosen) => chosen.name === name);
  const turn = (names: string[], turned: string) =>
    onSelected(
      names
        .filter((name) => isChosen(name) !== (name === turned))
        .map((name) => ({ name, checked: true })),
    );

  return (
    <SheetFrame
      visible={visible}
      shade={viewStyle.background.black_0_6}
      above={<TouchableOpacity activeOpacity={1} style={styles.above} onPress={cancel} />}
      onCancel={cancel}
    >
      <View style={styles.head}>
        <Text style={text.title}>警示信息</Text>
        <TouchableOpacity accessibilityRole="button" style={styles.ok} onPress={onOk}>
          <Text style={[text.row, styles.okText]}>确定</Text>
        </TouchableOpacity>
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={[styles.list, { maxHeight: screen / 2 }]}
        contentContainerStyle={styles.chips}
      >
        <Loaded from={offered}>
          {(names) => (
            <Grid columns={4}>
              {names.map((name) => (
                <ChoiceChip
                  key={name}
                  text={name}
                  isChosen={isChosen(name)}
                  onPress={() => turn(names, name)}
                />
              ))}
            </Grid>
          )}
        </Loaded>
      </ScrollView>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  above: { flex: 1 },
  head: { alignItems: 'center', justifyContent: 'center', height: height.listRow },
  ok: {
    position: 'absolute',
    right: 0,
    justifyContent: 'center',
    height: height.listRow,
    paddingHorizontal: space.edge,
  },
  okText: { color: viewStyle.font.color.main },
  list: { flexGrow: 0 },
  chips: { minHeight: 88, padding: space.edge },
});
