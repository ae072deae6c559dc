import type { Id } from '../../services/request/sent';
import type { EmployeeRecord } from '../../services/staff';
import type { PostAuthRecord, PowerTree, PowerTreeNode } from './records';

export const TRouterNameEnum_StaffManage = {
  staffmanage: 'staffmanage',
  EmployeeDetail: 'EmployeeDetail',
  ChoosePostAuth: 'ChoosePostAuth',
  AddPostAuth: 'AddPostAuth',
  PostAuthConfig: 'PostAuthConfig',
  PostAuthItemConfig: 'PostAuthItemConfig',
  StaffSelect: 'StaffSelect',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    staffmanage: undefined;
    EmployeeDetail: {
      /** Empty for a new employee. */
      employeeInfo: Partial<EmployeeRecord>;
      title?: string;
    };
    ChoosePostAuth: {
      powerGroupId?: Id | null;
      callback?: (post: PostAuthRecord) => void;
    };
    AddPostAuth: { postAuthId?: Id; callback?: () => void } | undefined;
    PostAuthConfig: {
      checkedDataListId: PowerTree[];
      postAuthId?: Id;
      callback?: (leaves: PowerTree[]) => void;
    };
    PostAuthItemConfig: {
      title: string;
      postAuthDataSource: PowerTreeNode[];
      callback?: (nodes: PowerTreeNode[]) => void;
    };
    StaffSelect:
      | {
          /** Offered in place of the company's staff. */
          dataSource?: EmployeeRecord[];
          selectStaffId?: Id[];
          selectMode?: 'single' | 'mulit';
          /** Shows the role after the name. */
          showGroupName?: boolean;
          /** Drawn at the left of every row. */
          leftChildren?: React.ReactNode;
          /** "nativePage": the choice goes to the host's page. */
          requestPage?: string;
          callback?: (staff: EmployeeRecord[]) => void;
        }
      | undefined;
  }
}
