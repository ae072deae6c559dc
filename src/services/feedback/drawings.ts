import type { AlertTipsConfig, HUDAlertTipsConfig, InputTipsConfig } from './dialogConfigs';

export type ToastPosition = 'top' | 'center' | 'bottom';

export interface ToastOptions {
  duration?: number;
  position?: ToastPosition;
  /** Called once, when the toast is over. */
  onHidden?: () => void;
}

/** What an indicator tells of. */
export type FeedbackKind = 'loading' | 'success' | 'info';

/** The loading indicator of one owner, and its cards: at most one of each stands at a time. */
export interface OwnLayer {
  showHUDLoading(kind: FeedbackKind, text?: string, timeOut?: number): void;
  hidenHUDLoading(): void;
  /** Keeps touches from the screen while the host draws an indicator, which may let them through. */
  coverScreen(timeOut?: number): void;
  showHUDAlertTips(config: HUDAlertTipsConfig): void;
  showHUDInputTips(config: InputTipsConfig): void;
  /** Closes the card that stands, of either kind. */
  hideHUDAlertTips(): void;
}

/** What services have to show. */
export interface Drawings {
  showToast(msg: string, options?: ToastOptions): void;
  showAlertTips(config: AlertTipsConfig): void;
  /** For whatever a screen asks for. */
  screen: OwnLayer;
  /** For the request client and the kit, which leaves the screen's standing. */
  kit: OwnLayer;
}

/** Filled by the kit when the module starts: services draw nothing themselves. */
export const drawings = {} as Drawings;
