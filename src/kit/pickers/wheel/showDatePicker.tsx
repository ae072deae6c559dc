import { showOverlay } from '../../../look/layer/overlay';
import { DatePanel, type DatePanelProps } from './DatePanel';

/** Opens the date and time picker in a layer of its own, until it is confirmed or its shade is pressed. */
export function showDatePicker(options: Omit<DatePanelProps, 'onClose'>): void {
  const close = () => layer.remove();
  const layer = showOverlay(<DatePanel {...options} kept={{}} onClose={close} />, close);
}
