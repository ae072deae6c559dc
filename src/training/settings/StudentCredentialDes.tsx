import { ScrollView } from 'react-native';
import { Image } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';

/** The two pictures, with their heights in pixels. */
const pages = [
  ['studentCredentialDes_1', 2283],
  ['studentCredentialDes_2', 3843],
] as const;

/** What the certificates of the courses are good for. */
export const StudentCredentialDes = () => (
  <ScrollView style={viewStyle.style.page}>
    {pages.map(([name, pixels]) => (
      <Image
        key={name}
        source={{ uri: `${settings.hosts.image}/queloresource/appimage/${name}.jpg` }}
        resizeMode="contain"
        style={{ width: viewStyle.device.width, height: viewStyle.px2dp(pixels) }}
      />
    ))}
  </ScrollView>
);
