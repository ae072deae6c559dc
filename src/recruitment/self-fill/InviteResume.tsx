import type { ScreenProps } from '../../services/navigation/navigation';
import { SelfFillPosterPage } from './SelfFillPosterPage';

export const InviteResume = ({ navigation }: ScreenProps<'InviteResume'>) => (
  <SelfFillPosterPage navigation={navigation} fromType="resume" />
);
