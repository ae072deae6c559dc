import { appTool } from '../services/publicTool/appTool';
import { componentTool } from '../kit/menus/componentTool';
import { selectNativePlace } from '../kit/pickers/selectNativePlace';
import { allForHosts } from './forHosts';
import { listTool } from './listTool';
import { numberTool } from './numberTool';
import { pageTool } from '../services/publicTool/pageTool';
import { qrCodeTool, qrCodeUrlLinkTool } from '../services/publicTool/qrCodeTool';
import { telTool } from '../services/publicTool/telTool';
import { timeTool } from '../services/publicTool/timeTool';
import { openDataChoosePicker } from './openDataChoosePicker';

/** Other modules open screens of their own, too. */
type Open<Navigation> = (navigation: Navigation, routeName: string, params?: object) => void;

/** The tools in one record, for the hosts' other modules. This one imports the files themselves. */
export const publicTool = {
  timeTool,
  telTool,
  pageTool: allForHosts({
    ...pageTool,
    navigate: pageTool.navigateByName,
    push: pageTool.push as Open<Parameters<typeof pageTool.push>[0]>,
    openDataChoosePicker,
    selectNativePlace,
  }),
  appTool: allForHosts(appTool),
  numberTool,
  componentTool,
  listTool,
  qrCodeTool: allForHosts(qrCodeTool),
  qrCodeUrlLinkTool: allForHosts(qrCodeUrlLinkTool),
};
