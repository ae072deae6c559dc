/*
 * Shows the company's recruitment column: two switches, the leads in it, and the ways to share it
 * or add to it. Three loads bring the column's state, the shop and the notice setting, and the
 * state decides whether the leads are asked for or a closed picture takes their place. A switch
 * sends its change and then loads the setting again. Deleting a card clears the lead's flag and
 * takes its row out of the loaded pages.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Advertising } from '../../shared/advertising/Advertising';
import { AdvertisingTypeEnum } from '../../shared/advertising/enums';
import { Button } from '../../kit/buttons/Button';
import { SwitchRow } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { Icon } from '../../look/Icon';
import { PagedRows } from '../../kit/list/PagedRows';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { useLatest } from '../../kit/useLatest';
import { Image, Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import type { ClueInfo } from '../../shared/lead/records';
import { getAuntCallName } from '../../services/login/auntCallName';
import { settings } from '../../config/settings';
import { isSame } from '../../services/values/isSame';
import { confirm, inform } from '../../services/feedback/confirm';
import type { ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { useSend } from '../../kit/sending/useSend';
import {
  changeColumn,
  changeGrabNotice,
  queryColumnState,
  queryGrabNotice,
  saveColumnState,
} from './api';
import { ColumnCard } from './ColumnCard';
import { ColumnShareSheet } from './ColumnShareSheet';
import { queryClues } from '../../shared/lead/api';

/**
 * Empty texts silence the list's footer in these three cases; a text that is not named here is not
 * replaced.
 */
const onlyFailures = { loading: '', more: '', end: '' };

/** Little room is left below the switches. */
const EMPTY_TOP = 12;

