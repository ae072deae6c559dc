import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ChoosePickerType } from '../../../services/enums';
import { failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import { component } from '../component';
import { heldShapes, loadRegions, regionChain, type Region } from '../../../services/regions';
import type { LinkedItem, PickerValue } from '../../../services/pickerData';
import { useFormItem, type FormItemProps } from '../../form/formItem';
import { FAILED, FormLabel, formLook, InFormRows } from '../../form/formLook';
import { NotEditableMask } from '../../form/NotEditableMask';
import { useLatest } from '../../useLatest';
import { Icon } from '../../../look/Icon';
import { isSameRecord } from '../../../services/isSameRecord';
import { Text, TextInput, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useNewest } from '../../useNewest';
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
  areaValue?: readonly (string | null | undefined)[] | null;
  streetValue?: string | null;
  /** Takes the place of the country's regions. */
  datasource?: LinkedItem[] | null;
  onSelect?: (choice: AddressChoice) => void;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** Counts the presses that found no regions yet: the last one alone opens a picker. */
let presses = 0;

/** A form row for a postal address: the region from linked wheels, the street typed below it. */
export function AddressChooser(props: AddressChooserProps) {
  const { type = 'address', level = 3, labelText = '', datasource, onSelect } = props;
  const owned = {
    area: (props.areaValue ?? []).filter((name) => !!name) as string[],
    street: props.streetValue ?? '',
  };
  const [given, setGiven] = useState(owned);
  const [area, setArea] = useState(owned.area);
  const inRows = useContext(InFormRows);
  const [street, setStreet] = useState(owned.street);
  const [isLoading, setLoading] = useState(false);
  const navigation = useContext(NavigationContext);
  const newest = useNewest();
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
  const choose = useLatest((answer: PickerValue[] | PickerValue | undefined) => {
    const chosen = [answer ?? []].flat().map(String);
    // A picker that had nothing to offer takes nothing away.
    if (!chosen.length) return;
    tell(chosen, street);
    setArea(chosen);
  });
  const openPicker = useLatest(() => {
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
        modalColor: viewStyle.background.white_0_3,
        onPickerConfirm: choose,
      });
    }
  });
  const press = () => {
    Keyboard.dismiss();
    if (hasOwnData || heldShapes(level)) return openPicker();
    const number = ++presses;
    const end = (next: () => void) => {
      setLoading(false);
      if (number === presses && navigation?.isFocused() !== false) next();
    };
    setLoading(true);
    newest(loadRegions()).then(
      () => end(openPicker),
      (failure) => end(() => MessageTips.showTips(failureText(failure))),
    );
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
          style={[formLook.row, !inRows && styles.row, props.style]}
          onPress={press}
        >
          {label('*')}
          <Text numberOfLines={2} style={[styles.region, { color }, props.valueStyle]}>
            {area.join(' ') || '请选择省市区'}
          </Text>
          {isLoading ? (
            <ActivityIndicator color={font.color.main} style={styles.waiting} />
          ) : (
            <Icon iconCode={glyphs.arrow} style={formLook.arrow} />
          )}
        </TouchableOpacity>
      )}
      {type !== 'area' && (
        <View
          style={[formLook.row, !inRows && styles.row, type === 'address' && styles.streetBelow]}
        >
          {type === 'street' && label(' *')}
          <TextInput
            style={[styles.street, type === 'street' && props.valueStyle]}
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
  row: { paddingHorizontal: 15 },
  label: { color: viewStyle.background.black_0_6 },
  region: { flex: 1, fontSize: font.size.size16, lineHeight: 22, textAlign: 'right' },
  waiting: { marginLeft: 4 },
  streetBelow: { height: 42 },
  street: {
    flex: 1,
    minWidth: 0,
    height: 42,
    fontSize: font.size.size16,
    color: font.color.black,
    textAlign: 'right',
  },
});
