import { ChooseRow } from '../kit/form/rows';
import { openWheels } from '../kit/pickers/openWheels';
import { MessageTips } from '../services/feedback/MessageTips';
import { plainDigits } from '../services/values/typedNumber';
import { monthWorkDay } from './contractState';

interface WorkDayRowProps {
  workDay?: number | null;
  /** What the user typed may be no number. */
  onChoose: (workDay: number) => void;
}

const LABEL = '月工作天数';

/** The whole days of what was chosen or typed. */
function daysOf(text: string): number {
  const [, days, part] = /^(\d+)(\.\d*)?天?$/.exec(plainDigits(text).trim()) ?? [];
  if (Number(part)) MessageTips.showTips(`${LABEL}只计整天`);
  return Number(days);
}

/** The days that a worker works in a month, as a row of a form. */
export function WorkDayRow({ workDay, onChoose }: WorkDayRowProps) {
  const choose = () =>
    openWheels(
      {
        title: LABEL,
        hostTitle: `选择${LABEL}`,
        columns: monthWorkDay,
        chosen: workDay ? [workDay] : [],
        typedFields: 1,
        unit: '天',
      },
      ([days]) => onChoose(daysOf(String(days))),
    );
  return (
    <ChooseRow
      label={LABEL}
      required
      value={workDay ? `${workDay}天` : ''}
      placeholder={LABEL}
      onPress={choose}
    />
  );
}
