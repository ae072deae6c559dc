/*
 * Supplies gallery samples of the theme and of the basic components built on it. The first samples
 * walk through the theme's text roles, colours, spaces, heights and radii and draw each beside its
 * name; the later ones show cards, rows, buttons, grids and worker summaries in typical states.
 * All are collected in a private list, and the exported list wraps every render in a view that
 * offsets the margin of the cards.
 */
import { StyleSheet, View, type TextStyle } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Card, CardTitle } from '../../../kit/Card';
import { Grid } from '../../../kit/Grid';
import { Line } from '../../../kit/Line';
import { Text } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { StateTag } from '../../../kit/StateTag';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { WorkerSummary } from '../../../shared/worker/WorkerSummary';
import type { Sample } from './sample';

const { text, space, radius, grey, height, font } = viewStyle;
const { main, red, orange, green, yellow1 } = font.color;

/**
 * Pairs a text role with a sample text to draw in it. The type ties the first item to the theme's
 * keys, so removing or renaming a role there fails to compile here. A new role must be added by
 * hand, unlike spaces, heights and radii, which are read from the theme.
 */
const roles: [keyof typeof text, string][] = [
  ['page', '页面标题'],
  ['title', '卡片标题、姓名'],
  ['row', '表单内容、列表行'],
  ['label', '表单项名称'],
  ['body', '卡片和弹窗的正文'],
  ['note', '日期、说明'],
  ['hint', '可有可无的提示'],
  ['tag', '标签'],
  ['figure', '1,280'],
  ['sum', '¥ 36,500.00'],
];

/**
 * A style with fontSize 14 and lineHeight 20 gives "14 / 20". A role lacking either would print
 * undefined in its place.
 */
const sizeOf = ({ fontSize, lineHeight }: TextStyle) => `${fontSize} / ${lineHeight}`;

/** A name of the theme beside its value, and what it looks like. */
const Measure = ({ name, value, width }: { name: string; value: number; width: number }) => (
  <View style={styles.measure}>
    <Text style={[text.body, styles.name]}>{name}</Text>
    <View style={[styles.bar, { width }]} />
    <Text style={text.note}>{value}</Text>
  </View>
);

/**
 * The colour comes after the shared style in the array, so it fills the circle without touching
 * the frame.
 */
const Swatch = ({ name, color }: { name: string; color: string }) => (
  <View style={styles.swatch}>
    <View style={[styles.color, { backgroundColor: color }]} />
    <Text style={text.note}>{name}</Text>
  </View>
);

/**
 * Resolved once when the module loads and shared by the three summaries.
 */
const photo = viewStyle.getAuntAvatar(2);
/**
 * The keys are prop names of WorkerSummary, since the object is spread into it. Props written
 * after the spread override these.
 */
const worker = {
  photo,
  name: '王桂兰',
  facts: '46岁 | 8年经验 | 四川人',
  jobs: ['月嫂', '育儿嫂', '住家保姆'],
  state: '待岗',
};

/**
 * Kept private because these renders lack the outer wrapper added at the export below. The theme
 * constants above must be defined before this point only where they are read at load time; styles
 * comes later and is read just inside render functions.
 */
