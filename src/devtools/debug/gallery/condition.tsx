/*
 * Supplies gallery samples for the condition bar, its footer buttons and the order publishing
 * button. Conditions keeps the condition list in state, hands it to SearchBarSelect and takes the
 * changed list back through onSelectChange, so a choice also reaches the text in the body. The
 * other samples pass fixed props or empty handlers and keep no state here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConditionItem } from '../../../kit/condition/conditions';
import { FilterFooterBtn } from '../../../kit/condition/FilterFooterBtn';
import { PublishMergeOrderBtn } from '../../../kit/buttons/PublishMergeOrderBtn';
import { SearchBarSelect, type SearchBarSelectProps } from '../../../kit/condition/SearchBarSelect';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { navigationRef } from '../../../services/navigation/navigationRef';
import type { Sample } from './sample';

/**
 * The value is the position in the list, so 保险异常 gets 0 and 保险正常 gets 1. Numbering restarts at 0
 * in every call, which makes values unique within one list but not across conditions.
 */
const optionsOf = (...texts: string[]) => texts.map((text, value) => ({ text, value }));

const conditions = (): ConditionItem[] => [
  { name: '保险状态', items: optionsOf('保险异常', '保险正常') },
  {
    name: '时长',
    needAllItem: false,
    items: optionsOf(
      '不限',
      '22天',
      '26天',
      '1个月',
      '2个月',
      '3个月',
      '4个月',
      '5个月',
      '6个月',
      '1年',
    ),
  },
  {
    name: '跟进',
    items: [],
    mulitItems: [
      { groupName: '跟进时间', items: optionsOf('今天', '三天内', '一周内', '超过一个月没有跟进') },
      { groupName: '跟进结果', items: optionsOf('已面试', '已签约') },
    ],
  },
  { name: '更多条件', items: [], selectType: 'more' },
];

/**
 * The caller's props are spread first, so the data and handlers set here win over any the caller
 * passes.
 */
function Conditions(props: Partial<SearchBarSelectProps>) {
  // The function itself is passed, not its result, so React builds the list once, on mount.
  const [held, setHeld] = useState(conditions);
  // Conditions with nothing selected yield undefined and are filtered out; if none is left, the
  // joined text is empty and 无 is shown.
  const chosen = held.map(({ selectedItem }) => selectedItem?.text).filter(Boolean);
  return (
    <View style={styles.page}>
      <SearchBarSelect
        {...props}
        searchConditionItemData={held}
        onSelectChange={setHeld}
        otherSelect={(_, done) => done('已选')}
        bodyView={
          <View style={styles.list}>
            <Text style={styles.text}>已选：{chosen.join('、') || '无'}</Text>
          </View>
        }
      />
    </View>
  );
}

export const conditionSamples: Sample[] = [
  {
    title: 'SearchBarSelect：模块绘制，显示所选文字，右侧附加内容',
    render: () => (
      <Conditions
        usedAndroidNative={false}
        needCheckedText
        rightCustomBarView={<Text style={styles.text}>快到期</Text>}
      />
    ),
  },
  {
    title: 'SearchBarSelect：安卓宿主绘制，宿主没有时由模块绘制',
    render: () => <Conditions />,
  },
  {
    title: 'FilterFooterBtn',
    render: () => <FilterFooterBtn clearSelect={() => {}} startFilter={() => {}} />,
  },
  {
    title: 'PublishMergeOrderBtn：默认、自定',
    render: () => (
      <View style={styles.floating}>
        <View style={styles.half}>
          <PublishMergeOrderBtn navigation={navigationRef} />
        </View>
        <View style={styles.half}>
          <PublishMergeOrderBtn
            navigation={navigationRef}
            config={{ name: '创建合同', color: viewStyle.font.color.main, click: () => {} }}
          />
        </View>
      </View>
    ),
  },
];

/**
 * The fixed page height gives the flex body a bounded space to fill.
 */
const styles = StyleSheet.create({
  page: { height: 460 },
  list: { flex: 1, padding: 16 },
  text: { fontSize: 14, color: viewStyle.font.color.c333 },
  floating: { flexDirection: 'row', height: 140 },
  half: { flex: 1 },
});
