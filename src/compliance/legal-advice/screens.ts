import type { RouterStackScreenItem } from '../../services/routeGroup';
import { LegalAdvice } from './LegalAdvice';
import { LegalAdviceRecordList } from './LegalAdviceRecordList';
import { TRouterNameEnum_LegalAdvice as Route } from './routes';

export const RouterStackScreen_LegalAdvice: RouterStackScreenItem[] = [
  {
    name: Route.LegalAdvice,
    get component() {
      return LegalAdvice;
    },
    options: { title: '法律咨询' },
  },
  {
    name: Route.LegalAdviceRecordList,
    get component() {
      return LegalAdviceRecordList;
    },
    options: { title: '购买记录' },
  },
];
