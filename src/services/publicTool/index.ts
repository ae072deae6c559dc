import { appTool } from './appTool';
import { componentTool } from './componentTool';
import { listTool } from './listTool';
import { numberTool } from './numberTool';
import { pageTool } from './pageTool';
import { qrCodeTool, qrCodeUrlLinkTool } from './qrCodeTool';
import { telTool } from './telTool';
import { timeTool } from './timeTool';

/** The tools that every feature uses. */
export const publicTool = {
  timeTool,
  telTool,
  pageTool,
  appTool,
  numberTool,
  componentTool,
  listTool,
  qrCodeTool,
  qrCodeUrlLinkTool,
};
