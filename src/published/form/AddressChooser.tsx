import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useFormItem, type FormItemProps } from './formItem';
import { viewStyle } from '../../look/viewStyle';
import { FAILED } from '../../kit/form/formLook';
import { NotEditableMask } from './NotEditableMask';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { useRegionWheels } from '../../kit/pickers/useRegionWheels';
import { isSameRecord } from '../../services/values/isSameRecord';
import type { LinkedItem } from '../../services/values/pickerData';
import { heldShapes, regionChain, type Region } from '../../services/places/regions';

export interface AddressChoice {
  /** Names, province first. */
  area: string[];
  street: string;
  /** The regions of these names, with their ids. */
  selectDataSource: Region[];
}

export interface AddressChooserProps extends FormItemProps {
  /** Region and street, the region alone, or a labelled street alone. */
  type?: 'address' | 'area' | 'street';
  /** 3 chooses down to the district, 2 down to the city. */
  level?: 2 | 3;
  labelText?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  /** The picker's title. */
  title?: string;
  areaValue?: readonly (string | null | undefined)[] | null;
  streetValue?: string | null;
  /** Takes the place of the country's regions. */
  datasource?: LinkedItem[] | null;
  onSelect?: (choice: AddressChoice) => void;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** An item of a `Form` for a postal address: the region from linked wheels, the street typed below it. */
export function AddressChooser(props: AddressChooserProps) {
  const { type = 'address', level = 3, labelText = '', datasource } = props;
  const owned = {
    area: (props.areaValue ?? []).filter((name) => !!name) as string[],
    street: props.streetValue ?? '',
  };
  const [given, setGiven] = useState(owned);
  const [area, setArea] = useState(owned.area);
  const [street, setStreet] = useState(owned.street);
  const isSet = area.length > 0 || street !== '';
  const [isMissing, setMissing] = useFormItem(
    props.getFormRef,
    isSet ? { area, street } : undefined,
  );
  if (!isSameRecord(given, owned)) {
    setGiven(owned);
    if (!isSameRecord(given.area, owned.area)) setArea(owned.area);
    if (given.street !== owned.street) setStreet(owned.street);
    setMissing(false);
  }

  function tell(chosen: string[], typed: string) {
    const tree = datasource?.length ? [] : (heldShapes(level)?.tree ?? []);
    props.onSelect?.({ area: chosen, street: typed, selectDataSource: regionChain(tree, chosen) });
    setMissing(false);
  }
  const { open, isLoading } = useRegionWheels({
    title: props.title ?? `${labelText}选择`,
    chosen: area,
    level,
    datasource,
    onChoose(names) {
      tell(names, street);
      setArea(names);
    },
  });
  const labelLook = [{ color: viewStyle.background.black_0_6 }, props.labelTextStyle];
  return (
    <View>
      {type !== 'street' && (
        <ChooseRow
          label={labelText}
          required={props.require}
          value={area.join(' ')}
          placeholder="请选择省市区"
          numberOfLines={2}
          isWaiting={isLoading}
          onPress={open}
          looks={{
            row: props.style,
            label: labelLook,
            value: [isMissing && styles.missing, props.valueStyle],
          }}
        />
      )}
      {type !== 'area' && (
        <TextRow
          label={type === 'street' ? labelText : ''}
          required={props.require}
          value={street}
          placeholder="请输入详细地址"
          onChange={(typed) => {
            setStreet(typed);
            tell(area, typed);
          }}
          looks={{
            row: type === 'address' && styles.below,
            labelText: labelLook,
            value: type === 'street' && props.valueStyle,
          }}
        />
      )}
      <NotEditableMask editable={props.editable} />
    </View>
  );
}

const styles = StyleSheet.create({
  missing: { color: FAILED },
  below: { height: 42 },
});
