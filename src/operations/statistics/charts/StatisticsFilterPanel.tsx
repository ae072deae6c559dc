/*
 * Offers the options of one filter at a time, as rows that each carry the part of a `ChartFilter`
 * they stand for. A tap marks the row and hands that part to the owner, who has to merge it with
 * the others; hiding the panel is the owner's task too, through `show`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DrawnInTurn } from '../../../kit/DrawnInTurn';
import { DropDownPanel } from '../../../kit/DropDownPanel';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import type { Id } from '../../../services/request/sent';
import type { ChartFilter } from '../api';
import { StatisticsDateOptions } from '../filters/StatisticsDateOptions';
import type { EmployeeRecord } from '../../../services/staff';
import type { Product } from '../records';

export interface StatisticsFilterPanelProps {
  show: boolean;
  /** 0 period, 1 staff, 2 service type. */
  showType: number;
  staffList: readonly EmployeeRecord[];
  cateList: readonly Product[];
  onSelectChange: (choice: ChartFilter) => void;
  onCancel: () => void;
}

interface Row {
  /**
   * The place of a period, or the id of a colleague or product, where '' is the row for all of
   * them.
   */
  id: Id;
  text: string;
  choice: ChartFilter;
}

const ALL = '全部';

/** Their bounds are those of the moment at which the figures are asked for. */
const periodRows = (): Row[] =>
  StatisticsDateOptions().map(({ text }, addTimeRange) => ({
    id: addTimeRange,
    text,
    choice: { addTimeRange },
  }));

/**
 * The first row sends an empty `addUserId` instead of leaving the field out, so that it overwrites
 * an earlier choice when merged.
 */
const staffRows = (staff: readonly EmployeeRecord[]): Row[] => [
  { id: '', text: ALL, choice: { userName: ALL, addUserId: '' } },
  ...staff.map(({ id, name }) => {
    // A colleague without a name shows as '-', and that text also goes along as `userName`.
    const text = name || '-';
    return { id, text, choice: { userName: text, addUserId: id } };
  }),
];

/**
 * Each row names the service twice, by id and by name, since contracts are asked for by
 * `productId` and workers by `jobIntensionsList`. A product without a name gives an empty list of
 * names, as the row for all does.
 */
const typeRows = (products: readonly Product[]): Row[] => [
  { id: '', text: ALL, choice: { productId: '', jobIntensionsList: [] } },
  ...products.map(({ id, name }) => ({
    id,
    text: name ?? '',
    choice: { productId: id, jobIntensionsList: name ? [name] : [] },
  })),
];

/** Drops down over the figures to narrow them. Its owner keeps it while hidden: it remembers the taps. */
export function StatisticsFilterPanel({
  show,
  showType,
  staffList,
  cateList,
  onSelectChange,
  onCancel,
}: StatisticsFilterPanelProps) {
  // One mark for each `showType`, so that a tap in one filter leaves the others' marks alone. It
  // holds the id and not the place: a list that comes back in another order keeps its mark on the
  // same colleague.
  const [marks, setMarks] = useState<Record<number, Id>>({});
  // The entries are functions, so that just the rows of the filter on show are built. A `showType`
  // beyond 2 would find none and throw.
  const rows = !show
    ? []
    : [periodRows, () => staffRows(staffList), () => typeRows(cateList)][showType]!();
  return (
    <DropDownPanel show={show} onCancel={onCancel}>
      <DrawnInTurn>
        {rows.map(({ id, text, choice }) => {
          const isMarked = isSame(marks[showType], id);
          return (
            <TouchableOpacity
              key={id}
              accessibilityRole="button"
              accessibilityState={{ selected: isMarked }}
              style={styles.row}
              onPress={() => {
                setMarks({ ...marks, [showType]: id });
                onSelectChange(choice);
              }}
            >
              <Text style={[styles.text, isMarked && styles.marked]}>{text}</Text>
            </TouchableOpacity>
          );
        })}
      </DrawnInTurn>
    </DropDownPanel>
  );
}

const { text, space, colours } = viewStyle;

const styles = StyleSheet.create({
  row: { justifyContent: 'center', height: 40, paddingLeft: space.wide },
  text: text.body,
  marked: { color: colours.chartBlue },
});
