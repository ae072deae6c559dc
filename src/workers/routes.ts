import type { Id } from '../services/request/sent';
import type { AuntCommonOption } from '../shared/worker/AuntCommonOption';
import type {
  AuntFilterNewSelect,
  AuntFilterSelect,
  NationEntry,
} from '../shared/worker/filterRecords';
import type {
  AuntRecord,
  FamilyMember,
  WorkExperience,
  ChosenAunt,
} from '../shared/worker/records';

export const TRouterNameEnum_AuntManage = {
  /** The workers tab of `Home`, no stack screen. */
  AuntManage: 'AuntManage',
  AuntDetail: 'AuntDetail',
  AuntEdit: 'AuntEdit',
  AddCareer: 'AddCareer',
  AddFamilyMember: 'AddFamilyMember',
  AuntSearch: 'AuntSearch',
  AuntCard: 'AuntCard',
  AuntEvaluate: 'AuntEvaluate',
  AuntEvaluateList: 'AuntEvaluateList',
  AuntChangeHistory: 'AuntChangeHistory',
  AuntChangeContent: 'AuntChangeContent',
  CapitalContract: 'CapitalContract',
  AddBankCard: 'AddBankCard',
  CapitalRecord: 'CapitalRecord',
  AuntReceiptAdd: 'AuntReceiptAdd',
  AuntFilter: 'AuntFilter',
  AuntFilterNew: 'AuntFilterNew',
  AuntFilterResult: 'AuntFilterResult',
  ChooseAunt: 'ChooseAunt',
  /** The host knows this screen by the shorter name. */
  ChooseNation_D: 'ChooseNation',
  SelectNation: 'SelectNation',
  SelectNativePlace: 'SelectNativePlace',
} as const;

declare module '../services/navigation/routeGroup' {
  interface RouteParams {
    AuntManage: undefined;
    AuntDetail: {
      id: Id;
      fromHeDan?: boolean;
      isMergeOrderOtherPeopleRecommendAunt?: boolean;
      fromHeDanShowShare?: boolean;
      fromHeDanCallback?: (aunt: AuntRecord) => void;
      orderId?: Id;
      goPrePage?: boolean;
      pageRequest?: string;
      bizId?: Id;
      bizType?: Id;
    };
    AuntEdit:
      | {
          type?: 'add' | 'edit' | 'snapshot';
          id?: Id;
          name?: string;
          phone?: string;
          /** Without a record when the user leaves before the last step. */
          callBack?: (aunt?: AuntRecord) => void;
          goPrePage?: boolean;
          showPreviewImg?: boolean;
          source?: string;
        }
      | undefined;
    AddCareer: {
      type: 'career' | 'train';
      index?: number;
      career?: WorkExperience;
      /** The index of a new entry is -1. */
      onSave?: (entry: WorkExperience, index: number) => void;
      onDelete?: (entry: WorkExperience, index: number) => void;
    };
    AddFamilyMember: {
      index?: number;
      family?: FamilyMember;
      onSave?: (member: FamilyMember, index: number) => void;
      onDelete?: (member: FamilyMember, index: number) => void;
    };
    AuntSearch: undefined;
    AuntCard: { id: Id; showPhone?: boolean };
    AuntEvaluate: { auntId: Id; callBack?: () => void };
    AuntEvaluateList: {
      auntId: Id;
      name?: string | null;
      sex?: number | null;
      auntHeadPhoto?: string | null;
      bizId?: Id;
      bizType?: Id;
    };
    AuntChangeHistory: { id: Id };
    AuntChangeContent: { id: Id; callback?: () => void };
    CapitalContract: { auntId: Id; auntName?: string };
    AddBankCard: { auntId: Id; auntName?: string; isEdit?: boolean; callBack?: () => void };
    CapitalRecord: { auntId: Id };
    AuntReceiptAdd: { auntId: Id; type: number; callBack?: () => void };
    AuntFilter:
      | {
          filterSelect?: AuntFilterSelect;
          /** The same selection as JSON text. */
          requestParam?: string;
          onSelect?: (selection: AuntFilterSelect) => void;
        }
      | undefined;
    AuntFilterNew:
      | {
          filterSelect?: AuntFilterNewSelect;
          requestParam?: string;
          requestPage?: string;
          serviceTypes?: unknown[];
          onSelect?: (selection: AuntFilterNewSelect) => void;
        }
      | undefined;
    AuntFilterResult: { filterSelect?: AuntFilterSelect };
    ChooseAunt:
      | {
          multiple?: boolean;
          selectedMaxCount?: number;
          selectedAuntDataList?: Partial<ChosenAunt>[];
          auntList?: Partial<ChosenAunt>[];
          contain?: boolean;
          checkOnlyField?: string;
          passIdcard?: boolean;
          needCheckMobile?: boolean;
          needState?: boolean;
          showBottomButton?: boolean;
          showAddNewBtn?: number;
          needSearchMatchResultHint?: boolean;
          searchParams?: Record<string, unknown>;
          matchQueryParamInfo?: string;
          noSelectHint?: string;
          renderItem?: (row: {
            item: Record<string, unknown>;
            index: number;
          }) => React.ReactElement | null;
          initSelecteValue?: Id;
          callBack?: (aunts: ChosenAunt[]) => void;
        }
      | undefined;
    ChooseNation: {
      nationList: NationEntry[];
      selectData?: NationEntry;
      onSelect?: (nation: NationEntry) => void;
    };
    SelectNation: { onSelect?: (name: string) => void } | undefined;
    SelectNativePlace: {
      dataSource: Pick<AuntCommonOption, 'southProvince' | 'northProvince'>;
      selectData?: string[];
      onSelect?: (names: string[]) => void;
    };
  }
}
