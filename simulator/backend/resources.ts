import { actionlog } from './actionlog';
import { aunt } from './aunt';
import { auntcomment } from './auntcomment';
import { auntMoney } from './auntMoney';
import { auntOptions } from './auntOptions';
import { auntSchedule } from './auntSchedule';
import { collaorder } from './collaorder';
import { config } from './config';
import { contentMapping } from './contentMapping';
import { credit } from './credit';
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
  ...aunt,
  ...auntcomment,
  ...auntMoney,
  ...auntOptions,
  ...auntSchedule,
  ...collaorder,
  ...config,
  ...contentMapping,
  ...credit,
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
