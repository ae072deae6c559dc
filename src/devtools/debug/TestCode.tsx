import { View } from 'react-native';
import { Text } from '../../kit/primitives';

/** Room for code that is only tried. */
export const TestCode = () => (
  <View>
    <Text>TestCode</Text>
  </View>
);
