import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SingleChooseBtn } from '../../kit/buttons/SingleChooseBtn';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { LETTER_ROW, LetterList } from '../../kit/list/LetterList';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import type { Id } from '../../services/request/sent';
import { queryShopsByLetter } from '../api';
import {
  choicesOf,
  chosenOf,
  isChosen,
  toggleShop,
  type ChosenShops,
  type PinyinShop,
} from './shopChoice';

/** Chooses one of the company's shops, or several. */
export function SelectShop({ navigation, route }: ScreenProps<'SelectShop'>) {
  const { params: chosenBefore, config, callback } = route.params;
  const isSingle = config?.mode === 'single';
  const loaded = useLoad(queryShopsByLetter, [], { failed: '获取门店列表失败！' });
  const sections = useMemo(
    () =>
      (loaded.value?.pinyinGroupVoList ?? []).map(({ title, dateList }) => ({
        title: String(title ?? ''),
        data: dateList ?? [],
      })),
    [loaded.value],
  );
  const shops = useMemo(() => sections.flatMap(({ data }) => data), [sections]);
  const [choice, setChoice] = useState<readonly Id[]>(chosenBefore ?? []);
  const chosen = chosenOf(shops, choice);
  const hasAll = shops.length > 0 && chosen.size === shops.length;

  const handBack = (choices: ChosenShops) =>
    leaveWith(navigation, () => callback?.('shopList', JSON.stringify(choicesOf(shops, choices))));
  const press = (shop: PinyinShop) =>
    isSingle ? handBack(chosenOf(shops, [shop.id])) : setChoice([...toggleShop(chosen, shop)]);
  const pressAll = () => {
    // Before the list is there, the shops chosen beforehand would be lost.
    if (shops.length) setChoice(hasAll ? [] : shops.map(({ id }) => id));
  };

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.list}>
        <Loaded from={loaded} isEmpty={() => !shops.length}>
          {({ charSet }) => (
            <LetterList
              sections={sections}
              letters={(charSet ?? []).map((letter) => String(letter ?? ''))}
              renderRow={(shop) => (
                <SingleChooseBtn
                  title={shop.name ?? ''}
                  checked={isChosen(chosen, shop)}
                  click={() => press(shop)}
                  style={styles.row}
                  titleStyle={styles.name}
                />
              )}
            />
          )}
        </Loaded>
      </View>
      {!isSingle && (
        <View style={styles.bar}>
          <SingleChooseBtn title="全选" checked={hasAll} click={pressAll} style={styles.all} />
          <SubmitButton
            title={`确定(${chosen.size})`}
            // Without the list the opener would take it that no shop is chosen.
            disabled={!loaded.value}
            onPress={() => handBack(chosen)}
            style={styles.confirm}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    height: LETTER_ROW,
    paddingLeft: viewStyle.space.edge,
    paddingRight: 30,
    ...StyleSheet.flatten(viewStyle.style.borderBottom),
    backgroundColor: viewStyle.background.white,
  },
  name: { marginLeft: 12 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: viewStyle.space.edge,
    paddingTop: 8,
    paddingBottom: 8 + viewStyle.bottomSafeHeight,
    backgroundColor: viewStyle.background.white,
  },
  all: { height: 44, paddingRight: viewStyle.space.edge },
  confirm: { height: 44, paddingHorizontal: 28 },
});
