/*
 * Shows the workers' timelines page by page, and narrows them by conditions, service types, a day
 * and the filters of a further screen. Changes of these end in `narrow`, which stores the filters
 * and builds the query that the pages load with. Picking a day or opening the further screen only
 * starts a change; the query follows when the answer comes back. A tap on a timeline opens the
 * card with that worker's bookings, from which the booking form, a contract or her résumé can be
 * reached.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getContractType } from '../../shared/contract/getContractType';
import { currentCondition, type ConditionItem } from '../../kit/condition/conditions';
import { SearchBarSelect } from '../../kit/condition/SearchBarSelect';
import { useLatest } from '../../kit/useLatest';
import { PagedRows } from '../../kit/list/PagedRows';
import { NoDataView } from '../../kit/list/NoDataView';
import { usePages } from '../../kit/list/usePages';
import { useListSheet } from '../../kit/sheets/useListSheet';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLoad } from '../../kit/loading/useLoad';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { dayjs } from '../../services/values/dates';
import { isSame } from '../../services/values/isSame';
import { openDate } from '../../kit/pickers/openDate';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import type { Option } from '../../shared/worker/filterRecords';
import { queryScheduleRows, queryServiceTypes } from './api';
import { AddScheduleButton } from './AddScheduleButton';
import { AuntScheduleModal } from './AuntScheduleModal';
import { FilterSelectGrid } from './FilterSelectGrid';
import type { ScheduleEntry, ScheduleRow } from './records';
import {
  DATE,
  MORE,
  PICK_DATE,
  scheduleConditions,
  scheduleQuery,
  type BoardFilters,
} from './scheduleConditions';
import { useTappedWorker } from './useTappedWorker';
import { ROW, TimelineHead, WorkerTimeline } from './WorkerTimeline';

const DAY = 'YYYY-MM-DD';
/**
 * The source of a booking that came from a contract, the same 1 that the card labels 合同.
 */
const CONTRACT = 1;

/**
 * One shared list, so that `types` stays the same object between renders while no services are
 * loaded.
 */
const noTypes: Option[] = [];

