/*
 * Decides where a tapped advertisement leads and reports the tap. A link is tried first, then a
 * detail picture; if neither opens a page the tap still counts. Only a link that throws ends the
 * handling early, before the count and the Umeng event.
 */
import { SingleImagePreviewTypeEnum, WebViewActionEnum } from '../../services/enums';
import { isSame } from '../../services/values/isSame';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { AdvertisingTypeEnum, type AdvertisingType } from './enums';
import { countTap, type AdvertisingRecord } from './api';

type CanNavigate = Pick<Navigation, 'navigate'>;

function openLink(navigation: CanNavigate, ad: AdvertisingRecord) {
  const { linkType, linkUrl, topic } = ad;
  // `insurance` without a brace is not parsed, so it opens nothing but still counts as a tap. Text
  // with a brace that is not valid JSON throws, and `openAdvDetail` catches it.
  if (isSame(linkType, 1) && linkUrl!.includes('{')) {
    const target: { route?: string; id?: Id } | null = JSON.parse(linkUrl!);
    if (target?.route) pageTool.navigateByName(navigation, target.route, { id: target.id });
  }
  if (isSame(linkType, 2)) {
    const type = WebViewActionEnum.OUT_LINK;
    const page = { title: topic ?? '', url: linkUrl!, type };
    pageTool.navigate(navigation, 'Webview', page);
  }
}

/** Opens what a tapped advertisement leads to, if anything, and counts the tap. */
export function openAdvDetail(
  navigation: CanNavigate,
  ad: AdvertisingRecord,
  position: AdvertisingType,
): void {
  const { id, linkUrl, detailImage, topic } = ad;
  // A link goes before the picture even if its kind is unknown; the picture is then not tried.
  if (linkUrl) {
    try {
      openLink(navigation, ad);
    } catch {
      // A broken link was no visit.
      return;
    }
  } else if (detailImage) {
    pageTool.navigate(navigation, 'SingleImagePreview', {
      title: topic || '广告详情',
      url: detailImage,
      id,
      type: SingleImagePreviewTypeEnum.adv,
    });
  }
  // Nobody waits for the count, and its failure is swallowed so that it cannot disturb the page
  // just opened.
  countTap(id).catch(() => {});
  if (position === AdvertisingTypeEnum.merge_order)
    umeng.onEventWithMap('hedanHallBannerClick', {});
}
