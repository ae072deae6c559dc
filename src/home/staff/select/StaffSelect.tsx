import { useEffect, useMemo, useRef, type ReactNode } from 'react';
import { ActivityIndicator, SectionList, StyleSheet, View } from 'react-native';
import { ListEmptyView } from '../../../kit/list/ListEmptyView';
import { Text, TouchableOpacity } from '../../../kit/primitives';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { nativeAPI } from '../../../services/nativeAPI';
import { goBack, type Navigation } from '../../../services/navigation';
import type { ParamsOf } from '../../../services/routeGroup';
import { PageTool } from '../../../services/setNavigatorBgColor';
import { roleOf, type EmployeeRecord } from '../records';
import { staffGroups } from './staffGroups';
import { useStaff } from './useStaff';

interface StaffSelectProps {
  navigation: Navigation;
  route: { params?: ParamsOf<'StaffSelect'> };
}

/** Lets the user choose an employee, for another screen or for a page of the host. */
export function StaffSelect({ navigation, route }: StaffSelectProps) {
  const { dataSource, selectStaffId, selectMode, requestPage, callback } = route.params ?? {};
  const { showGroupName = true, leftChildren } = route.params ?? {};
  const { staff, state, load } = useStaff(dataSource);
  const groups = useMemo(() => staffGroups(staff, selectStaffId), [staff, selectStaffId]);
  const hasChosen = useRef(false);

  useEffect(() => PageTool.setNavigatorBgColor(navigation, '#FFFFFF', '#333333'), [navigation]);

  function choose(chosen: EmployeeRecord[]) {
    // A second tap would leave the opener's screen, too.
    if (hasChosen.current) return;
    hasChosen.current = true;
    callback?.(chosen);
    goBack(navigation);
  }
  const press = (employee: EmployeeRecord) =>
    requestPage === 'nativePage'
      ? nativeAPI.native_action.closeRNPage(JSON.stringify(employee))
      : choose([employee]);

  return (
    <View style={styles.page}>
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
            name={item.name}
            role={showGroupName ? roleOf(item) : undefined}
            left={leftChildren}
            onPress={() => press(item)}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<NoStaff state={state} onRetry={load} />}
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

function NoStaff({ state, onRetry }: { state: string; onRetry: () => void }) {
  const { main } = viewStyle.background;
  if (state === 'loading') return <ActivityIndicator color={main} style={styles.loading} />;
  return (
    <ListEmptyView
      emptyType={state === 'failed' ? 'errorData' : 'noData'}
      errDataButtons={[{ title: '刷新', action: onRetry, bgColor: main }]}
    />
  );
}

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
  page: { flex: 1, backgroundColor: viewStyle.background.default },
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
  loading: { marginTop: 120 },
  confirm: {
    height: 50 + viewStyle.bottomSafeHeight,
    paddingBottom: viewStyle.bottomSafeHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.background.main,
  },
  confirmText: { fontSize: 17, fontWeight: '600', color: '#FFFFFF' },
});
