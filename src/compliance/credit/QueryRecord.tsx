import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBar } from '../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../kit/bars/whiteSearchBar';
import { Card, CardTitle } from '../../kit/Card';
import { PagedRows } from '../../kit/list/PagedRows';
import { NoDataView } from '../../kit/list/NoDataView';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { Line } from '../../kit/Line';
import { Image, Text } from '../../look/primitives';
import { resized } from '../../look/pictures';
import { StateTag } from '../../kit/StateTag';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { holdsMobile } from '../../services/values/checks';
import { queryReports, type ReportListQuery } from './api';
import type { CreditReport } from '../../shared/credit/records';

const GAP = 10;

/** A text with a phone number in it finds by the phone, any other by the name. */
function filterBy(text: string): Pick<ReportListQuery, 'likeParam' | 'absoluteParam'> {
  const isPhone = holdsMobile(text);
  return {
    likeParam: { name: isPhone ? '' : text },
    absoluteParam: { phone: isPhone ? text : '' },
  };
}

/** The reports that the company has bought. */
export function QueryRecord({ navigation }: ScreenProps<'queryRecord'>) {
  const [searched, setSearched] = useState('');
  const pages = usePages(
    { ...filterBy(searched), pageSize: 10, sortInfos: sortBy('addTime') },
    queryReports,
    { onlyAfterChange: true },
  );
  const open = ({ personBean, code }: CreditReport) =>
    pageTool.navigate(navigation, 'creditQueryResults', {
      auntName: personBean?.name ?? '',
      cardNo: personBean?.cardNo ?? '',
      code: code ?? '',
    });

  return (
    <View style={viewStyle.style.page}>
      <SearchBar
        {...whiteSearchBar}
        style={[whiteSearchBar.style, styles.search]}
        placeholder="请输入姓名或手机号"
        value={searched}
        searchCallback={setSearched}
        onRepeat={pages.renew}
      />
      <Line />
      <PagedRows
        pages={pages}
        empty={<NoDataView content="暂无记录！" />}
        renderItem={(report) => <ReportRow report={report} onPress={() => open(report)} />}
      />
    </View>
  );
}

function ReportRow({ report, onPress }: { report: CreditReport; onPress: () => void }) {
  const { photoUrl, personBean, result, addTime } = report;
  const isFine = isSame(result, 1);
  return (
    <Card style={styles.card} onPress={onPress}>
      <Image
        source={{ uri: resized(viewStyle.getDefaultAuntAvater(photoUrl)) }}
        style={styles.photo}
      />
      <View style={styles.texts}>
        <CardTitle text={personBean?.name}>
          <StateTag
            text={isFine ? '信息正常' : '存在异常'}
            color={isFine ? font.color.green : colours.alarm}
          />
        </CardTitle>
        <Text style={text.note}>{personBean?.cardNo}</Text>
        <Text style={text.note}>{`查询时间：${timeTool.YYYY_MM_DD_HH_mm_ss(addTime)}`}</Text>
      </View>
    </Card>
  );
}

const { text, space, radius, grey, colours, font } = viewStyle;
const PHOTO = 80;

const styles = StyleSheet.create({
  search: { height: 50 },
  card: { flexDirection: 'row', marginTop: GAP },
  photo: { width: PHOTO, height: PHOTO, borderRadius: radius.chip, backgroundColor: grey.page },
  texts: { flex: 1, justifyContent: 'space-between', marginLeft: space.edge },
});
