import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { isSameRecord } from '../../services/values/isSameRecord';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { useLater } from '../../kit/time/useLater';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { goBackIfShown, leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { sortBy } from '../../services/request/page';
import { queryReceivers } from './api';
import { PersonName } from './PersonName';
import type { SmsReceiver } from './routes';
import { SmsAvatar } from './SmsAvatar';
import { useAskToHand } from './useAskToHand';

/** A finger that taps twice means one receiver. */
const REMOVAL = 500;

const has = (list: SmsReceiver[], { receiver }: SmsReceiver) =>
  list.some((each) => isSame(each.receiver, receiver));

/** Who gets a campaign: a whole range less some, or those who are ticked. */
export function SmsMarketingSelectPerson({
  navigation,
  route,
}: ScreenProps<'SmsMarketingSelectPerson'>) {
  const { typeInfo, selectList = [], callback } = route.params;
  const isWhole = !!typeInfo.all;
  /** Those taken out of a whole range, or else those chosen. */
  const [working, setWorking] = useState(selectList);
  /** Those who were out when the list was asked. Who goes later keeps his row: the next tap would meet somebody else. */
  const [gone, setGone] = useState(isWhole ? selectList : []);
  const isRemoving = useRef(false);
  const later = useLater();
  const pages = usePages({ type: typeInfo.id, sortInfos: sortBy('addTime') }, queryReceivers);
  const isSent = (row: SmsReceiver) => has(working, row) !== isWhole;
  const total = pages.totalCount;
  /** Missing while it is unknown how many the range holds. */
  const count = isWhole ? total && Math.max(0, total - working.length) : working.length;

  useLayoutEffect(() => navigation.setOptions({ title: '发送人员名单' }), [navigation]);

  function change(row: SmsReceiver) {
    if (isRemoving.current) {
      MessageTips.showTips('正在删除中～');
      return;
    }
    isRemoving.current = true;
    later(() => (isRemoving.current = false), REMOVAL);
    tick(row);
  }
  const tick = (row: SmsReceiver) =>
    setWorking(
      has(working, row)
        ? working.filter(({ receiver }) => !isSame(receiver, row.receiver))
        : [...working, row],
    );
  function hand() {
    if (!callback) return;
    // Nobody was shown yet, which must not read as a range without anybody in it.
    if (count === undefined && !pages.rows.length) return goBackIfShown(navigation);
    // Those who are left may all stand on pages that were not read.
    const first = pages.rows.find(isSent);
    const firstName = isWhole && count !== 0 ? first?.name || '--' : '';
    leaveWith(navigation, () =>
      callback({
        isAll: typeInfo.all,
        selectList: working,
        personInfo: { firstName, totalCount: count },
      }),
    );
  }
  useAskToHand(navigation, !isSameRecord(working, selectList), hand);

  return (
    <View style={viewStyle.style.page}>
      <Text style={styles.band}>
        发送人员名单(
        <Text style={styles.count}>{`共 ${count ?? '--'} 人`}</Text>)
      </Text>
      <PagedRows
        // Rows that are drawn as nothing would still count.
        pages={
          count === 0 && pages.rows.every((row) => has(gone, row)) ? { ...pages, rows: [] } : pages
        }
        onRefresh={() => {
          if (isWhole) setGone(working);
          pages.refresh();
        }}
        renderItem={(row) =>
          has(gone, row) ? null : (
            <SmsReceiverCell
              item={row}
              isAll={isWhole}
              isSent={isSent(row)}
              onChange={() => (isWhole ? change(row) : tick(row))}
            />
          )
        }
      />
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '确定', click: hand }]} />
    </View>
  );
}

interface SmsReceiverCellProps {
  item: SmsReceiver;
  isAll: boolean;
  isSent: boolean;
  onChange: () => void;
}

function SmsReceiverCell({ item, isAll, isSent, onChange }: SmsReceiverCellProps) {
  const person = (
    <View style={[styles.person, isAll && !isSent && styles.out]}>
      <SmsAvatar uri={item.headImgUrl} />
      <View style={styles.name}>
        <PersonName name={item.name} phone={item.phone} style={text.row} />
      </View>
    </View>
  );
  return isAll ? (
    <View style={styles.row}>
      {person}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${isSent ? '移除' : '恢复'}${item.name || ''}`}
        style={styles.mark}
        onPress={onChange}
      >
        {isSent ? (
          <Icon iconCode={glyphs.deleteType} style={styles.glyph} />
        ) : (
          <Text style={styles.back}>恢复</Text>
        )}
      </TouchableOpacity>
    </View>
  ) : (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSent }}
      style={styles.row}
      onPress={onChange}
    >
      {person}
      <ChoiceMark isOn={isSent} style={styles.glyph} />
    </TouchableOpacity>
  );
}

const { text, space, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  band: { ...text.body, padding: space.edge },
  count: { fontWeight: 'bold', color: font.color.main },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 80,
    paddingHorizontal: space.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
    backgroundColor: background.white,
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  out: { opacity: 0.4 },
  name: { flex: 1, marginLeft: space.edge },
  mark: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  glyph: { fontSize: 20, color: font.color.c666 },
  back: { ...text.body, color: font.color.main },
});
