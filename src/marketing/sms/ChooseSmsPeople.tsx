import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChosenStrip } from '../../kit/bars/ChosenStrip';
import { isSameRecord } from '../../services/values/isSameRecord';
import { searchTerm } from '../../kit/form/items/inputText';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { RowArrow } from '../../kit/RowArrow';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Text, TextInput, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { sortBy } from '../../services/request/page';
import { queryReceivers } from './api';
import { CustomerRow, WorkerRow } from './PersonRows';
import { CUSTOMERS, type SmsPerson } from './records';
import { useAskToHand } from './useAskToHand';

/** Finds and ticks customers or workers one by one. */
export function ChooseSmsPeople({ navigation, route }: ScreenProps<'ChooseSmsPeople'>) {
  const { typeId, selectList = [], callback } = route.params;
  const isCustomer = typeId === CUSTOMERS;
  const [chosen, setChosen] = useState(selectList as SmsPerson[]);
  /** Those who were chosen when the list was asked. A row that moved at its tick would have the next one meet somebody else. */
  const [leading, setLeading] = useState(chosen);
  const [typed, setTyped] = useState('');
  const [searched, setSearched] = useState('');
  const callName = getAuntCallName();
  const pages = usePages(
    { pageSize: 20, type: typeId, paramLike: searched, sortInfos: sortBy('addTime') },
    queryReceivers,
    { loading: '', onlyAfterChange: true },
  );
  const isAmong = (people: SmsPerson[], { receiver }: SmsPerson) =>
    people.some((person) => isSame(person.receiver, receiver));

  useLayoutEffect(
    () => navigation.setOptions({ title: isCustomer ? '选择客户' : `选择${callName}` }),
    [navigation, isCustomer, callName],
  );
  const hand = () => leaveWith(navigation, () => callback?.(chosen));
  useHeaderButton(navigation, `确定(${chosen.length})`, viewStyle.font.color.main, () => {
    if (chosen.length) hand();
    else MessageTips.showTips('请选择至少一个客户');
  });
  useAskToHand(navigation, !isSameRecord(chosen, selectList), hand);

  function search(term: string) {
    setLeading(chosen);
    if (term === searched) pages.refresh();
    else setSearched(term);
  }
  const tick = (person: SmsPerson) =>
    setChosen(
      isAmong(chosen, person)
        ? chosen.filter(({ receiver }) => !isSame(receiver, person.receiver))
        : [...chosen, person],
    );
  const addNew = () =>
    isCustomer
      ? pageTool.navigate(navigation, 'ClueAdd')
      : pageTool.navigate(navigation, 'AuntEdit', { goPrePage: true });

  const Row = isCustomer ? CustomerRow : WorkerRow;
  const draw = (person: SmsPerson) => (
    <Row
      key={person.receiver}
      person={person}
      isChosen={isAmong(chosen, person)}
      onTick={() => tick(person)}
    />
  );
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.top}>
        <View style={styles.search}>
          {chosen.length ? (
            <ChosenStrip
              chosen={chosen}
              tileOf={({ receiver, name, headImgUrl }) => ({
                id: receiver,
                name,
                portrait: isCustomer ? undefined : headImgUrl || viewStyle.image.placeHolder,
              })}
              onTakeOut={tick}
            />
          ) : (
            <Icon iconCode={glyphs.search} style={styles.glyph} />
          )}
          <TextInput
            style={styles.field}
            placeholder="搜索"
            returnKeyType="search"
            selectTextOnFocus
            clearButtonMode="while-editing"
            value={typed}
            onChangeText={(words) => {
              setTyped(words);
              if (!words && searched) search('');
            }}
            onSubmitEditing={() => search(searchTerm(typed))}
          />
        </View>
        <TouchableOpacity accessibilityRole="button" style={styles.add} onPress={addNew}>
          <Text style={text.body}>{isCustomer ? '添加新客户' : `添加新${callName}`}</Text>
          <RowArrow />
        </TouchableOpacity>
      </View>
      <PagedRows
        pages={pages}
        onRefresh={() => search(searched)}
        // They lead the list, wherever they stand in it.
        header={searched ? null : leading.map(draw)}
        empty={!searched && leading.length ? <View /> : null}
        renderItem={(person) => (!searched && isAmong(leading, person) ? null : draw(person))}
      />
    </View>
  );
}

const { text, space, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  top: { backgroundColor: background.white },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: space.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
  },
  glyph: { fontSize: 20, color: font.color.c999 },
  field: { ...text.body, flex: 1, minWidth: 80, height: '100%', marginLeft: space.gap },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 42,
    paddingHorizontal: space.edge,
  },
});
