import { useCallback, useEffect, useMemo, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SingleChooseBtn } from '../../kit/buttons/SingleChooseBtn';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { LETTER_ROW, LetterList } from '../../kit/list/LetterList';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useNewest } from '../../kit/useNewest';
import { MessageTips } from '../../services/MessageTips';
import { goBack, type Navigation } from '../../services/navigation';
import { useOnce } from '../../services/once';
import { request } from '../../services/request/request';
import type { ParamsOf } from '../../services/routeGroup';
import {
  choicesJson,
  chosenOf,
  isChosen,
  toggleShop,
  type ChosenShops,
  type PinyinShop,
  type ShopsByLetter,
} from './shopChoice';

interface SelectShopProps {
  navigation: Navigation;
  route: { params?: ParamsOf<'SelectShop'> };
}

/** Chooses one of the company's shops, or several. */
export function SelectShop({ navigation, route }: SelectShopProps) {
  const { params: chosenBefore, config, callback } = route.params ?? {};
  const isSingle = config?.mode === 'single';
  const { state, answer, retry } = useShops();
  const sections = useMemo(
    () =>
      (answer.pinyinGroupVoList ?? []).map(({ title, dateList }) => ({ title, data: dateList })),
    [answer],
  );
  const shops = useMemo(() => sections.flatMap(({ data }) => data), [sections]);
  const [choice, setChoice] = useState<ChosenShops>();
  const chosen = choice ?? chosenOf(shops, chosenBefore);
  const hasAll = shops.length > 0 && chosen.size === shops.length;
  const once = useOnce();

  const handBack = (choices: ChosenShops) =>
    once(async () => {
      callback?.('shopList', choicesJson(shops, choices));
      goBack(navigation);
    });
  const press = (shop: PinyinShop) =>
    isSingle ? handBack(chosenOf(shops, [shop.id])) : setChoice(toggleShop(chosen, shop));
  const pressAll = () => {
    // Before the list is there, the shops chosen beforehand would be lost.
    if (shops.length) setChoice(chosenOf(shops, hasAll ? [] : shops.map(({ id }) => id)));
  };

  return (
    <View style={styles.page}>
      <LetterList
        sections={sections}
        letters={answer.charSet ?? []}
        renderRow={(shop) => (
          <SingleChooseBtn
            title={shop.name}
            checked={isChosen(chosen, shop)}
            click={() => press(shop)}
            style={styles.row}
            titleStyle={styles.name}
          />
        )}
        empty={<NoShops state={state} onRetry={retry} />}
      />
      {!isSingle && (
        <View style={styles.bar}>
          <SingleChooseBtn title="全选" checked={hasAll} click={pressAll} style={styles.all} />
          <SubmitButton
            title={`确定(${chosen.size})`}
            // Without the list the opener would take it that no shop is chosen.
            disabled={state !== 'ready'}
            onPress={() => handBack(chosen)}
            style={styles.confirm}
          />
        </View>
      )}
    </View>
  );
}

function useShops() {
  const [answer, setAnswer] = useState<ShopsByLetter>({});
  const [state, setState] = useState<'loading' | 'failed' | 'ready'>('loading');
  const newest = useNewest();
  const ask = useCallback(() => {
    newest(request.post<ShopsByLetter>('/b/shop/queryList4Pinyin', {})).then(
      (shops) => {
        setAnswer(shops ?? {});
        setState('ready');
      },
      () => {
        setState('failed');
        MessageTips.showTips('获取门店列表失败！');
      },
    );
  }, [newest]);
  useEffect(ask, [ask]);

  const retry = () => {
    setState('loading');
    ask();
  };
  return { state, answer, retry };
}

function NoShops({ state, onRetry }: { state: string; onRetry: () => void }) {
  const { main } = viewStyle.background;
  if (state === 'loading') return <ActivityIndicator color={main} style={styles.loading} />;
  return (
    <ListEmptyView
      emptyType={state === 'failed' ? 'errorData' : 'noData'}
      errDataButtons={[{ title: '刷新', action: onRetry, bgColor: main }]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  row: {
    height: LETTER_ROW,
    paddingLeft: 16,
    paddingRight: 30,
    borderBottomWidth: 1,
    borderBottomColor: '#efefef',
    backgroundColor: '#FFFFFF',
  },
  name: { marginLeft: 12 },
  loading: { marginTop: 120 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 8 + viewStyle.bottomSafeHeight,
    backgroundColor: '#FFFFFF',
  },
  all: { height: 44, paddingRight: 16 },
  confirm: { height: 44, paddingHorizontal: 28 },
});
