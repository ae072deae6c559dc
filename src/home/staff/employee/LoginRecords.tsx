import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '../../../kit/Line';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { WhyEmpty } from '../../../kit/loading/Loaded';
import { useLoad } from '../../../kit/loading/useLoad';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { EmployeeRecord } from '../../../services/staff';
import { queryLogins } from '../api';

/** The employee's last logins. */
export function LoginRecords({ employeeId }: { employeeId: EmployeeRecord['id'] }) {
  const logins = useLoad(queryLogins, [employeeId]);
  const records = logins.value?.dataList ?? [];
  if (logins.value === undefined && logins.state === 'failed') return <WhyEmpty from={logins} />;
  if (!records.length) return null;
  return (
    <View style={styles.block}>
      <Text style={[text.title, styles.heading]}>登录记录</Text>
      {records.map(({ addTime, action, ip }, index) => (
        <Fragment key={index}>
          <Line inset />
          <View style={styles.record}>
            <Text style={text.body}>登录时间：{timeTool.YYYY_MM_DD_HH_mm_ss(addTime)}</Text>
            <Text style={text.hint}>
              登录设备：{action} IP地址：{ip}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const { text, space, background } = viewStyle;

const styles = StyleSheet.create({
  block: { marginTop: space.block, backgroundColor: background.white },
  heading: { padding: space.edge },
  record: { rowGap: space.line, padding: space.edge },
});
