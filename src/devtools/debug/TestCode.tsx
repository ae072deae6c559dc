import { View } from 'react-native';
import { Text } from '../../look/primitives';

/** Room for code that is only tried. */
export const TestCode = () => (
  <View>
    <Text>TestCode</Text>
  </View>
);
