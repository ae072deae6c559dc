/*
 * A resource is a file named after it, with its sample rows, typed by the app's
 * own record, and what each of its paths answers. A new one is added to the
 * list at the end:
 *
 *     const coupons = stored<CouponRecord[]>((db) =>
 *       customers(db).map(({ customerId }, index) => ({ id: 7001 + index, customerId, state: 1 })),
 *     );
 *
 *     export const coupon: Handlers = {
 *       '/b/coupon/queryPageList': listing(coupons, { state: 'state', minAddTime: 'addTime' }),
 *       '/b/coupon/query': reading(coupons),
 *       '/b/coupon/add': adding(coupons, ({ user }) => ({ addUserName: user.name })),
 *       '/b/coupon/update': updating(coupons),
 *       '/b/coupon/delete': deleting(coupons),
 *       '/b/coupon/use': ({ db, body }) => {
 *         const held = findRow(coupons(db), body.id);
 *         if (held.state !== 1) throw new ApiFailure('优惠券已使用');
 *         held.state = 2;
 *         return null;
 *       },
 *     };
 *
 * People, shops and services come from the rows that are there: `employees`,
 * `shops`, `workers`, `customers`, `serviceProducts`.
 */

import { actionlog } from './actionlog';
import { activity } from './activity';
import { article } from './articles';
import { aunt } from './aunt';
import { auntcomment } from './auntcomment';
import { auntMoney } from './auntMoney';
import { auntOptions } from './auntOptions';
import { auntSchedule } from './auntSchedule';
import { cleaningClients } from './cleaningClients';
import { cleaningOrders } from './cleaningOrders';
import { cleaningWork } from './cleaningWork';
import { clue } from './clue';
import { clueEditing } from './clueEditing';
import { clueInterview } from './clueInterview';
import { collaorder } from './collaorder';
import { collaorderunion } from './collaorderunion';
import { companyAccounts } from './companyAccounts';
import { config } from './config';
import { contentMapping } from './contentMapping';
import { contract } from './contract';
import { contractPages } from './contractPages';
import { contractSetup } from './contractSetup';
import { credit } from './credit';
import { customerService } from './customerService';
import { eleccontract } from './eleccontract';
import { employee } from './employee';
import type { Handler, Handlers } from './handlers';
import { courses } from './courses';
import { courseLive } from './courseLive';
import { courseOrders } from './courseOrders';
import { coursePromotion } from './coursePromotion';
import { courseStudents } from './courseStudents';
import { courseLeads } from './students';
import { examOrderPaths } from './examOrders';
import { idcard } from './idcard';
import { insurance } from './insurance';
import { label } from './labels';
import { lawyer } from './lawyer';
import { ledger } from './ledger';
import { login } from './login';
import { map } from './map';
import { messages } from './messages';
import { microsite } from './microsite';
import { mofcom } from './mofcom';
import { order } from './order';
import { payment } from './payment';
import { permission } from './permission';
import { posters } from './posters';
import { recruitment } from './recruitment';
import { region } from './regions';
import { taskRemind } from './reminders';
import { registration } from './registration';
import { resumeTemplates } from './resumeTemplates';
import { resourceOrders } from './resourceOrders';
import { serviceProject } from './serviceItems';
import { shop } from './shop';
import { signIn } from './signIn';
import { sms } from './sms';
import { statistics } from './statistics';
import { upload } from './upload';
import { workbench } from './workbench';

const all = [
  actionlog,
  activity,
  article,
  aunt,
  auntcomment,
  auntMoney,
  auntOptions,
  auntSchedule,
  cleaningClients,
  cleaningOrders,
  cleaningWork,
  clue,
  clueEditing,
  clueInterview,
  collaorder,
  collaorderunion,
  companyAccounts,
  config,
  contentMapping,
  contract,
  contractPages,
  contractSetup,
  credit,
  customerService,
  eleccontract,
  courses,
  courseLive,
  courseOrders,
  coursePromotion,
  courseStudents,
  courseLeads,
  employee,
  examOrderPaths,
  idcard,
  insurance,
  label,
  lawyer,
  ledger,
  login,
  map,
  messages,
  microsite,
  mofcom,
  order,
  payment,
  permission,
  posters,
  recruitment,
  region,
  registration,
  resourceOrders,
  resumeTemplates,
  serviceProject,
  shop,
  signIn,
  sms,
  statistics,
  taskRemind,
  upload,
  workbench,
];

/** What each path answers. A path belongs to one resource. */
export const resources: Handlers = {};
for (const [path, handler] of all.flatMap(Object.entries<Handler>)) {
  if (path in resources) throw new Error(`Two resources answer ${path}`);
  resources[path] = handler;
}
