import { StyleSheet, View } from 'react-native';
import { ChooseRow } from '../../../kit/form/rows';
import { FormRows } from '../../../kit/form/FormPage';
import { Loaded } from '../../../kit/loading/Loaded';
import { shownValue } from '../../../kit/ValueRow';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryAccountName } from '../api';

/** Stands for the password, however long it is. */
const HIDDEN = '••••••••';

/** The ministry account that the back end holds for the company. */
export function WatchBusinessAccount({ navigation }: ScreenProps<'WatchBusinessAccount'>) {
  const account = useLoad(queryAccountName, [], { loading: '' });
  return (
    <View style={viewStyle.style.page}>
      <Loaded from={account}>
        {(accountData) => (
          <>
            <FormRows>
              <ChooseRow label="账号名称" value={shownValue(accountData.businessUsername)} />
              <ChooseRow label="账号密码" value={HIDDEN} />
            </FormRows>
            <TouchableOpacity
              accessibilityRole="link"
              style={styles.link}
              onPress={() =>
                pageTool.navigate(navigation, 'ChangeBusinessAccount', { accountData })
              }
            >
              <Text style={styles.linkText}>更新账号信息&gt;</Text>
            </TouchableOpacity>
          </>
        )}
      </Loaded>
    </View>
  );
}

const { text, space, colours } = viewStyle;

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', padding: space.edge },
  linkText: { ...text.body, color: colours.paused },
});
