import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { ContractDetailAction } from './ContractDetailAction';

const buttons = () =>
  [
    [ContractDetailAction.changeState, '更改合同状态', glyphs.contractState],
    [ContractDetailAction.exchange, '换人', glyphs.changePerson],
    [ContractDetailAction.receiveFromCustomer, '向客户收钱', glyphs.collect],
    [ContractDetailAction.payWorker, `向${getAuntCallName()}支出`, glyphs.payOut],
    [ContractDetailAction.more, '更多', glyphs.more],
  ] as const;

/** Below the workers and the money of a contract: what can be done about them. */
export function MoneyFooter({ onPress }: { onPress: (action: ContractDetailAction) => void }) {
  // Six characters share a fifth of the width, apart from those beside them.
  const room = useWindowDimensions().width / 5 - GAP;
  const fontSize = Math.max(10, Math.min(12, Math.floor(room / 6)));
  return (
    <View style={styles.bar}>
      {buttons().map(([action, title, glyph]) => (
        <TouchableOpacity
          key={action}
          accessibilityRole="button"
          style={styles.button}
          onPress={() => onPress(action)}
        >
          <Icon iconCode={glyph} style={styles.glyph} />
          <Text numberOfLines={1} style={[styles.title, { fontSize }]}>
            {title}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const { font, space } = viewStyle;
const GAP = 4;

const styles = StyleSheet.create({
  bar: {
    ...StyleSheet.flatten(viewStyle.style.borderTop),
    flexDirection: 'row',
    paddingBottom: viewStyle.bottomSafeHeight,
    backgroundColor: viewStyle.background.white,
  },
  button: { flex: 1, alignItems: 'center', rowGap: space.line, paddingVertical: space.gap },
  glyph: { fontSize: 24, color: font.color.c666 },
  title: { color: font.color.c666 },
});
