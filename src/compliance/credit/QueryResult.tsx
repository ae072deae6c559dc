import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { failureOf } from '../../services/failure';
import { MessageTips } from '../../services/MessageTips';
import type { ScreenProps } from '../../services/navigation';
import { timeTool } from '../../services/publicTool/timeTool';
import { queryReport } from './api';
import { creditPictures } from './creditPictures';
import {
  hasItems,
  isPaid,
  type CreditReport,
  type CreditReportItem,
} from '../../shared/credit/records';
import { cardOf, withBlacklist } from './resultCards';
import { queryNewestReport } from '../../shared/credit/api';

const TICK = 1500;
const MOST_REQUESTS = 3;

/**
 * A report that was just paid for may not be ready at once: it is asked for a few times in a row,
 * and then `again` by the user.
 */
function usePaidReport(tradeNo?: string, cardNo?: string) {
  const [report, setReport] = useState<CreditReport>();
  const [round, setRound] = useState(0);
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const asks = [
      tradeNo && (() => queryReport({ code: tradeNo })),
      cardNo && (() => queryNewestReport(cardNo)),
    ];
    let isGone = false;
    const timers = asks.map((ask) => {
      if (!ask) return undefined;
      let ticks = 0;
      const timer = setInterval(() => {
        ticks += 1;
        if (ticks > MOST_REQUESTS) {
          clearInterval(timer);
          setOver(true);
          return;
        }
        ask().then(
          (answer) => {
            if (isGone || !isPaid(answer)) return;
            // Paid, but not checked yet: the questions that are left may bring the checks.
            if (hasItems(answer)) clearInterval(timer);
            setReport((last) => (hasItems(last) && !hasItems(answer) ? last : answer));
          },
          (failure) => !isGone && MessageTips.showTips(failureOf(failure).message),
        );
      }, TICK);
      return timer;
    });
    return () => {
      isGone = true;
      timers.forEach(clearInterval);
    };
  }, [tradeNo, cardNo, round]);
  const again = () => {
    setOver(false);
    setRound(round + 1);
  };
  return { report, again: isOver ? again : undefined };
}

/** A paid report, led by the industry's blacklists. */
export function QueryResult({ route }: ScreenProps<'queryResult'>) {
  const { tradeNo, cardNo } = route.params;
  const { report, again } = usePaidReport(tradeNo, cardNo);
  const waiting = (
    <>
      <Image source={{ uri: creditPictures.waiting }} style={styles.picture} />
      <Text style={text.body}>查询中...</Text>
      {again && <Button title="刷新" onPress={again} />}
    </>
  );
  if (!report) return <View style={styles.loading}>{waiting}</View>;
  const { photoUrl, personBean, addTime } = report;
  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.content}>
      <View style={styles.band}>
        <Image source={{ uri: viewStyle.getDefaultAuntAvater(photoUrl) }} style={styles.photo} />
        <View style={styles.person}>
          <Text numberOfLines={1} style={styles.name}>
            {personBean?.name || '-'}
          </Text>
          <Text style={styles.fact}>{personBean?.cardNo || '-'}</Text>
        </View>
        <Text style={styles.fact}>{timeTool.shortTime(addTime, 'MM-DD HH:mm')}</Text>
      </View>
      <View style={styles.cards}>
        {withBlacklist(report).map((item, index) => (
          <ResultCard key={index} item={item} />
        ))}
      </View>
      {/* An empty page would pass for a clean report. */}
      {!hasItems(report) && <View style={styles.running}>{waiting}</View>}
    </ScrollView>
  );
}

function ResultCard({ item }: { item: CreditReportItem }) {
  const card = cardOf(item);
  if (!card) return null;
  const { color, stamp } = card;
  return (
    <Card style={styles.card}>
      <Text style={[text.title, !!stamp && styles.beforeStamp]}>{card.title}</Text>
      <View style={[styles.panel, { backgroundColor: card.ground }]}>
        {card.count === undefined ? (
          <Icon iconCode={card.glyph} style={[styles.glyph, { color }]} />
        ) : (
          <Text style={text.sum}>{card.count}</Text>
        )}
        <View style={styles.words}>
          <Text style={text.title}>{card.heading}</Text>
          <Text style={text.note}>{card.line}</Text>
        </View>
      </View>
      {card.details.map((detail, index) => (
        <Text key={index} style={[text.body, { color }]}>
          {detail}
        </Text>
      ))}
      {card.note !== undefined && <Text style={text.hint}>{card.note}</Text>}
      {stamp && <Icon iconCode={stamp.glyph} style={[styles.stamp, { color: stamp.color }]} />}
    </Card>
  );
}

const { text, space, radius, grey, font, colours, bottomSafeHeight } = viewStyle;
const PHOTO = 56;
/** How far the cards reach into the band. */
const OVERLAP = 24;

const styles = StyleSheet.create({
  loading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: space.edge,
    backgroundColor: colours.panel,
  },
  running: { alignItems: 'center', rowGap: space.edge, paddingTop: 60 },
  picture: { width: 128, height: 121 },
  content: { paddingBottom: space.wide + bottomSafeHeight },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.edge,
    paddingBottom: space.edge + OVERLAP,
    backgroundColor: colours.creditBand,
  },
  photo: {
    width: PHOTO,
    height: PHOTO,
    borderRadius: PHOTO / 2,
    backgroundColor: grey.page,
  },
  person: { flex: 1, marginHorizontal: space.edge },
  name: { ...text.title, color: font.color.white },
  fact: { ...text.note, color: font.color.white },
  cards: { marginTop: -OVERLAP - space.card },
  card: { rowGap: space.gap, overflow: 'hidden' },
  beforeStamp: { marginRight: 52 },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    padding: space.edge,
    borderRadius: radius.chip,
  },
  glyph: { fontSize: 32, lineHeight: 36 },
  words: { flex: 1 },
  stamp: { position: 'absolute', top: 4, right: 4, fontSize: 52, lineHeight: 56 },
});
