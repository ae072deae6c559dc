import type { RouterStackScreenItem } from '../../services/routeGroup';
import { PdfView } from './PdfView';
import { TRouterNameEnum_ToolPage as Route } from './routes';

export const RouterStackScreen_ToolPage: RouterStackScreenItem[] = [
  {
    name: Route.PdfView,
    get component() {
      return PdfView;
    },
    options: { title: '合同预览' },
  },
];
