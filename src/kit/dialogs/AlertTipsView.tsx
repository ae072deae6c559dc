import { viewStyle } from '../../look/viewStyle';
import { AlertTipsCard } from './AlertTipsCard';
import type { AlertTipsConfig } from '../../services/feedback/dialogConfigs';
import { DialogLayer } from './DialogLayer';

export interface AlertTipsViewProps {
  param: AlertTipsConfig;
  /** Called at each press of a button, before the button's own callback. */
  close?: () => void;
}

/** The white alert card over its dimmed parent, for a screen that shows and hides it itself. */
export function AlertTipsView({ param, close }: AlertTipsViewProps) {
  return (
    <DialogLayer shade={viewStyle.background.black_0_6}>
      <AlertTipsCard config={param} close={close} />
    </DialogLayer>
  );
}
