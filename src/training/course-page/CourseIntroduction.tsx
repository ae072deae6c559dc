/*
 * Shows what a course is about, either as plain text with native pictures or, for live courses, as
 * written HTML inside a web view. Both have to find out heights that are not known at first. The
 * pictures wait until useLoad has brought all their shapes, then are drawn at the full text width.
 * The web page starts at a fixed height and posts its own through onMessage, which shrinkOn turns
 * into the height on the screen.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLoad } from '../../kit/loading/useLoad';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Image, shapeOf, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { WebPage } from '../../shared/web-page/WebPage';
import type { CourseRecord } from '../records';
import { introductionPage, shrinkOn, tellHeight } from './introductionPage';

/** Beside the texts and pictures of an introduction, both sides together. */
const EDGES = 30;

/**
 * Promise.all keeps the order, so the shape at an index belongs to the picture at that index. A
 * single rejection rejects them all.
 */
const shapesOf = (pictures: string[]) => Promise.all(pictures.map(shapeOf));

interface CourseIntroductionProps {
  course: Pick<CourseRecord, 'introduction' | 'bargraphs'>;
}

/** What a course is about, in words and pictures. The pictures come together, so that nothing jumps. */
export function CourseIntroduction({ course }: CourseIntroductionProps) {
  const { introduction, bargraphs } = course;
  const pictures = bargraphs ?? [];
  // A screen 360 wide leaves 330, which fits the side padding of half of EDGES, 15, in the styles
  // below.
  const width = useWindowDimensions().width - EDGES;
  // Undefined until every shape is there, and no picture is drawn before that. A shape is height
  // over width: at a width of 330, a shape of 0.5 gives a height of 165.
  const { value: shapes } = useLoad(shapesOf, [pictures], { quiet: true });
  return (
    <View style={styles.words}>
      {!!introduction && <Text style={styles.text}>{introduction}</Text>}
      {shapes &&
        pictures.map((uri, index) => (
          <Image
            key={index}
            source={{ uri }}
            style={{ width, height: width * (shapes[index] ?? 0) }}
          />
        ))}
    </View>
  );
}

const FIRST_HEIGHT = 1000;

interface LiveIntroductionProps {
  introduction?: string | null;
  /**
   * Without it the button is still drawn, and pressing it does nothing.
   */
  onEdit?: () => void;
}

/** The introduction of a live course, which its teacher writes. */
export function LiveIntroduction({ introduction, onEdit }: LiveIntroductionProps) {
  const { width } = useWindowDimensions();
  // In the page's own pixels, before shrinking; 0 means that the page has not told its height yet.
  const [told, setTold] = useState(0);
  // With 2000 told, a width of 784 gives a factor of 0.8 and a height of 1600. A width of 392
  // would give 0.4, but shrinkOn stops at 0.45, so the height is 900.
  const height = told ? told * shrinkOn(width) : FIRST_HEIGHT;
  // A message that is no number, or 0, keeps the last height, so the page cannot collapse after it
  // was once shown.
  return (
    <>
      <View style={styles.head}>
        <Text style={viewStyle.text.title}>课程简介</Text>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          style={styles.edit}
          onPress={() => onEdit?.()}
        >
          <Icon iconCode={glyphs.edit} style={styles.pencil} />
          <Text style={styles.editText}>编辑课程简介</Text>
        </TouchableOpacity>
      </View>
      <View style={[styles.page, { height }]}>
        <WebPage
          isPart
          html={introductionPage(introduction)}
          pageScript={tellHeight}
          onMessage={(message) => setTold((last) => parseInt(message, 10) || last)}
        />
      </View>
    </>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  words: { rowGap: space.gap, paddingHorizontal: EDGES / 2, paddingVertical: space.edge },
  text: { ...text.body, lineHeight: 24 },
  page: { marginHorizontal: space.edge },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.edge,
  },
  edit: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  pencil: { fontSize: 14, color: font.color.main },
  editText: { fontSize: 14, color: font.color.main },
});
