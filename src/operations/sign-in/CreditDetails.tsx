/*
 * Shows the shop's credit records as a list, with a button in the header that leads to the rules.
 * `Loaded` takes the result of the request and calls its child with the rows, or shows the empty
 * text when there are none. Each row is drawn by `Credit`, which works out from the amount whether
 * points were earned or spent.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { Loaded } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLoad } from '../../kit/loading/useLoad';
import { joined } from '../../services/values/joined';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { queryCreditRecords, type CreditRecord } from './api';
import { MINUTE } from './SignRecordRow';

/** What has earned the shop credit points, and what they were spent on. */
export function CreditDetails({ navigation }: ScreenProps<'CreditDetails'>) {
  useHeaderButton(navigation, '帮助', viewStyle.font.color.c333, () =>
    pageTool.navigate(navigation, 'SignRulerDes'),
  );
  const records = useLoad(queryCreditRecords, [], { onlyAfterChange: true });
  return (
    <View style={viewStyle.style.page}>
      <Loaded from={records} isEmpty={(rows) => !rows.length} emptyText="暂无记录">
        {(rows) => (
          <FlatList
            data={rows}
            keyExtractor={({ flowId }, index) => String(flowId ?? index)}
            ItemSeparatorComponent={Line}
            renderItem={({ item }) => <Credit record={item} />}
          />
        )}
      </Loaded>
    </View>
  );
}

/**
 * The name is put in brackets after the title, and left out together with them when it is missing.
 */
function Credit({ record: { title, addUserName, addTime, actNum } }: { record: CreditRecord }) {
  // Made a string first, so that the sign can be looked for whether a number or a text was sent; a
  // missing amount counts as 0.
  const change = String(actNum ?? 0);
  // -5 stays "-5" in the usual colour, 5 becomes "+5" in orange, and 0 is shown as "+0".
  const isSpent = change.includes('-');
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={text.body}>{joined([title, addUserName && `（${addUserName}）`], '')}</Text>
        <Text style={text.hint}>{timeTool.format(addTime, MINUTE)}</Text>
      </View>
      <Text style={[text.title, !isSpent && styles.earned]}>{isSpent ? change : `+${change}`}</Text>
    </View>
  );
}

/**
 * Stands below the components, which read it only when they are drawn, but must stay above the
 * styles, which read it at once.
 */
const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    padding: space.edge,
    backgroundColor: background.white,
  },
  texts: { flex: 1, rowGap: space.line },
  earned: { color: font.color.orange },
});
