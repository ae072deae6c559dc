import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhoneRow } from '../../kit/form/rows';
import { useTypedRefusal } from '../../kit/form/items/typedTexts';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { searchClientsByPhone } from '../clients/api';
import type { FoundClient } from '../clients/records';
import { AddrListItem } from './AddrListItem';
import type { LinkedClient } from './routes';

/** Digits from which a number says something. */
const FEWEST = 3;
const TYPING_PAUSE = 100;

/** What was typed last, once the typing pauses. */
function usePaused(text: string): string {
  const [paused, setPaused] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setPaused(text), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [text]);
  return paused;
}

/** Finds the client of an order by phone, or begins a new one. */
export function AddLink({ navigation, route }: ScreenProps<'AddLink'>) {
  const { callback } = route.params;
  const [phone, setPhone] = useState('');
  const phoneLike = usePaused(phone);
  const isSearched = phoneLike.length >= FEWEST;
  const pages = usePages(
    isSearched ? { pageSize: 20, phoneLike } : undefined,
    searchClientsByPhone,
  );
  const typedRefusal = useTypedRefusal();
  function begin() {
    const refused = typedRefusal();
    if (refused) MessageTips.showTips(refused);
    else choose({ phone });
  }
  const choose = (client: LinkedClient) => leaveWith(navigation, () => callback?.(client));
  const isAsked = phone === phoneLike || phone.length < FEWEST;
  const isUnknown =
    !!phone && isAsked && !pages.rows.length && ['idle', 'ended'].includes(pages.state);

  return (
    <View style={viewStyle.style.page}>
      <PhoneRow
        takesLandline
        required
        autoFocus
        label="联系电话"
        placeholder="请输入联系电话"
        looks={{ row: styles.phone }}
        value={phone}
        onChange={setPhone}
      />
      {isUnknown && (
        <View style={styles.unknown}>
          <Text style={viewStyle.text.body}>没有搜到结果，建议</Text>
          <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={begin}>
            <Text style={styles.link}>新建客户</Text>
          </TouchableOpacity>
        </View>
      )}
      {isSearched && !isUnknown && (
        <PagedRows
          pages={pages}
          renderItem={(client) => (
            <FoundClientRows client={client} phoneLike={phoneLike} choose={choose} />
          )}
        />
      )}
    </View>
  );
}

interface FoundClientRowsProps {
  client: FoundClient;
  phoneLike: string;
  choose: (client: LinkedClient) => void;
}

/** A client with the addresses that are known. */
function FoundClientRows({ client, phoneLike, choose }: FoundClientRowsProps) {
  const number = String(client.phone ?? '');
  const at = number.indexOf(phoneLike);
  return (
    <View>
      <View style={styles.client}>
        <Text numberOfLines={1} style={styles.name}>
          {`客户账户 客户 ${client.name ?? ''}`}
        </Text>
        <Text style={styles.number}>
          {at < 0 ? (
            number
          ) : (
            <>
              {number.slice(0, at)}
              <Text style={styles.found}>{phoneLike}</Text>
              {number.slice(at + phoneLike.length)}
            </>
          )}
        </Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={() => choose(client)}>
          <Text style={styles.link}>新建地址</Text>
        </TouchableOpacity>
      </View>
      {client.customerAddressVOList?.map((address) => (
        <AddrListItem
          key={address.id}
          address={address}
          onPress={() => choose({ ...client, customerAddressVO: address })}
        />
      ))}
    </View>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  phone: { height: 56 },
  unknown: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 180,
    marginTop: space.block,
    backgroundColor: background.white,
  },
  client: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    marginTop: space.gap,
    paddingHorizontal: space.edge,
  },
  // A long name leaves the number whole, by which the client is looked for.
  name: { ...text.body, flexShrink: 1 },
  number: { ...text.body, marginLeft: 4, marginRight: 'auto', paddingRight: space.gap },
  found: { color: font.color.main },
  link: { ...text.body, color: font.color.main },
});
