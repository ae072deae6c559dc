/*
 * Draws one visit as a card: time and state, the product, the client with reminder and address,
 * and a foot with the leading worker and the action buttons. The card changes nothing itself: it
 * reports a press or a chosen action to its parent, and apart from that only starts a phone call.
 * Whether commissions may still be set is worked out here from state, flag and service time, then
 * passed to VisitButtons.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Card, CardTitle } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { telTool } from '../../services/publicTool/telTool';
import { shortened } from '../../services/values/graphemes';
import { _getAddr, visitTimeText } from '../pieces/addressText';
import { Badge, GlyphLines } from '../pieces/CardRows';
import { mayStillEdit } from '../pieces/lateEdits';
import { VisitButtons, type VisitAction } from '../visits/VisitButtons';
import { nowAssigned } from '../visits/nowAssigned';
import type { CleanServiceOrder } from '../visits/records';
import { STATE_LIST2, textOf } from './states';

interface ServeRecordProps {
  item: CleanServiceOrder;
  /** Its place in the list. */
  index: number;
  /**
   * The index goes along for parents that need the row's position; ClientList3 passes a handler
   * that ignores it.
   */
  onCellActionClick: (action: VisitAction, item: CleanServiceOrder, index: number) => void;
  onPress: (item: CleanServiceOrder) => void;
  boxStyle?: StyleProp<ViewStyle>;
}

/**
 * Long names are cut to this length for display, so that the buttons beside them keep their room.
 */
const NAME_LENGTH = 3;

/** Commissions of a past visit may be set late, but not for ever. */
const mayPay = ({ state, commissionFlag, serviceTime }: CleanServiceOrder) =>
  (isSame(state, 1) || isSame(state, 2)) && !Number(commissionFlag) && mayStillEdit(serviceTime);

/** One visit, as a client's records show it. */
export function ServeRecord(props: ServeRecordProps) {
  const { item, index, onCellActionClick, onPress, boxStyle } = props;
  const aunts = nowAssigned(item);
  // The worker flagged as leader comes first, then the first one assigned. With nobody assigned
  // this is undefined, and the foot leaves out the name and the call.
  const leader = aunts.find(({ leaderFlag }) => isSame(leaderFlag, 1)) ?? aunts[0];
  // Type 2 gives 套 and type 0 gives 单; any other type leaves an empty text, for which no badge is
  // drawn.
  const kind = isSame(item.orderType, 2) ? '套' : isSame(item.orderType, 0) ? '单' : '';
  const lines: [Glyph, string][] = [
    [glyphs.person, `${item.customerName ?? ''} ${item.customerPhone ?? ''}`],
    [glyphs.reminder, item.notes || '未填写服务提醒'],
    [glyphs.place, _getAddr(item)],
  ];
  // Binds this visit and its place, so VisitButtons needs to know just the action.
  const act = (action: VisitAction) => () => onCellActionClick(action, item, index);

  // The quantity is added only when there is one: buyNum 2 with the unit 次 gives " - 2次" after the
  // name, while 0 or null adds nothing. The leader's name is shortened on screen, but the
  // accessibility label keeps it whole for screen readers. VisitButtons is rendered with or
  // without a leader and takes up the rest of the row.
  return (
    <Card style={boxStyle}>
      <CardTitle text={visitTimeText(item.serviceTime)}>
        <Text style={[viewStyle.text.body, isSame(item.state, 0) && styles.waiting]}>
          {textOf(STATE_LIST2, item.state)}
        </Text>
      </CardTitle>
      <TouchableOpacity accessibilityRole="button" onPress={() => onPress(item)}>
        <View style={styles.product}>
          {!!kind && <Badge text={kind} />}
          <Text numberOfLines={1} style={styles.name}>
            {item.productName}
            {item.buyNum ? ` - ${item.buyNum}${item.unitName ?? ''}` : ''}
          </Text>
        </View>
        <GlyphLines lines={lines} />
      </TouchableOpacity>
      <Line />
      <View style={styles.foot}>
        {leader && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`联系${leader.auntName ?? ''}`}
            style={styles.leader}
            onPress={() => void telTool.call(leader.auntPhone)}
          >
            <Text style={viewStyle.text.body}>{shortened(leader.auntName, NAME_LENGTH, '..')}</Text>
            <Icon iconCode={glyphs.roundPhone} style={styles.phone} />
          </TouchableOpacity>
        )}
        <VisitButtons state={item.state} mayPay={mayPay(item)} act={act} style={styles.buttons} />
      </View>
    </Card>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  waiting: { color: font.color.orange },
  product: { flexDirection: 'row', alignItems: 'center', marginBottom: space.line },
  name: { ...text.body, flex: 1, fontWeight: '600' },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: space.gap },
  leader: { flexDirection: 'row', alignItems: 'center' },
  phone: { marginLeft: space.line, fontSize: 16, color: font.color.main },
  buttons: { flex: 1, marginTop: 0 },
});
