import type { PdfButton } from '../../services/publicTool/pageTool';
import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_ToolPage = {
  PdfView: 'PdfView',
} as const;

export const HTTP_ToolPage = {} as const;

export const URLConfig_ToolPage: URLConfigEntry[] = [];

declare module '../../services/routeGroup' {
  interface RouteParams {
    PdfView: {
      title?: string;
      /** Several files are shown one at a time. */
      url: string | string[];
      /** Share buttons under the file. */
      pdvBtnConfg?: PdfButton[];
    };
  }
}
