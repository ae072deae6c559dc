/**
 * Names the account screens and adds the parameters of each to the shared RouteParams, so that
 * navigating to them is checked by type.
 */
export const TRouterNameEnum_Account = {
  ExtractingMoneyAccount: 'ExtractingMoneyAccount',
  Withdrawal: 'Withdrawal',
  ExtractingMoneyAccountConfig: 'ExtractingMoneyAccountConfig',
  ExtractingMoneyAccountConfigSave: 'ExtractingMoneyAccountConfigSave',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    /** 1 all, 2 income, 3 expense; given, it opens the platform account's tab. */
    ExtractingMoneyAccount: { messageType?: string | number } | undefined;
    Withdrawal:
      | {
          /**
           * Missing until an account was entered; its code goes out with the withdrawal.
           */
          extractingMoneyParam?: { alipayAccount: string; realName: string; verifyCode: string };
          callback?: () => void;
        }
      | undefined;
    ExtractingMoneyAccountConfig: undefined;
    ExtractingMoneyAccountConfigSave: { accountName: string; accountNumber: string };
  }
}
