/*
 * Keeps the picked workers in local state, seeded from the route's params, and hands them to the
 * commission screen when the user goes on. The search text and the three filters form one query
 * for the paged list, so changing one of them asks for other candidates but leaves the picked
 * workers alone. A tap on a row or on its leader button passes through the pure functions of
 * chosenAunts, which return the next list with its leader flags. Before the hand-over, an empty
 * choice is refused unless an appointment is still being created.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ChoosingBar } from '../../../kit/bars/ChoosingBar';
import { useLatest } from '../../../kit/useLatest';
import { PagedRows } from '../../../kit/list/PagedRows';
import { usePages } from '../../../kit/list/usePages';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { getAuntCallName } from '../../../services/login/auntCallName';
import { isSame } from '../../../services/values/isSame';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { replaceScreen, type ScreenProps } from '../../../services/navigation/navigation';
import { queryServiceProducts } from '../../service-items/api';
import { queryAssignableAunts, queryShops } from '../api';
import { BottomConfirmBar } from '../../pieces/BottomConfirmBar';
import { nowAssigned } from '../nowAssigned';
import type { AssignAuntItem } from '../records';
import { CandidateRow } from './CandidateRow';
import { withLeader, withToggled } from './chosenAunts';
import { FilterBar, type FilterChoice } from './FilterBar';
import type { DispatchedAunt } from '../routes';

/**
 * Recognised by identity when the query is built, so the filter has to offer this very object; an
 * equal copy would count as the wider choice and send no assignFlag.
 */
const FREE = { label: '显示空闲人员', value: 0 };
const availabilities: FilterChoice[] = [FREE, { label: '显示全部人员' }];
/**
 * Recognised by its label, since the chosen job may be an object built elsewhere.
 */
const ALL_JOBS: FilterChoice = { label: '全部类型' };
const ALL_SHOPS: FilterChoice = { label: '全部门店' };

type Named = NonNullable<Awaited<ReturnType<typeof queryShops>>>['dataList'];

type CandidateQuery = Parameters<typeof queryAssignableAunts>[0];

/**
 * Puts the choice that narrows nothing first. Without records it stays the only one, and a record
 * without a name gets an empty label.
 */
const choicesOf = (first: FilterChoice, records: Named) => [
  first,
  ...(records ?? []).map(({ id, name }) => ({ label: name ?? '', value: id })),
];

/**
 * Carries no leaderFlag: withToggled and withLeader set it, as it depends on who else is chosen.
 */
const asChosen = ({ id, name, phone }: AssignAuntItem): DispatchedAunt => ({
  id,
  name: name ?? '',
  phone: phone ?? '',
});

/** Chooses the workers for a visit, and who of them leads. */
export function AuntSelect({ navigation, route }: ScreenProps<'AuntSelect'>) {
  const { serviceTime, aboutProductId, aboutProductname, serviceOrderInfo } = route.params;
  const [chosen, setChosen] = useState(route.params.auntList ?? []);
  const [searchText, setSearchText] = useState<string>();
  const [availability, setAvailability] = useState<FilterChoice>(FREE);
  // The product's name is enough to start with, because the query sends the label and not the
  // value. So the first request need not wait until the products are loaded.
  const [job, setJob] = useState(
    aboutProductname ? { label: aboutProductname, value: aboutProductId } : ALL_JOBS,
  );
  const [shop, setShop] = useState(ALL_SHOPS);
  const callName = getAuntCallName();
  const products = useLoad(queryServiceProducts);
  const shops = useLoad(queryShops, [], { quiet: true });
  // Empty until the products have come. Afterwards its labels, the first one included, are also
  // what the query sends when no single job is chosen.
  const jobs = products.value ? choicesOf(ALL_JOBS, products.value.dataList) : [];

  const pages = usePages(
    {
      assignDate: serviceTime,
      assignFlag: availability === FREE ? (0 as const) : undefined,
      auntNamePhone: searchText,
      jobIntensionsList: job.label === ALL_JOBS.label ? undefined : [job.label],
      shopId: shop.value,
    },
    // The back end knows the word for all of them, too. When they come, the list does not begin anew.
    ({ jobIntensionsList = jobs.map(({ label }) => label), ...query }: CandidateQuery) =>
      queryAssignableAunts({ ...query, jobIntensionsList }),
    { quiet: true },
  );

  // Who leads the visit as it stands now, before this choice. Without a visit there is nobody, and
  // the first leader has to be set by hand.
  const leader = nowAssigned(serviceOrderInfo ?? {}).find(({ leaderFlag }) =>
    isSame(leaderFlag, 1),
  );
  // Passing the present leader gives her the lead back when she is picked beside others and none
  // of them leads. If 11 leads the visit and the user picks 12, then 11, the result is 12 with
  // flag 0 and 11 with flag 1.
  const turn = (aunt: DispatchedAunt) => setChosen(withToggled(chosen, aunt, leader?.auntId));
  // The rows are memoised, so a handler that was new on each render would make them all draw
  // again.
  const toggle = useLatest((aunt: AssignAuntItem) => turn(asChosen(aunt)));
  const lead = useLatest((aunt: AssignAuntItem) => {
    // Undefined means that she would be alone. The choice then stays as it was, so a press on the
    // leader button with nobody chosen does not pick her either.
    const next = withLeader(chosen, asChosen(aunt));
    if (next) setChosen(next);
    else MessageTips.showTips('至少选中两个人时才能设置队长');
  });
  function goOn() {
    const { serverOrderId, type, updateOrder } = route.params;
    // Sending nobody would take away those who were to come.
    if (!chosen.length && type !== 'CreateAppointment') {
      MessageTips.showTips('请选择服务人员');
      return;
    }
    // Takes the place of this screen instead of lying on top of it, so that going back from the
    // commissions leads past the choice.
    replaceScreen(navigation, 'SetupCommission', {
      auntList: chosen,
      serverOrderId,
      serviceOrderInfo,
      type,
      updateOrder,
    });
  }

  return (
    <View style={viewStyle.style.page}>
      <ChoosingBar
        chosen={chosen}
        tileOf={({ id, name }) => ({ id, name })}
        onTakeOut={turn}
        placeholder="请输入姓名/手机号"
        value={searchText}
        searchCallback={setSearchText}
        onRepeat={pages.refresh}
      />
      <FilterBar
        navigation={navigation}
        filters={[
          { choices: availabilities, chosen: availability, onChoose: setAvailability },
          {
            choices: jobs,
            chosen: job,
            onChoose: setJob,
            // Opening the filter is the way to try again after a failed load; in any other state
            // nothing is asked for anew.
            onOpen: () => products.state === 'failed' && products.load(),
          },
          {
            choices: choicesOf(ALL_SHOPS, shops.value?.dataList),
            chosen: shop,
            onChoose: setShop,
            onOpen: () => shops.state === 'failed' && shops.load(),
          },
        ]}
      >
        <PagedRows
          pages={pages}
          line
          emptyText={`暂无符合条件的${callName}\n请更换筛选条件，或到“${callName}”页添加`}
          renderItem={(aunt) => {
            // The flag is read from the chosen entry and not from the candidate, as only the
            // former follows what the user does here.
            const held = chosen.find(({ id }) => isSame(id, aunt.id));
            return (
              <CandidateRow
                aunt={aunt}
                isChosen={!!held}
                isLeader={isSame(held?.leaderFlag, 1)}
                onPress={toggle}
                onLead={lead}
              />
            );
          }}
        />
      </FilterBar>
      <BottomConfirmBar buttonText="下一步" onPress={goOn} />
    </View>
  );
}
