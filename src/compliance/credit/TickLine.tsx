import { StyleSheet } from 'react-native';
import { SingleChooseBtn } from '../../kit/buttons/SingleChooseBtn';
import { viewStyle } from '../../look/viewStyle';

interface TickLineProps {
  isTicked: boolean;
  text: string;
  onPress: () => void;
}

/** An option with a longer text. */
export const TickLine = ({ isTicked, text, onPress }: TickLineProps) => (
  <SingleChooseBtn
    checked={isTicked}
    title={text}
    click={onPress}
    style={styles.line}
    titleStyle={viewStyle.text.body}
  />
);

const styles = StyleSheet.create({ line: { minHeight: 44 } });
