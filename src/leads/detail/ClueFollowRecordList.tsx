/*
 * Turns the pages of follow-ups into cards, each with who wrote it, when, the lead's state, the
 * noted lines, a grid of pictures and the next follow-up time. The cards hold no state: a tap on a
 * picture passes the card's whole picture list and the tapped position up to the list. The list
 * then opens its single Viewer through a ref, so one viewer serves all the rows.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { NextFollow } from '../../shared/histories/NextFollow';
import { Card } from '../../kit/Card';
import { Grid } from '../../kit/Grid';
import { Line } from '../../kit/Line';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { PagedRows } from '../../kit/list/PagedRows';
import type { Pages } from '../../kit/list/usePages';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { StateTag } from '../../kit/StateTag';
import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { useLatest } from '../../kit/useLatest';
import { Viewer, type ViewerHandle } from '../../kit/viewers/Viewer';
import { timeTool } from '../../services/publicTool/timeTool';
import { getClueStateColorAndText } from '../../shared/lead/clueState';
import { noteLines } from '../../shared/lead/clueTexts';
import type { ClueFollow } from '../../shared/lead/records';

/** What was noted on a lead, newest first. */
export function ClueFollowRecordList({ pages }: { pages: Pages<ClueFollow> }) {
  const viewer = useRef<ViewerHandle>(null);
  // Wraps each address in the object form the viewer takes and keeps the order, so index still
  // points at the tapped picture. Until the Viewer has mounted the ref is null and a tap does
  // nothing.
  const showImages = useLatest((urls: string[], index: number) =>
    viewer.current?.showImageViewer(
      urls.map((url) => ({ url })),
      index,
    ),
  );
  return (
    <View style={styles.page}>
      <PagedRows
        pages={pages}
        // On a small phone little room is left below the customer.
        empty={<ListEmptyView noDataTipText="暂无跟进记录" top={viewStyle.space.edge} />}
        renderItem={(follow) => <ClueFollowRecordCell follow={follow} onShowImages={showImages} />}
      />
      <Viewer ref={viewer} closesOnTap />
    </View>
  );
}

interface ClueFollowRecordCellProps {
  follow: ClueFollow;
  /**
   * index counts within the urls passed along with it, so both must come from the same filtered
   * list.
   */
  onShowImages: (urls: string[], index: number) => void;
}

function ClueFollowRecordCell({ follow, onShowImages }: ClueFollowRecordCellProps) {
  // addUserName and the next follow-up time are made booleans with !! before &&, because React
  // Native cannot render a bare value such as 0 outside a Text.
  const { content, clueState, nextFollowTime, addUserName, addTime } = follow;
  // The pictures come as one comma-separated string. "a.jpg,,b.jpg" gives two entries; null or an
  // empty string splits into one empty piece, which filter drops, leaving an empty list and no
  // grid.
  const pictures = (follow.picUrls ?? '').split(',').filter(Boolean);
  // The placeholder line appears only when there is neither text nor picture. With two pictures
  // and no text, lines is empty and the card shows just the grid.
  const lines = content ? noteLines(content) : pictures.length ? [] : ['无操作内容'];
  return (
    <Card>
      <View style={styles.head}>
        {!!addUserName && (
          <Text numberOfLines={1} style={[viewStyle.text.note, styles.who]}>
            {addUserName}
          </Text>
        )}
        <Text style={[viewStyle.text.hint, styles.when]}>
          {timeTool.friendConvertTime(addTime)}
        </Text>
        <StateTag {...getClueStateColorAndText(clueState)} />
      </View>
      <Line />
      <View style={styles.body}>
        {lines.map((line, index) => (
          <Text key={index} style={styles.text}>
            {line}
          </Text>
        ))}
        {pictures.length > 0 && (
          <Grid columns={3}>
            {pictures.map((picture, index) => (
              <TouchableOpacity
                key={index}
                accessibilityRole="imagebutton"
                onPress={() => onShowImages(pictures, index)}
              >
                <Image source={{ uri: resized(picture, SIZE_240) }} style={styles.picture} />
              </TouchableOpacity>
            ))}
          </Grid>
        )}
        {!!timeTool.epoch(nextFollowTime) && <NextFollow time={nextFollowTime} />}
      </View>
    </Card>
  );
}

const { space, radius, text, grey } = viewStyle;

/**
 * The time takes the width left over in the head, which pushes the state tag to the right end,
 * while a long name shrinks to one line. aspectRatio 1 makes each picture a square as wide as its
 * grid cell, so its height is known before the image loads.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.line, paddingBottom: space.gap },
  who: { flexShrink: 1 },
  when: { flex: 1 },
  body: { paddingTop: space.gap, gap: space.gap },
  text: { ...text.body, lineHeight: 24 },
  picture: {
    width: '100%',
    aspectRatio: 1,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.chip,
    borderColor: grey.frame,
    backgroundColor: grey.page,
  },
});
