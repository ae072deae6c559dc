export const TRouterNameEnum_Poster = {
  DayPhoto: 'DayPhoto',
  DayPhotoCreateImage: 'DayPhotoCreateImage',
  DayPhotoEditPoster: 'DayPhotoEditPoster',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    DayPhoto: undefined;
    DayPhotoCreateImage: {
      selectPhoto: { picUrl?: string | null };
      user: { name?: string | null; phone?: string | null; photo?: string | null };
    };
    DayPhotoEditPoster:
      | {
          photoUrlList?: string[];
          startIndex?: number;
          qrCodeUrl?: string;
          userNameStr?: string;
          userPhoneStr?: string;
          companyNameStr?: string;
          title?: string;
          /** "recruitment" for a poster whose code leads to a mini program. */
          type?: string;
          contents?: string[];
          needUserInfo?: boolean;
          rightBtnName?: string;
          /** The poster takes the size of its first background. */
          useImageWH?: boolean;
          /** The finished poster is uploaded and goes to `callback` instead of being shared. */
          needOneselfHandlerShare?: boolean;
          callback?: (address: string) => void;
        }
      | undefined;
  }
}