const samples: Sample[] = [
  {
    title: '文字 text',
    // The sample text takes the free width and the size column is fixed at 44, so the sizes line
    // up whatever the length of the role name.
    render: () => (
      <Card>
        {roles.map(([role, use]) => (
          <View key={role} style={styles.role}>
            <Text numberOfLines={1} style={[text[role], styles.use]}>
              {use}
            </Text>
            <Text style={text.note}>{role}</Text>
            <Text style={[text.hint, styles.size]}>{sizeOf(text[role])}</Text>
          </View>
        ))}
      </Card>
    ),
  },
  {
    title: '颜色 font.color、grey',
    // The named colours come first and all greys follow. Because the greys are spread last, one
    // that shared a name with an earlier colour would replace it. Names are also the React keys.
    render: () => (
      <Card>
        <Grid columns={5} gap={space.edge}>
          {Object.entries({ main, green, yellow1, orange, red, ...grey }).map(([name, color]) => (
            <Swatch key={name} name={name} color={color} />
          ))}
        </Grid>
      </Card>
    ),
  },
  {
    title: '间距 space',
    // The value doubles as the bar's width, so a bar is as long as the space it stands for. This
    // needs the entries of space to be numbers.
    render: () => (
      <Card>
        {Object.entries(space).map(([name, value]) => (
          <Measure key={name} name={name} value={value} width={value} />
        ))}
      </Card>
    ),
  },
  {
    title: '高度 height',
    // Heights are drawn as horizontal bars at full size too, which lets them be compared with one
    // another in a compact list.
    render: () => (
      <Card>
        {Object.entries(height).map(([name, value]) => (
          <Measure key={name} name={name} value={value} width={value} />
        ))}
      </Card>
    ),
  },
  {
    title: '圆角 radius',
    // The entry's value is named borderRadius while destructuring so that it can serve directly as
    // the style property and as the printed number.
    render: () => (
      <Card>
        <Grid columns={4} gap={space.edge}>
          {Object.entries(radius).map(([name, borderRadius]) => (
            <View key={name} style={styles.swatch}>
              <View style={[styles.corner, { borderRadius }]} />
              <Text style={text.note}>
                {name} {borderRadius}
              </Text>
            </View>
          ))}
        </Grid>
      </Card>
    ),
  },
  {
    title: 'Card、CardTitle、StateTag、RowArrow',
    // The first card has an onPress and the second has none, which shows both kinds. The children
    // of CardTitle differ as well: a state tag in one, a text link with a small arrow in the
    // other.
    render: () => (
      <>
        <Card onPress={() => {}}>
          <CardTitle text="李女士">
            <StateTag text="已签约" color={green} />
          </CardTitle>
          <Text style={text.body}>成都市武侯区天府大道1号，需要住家月嫂</Text>
          <Text style={[text.note, styles.below]}>2025-06-12 09:30</Text>
        </Card>
        <Card>
          <CardTitle text="工作经历">
            <View style={styles.link}>
              <Text style={text.note}>查看更多</Text>
              <RowArrow size={12} />
            </View>
          </CardTitle>
          <Text style={text.body}>照顾新生儿，做月子餐，协助产妇恢复</Text>
        </Card>
      </>
    ),
  },
  {
    title: 'Line、RowArrow：整宽的列表',
    // The line is drawn before each row except the first, so three rows get two lines and none at
    // the outer edges.
    render: () => (
      <View style={styles.block}>
        {['账号与安全', '消息通知', '关于'].map((name, index) => (
          <View key={name}>
            {index > 0 && <Line inset />}
            <View style={styles.listRow}>
              <Text style={[text.row, styles.use]}>{name}</Text>
              <RowArrow />
            </View>
          </View>
        ))}
      </View>
    ),
  },
  {
    title: 'Button：row、foot、form',
    // The row buttons keep their own width and sit at the right. The foot pair takes flex 1 from
    // styles.use and shares the width equally.
    render: () => (
      <Card>
        <View style={styles.buttons}>
          <Button title="分享" outlined />
          <Button title="打电话" />
          <Button title="已发送" disabled />
        </View>
        <View style={[styles.buttons, styles.apart]}>
          <Button size="foot" title="更多" glyph={glyphs.unfold} outlined style={styles.use} />
          <Button size="foot" title="确定" style={styles.use} />
        </View>
        <Button size="form" title="保存" style={styles.apart} />
        <Button size="form" title="保存" disabled style={styles.apart} />
      </Card>
    ),
  },
  {
    title: 'Grid：三列、四列',
    // Each grid gets exactly as many cells as columns and so fills one row. The style is false for
    // three columns, which React Native ignores, and adds the gap above the second grid.
    render: () => (
      <Card>
        {[3, 4].map((columns) => (
          <View key={columns} style={columns > 3 && styles.apart}>
            <Grid columns={columns}>
              {Array.from({ length: columns }, (_, index) => (
                <View key={index} style={styles.cell} />
              ))}
            </Grid>
          </View>
        ))}
      </Card>
    ),
  },
  {
    title: 'WorkerSummary：列表、选择',
    // The three cards leave isChosen out, set it to true and set it to false. Leaving it out is
    // the plain list case, so it should not be replaced by false. The last card also overrides the
    // jobs with an empty list.
    render: () => (
      <>
        <Card>
          <WorkerSummary {...worker} description="做事细心，会做川菜和月子餐，普通话标准" />
          <View style={[styles.buttons, styles.apart]}>
            <Text style={[text.note, styles.use]}>今天 09:30更新</Text>
            <Button title="分享" outlined />
            <Button title="打电话" />
          </View>
        </Card>
        <Card>
          <WorkerSummary {...worker} state="上户中" isChosen onPress={() => {}} />
        </Card>
        <Card>
          <WorkerSummary {...worker} jobs={[]} isChosen={false} onPress={() => {}} />
        </Card>
      </>
    ),
  },
];

/**
 * Only title and render are copied, so a desc added to a sample above would be lost unless it is
 * passed on here.
 */
export const lookSamples = samples.map(({ title, render }) => ({
  title,
  // The inner render runs when the sample is drawn, not while this list is built, so styles is
  // initialised by then.
  render: () => <View style={styles.cards}>{render()}</View>,
}));

/**
 * Sizes that depend on each other sit here: a swatch is a circle because its radius of 20 is half
 * of its 40 by 40 box, and grid cells stay square through aspectRatio whatever width the column
 * count leaves them.
 */
const styles = StyleSheet.create({
  // A card keeps away from what is above it; so does the caption from what is below.
  cards: { marginTop: -space.card },
  role: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap, minHeight: 36 },
  use: { flex: 1 },
  size: { width: 44, textAlign: 'right' },
  measure: { flexDirection: 'row', alignItems: 'center', columnGap: space.edge, minHeight: 28 },
  name: { width: 88 },
  bar: { height: 8, borderRadius: radius.tag, backgroundColor: main },
  swatch: { alignItems: 'center', rowGap: space.line },
  color: {
    width: 40,
    height: 40,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 20,
    borderColor: grey.frame,
  },
  corner: {
    width: 56,
    height: 40,
    borderWidth: 1,
    borderColor: main,
    backgroundColor: viewStyle.background.mainThemeColor10,
  },
  below: { marginTop: space.line },
  link: { flexDirection: 'row', alignItems: 'center' },
  block: { marginTop: space.card, backgroundColor: viewStyle.background.white },
  listRow: {
    flexDirection: 'row',
    alignItems: 'center',
    height: height.listRow,
    paddingHorizontal: space.edge,
  },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: space.edge,
  },
  apart: { marginTop: space.edge },
  cell: {
    aspectRatio: 1,
    borderRadius: radius.chip,
    backgroundColor: viewStyle.background.mainThemeColor10,
  },
});
