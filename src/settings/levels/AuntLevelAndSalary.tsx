/*
 * Lists the levels page by page and uses one dialog for adding as well as editing. `edited`
 * decides whether the dialog is there: an empty object stands for a new level, a row of the list
 * for an existing one. Confirming goes through `save`, which checks the values, and on to `send`,
 * which first compares an existing level with the backend. After success the dialog closes and the
 * list is brought up to date; after a refusal `edited` is still set, so the typed text survives.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { useTypedRefusal } from '../../kit/form/items/typedTexts';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { isEmpty } from '../../services/values/checks';
import { stillAs } from '../../services/request/stillAs';
import { useSend } from '../../kit/sending/useSend';
import { queryLevels, saveLevel } from '../api';
import type { WorkerLevel } from '../records';
import { LevelSalaryDialog } from './LevelSalaryDialog';

const HINT = '设置当前门店的技师级别和工资';
const CHANGED = '该级别刚刚有改动，请核对后再保存';
const PAGE = 10;

/**
 * What is compared to notice a change made elsewhere; a difference in other fields does not count.
 */
const valuesOf = ({ name, salary }: WorkerLevel) => [name, salary];

function faultOf({ name, salary }: WorkerLevel): string | undefined {
  if (isEmpty(name)) return '请输入级别名称';
  // The wage is turned into text first, so 0 becomes '0' and passes, while undefined and null
  // become '' and are refused.
  return isEmpty(String(salary ?? '')) ? '请输入级别工资' : undefined;
}

/** The levels of the shop's workers, and what each earns. */
export function AuntLevelAndSalary() {
  const [edited, setEdited] = useState<WorkerLevel>();
  const pages = usePages({ pageSize: PAGE }, queryLevels, { onlyAfterChange: true });
  /** The edited one as it was read last. */
  const stored = pages.rows.find(({ id }) => id && id === edited?.id);
  // Works out the page from the row's place in the list: index 23 with 10 rows to a page lies on
  // page 2, counted from 0. If the level is no longer on that page, the row already held is
  // returned.
  async function readAgain(level: WorkerLevel) {
    const pageNum = Math.floor(pages.rows.indexOf(level) / PAGE);
    const page = await queryLevels({ pageNum, pageSize: PAGE });
    return page?.dataList?.find(({ id }) => id === level.id) ?? level;
  }
  const { send } = useSend({
    send: async (level: WorkerLevel) => {
      // Has to come before `saveLevel`, or a change made elsewhere would be overwritten unseen. A
      // new level has no id, hence no `stored`, and goes straight to saving.
      if (stored) await stillAs(stored, () => readAgain(stored), valuesOf, CHANGED);
      return saveLevel(level);
    },
    done: '操作成功',
    stays: true,
    // An existing level is replaced in its row. A new one carries no id here, so the list is read
    // again to get it.
    next: (_, level) => {
      setEdited(undefined);
      if (level.id) pages.change(level.id, level);
      else pages.renew(true);
    },
  });
  const typedRefusal = useTypedRefusal();
  function save(level: WorkerLevel) {
    // `typedRefusal` is asked only if `faultOf` finds nothing, so a missing name is reported
    // before a wage that is too long.
    const fault = faultOf(level) ?? typedRefusal();
    if (fault) MessageTips.showTips(fault);
    else void send(level);
  }
  // The warning comes before the dialog because an added level cannot be deleted. Only '我知道了' goes
  // on to the empty level.
  const add = () =>
    MessageTips.showNormalAlertTips({
      title: '提示',
      desc: '增加一个技师级别后，可以点击编辑级别名称以及参考薪资。\n增加级别后，不可撤销删除哦。',
      descStyle: styles.rules,
      buttons: [{ text: '取消' }, { text: '我知道了', clickCallback: () => setEdited({}) }],
    });

  // The dialog is mounted only while something is edited, so cancelling discards the typed text
  // and the next opening starts from the stored values. It gets `stored` ahead of `edited`, so a
  // newer reading of the list shows in it.
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.head}>
        <View style={styles.hints}>
          <Text style={text.row}>{HINT}</Text>
          <Text style={styles.hint}>{HINT}</Text>
        </View>
        <Button outlined title="添加级别" onPress={add} />
      </View>
      <PagedRows
        pages={pages}
        emptyText="暂无级别信息"
        renderItem={(level) => (
          <Card style={styles.level} onPress={() => setEdited(level)}>
            <Text style={styles.name}>{level.name}</Text>
            <Text numberOfLines={1} style={styles.salary}>
              {level.salary}
            </Text>
            <RowArrow />
          </Card>
        )}
      />
      {edited && (
        <LevelSalaryDialog
          value={stored ?? edited}
          onCancel={() => setEdited(undefined)}
          onOk={save}
        />
      )}
    </View>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  rules: { textAlign: 'left' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    marginTop: space.block,
    padding: space.edge,
    backgroundColor: background.white,
  },
  hints: { flex: 1 },
  hint: { ...text.body, color: font.color.c999 },
  level: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.row, flexShrink: 0, maxWidth: '60%' },
  salary: { ...text.row, flex: 1, textAlign: 'right', color: font.color.c666 },
});
