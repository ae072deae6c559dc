import { Platform } from 'react-native';
import { platformHeaders, platformScript } from '../../shared/web-page/platformFacts';
import { WebPage } from '../../shared/web-page/WebPage';

const headers = platformHeaders();

interface SigningPageProps {
  address: string;
  /** The page has got to another address. Called several times for one. */
  onAddress?: (address: string) => void;
}

/** A page of the e-signing service. It gets no login. */
export const SigningPage = ({ address, onAddress }: SigningPageProps) => (
  <WebPage
    address={address}
    headers={headers}
    lateScript={platformScript()}
    // An Android web view does not tell of every redirect as a navigation.
    onNavigation={({ url }) => Platform.OS === 'ios' && onAddress?.(url)}
    onProgress={(url) => Platform.OS === 'android' && onAddress?.(url)}
  />
);
