export const TRouterNameEnum_Shop = { SelectShop: 'SelectShop' } as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    SelectShop: {
      /** Ids of the shops chosen beforehand. */
      params?: (string | number)[];
      /** Anything but "single" lets the user choose several. */
      config?: { mode?: string };
      callback?: (type: 'shopList', choicesJson: string) => void;
    };
  }
}
