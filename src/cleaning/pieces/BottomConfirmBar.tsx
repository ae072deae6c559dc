import { StyleSheet, View } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { useFootRoom } from '../../kit/KeyboardRoom';
import { viewStyle } from '../../look/viewStyle';

interface BottomConfirmBarProps {
  buttonText?: string;
  onPress: () => void;
}

/** The white foot of a form with its one button. */
export const BottomConfirmBar = ({ buttonText = '确定', onPress }: BottomConfirmBarProps) => (
  <View style={[styles.bar, { paddingBottom: useFootRoom() || 10 }]}>
    <SubmitButton title={buttonText} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingTop: 10,
    paddingHorizontal: viewStyle.space.edge,
    backgroundColor: viewStyle.background.white,
  },
});
