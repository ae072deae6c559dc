/*
 * Exports a pair of constants for each feature: an `HTTP_` object of request names and a
 * `URLConfig_` list of address entries. Nearly all are empty, and what matters is that the names
 * exist, since an importer that reads or spreads them needs an object or a list and not undefined.
 * The last two constants do the same for the route names and stack screens of the workbench.
 * Nothing here runs or refers to anything else, so a pair can be changed without touching its
 * neighbours.
 */
import type { RouterStackScreenItem, URLConfigEntry } from '../services/navigation/routeGroup';

/*
 * The tables of the features whose requests name their paths themselves. They
 * are kept for the hosts' other modules, which expect both tables of every feature.
 */

export const HTTP_Account = {};
/**
 * The lists carry their type because an empty literal says nothing about its entries; with it,
 * importers can join them with filled lists of the same kind. They are ordinary arrays, shared by
 * whoever imports them, so a push in one place would show in all others.
 */
export const URLConfig_Account: URLConfigEntry[] = [];
export const HTTP_Activity = {};
export const URLConfig_Activity: URLConfigEntry[] = [];
export const HTTP_Article = {};
export const URLConfig_Article: URLConfigEntry[] = [];
export const HTTP_Cleaning = {};
export const URLConfig_Cleaning: URLConfigEntry[] = [];
export const HTTP_CleaningDistribution = {};
export const URLConfig_CleaningDistribution: URLConfigEntry[] = [];
/**
 * A longer name is a table of its own, not a part of `HTTP_Cleaning`: an entry added to one does
 * not appear in the other.
 */
export const HTTP_Cleaning_ClueDetail = {};
export const URLConfig_Cleaning_ClueDetail: URLConfigEntry[] = [];
export const HTTP_Cleaning_ClueOrder = {};
export const URLConfig_Cleaning_ClueOrder: URLConfigEntry[] = [];
export const HTTP_Cleaning_Order = {};
export const URLConfig_Cleaning_Order: URLConfigEntry[] = [];
export const HTTP_Cleaning_ServiceItem = {};
export const URLConfig_Cleaning_ServiceItem: URLConfigEntry[] = [];
export const HTTP_Cleaning_WorkOrder = {};
export const URLConfig_Cleaning_WorkOrder: URLConfigEntry[] = [];
export const HTTP_CommerceMinistry = {};
export const URLConfig_CommerceMinistry: URLConfigEntry[] = [];
export const HTTP_FindAunt = {};
export const URLConfig_FindAunt: URLConfigEntry[] = [];
export const HTTP_IndependentDemand = {};
export const URLConfig_IndependentDemand: URLConfigEntry[] = [];
export const HTTP_LegalAdvice = {};
export const URLConfig_LegalAdvice: URLConfigEntry[] = [];
export const HTTP_Map = {};
export const URLConfig_Map: URLConfigEntry[] = [];
export const HTTP_Microsite = {};
export const URLConfig_Microsite: URLConfigEntry[] = [];
export const HTTP_Poster = {};
export const URLConfig_Poster: URLConfigEntry[] = [];
export const HTTP_Recruitment = {};
export const URLConfig_Recruitment: URLConfigEntry[] = [];
export const HTTP_SMSMarketing = {};
export const URLConfig_SMSMarketing: URLConfigEntry[] = [];
export const HTTP_Sample = {};
export const URLConfig_Sample: URLConfigEntry[] = [];
export const HTTP_SchedulingList = {};
export const URLConfig_SchedulingList: URLConfigEntry[] = [];
export const HTTP_Shop = {};
export const URLConfig_Shop: URLConfigEntry[] = [];
export const HTTP_SignInCenter = {};
export const URLConfig_SignInCenter: URLConfigEntry[] = [];
export const HTTP_SmallSchool = {};
export const URLConfig_SmallSchool: URLConfigEntry[] = [];
export const HTTP_StaffManage = {};
export const URLConfig_StaffManage: URLConfigEntry[] = [];
/**
 * The one request table with an entry. `as const` keeps its type at the literal 'queryList' and
 * makes the property read-only for the type checker, where a plain object would widen it to
 * string.
 */
export const HTTP_Statistics = { queryList: 'queryList' } as const;
export const URLConfig_Statistics: URLConfigEntry[] = [];
export const HTTP_SystemAccount = {};
export const URLConfig_SystemAccount: URLConfigEntry[] = [];
export const HTTP_TestDebug = {};
export const URLConfig_TestDebug: URLConfigEntry[] = [];
export const HTTP_ToolPage = {};
export const URLConfig_ToolPage: URLConfigEntry[] = [];
export const HTTP_Training_LiveClass = {};
export const URLConfig_Training_LiveClass: URLConfigEntry[] = [];
export const HTTP_VideoInterview = {};
export const URLConfig_VideoInterview: URLConfigEntry[] = [];

/** The workbench is a tab of `Home` and has no stack screens. */
export const TRouterNameEnum_Workspace = {};
/**
 * An empty list can be spread into a navigator's screens like a filled one and adds none.
 */
export const RouterStackScreen_Workspace: RouterStackScreenItem[] = [];
