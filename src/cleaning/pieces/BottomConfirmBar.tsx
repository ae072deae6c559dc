import { StyleSheet, View } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { viewStyle } from '../../look/viewStyle';

interface BottomConfirmBarProps {
  buttonText?: string;
  onPress: () => void;
}

/** The white foot of a form with its one button. */
export const BottomConfirmBar = ({ buttonText = '确定', onPress }: BottomConfirmBarProps) => (
  <View style={styles.bar}>
    <SubmitButton title={buttonText} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingTop: 10,
    paddingHorizontal: viewStyle.space.edge,
    paddingBottom: 10 + viewStyle.bottomSafeHeight,
    backgroundColor: viewStyle.background.white,
  },
});
