import { useMemo, type ReactNode } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { WhyEmpty } from '../../../kit/Loaded';
import { Text, TouchableOpacity } from '../../../kit/primitives';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { nativeAPI } from '../../../services/nativeAPI';
import { leaveWith, type ScreenProps } from '../../../services/navigation';
import { roleOf, type EmployeeRecord } from '../records';
import { staffGroups } from './staffGroups';
import { useStaff } from './useStaff';

/** Lets the user choose an employee, for another screen or for a page of the host. */
export function StaffSelect({ navigation, route }: ScreenProps<'StaffSelect'>) {
  const { dataSource, selectStaffId, selectMode, requestPage, callback } = route.params;
  const { showGroupName = true, leftChildren } = route.params;
  const { staff, loaded } = useStaff(dataSource);
  const groups = useMemo(() => staffGroups(staff, selectStaffId), [staff, selectStaffId]);
  const choose = (chosen: EmployeeRecord[]) => leaveWith(navigation, () => callback?.(chosen));
  const press = (employee: EmployeeRecord) =>
    requestPage === 'nativePage'
      ? nativeAPI.native_action.closeRNPage(JSON.stringify(employee))
      : choose([employee]);

  return (
    <View style={viewStyle.style.page}>
      <SectionList
        sections={groups}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section }) => (
          <View style={styles.band}>
            <Text numberOfLines={1} style={styles.shop}>
              {section.key}
            </Text>
          </View>
        )}
        renderItem={({ item }) => (
          <StaffOption
            name={item.name ?? ''}
            role={showGroupName ? roleOf(item) : undefined}
            left={leftChildren}
            onPress={() => press(item)}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<WhyEmpty from={loaded} />}
        stickySectionHeadersEnabled
        showsVerticalScrollIndicator={false}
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

const Separator = () => <View style={styles.separator} />;

interface StaffOptionProps {
  name: string;
  role?: string;
  left?: ReactNode;
  onPress: () => void;
}

const StaffOption = ({ name, role, left, onPress }: StaffOptionProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    {!!left && <View style={styles.left}>{left}</View>}
    <Text numberOfLines={1} style={styles.name}>
      {name}
      {!!role && <Text style={styles.role}>({role})</Text>}
    </Text>
  </TouchableOpacity>
);

const { c333, c999 } = viewStyle.font.color;

const styles = StyleSheet.create({
  content: { paddingBottom: viewStyle.bottomSafeHeight },
  band: {
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: viewStyle.background.default,
  },
  shop: { fontSize: 14, color: c999 },
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: '#FFFFFF',
  },
  left: { marginRight: 10 },
  name: { flexShrink: 1, fontSize: 16, color: c333 },
  role: { fontSize: 14, color: c999 },
  separator: { height: 1, backgroundColor: viewStyle.border.color.light_grey },
  confirm: {
    height: 50 + viewStyle.bottomSafeHeight,
    paddingBottom: viewStyle.bottomSafeHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.background.main,
  },
  confirmText: { fontSize: 17, fontWeight: '600', color: '#FFFFFF' },
});
