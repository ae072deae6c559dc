/*
 * Offers a searchable list of workers and hands the chosen ones to the opener's callBack. With a
 * single choice, a tap hands the worker over at once; with multiple, taps collect in local state
 * until the header button confirms. Before either, refusalOf may turn the tap down with a message.
 * The list, its search text and the match conditions live in useOfferedAunts, while this page
 * holds the choice. Share and call act on a row without choosing it.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoosingBar } from '../../kit/bars/ChoosingBar';
import { useLatest } from '../../kit/useLatest';
import { Icon } from '../../look/Icon';
import { PagedRows } from '../../kit/list/PagedRows';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { getAuntCallName } from '../../services/login/auntCallName';
import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { useAuntActions } from '../../shared/resume-sharing/useAuntActions';
import { chosenAlone, chosenAmong, refusalOf } from './chooserItems';
import { ChooserRow } from './ChooserRow';
import { useOfferedAunts } from './useOfferedAunts';
import type { ChosenAunt, ChooseAuntItem } from '../../shared/worker/records';

/** The row as the share sheet and a call read a worker. */
const asRecord = (item: ChooseAuntItem) => ({
  ...item,
  id: item.auntId,
  phone: item.insuredMobile,
  // The sheet asks for a size of its own.
  auntHeadPhoto: item.auntHeadPhoto?.split('?')[0],
  age: undefined,
});

