/*
 * Draws the form for the worker's details and address straight from the working record, with no
 * state of its own. The rows for details send the edited field through `change`, a `detail`
 * change. The two address rows share `aunt.address`: choosing a place replaces it as a whole by a
 * `base` change, while the street row sends an `address` change. `toMap` splits the stored pair,
 * longitude first, into the two fields those rows take, and `fromMap` joins them again as numbers.
 */
import { FormRows } from '../../../kit/form/FormPage';
import { ChipsRow, ChooseRow, PlaceRow, SumRow, TextRow } from '../../../kit/form/rows';
import { namedAddress, type MapAddress } from '../../../kit/map/places';
import { StreetRow } from '../../../shared/address/StreetRow';
import { textChoice } from '../../../shared/worker/AuntCommonOption';
import { AuntOptionData } from '../../AuntOptionData';
import type { AuntAddress, AuntPersonalData } from '../../../shared/worker/records';
import { FamilyMembers } from './FamilyMembers';
import { Introduction } from './Introduction';
import { Languages } from './Languages';
import type { OptionStepProps } from './stepProps';
import { StepPage } from './StepPage';

/** The stored address as the map's row takes it. */
const toMap = ({ location, ...address }: AuntAddress) => ({
  ...address,
  longitude: location?.[0],
  latitude: location?.[1],
});

/** The place takes over the whole address. */
const fromMap = (place: MapAddress): AuntAddress => ({
  province: place.province,
  city: place.city,
  district: place.district,
  location: [Number(place.longitude), Number(place.latitude)],
  address: namedAddress(place),
});

/** Who the worker is besides her papers. */
export function PersonalDataStep(
  props: OptionStepProps<'detail' | 'address' | 'skills' | 'description' | 'familyMemberList'>,
) {
  // The loaded options may still be empty here, so each list below falls back on its own to
  // `AuntOptionData`. An empty list that was loaded is not nullish and is used as it is.
  const { navigation, aunt, dispatch, auntCommonOption: options } = props;
  const detail = aunt.detail ?? {};
  const address = aunt.address ?? {};
  // `value` carries just the edited field, so two rows never send each other's values.
  const change = (value: AuntPersonalData) => dispatch({ type: 'detail', value });

  // Gives a text row both its value and its handler, to be spread into it: typing 165 into the row
  // with `bind('height')` dispatches `{ height: '165' }`, a string even where the row takes whole
  // numbers.
  const bind = (field: 'height' | 'weight' | 'emergencyPhone' | 'visa') => ({
    value: detail[field],
    // TypeScript widens a computed key of a union type to any string, so it does not check the
    // text against the field. The list of names in the parameter is what keeps this to fields that
    // hold text.
    onChange: (text: string) => change({ [field]: text }),
  });

  // In the street row, longitude and latitude are taken out of the edit and stored as one
  // `location`, so the pair is written together or not at all: 116.4 and 39.9 become `[116.4,
  // 39.9]`, and without a latitude the location is cleared.
  return (
    <StepPage>
      <FormRows>
        <ChipsRow
          label="学历"
          required
          isLarge
          {...textChoice(options.education ?? AuntOptionData.education, detail.education)}
          onChange={(education) => change({ education })}
        />
        <ChipsRow
          label="婚姻"
          required
          isLarge
          {...textChoice(options.marriedList ?? AuntOptionData.marriedList, detail.married)}
          onChange={(married) => change({ married })}
        />
        <ChooseRow
          label="宗教信仰"
          options={options.religionTextList ?? AuntOptionData.religionTextList}
          value={detail.religion}
          onChange={(religion) => change({ religion })}
        />
        <PlaceRow
          label="现在住址"
          required
          navigation={navigation}
          value={toMap(address)}
          onChange={(place) => dispatch({ type: 'base', value: { address: fromMap(place) } })}
        />
        <StreetRow
          placeholder="请输入详细地址"
          value={toMap(address)}
          onChange={({ longitude, latitude, ...street }) =>
            dispatch({
              type: 'address',
              value: { ...street, location: latitude ? [longitude!, latitude] : undefined },
            })
          }
        />
        <Languages {...props} />
        <Introduction {...props} />
        <SumRow isWhole label="身高" maxLength={3} unit="cm" {...bind('height')} />
        <SumRow isWhole label="体重" maxLength={3} unit="kg" {...bind('weight')} />
        <ChipsRow
          label="血型"
          isLarge
          {...textChoice(options.bloodTypeList ?? AuntOptionData.bloodTypeList, detail.bloodType)}
          onChange={(bloodType) => change({ bloodType })}
        />
        <TextRow
          label="紧急电话"
          keyboardType="phone-pad"
          maxLength={20}
          {...bind('emergencyPhone')}
        />
        <FamilyMembers {...props} />
        <TextRow label="签证" maxLength={100} {...bind('visa')} />
      </FormRows>
    </StepPage>
  );
}
