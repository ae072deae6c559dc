/*
 * Opens one shared view for two routes. They differ in `preview` alone, which hides the tail
 * settings and takes the title from the loaded article.
 */
import type { ScreenProps } from '../../services/navigation/navigation';
import { ArticleDetailView } from './ArticleDetailView';

export const ArticleDetail = ({ navigation, route }: ScreenProps<'ArticleDetail'>) => (
  <ArticleDetailView navigation={navigation} params={route.params} preview={false} />
);

/** An article that another one led to. */
export const ArticleDetailPreview = ({
  navigation,
  route,
}: ScreenProps<'ArticleDetailPreview'>) => (
  <ArticleDetailView navigation={navigation} params={route.params} preview />
);
