import { ScrollView, useWindowDimensions } from 'react-native';
import { AutoSizeImage } from '../../kit/viewers/AutoSizeImage';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';

/** What the certificates of the courses are good for. */
export function StudentCredentialDes() {
  const { width } = useWindowDimensions();
  return (
    <ScrollView style={viewStyle.style.page}>
      {[1, 2].map((page) => (
        <AutoSizeImage
          key={page}
          source={{
            uri: `${settings.hosts.image}/queloresource/appimage/studentCredentialDes_${page}.jpg`,
          }}
          style={{ width }}
        />
      ))}
    </ScrollView>
  );
}
