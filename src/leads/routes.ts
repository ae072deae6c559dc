import type { Id } from '../services/request/sent';
import type { ClueInfo } from '../shared/lead/records';
import type { ClueSelection } from './filter/selection';

export const TRouterNameEnum_ClueManage = {
  /** The customers tab of `Home`, no stack screen. */
  cluemanage: 'cluemanage',
  ClueAdd: 'ClueAdd',
  ClueDetails: 'ClueDetails',
  SearchClue: 'SearchClue',
  ClueLabel: 'ClueLabel',
  ClueManageAuntSelect: 'ClueManageAuntSelect',
  ClueManageReceiptAdd: 'ClueManageReceiptAdd',
  ClueFilter: 'ClueFilter',
  ClueSelectNativePlace: 'ClueSelectNativePlace',
  MangerLabel: 'MangerLabel',
  ClueRecord: 'ClueRecord',
  ChooseClue: 'ChooseClue',
  AddFollowRecord: 'AddFollowRecord',
  AddClueRemind: 'AddClueRemind',
} as const;

/** A lead as its chooser hands it back. Any other may lack all but the id. */
export type ChosenClue = ClueInfo;

/** The part of a lead that workers are matched by. */
export type ClueDemand = Pick<ClueInfo, 'productList' | 'requireParam'>;

declare module '../services/navigation/routeGroup' {
  interface RouteParams {
    cluemanage: undefined;
    ClueAdd:
      | {
          clueId?: Id;
          otherParams?: { nickName?: string; phone?: string; source?: string };
          visitOpenId?: Id;
          callBack?: (saved: boolean, data: null) => void;
          /** Told what a lead has become that was edited. */
          onEdited?: (fields: Partial<ClueInfo>) => void;
        }
      | undefined;
    ClueDetails: { clueId: Id; callBack?: (changed: boolean) => void };
    SearchClue: undefined;
    ClueLabel: {
      operationType?: number;
      labelType?: number;
      objectId: Id;
      /** Texts for a lead, label records for a student. */
      labelList?: (string | { content: string; color?: string | null })[] | null;
      clueLabelAddCallBack?: () => void;
    };
    ClueManageAuntSelect: { detail: ClueDemand };
    ClueManageReceiptAdd: {
      operationType: number;
      clueId?: Id;
      customerCode?: Id;
      clueDetailsCallBack?: () => void;
    };
    ClueFilter:
      | {
          filterSelect?: ClueSelection;
          /** The same selection as JSON text. */
          requestParam?: string;
          requestPage?: string;
          onSelect?: (selection: ClueSelection) => void;
        }
      | undefined;
    ClueSelectNativePlace: { onSelect?: (names: string[]) => void };
    MangerLabel: {
      operationType?: number;
      labelType: number;
      clueLabelAddCallBack?: () => void;
    };
    ClueRecord: { clueId: Id };
    ChooseClue: { title?: string; callback?: (clue: ChosenClue) => void } | undefined;
    AddFollowRecord: { clueDetail: ChosenClue; callback?: (saved: boolean) => void };
    AddClueRemind: {
      clueDetail?: ChosenClue;
      callback?: (saved: boolean, remind: Record<string, unknown>) => void;
    };
  }
}
