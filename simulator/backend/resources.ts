import { actionlog } from './actionlog';
import { config } from './config';
import { contentMapping } from './contentMapping';
import { customerService } from './customerService';
import { employee } from './employee';
import type { Handlers } from './handlers';
import { idcard } from './idcard';
import { label } from './labels';
import { login } from './login';
import { map } from './map';
import { messages } from './messages';
import { order } from './order';
import { payment } from './payment';
import { permission } from './permission';
import { region } from './regions';
import { registration } from './registration';
import { shop } from './shop';
import { upload } from './upload';
import { workbench } from './workbench';

/** Every resource of the back end. A path belongs to one resource. */
export const resources: Handlers = {
  ...actionlog,
  ...config,
  ...contentMapping,
  ...customerService,
  ...employee,
  ...idcard,
  ...label,
  ...login,
  ...map,
  ...messages,
  ...order,
  ...payment,
  ...permission,
  ...region,
  ...registration,
  ...shop,
  ...upload,
  ...workbench,
};
