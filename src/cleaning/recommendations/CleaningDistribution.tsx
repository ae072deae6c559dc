import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBar } from '../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../kit/bars/whiteSearchBar';
import { Button } from '../../kit/buttons/Button';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { appConfig } from '../../config/appConfig';
import { Failure } from '../../services/failure';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { settings } from '../../config/settings';
import { MiniProgramType } from '../../services/enums';
import { share } from '../../services/nativeAPI/share';
import { yuanOf } from '../../services/values/money';
import { appTool } from '../../services/publicTool/appTool';
import { awaitCustomerApp } from '../../services/publicTool/shop';
import { readMe } from '../../services/staff';
import { useSend } from '../../kit/sending/useSend';
import {
  checkMicroStore,
  type DistributedService,
  queryClientByPhone,
  queryDistributedServices,
  queryDistributor,
} from './api';
import { ServicePoster, type Sharer } from './ServicePoster';

const BANNER = `${settings.hosts.image}/quelocloud/img/bjfx-banner.png`;
const NOT_BOUND = '该手机号尚未绑定微信，请先使用相同手机号登录C端小程序或H5页面';

/** Who recommends a service: the user as a client, with the shop that sells it. */
async function findSharer(): Promise<Sharer> {
  await checkMicroStore();
  const [user, shop] = await Promise.all([readMe(), appTool.getShopInfo()]);
  const client = await queryClientByPhone(user.phone ?? '');
  if (!client?.id) throw new Failure(NOT_BOUND);
  return {
    id: client.id,
    headImgUrl: client.headImgUrl ?? '',
    name: user.name ?? '',
    shopName: shop.name ?? '',
  };
}

async function findMine(): Promise<string> {
  await checkMicroStore();
  const [distributor] = await Promise.all([queryDistributor(), awaitCustomerApp()]);
  return distributor?.isDistributor ? 'mine/distribution/distribution' : 'index/index';
}

function openPage(page: string): void {
  const version = globalValueConfig.debug ? MiniProgramType.PREVIEW : MiniProgramType.RELEASE;
  // The host tells of its own failures.
  share.openWXMiniProgram(appConfig.cmpUserName, `pages/${page}`, version).catch(() => {});
}

/** Services that the staff recommend to their own friends. */
export function CleaningDistribution() {
  const [nameLike, setNameLike] = useState('');
  const pages = usePages({ nameLike }, queryDistributedServices);
  const [poster, setPoster] = useState<{ service: DistributedService; sharer: Sharer }>();
  const [isOpen, setOpen] = useState(false);
  const { send: openPoster } = useSend({
    send: async (service: DistributedService) => ({ service, sharer: await findSharer() }),
    stays: true,
    next: (found) => {
      setPoster(found);
      setOpen(true);
    },
  });
  const { send: showMine } = useSend({ send: findMine, stays: true, next: openPage });

  return (
    <View style={viewStyle.style.page}>
      <SearchBar
        {...whiteSearchBar}
        placeholder="搜索"
        value={nameLike}
        searchCallback={setNameLike}
        onRepeat={pages.refresh}
      />
      <PagedRows
        line
        pages={pages}
        header={<Image source={{ uri: BANNER }} style={styles.banner} />}
        renderItem={(service) => (
          <View style={styles.row}>
            <Image source={{ uri: service.bgPicUrl ?? '' }} style={styles.picture} />
            <View style={styles.texts}>
              <Text numberOfLines={2} style={styles.name}>
                {service.name}
              </Text>
              <Text style={styles.unit}>
                <Text style={styles.price}>{yuanOf(service.minSalePrice)}</Text>元
                {service.unitName ? `/${service.unitName}` : ''}
              </Text>
            </View>
            <Button title="分享" style={styles.share} onPress={() => void openPoster(service)} />
          </View>
        )}
      />
      <PublicPageBtn
        needWhiteBg
        btnConfig={[{ text: '查看我的推广', click: () => void showMine() }]}
      />
      {poster && <ServicePoster {...poster} isOpen={isOpen} onClose={() => setOpen(false)} />}
    </View>
  );
}

const { text, space, radius, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  banner: { width: '100%', height: 88 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 16,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  picture: { width: 80, height: 80, borderRadius: radius.chip, backgroundColor: grey.page },
  texts: { flex: 1, marginHorizontal: space.edge },
  name: { ...text.row, fontWeight: '500' },
  unit: { marginTop: space.line, fontSize: 16, color: font.color.orange },
  price: { fontSize: 18 },
  share: { minWidth: 72 },
});
