import { useRef, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SearchBar } from './bars/SearchBar';
import { TopBar } from './bars/TopBar';
import { whiteSearchBar } from './bars/whiteSearchBar';
import { SearchHistoryList, type SearchHistoryHandle } from './list/SearchHistoryList';
import { viewStyle } from '../look/viewStyle';
import type { HistoryKey } from './list/useSearchHistory';
import { useLatest } from './useLatest';

interface SearchPageProps {
  onBack: () => void;
  placeholder: string;
  /** Where the device keeps the terms. */
  cacheType: HistoryKey;
  /** Gets each term that is to be found, and an empty one when the field is emptied. */
  onSearch: (term: string) => void;
  /** The same term is to be found once more. */
  onRepeat: () => void;
  /** The button beside the field searches, also while the field holds a text. */
  neverCancels?: boolean;
  /** "取消" ends a search; a text that was not searched yet stays. */
  cancelsSearchOnly?: boolean;
  /** The hits. They take the place of the history with the first search. */
  children: ReactNode;
}

/** A screen that finds by a text, and offers the texts of earlier searches first. */
export function SearchPage(props: SearchPageProps) {
  const { onBack, placeholder, cacheType, onSearch, onRepeat, children } = props;
  const { neverCancels = false, cancelsSearchOnly } = props;
  const [typed, setTyped] = useState('');
  const [found, setFound] = useState('');
  const [hasSearched, setSearched] = useState(false);
  const history = useRef<SearchHistoryHandle>(null);

  const search = (term: string) => {
    setTyped(term);
    setSearched(true);
    setFound(term);
    if (term === found) onRepeat();
    else onSearch(term);
  };
  const submit = (term: string) => {
    if (!term) return;
    history.current?.saveHistory(term);
    search(term);
  };
  const repeat = useLatest((term: string) => {
    Keyboard.dismiss();
    search(term);
  });
  const cancel = () => {
    if (cancelsSearchOnly && !found) return;
    setTyped('');
    setFound('');
    onSearch('');
  };

  return (
    <View style={viewStyle.style.page}>
      <TopBar isWhite onBack={onBack}>
        <SearchBar
          {...whiteSearchBar}
          autoFocus
          showCancelAction={!neverCancels}
          style={styles.field}
          placeholder={placeholder}
          value={typed}
          textChangeCallback={setTyped}
          searchCallback={submit}
          rightButtonCallBack={cancel}
        />
      </TopBar>
      {/* Hidden it still takes the terms of further searches. */}
      <View style={hasSearched ? styles.hidden : viewStyle.style.page}>
        <SearchHistoryList ref={history} cacheType={cacheType} callback={repeat} />
      </View>
      {hasSearched && children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, paddingLeft: 0 },
  hidden: { display: 'none' },
});
