import { Layer } from '../../look/layer/Layer';
import { TimeRangePanel, useRangeWheels, type TimeRangeProps } from './TimeRangePanel';

interface SelectTimeRangeProps extends TimeRangeProps {
  visiable?: boolean;
}

/**
 * A panel for a range of days or months, which opens where it was left. A form asks for days by a
 * `DateRow`, and a tap on anything else by `openPeriod`.
 */
export function SelectTimeRange({ visiable = false, ...panel }: SelectTimeRangeProps) {
  const wheels = useRangeWheels();
  return (
    <Layer visible={visiable} onClose={panel.onClose}>
      <TimeRangePanel {...panel} wheels={wheels} />
    </Layer>
  );
}
