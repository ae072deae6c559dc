import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Loaded } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import type { Load } from '../../kit/loading/useLoad';
import type { SignRecord } from './api';
import { SignRecordRow } from './SignRecordRow';

interface SignRecordListProps {
  /** Who has signed in on that day. */
  records: Load<SignRecord[]>;
  toDate: string;
  hidHeader?: boolean;
  /** Another day is wanted. */
  onClick?: () => void;
}

/** The sign-ins of one day. */
export const SignRecordList = ({ records, toDate, hidHeader, onClick }: SignRecordListProps) => (
  <View style={styles.list}>
    {!hidHeader && (
      <>
        <View style={styles.head}>
          <Text style={text.title}>今日签到统计</Text>
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={8}
            style={styles.day}
            onPress={onClick}
          >
            <Text style={text.note}>{toDate}</Text>
            <Icon iconCode={glyphs.triangleDown} style={styles.arrow} />
          </TouchableOpacity>
        </View>
        <Line />
      </>
    )}
    <Loaded from={records}>
      {(rows) =>
        rows.length ? (
          rows.map((record, index) => (
            <Fragment key={index}>
              {index > 0 && <Line inset />}
              <SignRecordRow item={record} />
            </Fragment>
          ))
        ) : (
          <Text style={styles.none}>暂无签到记录</Text>
        )
      }
    </Loaded>
  </View>
);

const { text, space, radius, grey, background } = viewStyle;

const styles = StyleSheet.create({
  list: { marginTop: space.block, backgroundColor: background.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.edge,
  },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    paddingVertical: 3,
    paddingHorizontal: space.gap,
    borderRadius: radius.sheet,
    backgroundColor: grey.page,
  },
  arrow: { fontSize: 10, color: grey.hint },
  none: { ...text.note, padding: space.wide, textAlign: 'center' },
});
