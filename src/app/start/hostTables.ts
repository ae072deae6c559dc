import { TRouterNameEnum_Insurance } from '../../compliance/insurance/routes';
import { MessageGotoRouteConfig } from '../../home/messages/messageGotoRouteConfig';
import { TRouterNameEnum_SchedulingList } from '../../operations/schedule/routes';
import { TRouterNameEnum_SignInCenter } from '../../operations/sign-in/routes';
import { TRouterNameEnum_FindAunt } from '../../recruitment/routes';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { settings } from '../../config/settings';
import { TRouterNameEnum_Training_LiveClass } from '../../training/live/routes';

const { image, objectStore } = settings.hosts;
const { debug, h5Route } = globalValueConfig;

/** Routes that the host draws on a white background. `financeRecord` is known only to the host. */
export const whiteBgColorModule: string[] = [
  TRouterNameEnum_SchedulingList.schedulingList,
  TRouterNameEnum_Insurance.insurance,
  'financeRecord',
  TRouterNameEnum_Training_LiveClass.LiveClassCreate,
  TRouterNameEnum_FindAunt.ResumeSummary,
  TRouterNameEnum_SignInCenter.signInCenter,
];

const h5RouteConfig = [
  {
    name: 'physicalExamination',
    route: debug
      ? `${objectStore}/velto/veltodev/veltoh5/physicalExamination/index.html?t=30&time=`
      : '',
  },
  {
    name: 'certquery',
    route: `${objectStore}/quelocloud/queloprod/queloh5/query-certificate/query-certificate.html#/?time=`,
  },
  {
    name: 'check-certificate',
    route: debug
      ? `${image}/quelocloud/quelodev/queloh5/check-certificate/index.html#/?time=`
      : `${image}/quelocloud/queloprod/veltoh5/check-certificate/index.html?time=`,
  },
  { name: 'micrositePre', route: h5Route.micrositePre },
  { name: 'helpCenter', route: h5Route.helpCenter },
];

/** What the Android host must know of the module's routes. */
export const hostTables = () => ({
  whiteBgColorModule,
  h5RouteConfig,
  messageGotoRouteConfig: MessageGotoRouteConfig.map((row) => ({ ...row })),
});
