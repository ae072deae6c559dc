/*
 * Turns a recommended resume into a web page share, with title, greeting, picture and address.
 * Company and shop are read from the session at the moment of the call, so the link carries those
 * current at that time.
 */
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { myCompany, myShop } from '../../services/login/session';
import { SharePlatform } from '../../services/enums';
import { share } from '../../services/nativeAPI/share';
import { isEmpty } from '../../services/values/checks';
import { initialOf } from '../../services/values/graphemes';
import { pageQuery } from '../../services/sharing/pageAddress';
import { heDanPictures } from '../pictures';
import type { RecommendedResume } from '../records';

/** Sends a recommended worker to a WeChat chat, under her family name alone. */
export function shareResume(resume: RecommendedResume): void {
  const { name, composite, age, workingLife, auntHeadPhoto, resumeUserId } = resume;
  // Title and greeting both use this, so the full name appears in neither; the address identifies
  // the worker by `resumeUserId`.
  const initial = initialOf(name);
  // The clause brings its own comma: 5 years give `,有5年工作经验`.
  const life = isEmpty(workingLife) ? '' : `,有${workingLife}年工作经验`;
  share
    .shareWebpage(
      SharePlatform.WEIXIN,
      `[${initial || '--'}] ${(composite ?? []).join('|')}`,
      `HI,我是${initial || '-'},今年${age || '-'}岁${life}`,
      auntHeadPhoto || heDanPictures.avatar,
      `${globalValueConfig.auntResumeH5}${resumeUserId}&` +
        pageQuery({
          shareType: 'mergeOrder',
          showShopInfo: false,
          companyId: myCompany(),
          shopCode: myShop().id,
        }),
    )
    // The host tells how it ends.
    .catch(() => {});
}
