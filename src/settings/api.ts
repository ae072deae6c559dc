import { getUrl } from '../app/urlRegistry';
import { request } from '../services/request/request';
import type { Sent } from '../services/request/sent';
import { HTTP_Setting, type EmployeeAddress } from './routes';

/** The signed-in employee's own record. */
export const queryEmployeeInfo = () =>
  request.post<Sent<EmployeeAddress> | null>(getUrl(HTTP_Setting.queryEmployeeInfo), {});

/** Saves only the fields that are given. */
export const updateEmployeeInfo = (changes: Sent<EmployeeAddress>) =>
  request.post('/b/employee/updateInfo', changes);
