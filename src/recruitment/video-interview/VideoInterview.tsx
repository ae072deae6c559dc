import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card, CardTitle } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import { confirm } from '../../services/feedback/confirm';
import { Failure } from '../../services/failure';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/sending/useSend';
import { createRoom, finishRoom } from './api';
import { InterviewTimeLimitModal } from './InterviewTimeLimitModal';
import { enterRoom, inviteToRoom } from './shareRoom';
import { useRoom } from './useRoom';

const MOST_PEOPLE = 4;
const TIME_LIMIT = '时间超限';
const TIPS = [
  '1.远程面试基于微信小程序技术实现,创建房间后会生成房间号,可以直接分享给客户进入房间,也可以直接打开小程序【Quorvane】输入房间号进入面试房;',
  '2.结束面试后,房间内的人员会被退出,同时面试房间号会失效；',
  '3.最多同时支持4个人远程面试。',
].join('\n');

/** A worker and a customer meet in a mini program; here their room is opened and ended. */
export function VideoInterview({ navigation, route }: ScreenProps<'VideoInterview'>) {
  const { room, roomId, unknown, setRoomId, load, reread } = useRoom();
  const [isOverLimit, setOverLimit] = useState(false);

  const { send: create } = useSend({
    send: () => createRoom(route.params?.relativeClueId || undefined),
    stays: true,
    failed(failure) {
      const text = failure.message;
      const isLimit = text.includes(TIME_LIMIT);
      if (isLimit) setOverLimit(true);
      return isLimit ? '' : text;
    },
    next: (created) => {
      if (created.roomId) setRoomId(created.roomId);
      load();
    },
  });
  const { send: finish } = useSend({
    send: async () => {
      const { current, isShown } = await reread();
      if (current && !isShown) throw new Failure('面试房间已换成新的，请确认房间号后再结束');
      if (current) await finishRoom({ id: current.id, roomId: current.roomId });
    },
    done: '面试已结束',
    stays: true,
    next: () => {
      setRoomId(undefined);
      load();
    },
  });
  const { send: open } = useSend({
    send: async (_enter: typeof enterRoom) => (await reread()).current,
    stays: true,
    next: (current, enter) => void (current && enter(navigation, current)),
  });

  // Without an answer it may have ended all the same.
  const end = () => finish().then((isDone) => void (isDone || reread().catch(() => {})));
  const askToFinish = () =>
    confirm('结束面试，房间号将失效，房间内的人\n将会被退出房间。是否结束面试？', '确认结束', end, {
      no: '暂不结束',
    });
  const openHelp = () =>
    pageTool.navigate(navigation, 'SingleImagePreview', {
      url: `${settings.hosts.static}/hvr/help.png`,
      hiddenShare: true,
      title: '远程面试',
    });

  const isOpen = !!roomId;
  const closed = !isOpen && styles.closed;
  return (
    <ScrollView style={viewStyle.style.page}>
      <Card>
        <CardTitle text="远程面试">
          {isOpen ? (
            <Button title="结束房间" style={styles.end} onPress={askToFinish} />
          ) : unknown ? (
            unknown === 'failed' && <Button title="刷新" onPress={load} />
          ) : (
            <Button title="创建房间" onPress={() => void create()} />
          )}
        </CardTitle>
        <View style={styles.figures}>
          <Figure
            label="房间号"
            value={isOpen ? String(roomId) : unknown ? '--' : '未创建'}
            isKnown={isOpen}
          />
          <Figure
            label="当前房间人数"
            value={
              isOpen
                ? `${room ? (room.roomActorNum ?? 0) : '--'}/${MOST_PEOPLE}`
                : unknown
                  ? '--'
                  : '无'
            }
            isKnown={isOpen}
          />
        </View>
        <Button
          outlined
          size="foot"
          title="邀请家政员/客户面试"
          style={[styles.button, closed]}
          onPress={() => isOpen && void open(inviteToRoom)}
        />
        <Button
          size="foot"
          title="进入面试房间"
          style={[styles.button, closed]}
          onPress={() => isOpen && void open(enterRoom)}
        />
        <TouchableOpacity accessibilityRole="link" style={styles.help} onPress={openHelp}>
          <Text style={viewStyle.text.note}> 无法进入面试房? </Text>
          <Icon iconCode={glyphs.paleInfo} style={styles.glyph} />
        </TouchableOpacity>
      </Card>
      <View style={styles.tips}>
        <Text style={styles.tipsTitle}>小贴士:</Text>
        <Text style={viewStyle.text.note}>{TIPS}</Text>
      </View>
      <InterviewTimeLimitModal
        visible={isOverLimit}
        onClick={() => setOverLimit(false)}
        onDismiss={() => setOverLimit(false)}
      />
    </ScrollView>
  );
}

const Figure = ({ label, value, isKnown }: { label: string; value: string; isKnown: boolean }) => (
  <View style={styles.figure}>
    <Text style={[viewStyle.text.figure, !isKnown && styles.unknown]}>{value}</Text>
    <Text style={viewStyle.text.hint}>{label}</Text>
  </View>
);

const { text, space, font, colours } = viewStyle;

const styles = StyleSheet.create({
  end: { backgroundColor: colours.alarm },
  figures: { flexDirection: 'row', marginVertical: space.edge },
  figure: { flex: 1, alignItems: 'center' },
  unknown: { color: font.color.c999 },
  button: { marginTop: space.edge },
  closed: { opacity: 0.3 },
  help: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', height: 44 },
  glyph: { fontSize: 14, color: font.color.c999 },
  tips: { padding: space.edge },
  tipsTitle: { ...text.body, marginBottom: space.line, fontWeight: 'bold' },
});
