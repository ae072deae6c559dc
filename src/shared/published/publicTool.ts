import { appTool } from '../../services/publicTool/appTool';
import { componentTool } from '../../kit/menus/componentTool';
import { openDataChoosePicker, selectNativePlace } from '../../kit/pickers/choose';
import { listTool } from './listTool';
import { numberTool } from './numberTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { qrCodeTool, qrCodeUrlLinkTool } from '../../services/publicTool/qrCodeTool';
import { telTool } from '../../services/publicTool/telTool';
import { timeTool } from '../../services/publicTool/timeTool';

/** The tools that every feature uses. */
export const publicTool = {
  timeTool,
  telTool,
  pageTool: { ...pageTool, openDataChoosePicker, selectNativePlace },
  appTool,
  numberTool,
  componentTool,
  listTool,
  qrCodeTool,
  qrCodeUrlLinkTool,
};
