import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '../../../kit/Card';
import { Loaded } from '../../../kit/loading/Loaded';
import { thumbnail } from '../../../kit/form/items/thumbnail';
import { Image, Text } from '../../../look/primitives';
import { Stars } from '../../../kit/Stars';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { timeTool } from '../../../services/publicTool/timeTool';
import { queryReview } from '../api';
import type { ServiceReview } from '../records';

const scores = [
  ['责任心', 'dutyScore'],
  ['专业', 'specialityScore'],
  ['人品', 'characterScore'],
  ['态度', 'attitudeScore'],
] as const;

/** What a client has written about a visit. */
export function EvaluateDetail({ route }: ScreenProps<'EvaluateDetail'>) {
  const { id, serviceTime, productName } = route.params.serverOrder ?? {};
  const review = useLoad(async () => (id ? queryReview(id) : null), [id], { loading: '' });
  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.content}>
      <Card style={styles.card}>
        <Text style={viewStyle.text.body}>
          {`服务时间：${timeTool.YYYY_MM_DD_HH_mm(serviceTime)}`}
        </Text>
        <Text style={viewStyle.text.body}>{`项目名称：${productName || '--'}`}</Text>
      </Card>
      <Loaded from={review}>{(value) => <Review {...value} />}</Loaded>
    </ScrollView>
  );
}

function Review({ content, imgUrls, reviewList }: ServiceReview) {
  const { width } = useWindowDimensions();
  const side = (width - BESIDE_PHOTOS) / 4;
  const photos = (imgUrls ?? '').split(',').filter(Boolean);
  return (
    <>
      <Card style={styles.card}>
        <View style={styles.texts}>
          <Text style={styles.title}>详细评价</Text>
          <Text style={styles.text}>{content}</Text>
        </View>
        {photos.length > 0 && (
          <View style={styles.photos}>
            {photos.map((uri, index) => (
              <Image
                key={index}
                source={{ uri: thumbnail(uri) }}
                style={[styles.photo, { width: side, height: side }]}
              />
            ))}
          </View>
        )}
      </Card>
      {(reviewList ?? []).map((worker, index) => (
        <Card key={index} style={styles.card}>
          <View style={styles.row}>
            <Text style={styles.worker}>{worker.auntName}</Text>
            <Text style={text.body}>{timeTool.YYYY_MM_DD_HH_mm_ss(worker.addTime)}</Text>
          </View>
          {scores.map(([title, score]) => (
            <View key={score} style={styles.row}>
              <Text style={styles.label}>{title}</Text>
              <Stars score={worker[score] ?? 0} size={24} />
            </View>
          ))}
        </Card>
      ))}
    </>
  );
}

const { text, space, radius, grey, bottomSafeHeight } = viewStyle;
const INSIDE = 15;
const PHOTO_GAP = 11;
/** Page edges, card edges, and what stands between four photos. */
const BESIDE_PHOTOS = 88;
const TITLE = 70;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide + bottomSafeHeight },
  card: { marginTop: space.edge, padding: INSIDE, rowGap: space.gap },
  texts: { flexDirection: 'row' },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { ...text.body, width: TITLE, fontWeight: 'bold' },
  worker: {
    ...text.body,
    flexShrink: 1,
    minWidth: TITLE,
    paddingRight: space.gap,
    fontWeight: 'bold',
  },
  label: { ...text.body, width: TITLE },
  text: { ...text.body, flex: 1 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: PHOTO_GAP },
  photo: { borderRadius: radius.chip, backgroundColor: grey.page },
});