/** The company's demands that workers see in a mini program, and whether they see them. */
export function WantedCol({ navigation }: ScreenProps<'wantedCol'>) {
  const state = useLoad(queryColumnState, [], { failed: '查询分享设置失败' });
  const shop = useLoad(appTool.getShopInfo, [], { failed: '查询分享设置失败' });
  const notice = useLoad(queryGrabNotice, [], { failed: '查询通知设置失败' });
  const [isSharing, setSharing] = useState(false);
  // Open until the setting says otherwise, so that the demands come at once.
  const isOpen = !state.value || isSame(state.value.recruitState, 1);
  // Derived from the loaded setting and not kept apart, so the switch turns only when the load
  // after a change brings the new value. If the backend still says 1, it stays on.
  const hasNotice = isSame(notice.value?.selectedFlag, 1);
  const shopName = shop.value?.name ?? '';
  // A closed column passes false and asks for no leads; opening it brings the query back and with
  // it a new request.
  const pages = usePages(
    isOpen && { recruitFlag: 1, pageSize: 20, sortInfos: sortBy('recruitTime') },
    queryClues,
    { failed: '查询线索单失败,请稍后重试' },
  );
  // Only the first row is looked at, so the day in the head is that of the lead the sorting puts
  // first, not the latest among the rows.
  const [newest] = pages.rows;
  // The last follow-up goes before the day the lead was added, and a time of 0 counts as missing.
  const newestTime = newest?.lastFollow?.addTime || newest?.addTime;
  // It stays when the last lead has gone.
  const [updated, setUpdated] = useState(newestTime);
  // Setting state during a render is allowed here because the condition ends it: React renders
  // again at once, and by then the two times are equal.
  if (newestTime && newestTime !== updated) setUpdated(newestTime);

  // The number given to `changeState` goes straight into the request: 1 opens the column, 0 closes
  // it.
  const { send: changeState } = useSend({
    send: saveColumnState,
    failed: '操作失败',
    stays: true,
    next: state.load,
  });
  const { send: changeNotice } = useSend({
    send: changeGrabNotice,
    failed: '更改通知设置失败',
    stays: true,
    next: notice.load,
  });
  const { send: remove } = useSend({
    // The flag 0 takes the lead out of the column but does not delete the lead itself; the screen
    // for batches asks for leads with just this flag.
    send: ({ id }: ClueInfo) => changeColumn([id], 0),
    done: '操作成功',
    failed: '操作失败,请稍后重试',
    stays: true,
    // The second argument is the lead that was sent, so the row is found by its id and not by its
    // place in a list that may have moved meanwhile.
    next: (_, { id }) => pages.remove(id),
  });

  const flipColumn = () => {
    // Without an answer the switch shows only an assumption, so a tap loads the setting and
    // changes nothing. A null answer counts as loaded and passes on, with the column taken as
    // open.
    if (state.value === undefined) return state.load();
    if (!isOpen) {
      void changeState(1);
      return;
    }
    // Only closing is asked about, since it stops workers from taking the orders; opening is sent
    // at once.
    confirm('关闭招聘栏后，招聘栏订单将不能被抢', '确认关闭', () => void changeState(0));
  };
  const flipNotice = () => {
    // The same guard as for the column: nothing is changed before the stored setting is known.
    if (notice.value === undefined) return notice.load();
    if (hasNotice) {
      void changeNotice(false);
      return;
    }
    // Turning the notice on waits until the message is acknowledged, while turning it off needs no
    // message.
    inform(
      '开启后，当前账号发布的信息，只要有人抢单成功，就会通过软件给你推送消息。',
      '我知道了',
      () => void changeNotice(true),
    );
  };
  const open = useLatest(({ id }: ClueInfo) =>
    pageTool.navigate(navigation, 'ClueDetails', { clueId: id }),
  );

  // Given to the list as its header, so it belongs to the open column only and is not drawn while
  // the column is closed.
  const head = (
    <View style={styles.head}>
      <View style={styles.line}>
        <Icon iconCode={glyphs.loudspeaker} style={styles.glyph} />
        <Text style={viewStyle.text.title}>我的招聘栏</Text>
      </View>
      <View style={styles.box}>
        <Text style={styles.total}>
          {shopName}所有订单{'\n'}共{pages.totalCount ?? '--'}单
        </Text>
        {!!updated && (
          <Text style={viewStyle.text.hint}>{timeTool.shortTime(updated, 'MM-DD')}更新</Text>
        )}
      </View>
    </View>
  );

  return (
    <View style={viewStyle.style.page}>
      <Advertising type={AdvertisingTypeEnum.recruitment} navigation={navigation} />
      <FormRows>
        <SwitchRow label="自动分享到我的招聘栏" value={isOpen} onChange={flipColumn} />
        <SwitchRow label="有人抢单成功通知我" value={hasNotice} onChange={flipNotice} />
      </FormRows>
      <Text style={styles.note}>
        招聘栏信息将公开可见，{getAuntCallName()}可以查看所有招聘栏信息（有效期为1个月）
      </Text>
      {isOpen ? (
        <>
          <PagedRows
            pages={pages}
            header={head}
            footerWords={onlyFailures}
            onRefresh={() => {
              pages.refresh();
              // The settings and the shop are read along with the rows. If the column has been
              // closed elsewhere, the pull thus replaces the list by the closed picture.
              [state, shop, notice].forEach(({ load }) => load());
            }}
            empty={<ListEmptyView top={EMPTY_TOP} />}
            gap={12}
            gapColor={viewStyle.grey.page}
            renderItem={(clue) => <ColumnCard clue={clue} onOpen={open} onDelete={remove} />}
          />
          <View style={styles.foot}>
            <Button
              outlined
              size="foot"
              title="分享"
              style={styles.button}
              onPress={() => setSharing(true)}
            />
            <Button
              size="foot"
              title="批量招聘"
              style={styles.button}
              onPress={() => pageTool.navigate(navigation, 'BatchRecruitment')}
            />
          </View>
        </>
      ) : (
        <View style={styles.closed}>
          <Image
            source={{ uri: `${settings.hosts.picture}/lqht/recruitment_nodata.png` }}
            resizeMode="contain"
            style={styles.picture}
          />
          <Text style={viewStyle.text.body}>{shopName}的招聘栏暂未开放</Text>
        </View>
      )}
      <ColumnShareSheet
        navigation={navigation}
        visible={isSharing}
        onCancel={() => setSharing(false)}
      />
    </View>
  );
}

const { text, space, radius, font, background, bottomSafeHeight } = viewStyle;

/**
 * Where the safe height at the bottom is 0, the foot falls back to the ordinary edge; the two are
 * not added up.
 */
const styles = StyleSheet.create({
  note: { ...text.hint, padding: space.edge },
  head: { paddingHorizontal: space.edge, paddingBottom: space.edge },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  glyph: { fontSize: 18, color: font.color.main },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    marginTop: space.gap,
    padding: space.edge,
    borderRadius: radius.card,
    backgroundColor: background.mainThemeColor10,
  },
  total: { ...text.body, flex: 1 },
  foot: {
    flexDirection: 'row',
    columnGap: space.edge,
    padding: space.edge,
    paddingBottom: bottomSafeHeight || space.edge,
    backgroundColor: background.white,
  },
  button: { flex: 1 },
  closed: { alignItems: 'center', rowGap: space.edge, paddingTop: 60 },
  picture: { width: 160, height: 120 },
});
