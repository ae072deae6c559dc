/*
 * Demonstrates components that move under the finger or by themselves: swipe rows, a ticker,
 * swiped pages, a sortable photo grid and stars. The three page titles feed the first three, and
 * the row style gives them a common height. Only Rows and Score hold state; the other samples run
 * on module constants and a callback that does nothing.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { photoEntry, SortablePhotoGrid } from '../../../kit/form/SortablePhotoGrid';
import { SwipeRow, swipeMenus } from '../../../kit/list/SwipeRow';
import { Text } from '../../../look/primitives';
import { Stars } from '../../../kit/Stars';
import { pictures } from '../../../look/pictures';
import { viewStyle } from '../../../look/viewStyle';
import { Ticker } from '../../../kit/Ticker';
import { ViewPage } from '../../../kit/ViewPage';
import type { Sample } from './sample';

const { text, space, background } = viewStyle;
const pages = ['第一页', '第二页', '第三页'];
const ignore = () => {};

function Rows() {
  // Kept in state so that its identity is stable across renders; all three rows receive this same
  // value.
  const [menus] = useState(swipeMenus);
  // The title doubles as the key, so the entries of pages must stay distinct.
  return pages.map((title) => (
    <SwipeRow key={title} menus={menus}>
      <View style={styles.action} />
      <Text style={styles.row}>{title}</Text>
    </SwipeRow>
  ));
}

function Score() {
  const [score, setScore] = useState(3);
  return <Stars score={score} size={24} onChange={setScore} />;
}

/**
 * A component and not an inline element, because useWindowDimensions is a hook and must run while
 * a component renders. It also makes the width follow a rotation or resize.
 */
const TurningPages = () => (
  <Ticker
    items={pages}
    width={useWindowDimensions().width}
    height={50}
    pause={2000}
    canSwipe
    renderItem={(title) => <Text style={styles.row}>{title}</Text>}
    onPress={ignore}
  />
);

/**
 * Built once on load, so the grid is handed the same array on every render.
 */
const photos = [pictures.auntWoman, pictures.auntMan].map(photoEntry);

export const movingSamples: Sample[] = [
  { title: 'SwipeRow：左滑', render: () => <Rows /> },
  {
    title: 'Ticker：自动翻页，可滑动',
    render: () => <TurningPages />,
  },
  {
    title: 'ViewPage：滑动翻页',
    render: () => (
      <ViewPage>
        {pages.map((title) => (
          <Text key={title} style={styles.row}>
            {title}
          </Text>
        ))}
      </ViewPage>
    ),
  },
  {
    title: 'SortablePhotoGrid：长按拖动排序',
    render: () => (
      <SortablePhotoGrid
        title="照片"
        imageList={photos}
        finishUp={ignore}
        deletePic={ignore}
        style={styles.photos}
      />
    ),
  },
  { title: 'Stars', render: () => <Score /> },
];

/**
 * Height and lineHeight come after the spread and so win over text.row. Both are 50, which centres
 * a single line and fills the Ticker's height of 50.
 */
const styles = StyleSheet.create({
  row: {
    ...text.row,
    height: 50,
    paddingHorizontal: space.edge,
    lineHeight: 50,
    backgroundColor: background.white,
  },
  action: { width: 76, backgroundColor: background.orange },
  photos: { padding: space.edge, backgroundColor: background.white },
});
