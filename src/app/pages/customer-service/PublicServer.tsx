import { useState } from 'react';
import { View } from 'react-native';
import { viewStyle } from '../../../look/viewStyle';
import { goBackIfShown, type Navigation } from '../../../services/navigation/navigation';
import { CustomerServiceModal } from './CustomerServiceModal';

/** Stands in where the host has no customer-service dialog: the sheet alone, on a page of its own. */
export function PublicServer({ navigation }: { navigation: Navigation }) {
  const [visible, setVisible] = useState(true);
  return (
    <View style={viewStyle.style.page}>
      <CustomerServiceModal
        visible={visible}
        hide={() => {
          setVisible(false);
          goBackIfShown(navigation);
        }}
      />
    </View>
  );
}
