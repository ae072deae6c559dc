import { Image } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';

const nobody = `${settings.hosts.objectStore}/queloresource/appimage/defaultAvatar.png`;
const SIZE = 48;

export const SmsAvatar = ({ uri }: { uri?: string | null }) => (
  <Image
    source={{ uri: uri || nobody }}
    style={{
      width: SIZE,
      height: SIZE,
      borderRadius: SIZE / 2,
      backgroundColor: viewStyle.grey.page,
    }}
  />
);
