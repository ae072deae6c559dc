/*
 * Shows one tab of courses in pages of twenty and holds what its cards share: which are unfolded,
 * the picture viewer and the ways to other screens. Rows come from queryClassrooms through
 * usePages, and each card receives the same handlers, which find their course by the argument.
 * Pulling to refresh asks for the rows and also gives the counts of the surrounding screen a
 * chance to load.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useLatest } from '../../kit/useLatest';
import { loadMissing, type Load } from '../../kit/loading/useLoad';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Viewer, type ViewerHandle } from '../../kit/viewers/Viewer';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { sortBy } from '../../services/request/page';
import type { Id } from '../../services/request/sent';
import type { CloudClassroom } from '../records';
import { queryClassrooms, type ClassroomTab } from './api';
import { ClassroomCard } from './ClassroomCard';
import { useClassroomActions } from './useClassroomActions';

interface CloudClassroomListProps {
  navigation: Navigation;
  type: ClassroomTab;
  /** The numbers above the lists, which "刷新" asks for as well where they are missing. */
  counts: Pick<Load<unknown>, 'state' | 'load'>;
}

/** Courses of the cloud classroom in one state. */
export function CloudClassroomList({ navigation, type, counts }: CloudClassroomListProps) {
  const pages = usePages(
    { tab: type, pageSize: 20, sortInfos: sortBy('addTime') },
    queryClassrooms,
    { quiet: true },
  );
  // Every answer folds all cards.
  const [expanded, setExpanded] = useState<{
    /**
     * The array the ids belong to. It is compared by identity, never by content.
     */
    rows: readonly CloudClassroom[];
    ids: (Id | null | undefined)[];
  }>();
  // Ids count while pages.rows is still the array they were noted for. If rows A had course 5 open
  // and an answer brings rows B, the comparison fails and the list is empty in that same render,
  // with no effect needed to reset it.
  const ids = expanded?.rows === pages.rows ? expanded.ids : [];
  const viewer = useRef<ViewerHandle>(null);
  const { follow, promote } = useClassroomActions(navigation);

  const open = useLatest(({ id }: CloudClassroom) =>
    pageTool.navigate(navigation, 'DoubleTeacherClassDetail', { id: id ?? '' }),
  );
  // Starts from the ids valid now, so the first tap after new rows drops the old ones from the
  // state as well. With 5 and 7 open, a tap on 5 leaves 7, and another gives 7, 5.
  const expand = useLatest(({ id }: CloudClassroom) =>
    setExpanded({
      rows: pages.rows,
      ids: ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id],
    }),
  );
  // One viewer serves all cards. The optional call does nothing while it is not mounted.
  const showPicture = useLatest((url: string) => viewer.current?.showImageViewer([{ url }]));

  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        emptyText="暂无历史记录"
        onRefresh={() => {
          loadMissing(counts);
          pages.refresh();
        }}
        renderItem={(course) => (
          <ClassroomCard
            course={course}
            tab={type}
            isExpanded={ids.includes(course.id)}
            onOpen={open}
            onExpand={expand}
            onPicture={showPicture}
            onFollow={follow}
            onPromote={promote}
          />
        )}
      />
      <Viewer ref={viewer} closesOnTap />
    </View>
  );
}
