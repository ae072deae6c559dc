/*
 * Names the routes of live teaching and gives the type checker the parameters of each. Both lists
 * carry the same keys, so a new route needs an entry in each.
 */
import type { Id } from '../../services/request/sent';

export const TRouterNameEnum_Training_LiveClass = {
  LiveClass: 'LiveClass',
  LiveClassCreate: 'LiveClassCreate',
  LiveClassDetail: 'LiveClassDetail',
  LiveClassEdit: 'LiveClassEdit',
  SelectCourseTemplate: 'SelectCourseTemplate',
  EditTemplate: 'EditTemplate',
} as const;

/**
 * Merged into the interface that routeGroup declares; it exists for the type checker only and
 * checks nothing at run time.
 */
declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    LiveClass: undefined;
    LiveClassCreate: { callback?: () => void } | undefined;
    LiveClassDetail: { id: Id };
    /** `introduction` is HTML. */
    LiveClassEdit: { id: Id; introduction?: string; callback?: () => void };
    SelectCourseTemplate: { callback?: (address: string) => void } | undefined;
    EditTemplate:
      | {
          /** Background while no template of `picList` is shown. */
          url?: string;
          showIndex?: number;
          picList?: { imageUrl: string }[];
          callback?: (picture: { url: string }) => void;
        }
      | undefined;
  }
}
