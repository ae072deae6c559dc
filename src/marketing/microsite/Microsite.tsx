/*
 * Shows the shop's site as a web page, with buttons to share it, see its visitors and edit it.
 * Shop, texts and visit counts are loaded separately; the shop's record also goes to useSiteCodes
 * and to the check that decides whether the mini program's button appears. The share buttons in
 * the header and at the foot take the same path: knowSharer comes first, then the popup opens with
 * what has been loaded by then.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '../../config/appConfig';
import { Button } from '../../kit/buttons/Button';
import { Grid } from '../../kit/Grid';
import { badgeCount } from '../../kit/badgeCount';
import { ComponentTool } from '../../kit/share-popup/ComponentTool';
import { useAtReturn } from '../../kit/loading/useAtReturn';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { useSend } from '../../kit/sending/useSend';
import { glyphs } from '../../look/glyphs';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MiniProgramType } from '../../services/enums';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { knowSharer } from '../../services/sharing/knowSharer';
import { share } from '../../services/nativeAPI/share';
import type { ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { dialFromMessage } from '../../shared/web-page/phoneLinks';
import type { WebPageHandle } from '../../shared/web-page/WebPage';
import { queryPicInfo, queryShop, queryVisitCounts } from './api';
import { miniProgramPath, shareItems } from './shareItems';
import { siteAddress } from './siteAddress';
import { SitePage } from './SitePage';
import { useSiteCodes } from './useSiteCodes';

/**
 * Kept outside the component, so that each drawing passes the same object to useHeaderButton.
 */
const shareButton = { glyph: glyphs.share, label: '分享微网站' };

/**
 * Needs a mappingId: while there is none, the button calls codes.askAgain() instead. With debug
 * on, the preview is opened and not the release.
 */
function openMiniProgram(mappingId: string) {
  const { PREVIEW, RELEASE } = MiniProgramType;
  share
    .openWXMiniProgram(
      appConfig.micrositeUserName,
      miniProgramPath(mappingId),
      globalValueConfig.debug ? PREVIEW : RELEASE,
    )
    // The facade has told the user.
    .catch(() => {});
}

/** The shop's own site as its customers see it, to be shared and edited. */
export function Microsite({ navigation }: ScreenProps<'microsite'>) {
  // Null until the page is mounted, hence the ?. at the reload.
  const page = useRef<WebPageHandle>(null);
  const loadedShop = useLoad(queryShop, [], { failed: '加载失败，请稍后重试' });
  // Undefined until it has loaded. The screen doesn't wait for it: sharing and editing get an
  // empty record in its place.
  const shop = loadedShop.value;
  const texts = useLoad(queryPicInfo, [], {
    failed: '获取店铺信息失败，请重新打开',
  });
  const visits = useLoad(queryVisitCounts, [], { quiet: true, onlyAfterChange: true });
  const codes = useSiteCodes(loadedShop);
  // Until the shop is there the arguments as a whole are undefined, rather than a list holding an
  // undefined packageName. The button for the mini program stays hidden as long as this value is
  // missing or false.
  const { value: opensMiniProgram } = useLoad(
    appTool.isZ00001OrHVRPackage,
    shop && [shop.packageName],
    { quiet: true },
  );
  // The page doesn't learn of changes made on the settings screen, so it is loaded again when the
  // user comes back.
  useAtReturn(() => page.current?.reload());

  // The site's address names the sharer.
  const { send: openShareSheet } = useSend({
    send: knowSharer,
    stays: true,
    next: () => {
      // Nothing waits for this. The items below are built from the values of the current drawing,
      // so a shop that is still missing counts as {} and a missing text as ''; what arrives later
      // serves the next opening.
      loadMissing(loadedShop, texts);
      const items = shareItems(shop ?? {}, codes, texts.value?.shareWriting ?? '');
      ComponentTool.showSharePopup(items, '', 4, 24, 16);
    },
  });
  useHeaderButton(navigation, shareButton, viewStyle.font.color.c333, () => void openShareSheet());

  // A falsy value hides the badge. It is measured as text: with more than two characters, as in
  // 123, it gets the smaller type.
  const visitors = badgeCount(visits.value?.currentDayNum);
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.site}>
        <SitePage ref={page} address={siteAddress(true)} onMessage={dialFromMessage} />
      </View>
      <View style={styles.foot}>
        {opensMiniProgram && (
          <Button
            size="foot"
            title="查看我的微网站小程序"
            onPress={() => (codes.mappingId ? openMiniProgram(codes.mappingId) : codes.askAgain())}
          />
        )}
        <Grid columns={3} gap={space.edge}>
          <Button size="foot" title="分享" onPress={() => void openShareSheet()} />
          <View>
            <Button
              size="foot"
              outlined
              title="访客"
              onPress={() => pageTool.navigate(navigation, 'MicrositeVistor')}
            />
            {visitors && (
              <View pointerEvents="none" style={styles.badge}>
                <Text style={[styles.count, visitors.length > 2 && styles.longCount]}>
                  {visitors}
                </Text>
              </View>
            )}
          </View>
          <Button
            size="foot"
            outlined
            title="编辑"
            onPress={() =>
              pageTool.navigate(navigation, 'MicrositeSetting', { shopInfo: shop ?? {} })
            }
          />
        </Grid>
      </View>
    </View>
  );
}

const { space, font, colours, background, bottomSafeHeight } = viewStyle;
/**
 * Height and least width of the badge. One digit sits in a circle, as the radius is half the
 * height, 9; longer text widens it into a pill with 4 of padding at each side. It stands 6 above
 * the button, and with pointerEvents none a tap on it goes through to the button below.
 */
const BADGE = 18;

/**
 * In the style array longCount follows count, so its 9 replaces the 11 while the white colour
 * stays. The foot adds bottomSafeHeight to its own gap, which keeps the buttons clear of the
 * screen's lower edge.
 */
const styles = StyleSheet.create({
  site: { flex: 1 },
  foot: {
    rowGap: space.gap,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: space.gap + bottomSafeHeight,
    backgroundColor: background.white,
  },
  badge: {
    position: 'absolute',
    top: -BADGE / 3,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: 4,
    borderRadius: BADGE / 2,
    backgroundColor: colours.countBadge,
  },
  count: { fontSize: 11, color: font.color.white },
  longCount: { fontSize: 9 },
});
