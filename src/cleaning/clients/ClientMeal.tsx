/*
 * Lists a client's running packages page by page, with a MealCard for each; pressing one opens its
 * details by package id and order number. A missing order number is passed as '', which
 * ClientMealProject treats as absent.
 */
import { View } from 'react-native';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { askNobody, queryPackages } from './api';
import { MealCard } from './MealCard';

/** The packages that a client is still using. */
export function ClientMeal({ navigation, route }: ScreenProps<'ClientMeal'>) {
  const { id } = route.params;
  // The choice is between two query functions, not whether to call the hook, since hooks must run
  // on every render.
  const pages = usePages({ receiverId: id }, id ? queryPackages : askNobody);
  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        renderItem={(meal) => (
          <MealCard
            item={meal}
            onPress={() =>
              pageTool.navigate(navigation, 'ClientMealProject', {
                id: meal.id,
                orderNo: meal.orderNo ?? '',
              })
            }
          />
        )}
      />
    </View>
  );
}
