import { useCallback, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SearchHistoryTypeEnum } from '../../home/advertising/enums';
import { SearchBar } from '../../kit/bars/SearchBar';
import { Icon } from '../../kit/Icon';
import { DefaultListView } from '../../kit/list/DefaultListView';
import { SearchHistoryList, type SearchHistoryHandle } from '../../kit/list/SearchHistoryList';
import { usePages } from '../../kit/list/usePages';
import { TouchableOpacity } from '../../kit/primitives';
import { navBarToStatusBar } from '../../kit/theme/device';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useNavigatorBgColor } from '../../kit/useNavigatorBgColor';
import { goBack, type ScreenProps } from '../../services/navigation';
import { searchAunts } from '../api';
import { AuntCellSortTypeEnum, type AuntRecord } from '../records';
import { AuntListCell } from './AuntListCell';
import { useAuntActions } from './useAuntActions';

const PAGE_SIZE = 10;
const { main, white } = viewStyle.font.color;

/** Finds workers by name or phone number. */
export function AuntSearch({ navigation }: ScreenProps<'AuntSearch'>) {
  useNavigatorBgColor(navigation, main, white);
  const [typed, setTyped] = useState('');
  const [key, setKey] = useState('');
  const [hasSearched, setSearched] = useState(false);
  const history = useRef<SearchHistoryHandle>(null);
  const { open, share, call, shareSheet } = useAuntActions(navigation);

  const results = usePages(
    key ? { pageSize: PAGE_SIZE, phoneAndName: key } : undefined,
    searchAunts,
  );

  const search = (text: string) => {
    setKey(text);
    setTyped(text);
    setSearched(true);
  };
  const submit = (text: string) => {
    if (!text) return;
    history.current?.saveHistory(text);
    search(text);
  };
  const repeat = (term: string) => {
    Keyboard.dismiss();
    search(term);
  };
  const cancel = () => {
    if (!key) return;
    setKey('');
    setTyped('');
  };

  const drawRow = useCallback(
    (aunt: AuntRecord) => (
      <AuntListCell
        item={aunt}
        sortType={AuntCellSortTypeEnum.distance}
        onClick={open}
        onShare={share}
        onPhone={call}
      />
    ),
    [open, share, call],
  );

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="返回"
          style={styles.back}
          onPress={() => goBack(navigation)}
        >
          <Icon iconCode={glyphs.back} style={styles.arrow} />
        </TouchableOpacity>
        <SearchBar
          autoFocus
          showCancelAction
          placeholder="请输入姓名或手机号"
          value={typed}
          textChangeCallback={setTyped}
          searchCallback={submit}
          rightButtonCallBack={cancel}
          style={styles.bar}
          searchBarStyle={styles.field}
          valueStyle={styles.text}
        />
      </View>
      {/* Hidden it still takes the terms of further searches. */}
      <View style={hasSearched ? styles.hidden : styles.body}>
        <SearchHistoryList
          ref={history}
          cacheType={SearchHistoryTypeEnum.SearchHistoryAunt}
          callback={repeat}
        />
      </View>
      {hasSearched && (
        <DefaultListView pages={results} renderItem={drawRow} emptyText="未搜索到相关家政员信息" />
      )}
      {shareSheet}
    </View>
  );
}

const statusBar = navBarToStatusBar();

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  header: {
    flexDirection: 'row',
    height: 44 + statusBar,
    paddingTop: statusBar,
    backgroundColor: viewStyle.background.main,
  },
  back: { width: 44, alignItems: 'center', justifyContent: 'center' },
  arrow: { fontSize: 25, color: '#FFFFFF' },
  bar: { flex: 1, paddingLeft: 0 },
  field: { height: 32, paddingHorizontal: 10, borderRadius: 16, backgroundColor: '#FFFFFF' },
  text: { color: viewStyle.font.color.c333 },
  body: { flex: 1 },
  hidden: { display: 'none' },
});
