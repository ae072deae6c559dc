import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { telTool } from '../../services/publicTool/telTool';
import type { MicrositeVisitor } from './records';

const leadStates: Record<string, string | undefined> = {
  1: '待跟进',
  3: '跟进中',
  4: '已面试',
  5: '已签约',
  9: '已失效',
};

/** "2026-05-20 09:30 来自朋友圈" */
export const visitText = ({ day, time, source }: MicrositeVisitor): string =>
  `${day ? `${day} ` : ''}${time || ''}${source ? ` 来自${source}` : ''}`;

/** A state of 0 means that no lead was made. */
export const hasLead = ({ clueVo }: MicrositeVisitor): boolean => !!Number(clueVo?.state);

interface VisitorCardProps {
  visitor: MicrositeVisitor;
  onCopyName: (name: string) => void;
  /** Makes a lead of the visitor, or goes on with the one that there is. */
  onFollow: (visitor: MicrositeVisitor) => void;
}

export function VisitorCard({ visitor, onCopyName, onFollow }: VisitorCardProps) {
  const { nickName, phone, headImgUrl, province, city, clueVo } = visitor;
  return (
    <Card>
      <View style={styles.head}>
        <Image
          source={{ uri: headImgUrl || viewStyle.defaultHeader.defaultCustomer }}
          style={styles.portrait}
        />
        <View style={styles.lines}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {nickName || '未授权昵称'}
            </Text>
            <Text numberOfLines={1} style={styles.place}>{`${province || ''}${city || ''}`}</Text>
            <Text style={styles.state}>{leadStates[String(clueVo?.state)]}</Text>
          </View>
          <View style={[styles.line, styles.wrapped]}>
            <Text numberOfLines={1} style={text.note}>
              {phone || '手机号未授权'}
            </Text>
            <Text numberOfLines={1} style={styles.visit}>
              {visitText(visitor)}
            </Text>
          </View>
        </View>
      </View>
      <View style={styles.buttons}>
        <Button
          outlined
          title="复制昵称"
          disabled={!nickName}
          style={styles.button}
          onPress={() => onCopyName(nickName!)}
        />
        <Button
          outlined
          title="拨打电话"
          disabled={!phone}
          style={styles.button}
          onPress={() => telTool.call(phone)}
        />
        <Button
          title={hasLead(visitor) ? '去跟进' : '创建跟进'}
          disabled={!phone}
          style={styles.button}
          onPress={() => onFollow(visitor)}
        />
      </View>
    </Card>
  );
}

const { text, space, radius, grey, font } = viewStyle;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', columnGap: space.edge },
  portrait: { width: 50, height: 50, borderRadius: radius.chip, backgroundColor: grey.page },
  lines: { flex: 1, rowGap: space.line },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.title, flexShrink: 1 },
  place: { ...text.note, flexShrink: 1 },
  state: { ...text.body, marginLeft: 'auto', color: font.color.main },
  // On a narrow phone the visit takes a line of its own.
  wrapped: { flexWrap: 'wrap' },
  visit: { ...text.hint, marginLeft: 'auto' },
  buttons: { flexDirection: 'row', columnGap: space.edge, marginTop: space.edge },
  button: { flex: 1, minWidth: 0 },
});
