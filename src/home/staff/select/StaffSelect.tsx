/*
 * Shows the staff in sections by shop and hands the choice to whoever opened the screen.
 * `useStaff` supplies the list, `staffGroups` marks the ids chosen before and sorts the records
 * into sections, and the rows report a tap through one shared handler. A tapped row gives one
 * employee, either to the host as JSON or to the `callback` parameter; the button of the 'mulit'
 * mode gives the marked ones.
 */
import { memo, useMemo, type ReactNode } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { listBehaviour } from '../../../kit/list/listBehaviour';
import { WhyEmpty } from '../../../kit/loading/Loaded';
import { useLatest } from '../../../kit/useLatest';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { native_action } from '../../../services/nativeAPI/native_action';
import { leaveWith, type ScreenProps } from '../../../services/navigation/navigation';
import type { EmployeeRecord } from '../../../services/staff';
import { roleOf } from '../records';
import { staffGroups } from './staffGroups';
import { useStaff } from './useStaff';

/** Lets the user choose an employee, for another screen or for a page of the host. */
export function StaffSelect({ navigation, route }: ScreenProps<'StaffSelect'>) {
  const { dataSource, selectStaffId, selectMode, requestPage, callback } = route.params;
  const { showGroupName = true, leftChildren } = route.params;
  const { staff, loaded } = useStaff(dataSource);
  // Kept until the list or the ids change by identity. `staffGroups` copies every record, so
  // without this each render would hand new objects to the memoised rows and draw them all again.
  const groups = useMemo(() => staffGroups(staff, selectStaffId), [staff, selectStaffId]);
  // The callback is not run here but passed on inside a function, so `leaveWith` decides when it
  // runs. It is optional, and without it the choice goes nowhere.
  const choose = (chosen: EmployeeRecord[]) => leaveWith(navigation, () => callback?.(chosen));
  // The host takes text, hence the JSON, and in that case `callback` is not called. The record is
  // the marked copy, so the text also holds `checked`.
  const press = useLatest((employee: EmployeeRecord) =>
    requestPage === 'nativePage'
      ? native_action.closeRNPage(JSON.stringify(employee))
      : choose([employee]),
  );

  // The button collects from the sections, so chosen ids that are not in the list drop out, and
  // with nothing marked it hands over an empty array.
  return (
    <View style={viewStyle.style.page}>
      <SectionList
        sections={groups}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section }) => (
          <View style={styles.band}>
            <Text numberOfLines={1} style={[text.body, styles.shop]}>
              {section.key}
            </Text>
          </View>
        )}
        renderItem={({ item }) => (
          <StaffOption
            employee={item}
            hasRole={showGroupName}
            left={leftChildren}
            onPress={press}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<WhyEmpty from={loaded} />}
        stickySectionHeadersEnabled
        {...listBehaviour}
        contentContainerStyle={styles.content}
      />
      {selectMode === 'mulit' && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.confirm}
          onPress={() =>
            choose(groups.flatMap(({ data }) => data.filter(({ checked }) => checked)))
          }
        >
          <Text style={styles.confirmText}>确定</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

// Both are kept while the list draws others.
const Separator = memo(() => (
  <View style={styles.gap}>
    <View style={styles.line} />
  </View>
));

interface StaffOptionProps {
  employee: EmployeeRecord;
  hasRole: boolean;
  left?: ReactNode;
  onPress: (employee: EmployeeRecord) => void;
}

const StaffOption = memo(({ employee, hasRole, left, onPress }: StaffOptionProps) => {
  // False when roles are not wanted, and then the brackets are left out along with the role.
  const role = hasRole && roleOf(employee);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.row}
      onPress={() => onPress(employee)}
    >
      {left}
      <Text numberOfLines={1} style={[text.row, styles.name]}>
        {employee.name}
        {!!role && <Text style={styles.role}>({role})</Text>}
      </Text>
    </TouchableOpacity>
  );
});

/**
 * Declared below the components that use them, which works because they are read only while
 * drawing, after the whole module has run.
 */
const { text, space, grey, height, font, background, bottomSafeHeight } = viewStyle;

/**
 * `confirm` adds the safe area to both its height and its bottom padding, so the label stays
 * centred in the upper 50. `gap` is white and indented, so the separator line starts level with
 * the row's content.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: bottomSafeHeight },
  band: {
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: space.edge,
    backgroundColor: grey.page,
  },
  shop: { color: font.color.c999 },
  row: {
    height: height.listRow,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  name: { flexShrink: 1 },
  role: { fontSize: 14, color: font.color.c666 },
  gap: { paddingLeft: space.edge, backgroundColor: background.white },
  line: { height: 1, backgroundColor: grey.line },
  confirm: {
    height: 50 + bottomSafeHeight,
    paddingBottom: bottomSafeHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: font.color.main,
  },
  confirmText: { fontSize: 16, fontWeight: '600', color: font.color.white },
});
