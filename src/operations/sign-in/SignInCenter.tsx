/*
 * Signs the user in with the position that the map found, and shows the shop's points and today's
 * records. `SignPlace` reports a position into a ref, from which `signIn` takes it when the
 * request is made. When the user returns, an old position is dropped, a new wait is handed to
 * `hold`, and the map is mounted afresh to search again. A successful sign-in marks the day, opens
 * the prize dialog if there are points, and reloads both points and records.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { PrizeTipModal } from '../../kit/dialogs/PrizeTipModal';
import { Card } from '../../kit/Card';
import type { MapPosition } from '../../kit/map/places';
import { mayLocateNow } from '../../kit/map/PlatformMap';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useAtReturn } from '../../kit/loading/useAtReturn';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { useLatest } from '../../kit/useLatest';
import { useToday } from '../../kit/time/useToday';
import { MessageTips } from '../../services/feedback/MessageTips';
import { POSITION_PATIENCE } from '../../services/nativeAPI/location';
import type { ScreenProps } from '../../services/navigation/navigation';
import { onReturn } from '../../services/navigation/onReturn';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { useSend } from '../../kit/sending/useSend';
import { queryCredits, querySignIns, signIn } from './api';
import { SignPlace } from './SignPlace';
import { SignRecordList } from './SignRecordList';

/** Milliseconds for which the user is taken to be where he was found. Later he may be on his way to work. */
const STAY = 60_000;

/**
 * Read at mounting and on returns; it does not tick in between.
 */
const readClock = () => timeTool.format(Date.now(), 'HH:mm');

/** Signs the user in for the day, where the phone is, and shows who else has. */
export function SignInCenter({ navigation }: ScreenProps<'signInCenter'>) {
  const today = useToday(navigation);
  // A day and not a flag, so the button opens again by itself once `today` moves on.
  const [signedDay, setSignedDay] = useState<string>();
  const [points, setPoints] = useState(0);
  const [now, setNow] = useState(readClock);
  useAtReturn(() => setNow(readClock()));
  // Refs, since a new position changes nothing that is drawn here and the sending must see the
  // latest one.
  const position = useRef<MapPosition>(undefined);
  const foundAt = useRef(0);
  /** Ends the wait for it. */
  const noteFound = useRef(() => {});
  // Used as the key of `SignPlace`: a higher count throws the old one away and mounts a new one.
  const [visit, setVisit] = useState(0);
  const credits = useLoad(queryCredits, [], { quiet: true, onlyAfterChange: true });
  const records = useLoad(querySignIns, [today], { onlyAfterChange: true });

  // The list's button stands for the points as well, which have none.
  const reload = () => {
    // The records are always read again, the points by way of `loadMissing`.
    records.load();
    loadMissing(credits);
  };

  const isSigned = signedDay === today;
  const { send, hold } = useSend({
    // The ref is read at the moment of sending, not at the tap, so a position found in between
    // still goes out. It may also be undefined.
    send: () => signIn(position.current),
    loading: '签到中...',
    stays: true,
    next: (answer) => {
      // Taken from the clock at the answer, so a sign-in confirmed after midnight counts for the
      // new day.
      setSignedDay(timeTool.YYYY_MM_DD(Date.now()));
      // Without a prize this is 0, which keeps the dialog shut.
      setPoints(answer?.prize?.num ?? 0);
      credits.load();
      records.load();
    },
  });

  /** The user may have come from home to work meanwhile. */
  const comeBack = useLatest(async () => {
    setNow(readClock());
    // A position found 40 seconds ago is kept, one found 61 seconds ago is dropped.
    if (Date.now() - foundAt.current > STAY) position.current = undefined;
    // Ends the wait of an earlier return before its `resolve` is replaced below; otherwise that
    // one would last until its timer.
    noteFound.current();
    // Ends with whichever comes first: a position, another return or the timer. Resolving it again
    // later does nothing.
    const found = new Promise<void>((resolve) => {
      noteFound.current = resolve;
      // Where its map stays silent, the host is asked after half of that.
      setTimeout(resolve, 2 * POSITION_PATIENCE);
    });
    void hold(found);
    // The map searches anew only if locating is allowed. If it is not, no new search is started,
    // so the wait is ended at once.
    if (await mayLocateNow()) setVisit((count) => count + 1);
    else noteFound.current();
  });
  useEffect(() => onReturn(comeBack), [comeBack]);

  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.content}>
      <Card style={styles.credits}>
        <Text style={styles.balance}>
          当前门店积分：
          <Text style={styles.points}>{credits.value ? (credits.value.balance ?? 0) : '--'}</Text>
        </Text>
        <Button
          outlined
          size="small"
          title="积分明细"
          onPress={() => pageTool.navigate(navigation, 'CreditDetails')}
        />
      </Card>
      <Card>
        <SignPlace
          key={visit}
          onPosition={(found) => {
            // The position is stored before the wait ends, so whoever waited finds it in place.
            position.current = found;
            foundAt.current = Date.now();
            noteFound.current();
          }}
        />
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={isSigned ? 1 : 0.5}
          style={[styles.sign, isSigned && styles.signed]}
          onPress={() => (isSigned ? MessageTips.showTips('你已签过到') : void send())}
        >
          <Text style={styles.signText}>{isSigned ? '已签到' : '签到'}</Text>
          {!isSigned && <Text style={styles.now}>{now}</Text>}
        </TouchableOpacity>
        <Text style={styles.count}>今日已签到{records.value?.length ?? '--'}次</Text>
      </Card>
      <SignRecordList
        records={{ ...records, load: reload }}
        toDate={today}
        onClick={() => pageTool.navigate(navigation, 'SignCalendar', { initDate: today })}
      />
      <PrizeTipModal
        visible={points > 0}
        text1="签到成功！获得积分"
        text2={`${points}分`}
        hanleOk={() => setPoints(0)}
      />
    </ScrollView>
  );
}

const { text, space, font, bottomSafeHeight } = viewStyle;
/**
 * Width and height of the sign-in button; half of it as the radius makes a circle.
 */
const SIGN = 76;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide + bottomSafeHeight },
  credits: { flexDirection: 'row', alignItems: 'center' },
  balance: { ...text.row, flex: 1 },
  points: { ...text.figure, color: font.color.main },
  sign: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIGN,
    height: SIGN,
    marginTop: space.edge,
    borderRadius: SIGN / 2,
    backgroundColor: font.color.main,
  },
  signed: { backgroundColor: font.color.c999 },
  signText: { ...text.title, color: font.color.white },
  now: { ...text.note, color: font.color.white },
  count: { ...text.note, marginTop: space.gap, textAlign: 'center' },
});
