import type { PdfButton } from '../../../services/publicTool/pageTool';

export const TRouterNameEnum_ToolPage = {
  PdfView: 'PdfView',
} as const;

declare module '../../../services/navigation/routeGroup' {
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
