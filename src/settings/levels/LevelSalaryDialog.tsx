/*
 * Shows two fields in a sheet and keeps only what was typed, laid over the level it was given.
 * Confirming hands the merged level to `onOk` without checking it; the checks and the saving are
 * the caller's part. The sheet does not close itself either: it stays until the caller stops
 * rendering it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldScroll } from '../../kit/FieldScroll';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { Text } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';
import type { WorkerLevel } from '../records';

interface LevelSalaryDialogProps {
  /** The level as it is stored. What is typed goes to `onOk` alone. */
  value: WorkerLevel;
  onCancel: () => void;
  onOk: (level: WorkerLevel) => void;
}

const MOST = 100;

/** Takes the name of a level and what its workers earn. */
export function LevelSalaryDialog({ value, onCancel, onOk }: LevelSalaryDialogProps) {
  // Empty until a field is touched. If `value` changes while the sheet is open, untouched fields
  // follow it and typed ones stay.
  const [typed, setTyped] = useState<Partial<WorkerLevel>>({});
  // The typed part comes last and wins, and the id passes through from `value`. { id: 7, name:
  // '实习', salary: 0 } with a typed name '见习' gives { id: 7, name: '见习', salary: 0 }. A cleared
  // field is '' and stays cleared.
  const level = { ...value, ...typed };
  // Both fields update from `held`, not from the `typed` of this render, so neither can drop what
  // the other has just set.
  return (
    <EntrySheet visible onClose={onCancel}>
      <View style={styles.panel}>
        <Text style={styles.title}>设置技师级别和对应工资</Text>
        <FieldScroll style={styles.rows}>
          <FormRows>
            <TextRow
              label="级别"
              required
              placeholder="请输入级别名称"
              maxLength={MOST}
              value={level.name}
              onChange={(name) => setTyped((held) => ({ ...held, name }))}
            />
            <TextRow
              label="级别薪资"
              required
              placeholder="请输入级别薪资"
              keyboardType="number-pad"
              maxLength={MOST}
              value={level.salary}
              onChange={(salary) => setTyped((held) => ({ ...held, salary }))}
            />
          </FormRows>
        </FieldScroll>
        <PublicPageBtn
          btnConfig={[
            { text: '取消', click: onCancel },
            { text: '确定', click: () => onOk(level) },
          ]}
        />
      </View>
    </EntrySheet>
  );
}

const { text, space, radius, background } = viewStyle;

/**
 * In a low window the rows shrink and scroll, while the title keeps its height. With `flexGrow` at
 * 0 they take no more room than two fields need.
 */
const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    paddingTop: space.edge,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  rows: { flexGrow: 0, flexShrink: 1 },
  title: { ...text.page, textAlign: 'center' },
});
