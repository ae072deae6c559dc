import type { ScreenProps } from '../../services/navigation/navigation';
import { SelfFillPosterPage } from './SelfFillPosterPage';

export const IndependentDemand = ({ navigation }: ScreenProps<'IndependentDemand'>) => (
  <SelfFillPosterPage navigation={navigation} fromType="demand" />
);
