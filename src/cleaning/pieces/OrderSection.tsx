import { Fragment, isValidElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { RetryText } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { ValueRow } from '../../kit/ValueRow';
import type { Load } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import type { Page } from '../../services/request/page';
import type { SentText } from '../../services/request/sent';

/** A label, its value, and what a tap on them opens. */
type Row = [label: string, value?: SentText | ReactElement, onPress?: () => void];

export type LoadedPage<Row> = Pick<Load<Page<Row>>, 'value' | 'state' | 'load'>;

/** Asks again for a section that has nothing to show because it could not be loaded. */
export const retryOf = ({ value, state, load }: LoadedPage<unknown>) =>
  !value && state === 'failed' ? load : undefined;

interface OrderSectionProps {
  title: string;
  rows?: Row[];
  /** Several records under one title, with a line between them. */
  records?: Row[][];
  emptyText?: string;
  /** Given when the rows could not be loaded: a tap in their place asks again. */
  retry?: () => void;
}

/** As wide as a date with its time. */
const LABEL = 114;

const SectionRow = ({ row: [label, value, onPress] }: { row: Row }) =>
  isValidElement(value) ? (
    <ValueRow label={label} labelWidth={LABEL}>
      {value}
    </ValueRow>
  ) : (
    <ValueRow label={label} labelWidth={LABEL} value={value as SentText} onPress={onPress} />
  );

/** A part of a record: labels in one column, values in the other. */
export const OrderSection = ({
  title,
  rows = [],
  records = [rows],
  emptyText,
  retry,
}: OrderSectionProps) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {records.map((record, place) => (
      <Fragment key={place}>
        {place > 0 && (
          <View style={styles.between}>
            <Line />
          </View>
        )}
        {record.map((row, index) => (
          <SectionRow key={index} row={row} />
        ))}
      </Fragment>
    ))}
    {retry ? (
      <RetryText retry={retry} />
    ) : (
      !records.some(({ length }) => length) && <Text style={viewStyle.text.hint}>{emptyText}</Text>
    )}
  </View>
);

const { text, space, background } = viewStyle;

const styles = StyleSheet.create({
  section: { marginTop: space.block, padding: space.edge, backgroundColor: background.white },
  title: { ...text.title, marginBottom: space.gap },
  between: { marginVertical: space.gap },
});
