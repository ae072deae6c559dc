/*
 * Lists what learners wrote about a course, with portrait, masked name, time, stars and text.
 * Loading is left to the caller, whose load comes in as a prop; once it has a value, an empty list
 * gives the view without data and any other ends with a closing line.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Line } from '../../kit/Line';
import { NoDataView } from '../../kit/list/NoDataView';
import { Loaded } from '../../kit/loading/Loaded';
import { Image, Text } from '../../look/primitives';
import { Stars } from '../../kit/Stars';
import { viewStyle } from '../../look/viewStyle';
import type { Load } from '../../kit/loading/useLoad';
import type { CourseComment } from '../records';
import { maskName } from '../../services/values/maskPerson';

/** What learners say of a course. */
export function CourseComments({ from }: { from: Load<CourseComment[]> }) {
  // The height of the window serves as least height, so the grey ground fills the screen under few
  // comments or none. The hook renders anew when the window changes, for instance on rotation.
  const { height } = useWindowDimensions();
  // Names pass through maskName before they are shown. A missing score counts as 0 for the stars
  // and the text alike, and a score of 4 reads 4.0分. A line parts the comments but does not follow
  // the last one.
  return (
    <View style={[styles.page, { minHeight: height }]}>
      <Loaded from={from}>
        {(comments) =>
          comments.length ? (
            <>
              {comments.map((comment, index) => (
                <View key={comment.id ?? index} style={styles.comment}>
                  <View style={styles.head}>
                    <Image
                      source={{ uri: comment.commenterHeadUrl || viewStyle.image.placeHolder }}
                      style={styles.portrait}
                    />
                    <View style={styles.who}>
                      <Text style={text.body}>{maskName(comment.commenterName)}</Text>
                      <Text style={text.hint}>{comment.addTime || '--'}</Text>
                    </View>
                    <Stars score={comment.score ?? 0} size={14} />
                    <Text style={styles.score}>{comment.score ?? 0}.0分</Text>
                  </View>
                  <Text style={text.body}>{comment.content}</Text>
                  {index < comments.length - 1 && <Line />}
                </View>
              ))}
              <Text style={styles.end}>没有更多数据了...</Text>
            </>
          ) : (
            <NoDataView content="额偶，这里空空如也~" />
          )
        }
      </Loaded>
    </View>
  );
}

const { text, space, grey, font } = viewStyle;
/**
 * Width and height share this number and the radius is half of it, 20, which makes the portrait a
 * circle. Changing it here keeps the shape.
 */
const PORTRAIT = 40;

const styles = StyleSheet.create({
  page: { backgroundColor: grey.page },
  comment: { rowGap: space.gap, paddingTop: space.edge, paddingHorizontal: space.edge },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  portrait: { width: PORTRAIT, height: PORTRAIT, borderRadius: PORTRAIT / 2 },
  who: { flex: 1 },
  score: { ...text.note, color: font.color.yellow1 },
  end: { ...text.hint, paddingVertical: space.wide, textAlign: 'center' },
});
