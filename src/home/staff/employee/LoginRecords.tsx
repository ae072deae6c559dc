import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../kit/primitives';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { useLoad } from '../../../kit/useLoad';
import { timeTool } from '../../../services/publicTool/timeTool';
import { queryLogins } from '../api';
import type { EmployeeRecord } from '../records';

/** The employee's last logins. */
export function LoginRecords({ employeeId }: { employeeId: EmployeeRecord['id'] }) {
  const { value } = useLoad(useCallback(() => queryLogins(employeeId), [employeeId]));
  const records = value?.dataList ?? [];
  if (!records.length) return null;
  return (
    <View style={styles.block}>
      <Text style={styles.heading}>登录记录</Text>
      {records.map(({ addTime, action, ip }, index) => (
        <View key={index} style={styles.record}>
          <Text style={styles.time}>登录时间：{timeTool.YYYY_MM_DD_HH_mm_ss(addTime)}</Text>
          <Text style={styles.device}>
            登录设备：{action} IP地址：{ip}
          </Text>
        </View>
      ))}
    </View>
  );
}

const { c333, c666, c999 } = viewStyle.font.color;

const styles = StyleSheet.create({
  block: { marginTop: 12, paddingHorizontal: viewStyle.space.edge, backgroundColor: '#FFFFFF' },
  heading: { paddingTop: 14, paddingBottom: 6, fontSize: 16, fontWeight: '600', color: c333 },
  record: {
    gap: 2,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#E8E8EA',
  },
  time: { fontSize: 14, lineHeight: 20, color: c666 },
  device: { fontSize: 12, lineHeight: 18, color: c999 },
});
