export const TRouterNameEnum_Cleaning = {
  CleaningHome: 'CleaningHome',
  SelectPayType: 'SelectPayType',
} as const;

/** One of the shop's collection accounts. */
export interface PayAccount {
  payType: number;
  payTypeName: string;
  qrcodeIsOpen?: string | number;
  qrcode?: string;
}

declare module '../services/routeGroup' {
  interface RouteParams {
    CleaningHome: undefined;
    SelectPayType: {
      selectedValue?: Partial<PayAccount>;
      onSelectPayType: (account: PayAccount) => void;
      onBack?: () => void;
    };
  }
}
