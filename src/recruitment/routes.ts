import type { Id } from '../services/request/sent';

export const TRouterNameEnum_FindAunt = {
  ResumeSummary: 'ResumeSummary',
  AuntDayPhotoEditPoster: 'AuntDayPhotoEditPoster',
  InviteSetting: 'InviteSetting',
  InvitePosterList: 'InvitePosterList',
  InvitePosterDetail: 'InvitePosterDetail',
  AuntInviteDetail: 'AuntInviteDetail',
  AuntInviteSearch: 'AuntInviteSearch',
  InviteResume: 'InviteResume',
  inviteDetail: 'inviteDetail',
} as const;

declare module '../services/navigation/routeGroup' {
  interface RouteParams {
    ResumeSummary: undefined;
    AuntDayPhotoEditPoster:
      | {
          photoUrlList?: string[];
          posterId?: Id;
          userNameStr?: string;
          /** Counts only together with `userNameStr`. */
          userPhoneStr?: string;
          companyNameStr?: string;
          title?: string;
          /** "recruitment" for a poster whose code leads to a mini program. */
          type?: string;
          contents?: string[];
        }
      | undefined;
    InviteSetting: undefined;
    InvitePosterList: undefined;
    InvitePosterDetail: { auntId: Id; auntName: string };
    AuntInviteDetail: { id: Id };
    /** "Invite" searches the referrals, anything else the applicants. */
    AuntInviteSearch: { type?: string } | undefined;
    InviteResume: undefined;
    inviteDetail: undefined;
  }
}
