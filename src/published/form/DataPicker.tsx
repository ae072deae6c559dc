import { useContext } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import type { PickerValue } from '../../services/values/pickerData';
import { useFormItem, type FormItemProps } from './formItem';
import { FAILED, InFormRows } from '../../kit/form/formLook';
import { ChooseRow } from '../../kit/form/rows/ChooseRow';
import { openWheels } from '../../kit/pickers/openWheels';

export interface DataPickerProps<Value extends PickerValue = string> extends FormItemProps {
  /** The label, and the picker's title. */
  labelText?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  /** One column, or a list of independent columns. Without any value a press answers []. */
  dataSource?: readonly (Value | readonly Value[] | null | undefined)[] | null;
  value?: readonly (PickerValue | null | undefined)[] | PickerValue | null;
  placeholder?: string;
  /** Joins the values of several columns. */
  spaceStr?: string;
  unit?: string;
  needInputSize?: number;
  optionsTitle?: readonly string[];
  modalColor?: string;
  onSelect?: (values: Value[]) => void;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** A form row that chooses from a list on wheels. */
export function DataPicker<Value extends PickerValue = string>(props: DataPickerProps<Value>) {
  const { labelText = '', value, onSelect } = props;
  const given = [value ?? []].flat().map((item) => item ?? '');
  const values = given.every((item) => item === '') ? [] : given;
  const [isMissing, setMissing] = useFormItem(props.getFormRef, values);
  const inRows = useContext(InFormRows);

  function press() {
    const question = {
      title: labelText,
      columns: props.dataSource,
      chosen: values,
      typedFields: props.needInputSize,
      unit: props.unit,
      titles: props.optionsTitle,
      shadeColor: props.modalColor,
    };
    const isOpen = openWheels(question, (answer) => {
      setMissing(false);
      onSelect?.(answer);
    });
    if (!isOpen) onSelect?.([]);
  }

  const text = values.join(props.spaceStr ?? ' ');
  const { black, c999 } = viewStyle.font.color;
  return (
    <ChooseRow
      label={labelText}
      required={props.require}
      value={text}
      placeholder={props.placeholder}
      onPress={props.editable === false ? undefined : press}
      looks={{
        row: props.style,
        label: [{ color: viewStyle.background.black_0_6 }, props.labelTextStyle],
        value: [
          !inRows && { color: text ? black : c999 },
          isMissing && { color: FAILED },
          props.valueStyle,
        ],
        arrow: props.iconStyle,
      }}
    />
  );
}
