import { useEffect, useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ChoosePickerType } from '../../../services/enums';
import { component } from '../../../services/nativeAPI/component';
import { useOnce } from '../../../services/once';
import { heldShapes, loadRegions, regionChain, type Region } from '../../../services/regions';
import { useFormItem, type FormItemProps } from '../../form/formItem';
import { FAILED, FormLabel, formLook } from '../../form/formLook';
import { NotEditableMask } from '../../form/NotEditableMask';
import { Icon } from '../../Icon';
import { isSameRecord } from '../../list/isSameRecord';
import { Text, TextInput, TouchableOpacity } from '../../primitives';
import { glyphs } from '../../theme/glyphs';
import { viewStyle } from '../../theme/viewStyle';
import type { LinkedItem } from '../wheel/pickerData';
import { showPicker } from '../wheel/showPicker';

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
  areaValue?: string[];
  streetValue?: string;
  /** Takes the place of the country's regions. */
  datasource?: LinkedItem[];
  onSelect?: (choice: AddressChoice) => void;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** A form row for a postal address: the region from linked wheels, the street typed below it. */
export function AddressChooser(props: AddressChooserProps) {
  const { type = 'address', level = 3, labelText = '', datasource, onSelect } = props;
  const { areaValue, streetValue, valueStyle } = props;
  const [given, setGiven] = useState({ areaValue, streetValue });
  const [area, setArea] = useState(areaValue ?? []);
  const [street, setStreet] = useState(streetValue ?? '');
  const once = useOnce({ reusable: true });
  const isSet = area.length > 0 || street !== '';
  const [isMissing, setMissing] = useFormItem(
    props.getFormRef,
    isSet ? { area, street } : undefined,
  );
  if (!isSameRecord(given, { areaValue, streetValue })) {
    setGiven({ areaValue, streetValue });
    if (!isSameRecord(given.areaValue, areaValue)) setArea(areaValue ?? []);
    if (given.streetValue !== streetValue) setStreet(streetValue ?? '');
    setMissing(false);
  }

  const hasOwnData = !!datasource?.length;
  // At every drawing, so that a failed load is tried again.
  useEffect(() => {
    if (!hasOwnData && !heldShapes(level)) loadRegions().catch(() => {});
  });

  const tell = (chosen: string[], typed: string) => {
    const tree = hasOwnData ? [] : (heldShapes(level)?.tree ?? []);
    onSelect?.({ area: chosen, street: typed, selectDataSource: regionChain(tree, chosen) });
    setMissing(false);
  };
  const choose = (answer: string[] | string | undefined) => {
    const chosen = [answer ?? []].flat();
    // A picker that had nothing to offer takes nothing away.
    if (!chosen.length) return;
    tell(chosen, street);
    setArea(chosen);
  };
  const openPicker = async () => {
    Keyboard.dismiss();
    if (!hasOwnData) await once(() => loadRegions().catch(() => {}));
    const title = props.title ?? `${labelText}选择`;
    const pickerData = hasOwnData ? datasource : (heldShapes(level)?.columns ?? []);
    if (Platform.OS === 'android') {
      const config = { title, selectedValue: area, pickerData };
      component.showChoosePicker(ChoosePickerType.LIST_DATA, config, [], choose);
    } else {
      showPicker({
        pickerTitleText: title,
        pickerData,
        selectedValue: area,
        modalColor: 'rgba(255,255,255,0.3)',
        onPickerConfirm: choose,
      });
    }
  };

  const label = (mark: string) => (
    <FormLabel
      text={labelText}
      mark={props.require && mark}
      style={formLook.labelRoom}
      textStyle={[styles.label, props.labelTextStyle]}
    />
  );
  const color = isMissing ? FAILED : area.length ? font.color.c333 : font.color.cccc;
  return (
    <View>
      {type !== 'street' && (
        <TouchableOpacity
          activeOpacity={1}
          accessibilityRole="button"
          style={[styles.row, props.style]}
          onPress={openPicker}
        >
          {label('*')}
          <Text numberOfLines={2} style={[styles.region, { color }, valueStyle]}>
            {area.join(' ') || '请选择省市区'}
          </Text>
          <Icon iconCode={glyphs.arrow} style={styles.arrow} />
        </TouchableOpacity>
      )}
      {type !== 'area' && (
        <View style={[styles.row, type === 'address' && styles.streetBelow]}>
          {type === 'street' && label(' *')}
          <TextInput
            style={[styles.street, type === 'street' && [styles.besideLabel, valueStyle]]}
            value={street}
            placeholder="请输入详细地址"
            placeholderTextColor={font.color.cccc}
            autoCapitalize="none"
            autoCorrect={false}
            clearButtonMode="while-editing"
            disableFullscreenUI
            underlineColorAndroid="transparent"
            onChangeText={(typed) => {
              setStreet(typed);
              tell(area, typed);
            }}
          />
        </View>
      )}
      <NotEditableMask editable={props.editable} />
    </View>
  );
}

const { font } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 55, paddingHorizontal: 15 },
  label: { color: 'rgba(0,0,0,0.6)' },
  region: { flex: 1, fontSize: font.size.size16, lineHeight: 22, textAlign: 'right' },
  arrow: { fontSize: 20, color: 'rgba(0,0,0,0.3)' },
  streetBelow: { height: 42 },
  street: {
    flex: 1,
    minWidth: 0,
    height: 42,
    fontSize: font.size.size16,
    color: font.color.black,
    textAlign: 'right',
  },
  besideLabel: { marginLeft: 15 },
});
