import type { ScreenProps } from '../../../services/navigation/navigation';
import { TaskPage } from './TaskPage';

/** The company's ministry account is being registered or bound. */
export const BusinessResult = ({ navigation, route }: ScreenProps<'BusinessResult'>) => (
  <TaskPage
    navigation={navigation}
    taskKey={route.params.resultKey}
    action="绑定"
    onFailed={route.params.onFailed}
  />
);
