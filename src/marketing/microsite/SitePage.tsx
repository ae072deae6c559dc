import { useState, type Ref } from 'react';
import { platformHeaders, platformScript } from '../../shared/web-page/platformFacts';
import { WebPage, type WebPageHandle } from '../../shared/web-page/WebPage';

interface SitePageProps {
  ref?: Ref<WebPageHandle>;
  address: string;
  onMessage?: (message: string) => void;
}

/** The hosted site, which wants to know the platform that shows it. */
export function SitePage({ ref, address, onMessage }: SitePageProps) {
  const [headers] = useState(platformHeaders);
  return (
    <WebPage
      ref={ref}
      address={address}
      headers={headers}
      script={platformScript()}
      onMessage={onMessage}
    />
  );
}
