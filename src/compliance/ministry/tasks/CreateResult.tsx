import type { ScreenProps } from '../../../services/navigation/navigation';
import { TaskPage } from './TaskPage';

/** The company's application on the ministry's platform is being created. */
export const CreateResult = ({ navigation, route }: ScreenProps<'CreateResult'>) => (
  <TaskPage navigation={navigation} taskKey={route.params.resultKey} action="创建" offers />
);
