/*
 * Draws one address as a card: the person and phone with an edit button, the address line, then
 * the default choice and the order button. It keeps no state and sends nothing; each press goes
 * straight to a handler from the props. Whether the address is the default is read from the
 * record, so the mark moves only when the owner passes a changed item.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Card } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { _getAddr } from '../pieces/addressText';
import { WhiteBtns } from '../pieces/SmallButtons';
import type { ClientAddress } from '../../shared/address/clientAddress';

interface AddrBookItemProps {
  /**
   * Name and phone may be missing and are then left blank, so the heading never shows the word
   * undefined or null.
   */
  item: ClientAddress;
  /** Edits the address. */
  onPressItem: () => void;
  /**
   * Called on every press of the choice, also when this address already is the default, so the
   * handler must cope with a repeat.
   */
  setDefaultAddr: () => void;
  /** Orders a service for it. */
  xiaDan: () => void;
}

/** An address in a client's book. */
export function AddrBookItem({ item, onPressItem, setDefaultAddr, xiaDan }: AddrBookItemProps) {
  // Worked out once, since the mark, the spoken radio state, the label and its colour all have to
  // agree.
  const isDefault = isSame(item.defaultFlag, 1);
  return (
    <Card>
      <View style={styles.head}>
        <Text style={[viewStyle.text.title, styles.name]}>
          {`${item.name ?? ''} ${item.phone ?? ''}`}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="编辑地址"
          hitSlop={12}
          onPress={onPressItem}
        >
          <Icon iconCode={glyphs.edit} style={styles.edit} />
        </TouchableOpacity>
      </View>
      <Text style={styles.address}>{_getAddr(item)}</Text>
      <Line />
      <View style={styles.foot}>
        <TouchableOpacity
          accessibilityRole="radio"
          accessibilityState={{ checked: isDefault }}
          style={styles.choice}
          onPress={setDefaultAddr}
        >
          <ChoiceMark isOn={isDefault} size={18} style={styles.mark} />
          <Text style={[viewStyle.text.note, isDefault && styles.chosen]}>
            {isDefault ? '已设为默认' : '设为默认'}
          </Text>
        </TouchableOpacity>
        <WhiteBtns btnText="下单" onPress={xiaDan} />
      </View>
    </Card>
  );
}

/**
 * The name text uses viewStyle directly, while these shortcuts serve the style sheet below.
 */
const { text, space, font } = viewStyle;

/**
 * The name takes all spare width in the head row, which keeps the edit button at the right edge
 * however short the name is. In the foot row the space goes between the choice and the order
 * button instead.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
  edit: { fontSize: 18, color: font.color.c666 },
  address: { ...text.body, marginVertical: space.gap },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: space.gap,
  },
  choice: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.line },
  mark: { marginRight: space.line },
  chosen: { color: font.color.main },
});
