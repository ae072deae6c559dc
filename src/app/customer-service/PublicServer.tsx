import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { viewStyle } from '../../kit/theme/viewStyle';
import { goBack, type Navigation } from '../../services/navigation';
import { CustomerServiceModal } from './CustomerServiceModal';

/** Stands in where the host has no customer-service dialog: the sheet alone, on a page of its own. */
export function PublicServer({ navigation }: { navigation: Navigation }) {
  const [visible, setVisible] = useState(true);
  return (
    <View style={styles.page}>
      <CustomerServiceModal
        visible={visible}
        hide={() => {
          setVisible(false);
          goBack(navigation);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
});
