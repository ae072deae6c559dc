import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { StateTag } from '../../kit/StateTag';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { getAuntStateColor } from './getAuntStateColor';

interface WorkerSummaryProps {
  photo: string;
  name?: string | null;
  /** Drawn right after the name. */
  marks?: ReactNode;
  /** Age, experience and the like, on one line. */
  facts: string;
  /** A date or the like at the right end of the facts, which then may take two lines. */
  aside?: string;
  /** An evaluation warns of the worker. */
  isWarned?: boolean;
  jobs?: string[] | null;
  /** Each job in a frame of its own, in place of one around them all. */
  areJobsApart?: boolean;
  jobsWidth?: DimensionValue;
  /** No tag without it. */
  state?: string;
  stateColor?: string;
  description?: string | null;
  /** Makes a button of all but the description. */
  onPress?: () => void;
  /** Given where several may be chosen: the button is a check box then. */
  isChosen?: boolean;
}

/** A worker at a glance: the upper part of every row and card that is about one. */
export function WorkerSummary({
  photo,
  name,
  marks,
  facts,
  aside,
  isWarned = false,
  jobs,
  areJobsApart = false,
  jobsWidth = '100%',
  state,
  stateColor = getAuntStateColor(state),
  description,
  onPress,
  isChosen,
}: WorkerSummaryProps) {
  const isBox = isChosen !== undefined;
  const summary = (
    <>
      <Image source={{ uri: photo }} style={styles.photo} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={2} style={[text.title, styles.name]}>
            {name}
          </Text>
          {marks}
          {!!state && <StateTag text={state} color={stateColor} />}
        </View>
        <View style={styles.line}>
          <Text numberOfLines={aside ? 2 : 1} style={[text.note, styles.facts]}>
            {facts}
          </Text>
          {!!aside && <Text style={[text.hint, styles.aside]}>{aside}</Text>}
          {isWarned && <Icon iconCode={glyphs.warning} style={styles.warning} />}
        </View>
        {!!jobs?.length && (
          <View style={[styles.jobs, { maxWidth: jobsWidth }]}>
            {(areJobsApart ? jobs : [jobs.join(',')]).map((job, index) => (
              <View key={index} style={styles.job}>
                <Text numberOfLines={1} style={text.tag}>
                  {job}
                </Text>
              </View>
            ))}
          </View>
        )}
      </View>
      {isBox && <ChoiceMark isOn={isChosen} />}
    </>
  );
  return (
    <>
      {onPress ? (
        <TouchableOpacity
          accessibilityRole={isBox ? 'checkbox' : 'button'}
          accessibilityState={{ checked: isChosen }}
          style={styles.summary}
          onPress={onPress}
        >
          {summary}
        </TouchableOpacity>
      ) : (
        <View style={styles.summary}>{summary}</View>
      )}
      {!!description && (
        <Text numberOfLines={1} style={[text.note, styles.description]}>
          {description}
        </Text>
      )}
    </>
  );
}

const { text, space, radius, grey } = viewStyle;
const PHOTO = 80;

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'center', columnGap: space.edge },
  photo: {
    width: PHOTO,
    height: PHOTO,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: grey.frame,
    backgroundColor: grey.page,
  },
  texts: { flex: 1, alignItems: 'flex-start', rowGap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap, width: '100%' },
  name: { flexShrink: 1 },
  facts: { flex: 1 },
  aside: { alignSelf: 'flex-start' },
  warning: { fontSize: 18, lineHeight: 18, color: viewStyle.colours.alarm },
  jobs: { flexDirection: 'row', columnGap: space.line },
  job: {
    flexShrink: 1,
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.tag,
    borderColor: grey.frame,
  },
  description: { marginTop: space.gap },
});