/** Chooses one worker or several, for any feature. */
export function ChooseAunt({ navigation, route }: ScreenProps<'ChooseAunt'>) {
  const params = route.params;
  // renderItem replaces the standard row. It gets a copy of the item and its index but no tap
  // handler, so pressing such a row does only what the opener's element does.
  const { multiple = false, contain, needState = true, renderItem, noSelectHint } = params;
  /** Tells workers apart. Openers keep ids as numbers or as texts. */
  const keyOf = (aunt: object) =>
    String((aunt as Record<string, unknown>)[params.checkOnlyField ?? 'insuredNo'] ?? '');
  // Starts with the opener's selection, which is read once. Later changes stay in this page until
  // they are handed over.
  const [chosen, setChosen] = useState(() => (params.selectedAuntDataList ?? []) as ChosenAunt[]);
  const offered = useOfferedAunts(params);
  const { share, call, shareSheet } = useAuntActions(navigation);
  const callName = getAuntCallName();
  // Any other value shows it, as openers rely on.
  const hasAddRow = Number(params.showAddNewBtn) !== 1;
  // Compares keys, not objects, because the opener's records and the loaded rows are different
  // objects. An id of 12 matches '12'. A missing key becomes '', so checkOnlyField must name a
  // field that the records on both sides carry.
  const isChosen = (item: ChooseAuntItem) => chosen.some((aunt) => keyOf(aunt) === keyOf(item));

  // The opener always gets an array, also for a single choice.
  const hand = (aunts: ChosenAunt[]) => leaveWith(navigation, () => params.callBack?.(aunts));
  // An empty choice is never handed over: the page stays, with a message if the opener supplied
  // noSelectHint.
  function confirm() {
    if (chosen.length > 0) hand(chosen);
    else if (noSelectHint) MessageTips.showTips(noSelectHint);
  }

  // A layout effect sets the title before the screen is painted, so no other title flashes first.
  useLayoutEffect(
    () => navigation.setOptions({ title: `选择${callName}` }),
    [navigation, callName],
  );
  // Without multiple there is no label, as a tap already completes the choice. With three chosen
  // it reads 确定(3), and with none 确定 in the paler colour.
  useHeaderButton(
    navigation,
    multiple ? `确定${chosen.length ? `(${chosen.length})` : ''}` : undefined,
    chosen.length ? font.color.c333 : font.color.cccc,
    confirm,
  );

  // ChooserRow is memoized, so a handler with a new identity at each render would make every row
  // draw again. The same handler serves the tiles in the bar, where a tap on a chosen worker takes
  // it out.
  const tap = useLatest((item: ChooseAuntItem) => {
    // Asked before anything else, so a refusal also stops a single choice. It is told whether the
    // worker is already chosen and how many are, which lets it treat adding and removing
    // differently.
    const refusal = refusalOf(item, isChosen(item), chosen.length, params, callName);
    if (refusal) MessageTips.showTips(refusal);
    else if (!multiple) hand([chosenAlone(item)]);
    else {
      setChosen((held) => {
        // Dropping the worker first means it can't be held twice. With keys 7 and 9 chosen,
        // tapping 9 leaves 7, and tapping 12 gives 7, 9, 12; a new worker goes last.
        const others = held.filter((aunt) => keyOf(aunt) !== keyOf(item));
        return isChosen(item) ? others : [...others, chosenAmong(item)];
      });
    }
  });
  // Rows carry auntId and insuredMobile, whereas sharing and calling read id and phone, so the
  // item is converted first. The photo loses its query: 'a.jpg?w=80' becomes 'a.jpg'.
  const shareItem = useLatest((item: ChooseAuntItem) => share(asRecord(item)));
  const callItem = useLatest((item: ChooseAuntItem) => call(asRecord(item)));

  const hasChosen = multiple && chosen.length > 0;
  // contain takes precedence, so its hint stays even when workers are chosen.
  const hint = contain ? '请输⼊姓名' : hasChosen ? '搜索' : '请输⼊姓名/手机号/身份证号查询';
  // The strip with the match count needs conditions in force, the row for adding a worker, and
  // needSearchMatchResultHint not set to false; leaving that param out keeps the strip.
  return (
    <View style={viewStyle.style.page}>
      <ChoosingBar
        chosen={multiple ? chosen : []}
        tileOf={(aunt) => ({
          id: keyOf(aunt),
          name: aunt.name,
          portrait: viewStyle.getDefaultAuntAvater(aunt.auntHeadPhoto),
        })}
        onTakeOut={(aunt) => tap(aunt as unknown as ChooseAuntItem)}
        value={offered.text}
        placeholder={hint}
        textChangeCallback={offered.type}
        searchCallback={offered.submit}
      />
      {offered.areConditionsOn && hasAddRow && params.needSearchMatchResultHint !== false && (
        <View style={styles.match}>
          <Text style={styles.matchText}>
            {params.matchQueryParamInfo ? `(${params.matchQueryParamInfo})的` : offered.text}
            匹配结果:{offered.pages.totalCount ?? '-'}个
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="取消匹配条件"
            style={styles.close}
            onPress={offered.dropConditions}
          >
            <Icon iconCode={glyphs.close} style={styles.closeGlyph} />
          </TouchableOpacity>
        </View>
      )}
      {hasAddRow && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.add}
          onPress={() => pageTool.navigate(navigation, 'AuntEdit', { goPrePage: true })}
        >
          <Text style={viewStyle.text.row}>添加新{callName}</Text>
          <RowArrow />
        </TouchableOpacity>
      )}
      <PagedRows
        pages={offered.pages}
        gap={space.block}
        // Without the row above, nothing else tells where the first one is made.
        emptyText={
          hasAddRow || contain || offered.text
            ? undefined
            : `暂无${callName}\n请到“${callName}”页添加`
        }
        renderItem={({ item }, index) =>
          renderItem ? (
            renderItem({ item: { ...item }, index })
          ) : (
            <ChooserRow
              item={item}
              isChosen={multiple ? isChosen(item) : undefined}
              needState={needState}
              onPress={tap}
              onShare={params.showBottomButton ? shareItem : undefined}
              onCall={params.showBottomButton ? callItem : undefined}
            />
          )
        }
      />
      {shareSheet}
    </View>
  );
}

const { text, space, grey, height, font, background } = viewStyle;

/**
 * matchText takes the width left by the close button and may wrap, so the strip has a minimum
 * height where the add row has a fixed one.
 */
const styles = StyleSheet.create({
  match: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 32,
    paddingLeft: space.edge,
    backgroundColor: grey.page,
  },
  matchText: { ...text.note, flex: 1, paddingVertical: 6 },
  close: { width: 44, height: 32, alignItems: 'center', justifyContent: 'center' },
  closeGlyph: { fontSize: 12, color: font.color.c999 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: height.listRow,
    marginBottom: space.block,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
});
