import { useState, type Ref } from 'react';
import { Platform } from 'react-native';
import { WebPage, type WebPageHandle } from '../../shared/web-page/WebPage';

interface SitePageProps {
  ref?: Ref<WebPageHandle>;
  address: string;
  onMessage?: (message: string) => void;
}

/** The hosted site, which wants to know the platform that shows it. */
export function SitePage({ ref, address, onMessage }: SitePageProps) {
  const [headers] = useState(() => ({
    platform: Platform.OS,
    userAgent: Platform.OS,
    'Cache-Control': 'no-cache',
  }));
  return (
    <WebPage
      ref={ref}
      address={address}
      headers={headers}
      script={`window.platform = '${Platform.OS}'; true;`}
      onMessage={onMessage}
    />
  );
}
