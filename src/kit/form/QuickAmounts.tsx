import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

const amounts = [50, 100, 150, 200];

/** Usual rewards in yuan, below the field that takes one. */
export const QuickAmounts = ({ onChoose }: { onChoose: (yuan: string) => void }) => (
  <View style={styles.row}>
    {amounts.map((amount) => (
      <TouchableOpacity
        key={amount}
        accessibilityRole="button"
        style={styles.amount}
        onPress={() => onChoose(String(amount))}
      >
        <Text style={viewStyle.text.body}>{amount}元</Text>
      </TouchableOpacity>
    ))}
  </View>
);

const { space, radius, height, grey, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    columnGap: space.edge,
    padding: space.edge,
    backgroundColor: background.white,
  },
  amount: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: height.chip,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
});
