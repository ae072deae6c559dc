import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoosingBar } from '../../../kit/bars/ChoosingBar';
import { Button } from '../../../kit/buttons/Button';
import { DropDownPanel } from '../../../kit/DropDownPanel';
import { useLatest } from '../../../kit/useLatest';
import { Icon } from '../../../look/Icon';
import { Line } from '../../../kit/Line';
import { PagedRows } from '../../../kit/list/PagedRows';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { MessageTips } from '../../../services/feedback/MessageTips';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { useBackKey } from '../../../kit/leaving/useBackKey';
import { useSend } from '../../../kit/sending/useSend';
import { syncAunts } from '../api';
import { MinistrySyncState, type ReportedAunt } from '../records';
import { CheckMark } from './CheckMark';
import { MinistryAuntCell } from './MinistryAuntCell';
import { SyncNoticeModal } from './SyncNoticeModal';
import { isEditable, syncStateOf, syncStates } from './syncTexts';
import { useReportedAunts } from './useReportedAunts';

const filters = [...syncStates.map(({ text }) => text), '全部状态'];

/** The company's workers, to be reported to the ministry. */
export function CommerceMinistryAuntList({ navigation }: ScreenProps<'CommerceMinistryAuntList'>) {
  const [wanted, setWanted] = useState<{ text: string; state?: number }>({ text: '' });
  const [isFilterOpen, setFilterOpen] = useState(false);
  const [isNoticeOpen, setNoticeOpen] = useState(false);
  const [chosen, setChosen] = useState<readonly ReportedAunt[]>([]);
  const pages = useReportedAunts(navigation, wanted);

  useBackKey(navigation, () => setFilterOpen(false), isFilterOpen);

  const offered = pages.rows.filter(({ id }) => id);
  const isChosen = (aunt: ReportedAunt) => chosen.some(({ id }) => isSame(id, aunt.id));
  const areAllChosen = offered.length > 0 && offered.every(isChosen);

  const choose = useLatest((aunt: ReportedAunt) => {
    if (!aunt.id) return;
    setChosen(isChosen(aunt) ? chosen.filter(({ id }) => id !== aunt.id) : [...chosen, aunt]);
  });
  const open = useLatest((aunt: ReportedAunt) => {
    if (isEditable(aunt)) {
      pageTool.navigate(navigation, 'AuntEdit', { id: aunt.id, type: 'edit' });
    } else MessageTips.showTips('已同步的家政员不能修改信息');
  });

  const { send: sync } = useSend({
    send: () => syncAunts(chosen.flatMap(({ id }) => id ?? [])),
    loading: '同步阿姨。。。',
    done: '同步中。。。',
    stays: true,
  });
  function confirm() {
    const { rows, state } = pages;
    const areRead = rows.length > 0 || state === 'ended';
    if (areRead && rows.every((aunt) => syncStateOf(aunt) === MinistrySyncState.done)) {
      MessageTips.showTips('没有未同步的家政员信息！');
    } else if (!chosen.length) MessageTips.showTips('请选择您要上传的服务员');
    else void sync();
  }

  return (
    <View style={viewStyle.style.page}>
      <View style={styles.bar}>
        <ChoosingBar
          chosen={chosen}
          tileOf={({ id, identity }) => ({ id: id ?? undefined, name: identity?.name })}
          onTakeOut={choose}
          placeholder="搜索阿姨"
          value={wanted.text}
          searchCallback={(text) => setWanted({ ...wanted, text })}
          style={styles.search}
        />
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.filter}
          onPress={() => setFilterOpen(!isFilterOpen)}
        >
          <Text style={viewStyle.text.body}>{filters[wanted.state ?? -1] ?? '同步状态'}</Text>
          <Icon iconCode={glyphs.triangleDown} style={styles.triangle} />
        </TouchableOpacity>
      </View>
      <View style={styles.list}>
        <PagedRows
          pages={pages}
          emptyText="暂无家政员信息"
          gap={space.card}
          renderItem={(aunt) => (
            <MinistryAuntCell
              aunt={aunt}
              isChosen={isChosen(aunt)}
              onChoose={choose}
              onPress={open}
            />
          )}
        />
        <DropDownPanel
          show={isFilterOpen}
          shade={background.black_0_7}
          maxHeight={filters.length * (height.listRow + 1)}
          onCancel={() => setFilterOpen(false)}
        >
          {filters.map((name, index) => (
            <TouchableOpacity
              key={name}
              accessibilityRole="button"
              onPress={() => {
                setWanted({ ...wanted, state: index });
                setFilterOpen(false);
              }}
            >
              <Text style={[styles.option, index === wanted.state && styles.chosen]}>{name}</Text>
              <Line inset />
            </TouchableOpacity>
          ))}
        </DropDownPanel>
      </View>
      <View style={styles.foot}>
        <CheckMark
          label="全选"
          text="全选"
          isChosen={areAllChosen}
          style={styles.all}
          onPress={() => setChosen(areAllChosen ? [] : offered)}
        />
        <Button title="同步数据" onPress={() => setNoticeOpen(true)} />
        <Button
          outlined
          title="新增家政员"
          color={font.color.white}
          onPress={() => pageTool.navigate(navigation, 'AuntEdit', {})}
        />
      </View>
      <SyncNoticeModal
        visible={isNoticeOpen}
        onClose={() => setNoticeOpen(false)}
        onConfirm={confirm}
      />
    </View>
  );
}

const { space, height, font, background, bottomSafeHeight } = viewStyle;
const FOOT = 50;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    marginBottom: space.card,
    backgroundColor: background.white,
  },
  search: { flex: 1 },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    columnGap: space.line,
    paddingRight: space.edge,
  },
  triangle: { fontSize: 12, color: font.color.c666 },
  list: { flex: 1 },
  option: {
    ...viewStyle.text.row,
    lineHeight: height.listRow,
    paddingHorizontal: space.edge,
  },
  chosen: { color: font.color.main },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    height: FOOT + bottomSafeHeight,
    paddingRight: space.edge,
    paddingBottom: bottomSafeHeight,
    backgroundColor: font.color.c333,
  },
  all: { flex: 1, alignSelf: 'stretch', paddingLeft: space.edge },
});
