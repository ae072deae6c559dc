/*
 * Samples of search bars and of the tab bars, the latter either driven by a TabView with
 * placeholder pages or standing alone with their own index. Where a bar needs a value kept for it,
 * a small component here holds that state. The render functions run only when the gallery mounts
 * them, which is why they can use the styles defined at the end.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicTabBar } from '../../../kit/bars/PublicTabBar';
import { SearchBar } from '../../../kit/bars/SearchBar';
import { SearchJumpBar } from '../../../kit/bars/SearchJumpBar';
import { SegmentTabBar } from '../../../kit/bars/SegmentTabBar';
import { TabBar } from '../../../kit/bars/TabBar';
import { WhiteTabBar } from '../../../kit/bars/WhiteTabBar';
import { TabView } from '../../../kit/bars/TabView';
import { Icon } from '../../../look/Icon';
import { Text } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import type { Sample } from './sample';

/**
 * Reads styles when called, so it must not be called while the module loads: the constant below is
 * not yet initialised then.
 */
const page = (text: string) => (
  <View style={styles.page}>
    <Text style={styles.text}>{text}</Text>
  </View>
);
/**
 * Each title yields one page, whose text is the title with a fixed ending, so it is plain which
 * page a tab has opened.
 */
const pagesOf = (...titles: string[]) =>
  titles.map((title) => ({ title, view: page(`${title}的内容`) }));

/**
 * Starts with a text, so that the state with something to cancel is seen at once. The same setter
 * takes what the search reports and, from the right button, the empty string.
 */
function ClearedSearch() {
  const [value, setValue] = useState('王阿姨');
  return (
    <SearchBar
      value={value}
      showCancelAction
      searchCallback={setValue}
      rightButtonCallBack={() => setValue('')}
      style={styles.whiteBar}
      searchBarStyle={styles.roundField}
      valueStyle={styles.dark}
      rightTextStyle={styles.dark}
      searchPlaceholderColor={viewStyle.font.color.cccc}
    />
  );
}

/**
 * A TabBar without pages: the selected index lives here and starts at the first tab. Both triangle
 * icons are given for every type, and leaving out the type passes undefined, which leaves the
 * choice to TabBar.
 */
function Strip({ type, titles }: { type?: string; titles: string[] }) {
  const [index, setIndex] = useState(0);
  return (
    <TabBar
      type={type}
      tabItems={titles.map((title) => ({
        title,
        icon: glyphs.triangleDown,
        selectIcon: glyphs.triangleUp,
      }))}
      index={index}
      onSelect={setIndex}
      style={styles.white}
      sliderStyle={{ nomalStyle: styles.clear }}
    />
  );
}

export const barsSamples: Sample[] = [
  {
    title: 'SearchBar：主题色页头，左侧按钮',
    // The coloured wrapper supplies the background, as the bar itself gets no style here.
    render: () => (
      <View style={styles.themeBar}>
        <SearchBar leftIcon={glyphs.back} leftText="上海市" />
      </View>
    ),
  },
  {
    title: 'SearchBar：白色页头，有文字时可取消',
    render: () => <ClearedSearch />,
  },
  { title: 'SearchJumpBar：打开搜索页', render: () => <SearchJumpBar onPress={() => {}} /> },
  {
    title: 'SearchBar：只跳转',
    // Takes no value and no callbacks: it shows how the long placeholder fits in the field, and
    // pressing it leads nowhere.
    render: () => (
      <SearchBar
        type="jump"
        placeholder="请输入家政员姓名、手机号、身份证号或者客户姓名查询"
        style={styles.whiteBar}
        searchBarStyle={styles.roundField}
        valueStyle={styles.dark}
        rightTextStyle={styles.dark}
      />
    ),
  },
  {
    title: 'TabView 与 PublicTabBar：默认',
    render: () => (
      <TabView
        style={styles.view}
        pages={pagesOf('全部', '待跟进', '已签约')}
        renderTabBar={(bar) => <PublicTabBar {...bar} />}
      />
    ),
  },
  {
    title: 'PublicTabBar：白底、推荐标记、从第二页开始',
    // Pages count from 0, so 1 opens the second. The hint icons go by position as well: null
    // leaves the first title bare and the star belongs to the second.
    render: () => (
      <TabView
        initialPage={1}
        style={styles.view}
        pages={pagesOf('可用合同模板', '系统合同模板')}
        renderTabBar={(bar) => (
          <WhiteTabBar
            {...bar}
            style={styles.tallBar}
            tabHintIconView={[null, <Icon key="hint" iconCode={glyphs.star} style={styles.hint} />]}
          />
        )}
      />
    ),
  },
  {
    title: 'PublicTabBar：五个标题',
    render: () => (
      <TabView
        style={styles.view}
        pages={pagesOf('员工概况', '合同统计', '家政员录入', '客户跟进', '访问统计')}
        renderTabBar={(bar) => <WhiteTabBar {...bar} />}
      />
    ),
  },
  {
    title: 'PublicTabBar：放不下时可滚动，从最后一页开始',
    // Nine titles make 8 the last index, so the bar has to bring a tab into view that lies beyond
    // its first stretch. Adding or removing a title means changing this number too.
    render: () => (
      <TabView
        initialPage={8}
        style={styles.view}
        pages={pagesOf(
          '总店',
          '西湖店',
          '滨江店',
          '萧山店',
          '余杭店',
          '临平店',
          '富阳店',
          '临安店',
          '钱塘新区店',
        )}
        renderTabBar={(bar) => <WhiteTabBar {...bar} />}
      />
    ),
  },
  {
    title: 'SegmentTabBar：返回按钮',
    render: () => (
      <TabView
        style={styles.view}
        pages={pagesOf('收钱', '付钱')}
        renderTabBar={(bar) => <SegmentTabBar {...bar} needGoBackBtn tabActiveTextSize={14} />}
      />
    ),
  },
  {
    title: 'TabBar：slider、scroll、图标',
    // Three independent strips, each with its own index. The counts in brackets are plain parts of
    // the titles, there to vary their widths; the eight titles of the second give it something to
    // scroll.
    render: () => (
      <View style={styles.column}>
        <Strip type="slider" titles={['待派单(3)', '未完成(12)', '已完成(108)', '已取消(0)']} />
        <Strip
          type="scroll"
          titles={['全部', '月嫂', '育儿嫂', '住家保姆', '钟点工', '护工', '家电清洗', '管家']}
        />
        <Strip titles={['综合排序', '工资', '更多筛选']} />
      </View>
    ),
  },
];

const { main, white, c333, c666, orange } = viewStyle.font.color;

/**
 * The view entry fixes a tab view at 120 high and forbids growing and shrinking: inside the
 * gallery's scroll view there is no bounded height that its pages, which use flex 1, could fill.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  white: { backgroundColor: white },
  clear: { backgroundColor: 'transparent' },
  themeBar: { backgroundColor: main },
  whiteBar: { backgroundColor: white },
  roundField: { height: 32, borderRadius: 16, backgroundColor: viewStyle.grey.page },
  dark: { color: c333 },
  tallBar: { height: 50 },
  hint: { marginLeft: 5, fontSize: 12, color: orange },
  view: { height: 120, flexGrow: 0, flexShrink: 0, flexBasis: 120 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: c666 },
});
