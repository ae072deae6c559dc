import { useContext } from 'react';
import { Platform, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ChoosePickerType } from '../../services/enums';
import { component } from './component';
import { useFormItem, type FormItemProps } from '../form/formItem';
import { FAILED, InFormRows } from '../form/formLook';
import { viewStyle } from '../../look/viewStyle';
import { HiddenPicker, ShowPicker, type LQPickerProps } from './LQPicker';
import { PickerRow } from './PickerRow';
import type { PickerValue } from '../../services/pickerData';

export interface DataPickerProps extends FormItemProps {
  /** The label, and the picker's title. */
  labelText?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  /** One column, or a list of independent columns. Without any value a press answers []. */
  dataSource?:
    readonly PickerValue[] | readonly (readonly PickerValue[] | null | undefined)[] | null;
  value?: readonly (PickerValue | null | undefined)[] | PickerValue | null;
  placeholder?: string;
  /** Joins the values of several columns. */
  spaceStr?: string;
  unit?: string;
  needInputSize?: number;
  optionsTitle?: readonly string[];
  modalColor?: string;
  onSelect: (values: any[]) => void;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** A form row that chooses from a list on wheels. */
export function DataPicker(props: DataPickerProps) {
  const { labelText = '', value, spaceStr = ' ', needInputSize = 0 } = props;
  const { unit, optionsTitle = [], onSelect, getFormRef } = props;
  const given = [value ?? []].flat().map((item) => item ?? '');
  const values = given.every((item) => item === '') ? [] : given;
  const [isMissing, setMissing] = useFormItem(getFormRef, values);
  const inRows = useContext(InFormRows);

  const choose = (answer: PickerValue[] | PickerValue) => {
    setMissing(false);
    onSelect([answer].flat());
  };
  const press = () => {
    const pickerData = (props.dataSource ?? []).map(
      (column) => column ?? [],
    ) as LQPickerProps['pickerData'];
    if (!pickerData.flat().length) {
      onSelect([]);
    } else if (Platform.OS === 'android') {
      component.showChoosePicker(
        ChoosePickerType.LIST_DATA,
        {
          title: `${labelText}选择`,
          selectedValue: values,
          pickerData,
          unit,
          needInput: needInputSize,
          optionsTitle,
        },
        [],
        choose,
      );
    } else {
      ShowPicker({
        pickerTitleText: labelText,
        pickerData,
        selectedValue: values,
        modalColor: props.modalColor,
        needInput: needInputSize,
        unit,
        selectDescList: optionsTitle,
        onPickerConfirm: (answer) => {
          HiddenPicker();
          choose(answer);
        },
        onPickerCancel: HiddenPicker,
      });
    }
  };

  const text = values.join(spaceStr);
  const { black, c333, c999, cccc } = viewStyle.font.color;
  const [ink, pale] = inRows ? [c333, cccc] : [black, c999];
  const color = isMissing ? FAILED : text ? ink : pale;
  return (
    <PickerRow
      labelText={labelText}
      labelTextStyle={props.labelTextStyle}
      mark={props.require && '*'}
      text={text || (props.placeholder ?? '请选择')}
      textStyle={[{ color }, props.valueStyle]}
      iconStyle={props.iconStyle}
      editable={props.editable}
      style={props.style}
      onPress={press}
    />
  );
}
