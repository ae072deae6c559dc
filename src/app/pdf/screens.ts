import { PlaceholderScreen } from '../../kit/PlaceholderScreen';
import type { RouterStackScreenItem } from '../../services/routeGroup';
import { TRouterNameEnum_ToolPage as Route } from './routes';

export const RouterStackScreen_ToolPage: RouterStackScreenItem[] = [
  {
    name: Route.PdfView,
    get component() {
      return PlaceholderScreen;
    },
    options: { title: '合同预览' },
  },
];
