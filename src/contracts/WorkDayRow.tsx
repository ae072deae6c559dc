import { ChooseRow } from '../kit/form/rows';
import type { PickerValue } from '../services/pickerData';
import { ChoosePickerType } from '../services/enums';
import { component } from '../kit/pickers/component';
import { monthWorkDay } from './contractState';

interface WorkDayRowProps {
  workDay?: number | null;
  /** What an Android host let the user type may be no number. */
  onChoose: (workDay: number) => void;
}

const LABEL = '月工作天数';

/** The days that a worker works in a month, as a row of a form. */
export function WorkDayRow({ workDay, onChoose }: WorkDayRowProps) {
  const choose = () =>
    component.showChoosePicker(
      ChoosePickerType.LIST_DATA,
      {
        title: '选择月工作天数',
        pickerData: monthWorkDay,
        selectedValue: workDay ? [workDay] : [],
        unit: '天',
        needInput: 1,
      },
      [],
      (chosen: PickerValue | PickerValue[]) => onChoose(parseInt(String([chosen].flat()[0]), 10)),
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
