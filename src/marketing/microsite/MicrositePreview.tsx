import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { viewStyle } from '../../look/viewStyle';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { previewAddress } from './siteAddress';
import { SitePage } from './SitePage';

/** The site in another colour and with another banner, which the user can take. */
export function MicrositePreview({ navigation, route }: ScreenProps<'MicrositePreview'>) {
  const { companyId, color, banner, usedCallback } = route.params;
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.frame}>
        <SitePage address={previewAddress(companyId, color, banner)} />
      </View>
      <PublicPageBtn
        needWhiteBg
        btnConfig={[{ text: '使用', click: () => leaveWith(navigation, () => usedCallback?.()) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, marginTop: 20, marginHorizontal: 52, marginBottom: 50 },
});