/** Which worker is free when, in the coming twelve months. */
export function SchedulingList({ navigation }: ScreenProps<'schedulingList'>) {
  // Taken once, when the screen opens, so the timelines and the queries keep the same first month.
  // Day.js counts months from 0, hence the 1: December is 11 there and 12 here. The unchanged
  // object also lets the memoized rows skip renders.
  const [board] = useState(() => ({ year: dayjs().year(), month: dayjs().month() + 1 }));
  const [conditions, setConditions] = useState(scheduleConditions);
  const [filters, setFilters] = useState<BoardFilters>({ types: [], date: '' });
  const [query, setQuery] = useState(() => scheduleQuery(board, conditions, filters));
  const serviceTypes = useLoad(queryServiceTypes, [], { onlyAfterChange: true });
  const types = serviceTypes.value ?? noTypes;
  const typeSheet = useListSheet(serviceTypes);
  const pages = usePages(query, queryScheduleRows, { onlyAfterChange: true, choice: query });
  const { tapped, tap, close, ...worker } = useTappedWorker(board);
  useTimeOnScreen('scheduleView');

  // Lays the change over the present filters, so `narrow({ date: '' })` drops the day and keeps
  // the types. Conditions that have just been set must be passed as `changed`: React shows them in
  // `conditions` only from the next render on, and the query would be built from the old ones.
  function narrow(change: Partial<BoardFilters>, changed = conditions) {
    const next = { ...filters, ...change };
    setFilters(next);
    setQuery(scheduleQuery(board, changed, next));
  }

  function takeConditions(changed: ConditionItem[]) {
    setConditions(changed);
    const current = currentCondition(changed);
    // Three cases: another condition leaves the filters alone, a ready-made date choice drops a
    // day picked earlier, and the choice to pick a day sends no query until the day is known.
    if (current?.name !== DATE) narrow({}, changed);
    else if (current.selectedItem?.value !== PICK_DATE) narrow({ date: '' }, changed);
    else pickDate();
  }
  function pickDate() {
    const [min, max] = [dayjs(), dayjs().add(1, 'year')].map((day) => day.format(DAY));
    openDate({ min, max }, takeDate);
  }
  // The picker answers after `takeConditions` has set new conditions, so this needs the `narrow`
  // of a later render. An outdated one would build the query from the conditions before the
  // change.
  const takeDate = useLatest((date: string) => narrow({ date }));

  // The chosen types are written over the list in `more`, so the further screen starts from what
  // the type sheet chose last.
  const openMore = () =>
    pageTool.navigate(navigation, 'AuntFilterNew', {
      filterSelect: { ...filters.more, jobIntensionsList: filters.types },
      serviceTypes: types,
      onSelect: takeMore,
    });
  // Takes the types back out of the answer, so the type sheet marks the same ones. An answer
  // without a list clears them.
  const takeMore = useLatest((more: NonNullable<BoardFilters['more']>) =>
    narrow({ more, types: (more.jobIntensionsList ?? []) as BoardFilters['types'] }),
  );

  // The ways to the form on this screen all pass here, a tap on an existing booking included, so
  // each of them sends the click event.
  function openForm(params?: ParamsOf<'AddFlight'>) {
    umeng.onEventWithMap('addScheduleClick', {});
    pageTool.navigate(navigation, 'AddFlight', params ?? {});
  }
  // The card does not close itself when a booking is tapped, so it is closed here first. Bookings
  // from a contract open that contract; the others open in the form.
  function openEntry({ id, source, contractId, auntId }: ScheduleEntry) {
    close();
    if (isSame(source, CONTRACT)) {
      pageTool.navigate(navigation, 'ContractDetail', { id: contractId ?? '' });
    } else {
      openForm({ id, auntId: auntId ?? undefined });
    }
  }
  function addContract() {
    umeng.onEventWithMap('addContract', { source: '档期表' });
    pageTool.navigate(navigation, 'ContractAdd', {
      addType: getContractType(),
      auntId: worker.aunt.id,
      auntName: worker.aunt.identity?.name ?? '',
    });
  }
  // The arrow function keeps whatever the button passes to its handler from being taken for the
  // form's parameters.
  useHeaderButton(navigation, '新增档期', viewStyle.font.color.c333, () => openForm());

  // A row without a worker's id has no résumé, and a tap on its name does nothing.
  const openResume = useLatest(
    ({ auntId }: ScheduleRow) =>
      auntId && pageTool.navigate(navigation, 'AuntDetail', { id: auntId, goPrePage: true }),
  );

  return (
    <View style={viewStyle.style.page}>
      <SearchBarSelect
        usedAndroidNative={false}
        searchConditionItemData={conditions}
        onSelectChange={takeConditions}
        otherSelect={(selectType, done) => {
          // Ends the bar's own selection before a sheet or another screen opens. Any type but
          // `MORE` leads to the service types.
          done();
          if (selectType === MORE) openMore();
          else typeSheet.open();
        }}
        bodyView={
          <>
            <TimelineHead month={board.month} />
            <PagedRows
              pages={pages}
              cellHeight={ROW}
              empty={<NoDataView content="暂无家政员排班" />}
              renderItem={(row) => (
                <WorkerTimeline row={row} board={board} onName={openResume} onTimeline={tap} />
              )}
            />
            <AddScheduleButton onPress={() => openForm({ auntId: tapped?.auntId ?? '' })} />
          </>
        }
      />
      <AuntScheduleModal
        navigation={navigation}
        visible={worker.isShown}
        auntDetail={worker.aunt}
        scheduleList={worker.entries}
        modalClose={close}
        addSchedule={() => openForm({ auntId: tapped?.auntId ?? '' })}
        addContract={addContract}
        itemClick={openEntry}
      />
      <FilterSelectGrid
        visible={typeSheet.isOpen && !!serviceTypes.value}
        title="选择服务类型"
        type="multiple"
        selectLimitSize={10}
        dataSource={types}
        value={filters.types}
        onSelect={(chosen) => {
          typeSheet.close();
          narrow({ types: chosen });
        }}
        onCancel={() => {
          // Reached by leaving the sheet as well as by 不限条件, so both drop the types and build a
          // new query.
          typeSheet.close();
          narrow({ types: [] });
        }}
      />
    </View>
  );
}
