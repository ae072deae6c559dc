/*
 * Ties each legal-advice route name to its component and title. The component is given through a
 * function, so it is read when that function is called.
 */
import { type RouterStackScreenItem, screen } from '../../services/navigation/routeGroup';
import { LegalAdvice } from './LegalAdvice';
import { LegalAdviceRecordList } from './LegalAdviceRecordList';
import { TRouterNameEnum_LegalAdvice as Route } from './routes';

export const RouterStackScreen_LegalAdvice: RouterStackScreenItem[] = [
  screen(Route.LegalAdvice, () => LegalAdvice, '法律咨询'),
  screen(Route.LegalAdviceRecordList, () => LegalAdviceRecordList, '购买记录'),
];
