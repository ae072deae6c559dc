/*
 * Lets the user mark native places and hands their names to the screen that asked. By province,
 * the chips of both groups write straight into the chosen list; by city, a tapped province opens a
 * box whose confirmed cities become that list. The summary, the header button and the confirm
 * button all work on this one list. Switching the mode empties it, so provinces and cities do not
 * mix.
 */
import { useState } from 'react';
import { ChipsRow, wholeRecords } from '../../kit/form/rows';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { INSET } from '../../kit/form/formLook';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { namesThatFit } from '../../kit/namesThatFit';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { useCitiesOf, usePlaceGroups, type Place } from './placeGroups';

/**
 * These values are also the captions of the two mode buttons.
 */
type Mode = '省份' | '城市';

/**
 * Stands in while the groups are not loaded, so that choosing all then yields an empty list.
 */
const none = { south: [], north: [] };

/** What is chosen, on one line. By city, the province stands in front. */
export function chosenSummary(chosen: readonly Place[], province?: Place): string {
  // May hold fewer names than were chosen; the comparison below tells whether some were cut off.
  const shown = namesThatFit(chosen.map(({ text }) => text));
  const names = shown.join('、') || '暂未选择';
  // With a province in front no count is added, even when names were cut.
  if (province) return `${province.text}-${names}`;
  // Four provinces of which three fit give the three names and 等4个省份. If nothing fits or nothing
  // is chosen, no count is added.
  return shown.length > 0 && shown.length < chosen.length
    ? `${names}等${chosen.length}个省份`
    : names;
}

/** Chooses native places: provinces, or the cities of one of them. */
export function ClueSelectNativePlace({ navigation, route }: ScreenProps<'ClueSelectNativePlace'>) {
  const [mode, setMode] = useState<Mode>('省份');
  const [chosen, setChosen] = useState<Place[]>([]);
  const [hasAll, setHasAll] = useState(false);
  // Set by openCities and cleared by a change of mode, so the summary has a province in front only
  // by city.
  const [province, setProvince] = useState<Place>();
  const [isCityOpen, setCityOpen] = useState(false);
  const groups = usePlaceGroups();
  const { south, north } = groups.value ?? none;
  // Empty without a province. When the province's cities are not known, the list holds the
  // province itself, so the box still offers one option.
  const cities = useCitiesOf(province);
  const isByCity = mode === '城市';

  // By city there is no caption, as all provinces at once make no sense there. The colour is
  // declared further down, which works because it is read at render time.
  useHeaderButton(navigation, isByCity ? undefined : hasAll ? '全不选' : '全选', c333, () => {
    setHasAll(!hasAll);
    // Uses the same hasAll as the line above, the value before the tap: false fills the list, true
    // empties it. Southern provinces come first in the result, although the page shows the
    // northern ones on top.
    setChosen(hasAll ? [] : [...south, ...north]);
  });

  // Runs for a tap on the current mode too, and clears the choice then as well.
  function change(next: Mode) {
    setMode(next);
    setChosen([]);
    setProvince(undefined);
    setHasAll(false);
  }

  // Drops the cities of the province before, since the summary puts a single province in front of
  // all names.
  function openCities(picked: Place) {
    setProvince(picked);
    setChosen([]);
    setCityOpen(true);
  }

  // Names alone are handed back, without ids. With nothing chosen the receiver gets an empty list,
  // and by city the province is not part of the answer.
  const confirm = () =>
    leaveWith(navigation, () => route.params.onSelect?.(chosen.map(({ text }) => text)));

  // By city the chips hold one province and open its cities; otherwise they hold many. Both groups
  // share the chosen list, so a tap in one keeps the marks of the other.
  const grid = (title: string, provinces: Place[]) => (
    <ChipsRow
      isSection
      isPart
      label={title}
      columns={3}
      options={wholeRecords(provinces)}
      {...(isByCity
        ? { value: province, onChange: openCities }
        : { isMultiple: true, value: chosen, onChange: setChosen })}
    />
  );

  const modeButton = (text: Mode) => (
    <TouchableOpacity
      accessibilityRole="tab"
      accessibilityState={{ selected: mode === text }}
      style={styles.mode}
      onPress={() => change(text)}
    >
      <Text style={[styles.modeText, mode === text && styles.current]}>{text}</Text>
    </TouchableOpacity>
  );

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.bar}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.summary}>
          {chosenSummary(chosen, province)}
        </Text>
        <Text style={styles.modeText}>按</Text>
        {modeButton('省份')}
        <Text style={styles.modeText}>/</Text>
        {modeButton('城市')}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {groups.value ? (
          <>
            {grid('北方城市', north)}
            {grid('南方城市', south)}
          </>
        ) : (
          <WhyEmpty from={groups} />
        )}
      </ScrollView>
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '确定', click: confirm }]} />
      <SelectBoxGrid
        // What was marked in one province does not go on to the next.
        key={province?.text}
        type="multiple"
        visible={isCityOpen}
        title={province?.text}
        dataSource={cities}
        value={[]}
        selectLimitSize={9999}
        needClearPreSelectData
        onSelect={(picked: Place[]) => {
          setChosen(picked);
          setCityOpen(false);
        }}
        onCancel={() => setCityOpen(false)}
      />
    </View>
  );
}

/**
 * Has to stay above the styles, which read these colours as soon as the module loads.
 */
const { c333, c999, main, white } = viewStyle.font.color;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 55,
    marginBottom: 8,
    paddingHorizontal: INSET,
    backgroundColor: white,
  },
  summary: { flex: 1, marginRight: 12, fontSize: 16, color: c333 },
  mode: { height: 55, justifyContent: 'center', paddingHorizontal: 4 },
  modeText: { fontSize: 16, color: c999 },
  current: { color: main },
  grid: { marginBottom: 8 },
});
