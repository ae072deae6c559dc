import type { URLConfigEntry } from '../../services/routeGroup';

export const TRouterNameEnum_StaffManage = {
  staffmanage: 'staffmanage',
  EmployeeDetail: 'EmployeeDetail',
  ChoosePostAuth: 'ChoosePostAuth',
  AddPostAuth: 'AddPostAuth',
  PostAuthConfig: 'PostAuthConfig',
  PostAuthItemConfig: 'PostAuthItemConfig',
  StaffSelect: 'StaffSelect',
} as const;

export const HTTP_StaffManage = {} as const;

export const URLConfig_StaffManage: URLConfigEntry[] = [];

type Id = string | number;

/** What the openers of the staff chooser read of an employee. */
export interface ChosenEmployee {
  id: Id;
  name: string;
}

/** A permission; `parentId` lists its ancestors from the top down. */
export interface PowerTree {
  id: Id;
  name: string;
  choiceFlag: number;
  parentId?: Id[];
}

export interface PowerTreeNode {
  tree: PowerTree;
  children?: PowerTreeNode[];
}

declare module '../../services/routeGroup' {
  interface RouteParams {
    staffmanage: undefined;
    EmployeeDetail: { employeeInfo: Record<string, unknown>; title?: string };
    ChoosePostAuth: {
      powerGroupId?: Id;
      callback?: (post: { id: Id; name: string }) => void;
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
          dataSource?: ChosenEmployee[];
          selectStaffId?: Id[];
          selectMode?: 'single' | 'mulit';
          showGroupName?: boolean;
          leftChildren?: React.ReactNode;
          requestPage?: string;
          callback?: (staff: ChosenEmployee[]) => void;
        }
      | undefined;
  }
}
