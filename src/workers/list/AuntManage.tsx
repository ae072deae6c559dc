import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { PagedSectionList, type PagedSectionListHandle } from '../../kit/list/PagedSectionList';
import { useLatest } from '../../kit/useLatest';
import { viewStyle } from '../../look/viewStyle';
import { useBackKey } from '../../kit/leaving/useBackKey';
import { useLoad } from '../../kit/loading/useLoad';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { AuntDropFilterPanel } from '../choosers/AuntDropFilterPanel';
import { loadServiceTypes } from '../choosers/filterOptions';
import type { AuntRecord } from '../../shared/worker/records';
import { AuntListCell } from '../../shared/worker/AuntListCell';
import {
  countBoxOf,
  countQuery,
  firstQuery,
  sortTypeOf,
  withCountBox,
  withNextSort,
} from './auntListQuery';
import { AuntManageBar } from './AuntManageBar';
import { AuntManageHeader } from './AuntManageHeader';
import { useAuntActions } from '../../shared/resume-sharing/useAuntActions';
import { countAunts } from '../api';
import type { AuntListQuery } from '../../shared/worker/api';
import { useAuntsNearby } from '../../shared/worker/useAuntsNearby';

/** The workers tab. */
export function AuntManage({ navigation }: ScreenProps<'AuntManage'>) {
  const [query, setQuery] = useState(firstQuery);
  const [isPanelOpen, setPanelOpen] = useState(false);
  const { pages, position } = useAuntsNearby(query, { quiet: true });
  const counts = useLoad(countAunts, [{ ...countQuery(query), ...position }], {
    onlyAfterChange: true,
  });
  const jobTypes = useLoad(loadServiceTypes, [], { onlyAfterChange: true });
  const list = useRef<PagedSectionListHandle>(null);
  const { open, share, call, shareSheet } = useAuntActions(navigation);
  useBackKey(navigation, () => setPanelOpen(false), isPanelOpen);

  const ask = (change: (held: AuntListQuery) => AuntListQuery) => {
    setPanelOpen(false);
    setQuery(change);
  };
  const leaveFor = (route: 'AuntFilter' | 'AuntSearch' | 'AuntEdit') => () => {
    setPanelOpen(false);
    pageTool.navigate(navigation, route);
  };

  const shareRow = useLatest((aunt: AuntRecord) => {
    umeng.onEventWithMap('shareHousekeeperClick', {});
    share(aunt);
  });
  const callRow = useLatest((aunt: AuntRecord) => {
    umeng.onEventWithMap('callHousekeeperClick', {});
    call(aunt);
  });

  const sortType = sortTypeOf(query);
  const drawRow = useCallback(
    (aunt: AuntRecord) => (
      <AuntListCell
        item={aunt}
        sortType={sortType}
        onClick={open}
        onShare={shareRow}
        onPhone={callRow}
      />
    ),
    [sortType, open, shareRow, callRow],
  );

  return (
    <View style={viewStyle.style.page}>
      <AuntManageHeader
        onFilter={leaveFor('AuntFilter')}
        onSearch={leaveFor('AuntSearch')}
        onAdd={leaveFor('AuntEdit')}
      />
      <PagedSectionList
        ref={list}
        pages={pages}
        renderItem={drawRow}
        header={<Advertising type={AdvertisingTypeEnum.aunt} navigation={navigation} />}
        bar={
          <AuntManageBar
            counts={counts.value}
            box={countBoxOf(query)}
            onBox={(box) => ask((held) => withCountBox(held, box))}
            jobType={query.jobIntensionsList[0]}
            isPanelOpen={isPanelOpen}
            onJobType={() => {
              if (!isPanelOpen) {
                list.current?.raiseBar();
                if (jobTypes.state === 'failed') jobTypes.load();
              }
              setPanelOpen(!isPanelOpen);
            }}
            sortType={sortType}
            onSort={() => ask(withNextSort)}
          />
        }
        emptyText="点击右上角 + 录入第一个家政员"
        gap={8}
        onRefresh={() => {
          if (pages.refresh()) counts.load();
        }}
        isLocked={isPanelOpen}
      />
      <AuntDropFilterPanel
        show={isPanelOpen}
        showType={0}
        cateList={jobTypes.value ?? []}
        onSelectChange={(change) => ask((held) => ({ ...held, ...change }))}
        onCancel={() => setPanelOpen(false)}
      />
      {shareSheet}
    </View>
  );
}
