import type { ScreenProps } from '../../../services/navigation/navigation';
import { TaskPage } from './TaskPage';

/** Credit information is being fetched from the ministry's platform. */
export const CreditResult = ({ navigation, route }: ScreenProps<'CreditResult'>) => (
  <TaskPage
    navigation={navigation}
    taskKey={route.params.resultKey}
    action="创建"
    offers
    tellsFailures
  />
);
