import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { Line } from '../../kit/Line';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { ShopInfo } from '../../services/login/loginRecord';
import { joined } from '../../services/values/joined';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import type { EmployeeRecord } from '../../services/staff';
import type { AuntRecord } from '../../shared/worker/records';
import { ArticleCell } from './ArticleCell';
import { ArticleContentView } from './ArticleContentView';
import { ContactCard } from './ContactCard';
import { RecommendedWorker } from './RecommendedWorker';
import { ARTICLEAUNTCONFIG_NONE, type ArticleRecord, type ArticleShopConfig } from './records';

interface ArticleNativeViewProps {
  navigation: Navigation;
  /** Without the workers, the articles and the banner at its end. */
  preview: boolean;
  detail?: ArticleRecord | null;
  shopInfo?: ShopInfo | null;
  userInfo?: EmployeeRecord | null;
  articleConfig?: ArticleShopConfig | null;
  relativeArticle: ArticleRecord[];
  recommendAunt: AuntRecord[];
}

/** An article that the phone draws itself, with the shop's own end. */
export function ArticleNativeView({
  navigation,
  preview,
  detail,
  shopInfo,
  userInfo,
  articleConfig,
  relativeArticle,
  recommendAunt,
}: ArticleNativeViewProps) {
  const [isLaidOut, setLaidOut] = useState(false);
  const mode = Number(articleConfig?.showAuntMode ?? ARTICLEAUNTCONFIG_NONE);
  const hasWorkers = mode !== ARTICLEAUNTCONFIG_NONE && recommendAunt.length > 0;

  if (!detail) return <View style={styles.page} />;
  return (
    <ScrollView
      style={styles.page}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      // Android would scroll to the edge of a tapped text.
      scrollsChildToFocus={false}
    >
      <View style={styles.head}>
        <Text style={styles.title}>{joined([detail.cateName, detail.title], ' | ')}</Text>
        <View style={styles.source}>
          <Text style={styles.date}>{timeTool.YYYY_MM_DD(detail.addTime)}</Text>
          <Text numberOfLines={1} style={styles.shop}>
            {shopInfo?.name}
          </Text>
        </View>
      </View>
      <ArticleContentView
        html={detail.content ?? ''}
        isPublic={detail.isPublic}
        renderFinishCallback={() => setLaidOut(true)}
      />
      {isLaidOut && (
        <>
          {shopInfo && <ContactCard shop={shopInfo} author={userInfo} />}
          {!preview && hasWorkers && (
            <View style={styles.block}>
              <Text style={text.title}>{`推荐${getAuntCallName()}`}</Text>
              {recommendAunt.map((aunt, index) => (
                <View key={aunt.id}>
                  {index > 0 && <Line />}
                  <RecommendedWorker aunt={aunt} />
                </View>
              ))}
            </View>
          )}
          {!preview && relativeArticle.length > 0 && (
            <View style={styles.block}>
              <Text style={text.title}>相关文章</Text>
              {relativeArticle.map((article, index) => (
                <View key={article.id}>
                  {index > 0 && <Line />}
                  <ArticleCell
                    item={article}
                    location="detail"
                    style={styles.article}
                    onClick={() =>
                      pageTool.push(navigation, 'ArticleDetailPreview', { id: article.id })
                    }
                  />
                </View>
              ))}
            </View>
          )}
          {!preview && (
            <Advertising
              type={AdvertisingTypeEnum.article_detail}
              navigation={navigation}
              needMargin={false}
            />
          )}
        </>
      )}
      <View style={styles.end} />
    </ScrollView>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { padding: space.edge, rowGap: space.gap, backgroundColor: background.white },
  title: { ...text.figure, fontWeight: 'normal' },
  source: { flexDirection: 'row', columnGap: space.edge },
  date: { ...text.body, color: font.color.c999 },
  shop: { ...text.body, flex: 1, color: font.color.main },
  block: { marginTop: space.block, padding: space.edge, backgroundColor: background.white },
  article: { paddingHorizontal: 0 },
  end: { height: 12 },
});
