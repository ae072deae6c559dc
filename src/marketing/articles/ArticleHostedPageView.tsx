import type { Ref } from 'react';
import { View } from 'react-native';
import { keepFramesOut } from '../../shared/web-page/guardedPage';
import { openPhoneLink } from '../../shared/web-page/phoneLinks';
import { WebPage, type WebPageHandle } from '../../shared/web-page/WebPage';
import { queryAdvertisements } from '../../shared/advertising/api';
import { isSame } from '../../services/values/isSame';
import type { Id } from '../../services/request/sent';
import { tellFailure } from '../../services/feedback/tellFailure';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { openAdvDetail } from '../../shared/advertising/openAdvDetail';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';
import { articlePageOfApp } from './articlePage';
import type { ArticleRecord } from './records';

interface ArticleHostedPageViewProps {
  /** Its `reload` shows what has changed. */
  ref?: Ref<WebPageHandle>;
  detail?: ArticleRecord | null;
  navigation: Navigation;
}

type PageMessage =
  { type: 'tel'; value?: string } | { type: 'adv'; id?: Id } | { type?: undefined };

function readMessage(text: string): PageMessage {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** An article as its readers see it. The page can ask for a call, and to open an advertisement. */
export function ArticleHostedPageView({ ref, detail, navigation }: ArticleHostedPageViewProps) {
  if (!detail) return <View style={{ minHeight: 100 }} />;

  function take(text: string) {
    // It may go on below another screen.
    if (!navigation.isFocused()) return;
    const message = readMessage(text);
    if (message.type === 'tel') {
      if (message.value) openPhoneLink(`tel:${message.value}`);
      else MessageTips.showTips('未获得店铺电话');
    } else if (message.type === 'adv') {
      // A script in the article can say so as well: it names one of the company's, and nothing else.
      const position = AdvertisingTypeEnum.article_detail;
      queryAdvertisements(position).then((ads) => {
        const ad = ads.find(({ id }) => isSame(id, message.id));
        if (ad && navigation.isFocused()) openAdvDetail(navigation, ad, position);
      }, tellFailure);
    }
  }
  const address = articlePageOfApp(detail.id);
  return <WebPage ref={ref} address={address} stays script={keepFramesOut} onMessage={take} />;
}
