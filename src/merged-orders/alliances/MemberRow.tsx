/*
 * Draws a member's picture, name, company and role, with up to two buttons. The role decides
 * colour and tag; the buttons depend on who is looking as well, and taps are passed to the owner
 * of the list.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import type { Id } from '../../services/request/sent';
import { heDanPictures } from '../pictures';
import type { UnionMemberRecord } from '../records';

interface MemberRowProps {
  member: UnionMemberRecord;
  /** The user has founded the alliance. */
  isOwner: boolean;
  /**
   * The user who is looking, compared with the one who added the member to decide on the second
   * button.
   */
  userId?: Id | null;
  onRemove: () => void;
  /**
   * Reached from every row for the founder, and for others from the rows of members they added
   * themselves.
   */
  onOpen: () => void;
}

/** One company in the alliance. */
export function MemberRow({ member, isOwner, userId, onRemove, onOpen }: MemberRowProps) {
  const { name, companyName, headImgUrl, memberType, addUserId } = member;
  // Type 0 is the founder, and other values are tagged as a member. Removing asks for a type above
  // 0 instead, so a founder or a member of unknown type gets no such button: Number(undefined) is
  // NaN, and NaN > 0 is false.
  const isFounder = isSame(memberType, 0);
  const color = isFounder ? font.color.orange : font.color.main;
  return (
    <View style={styles.row}>
      <Image source={{ uri: headImgUrl || heDanPictures.avatar }} style={styles.avatar} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={[styles.tag, { color, borderColor: color }]}>
            {isFounder ? '发起人' : '成员'}
          </Text>
        </View>
        <Text numberOfLines={1} style={text.hint}>
          {companyName || 'A公司'}
        </Text>
      </View>
      {isOwner && Number(memberType) > 0 && (
        <Button outlined size="small" title="踢出" style={styles.button} onPress={onRemove} />
      )}
      {(isOwner || isSame(addUserId, userId)) && (
        <Button size="small" title="查看" style={styles.button} onPress={onOpen} />
      )}
    </View>
  );
}

const { text, space, radius, grey, font } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    padding: space.edge,
    borderRadius: radius.card,
    backgroundColor: grey.page,
  },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  name: { ...text.body, flexShrink: 1 },
  tag: {
    ...text.tag,
    flexShrink: 0,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: radius.tag,
  },
  button: { minWidth: 56, width: 56 },
});
