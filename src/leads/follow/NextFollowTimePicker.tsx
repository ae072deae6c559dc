import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';
import { openLinkedWheels } from '../../kit/pickers/openWheels';
import { usePassedTime } from '../../kit/time/usePassedTime';
import { choiceOf, firstChoice, timeColumns, timeOf } from './followTimes';
import { tenOn } from '../../services/values/tenOn';

interface NextFollowTimePickerProps {
  /** "YYYY-MM-DD HH:mm:ss", or empty. */
  lastFollowTime: string;
  setLastFollowTime: (time: string) => void;
  style?: StyleProp<ViewStyle>;
}

const TITLE = '下次跟进时间';
const quick = ['明天10:00', '后天10:00'];

/** Chooses when the customer is to be contacted next. */
export function NextFollowTimePicker(props: NextFollowTimePickerProps) {
  const { lastFollowTime, setLastFollowTime, style } = props;
  usePassedTime(lastFollowTime, () => setLastFollowTime(''));
  const choice = quick.findIndex((_, index) => tenOn(index + 1) === lastFollowTime);
  const isCustom = !!lastFollowTime && choice < 0;

  function openPicker() {
    const now = dayjs();
    const chosen = lastFollowTime ? choiceOf(dayjs(lastFollowTime)) : firstChoice(now);
    openLinkedWheels(TITLE, timeColumns(now), chosen, (picked) =>
      setLastFollowTime(timeOf(picked, now)),
    );
  }

  return (
    <View style={[styles.block, style]}>
      <Text style={viewStyle.text.body}>{TITLE}</Text>
      <View style={styles.choices}>
        {quick.map((title, index) => (
          <TouchableOpacity
            key={title}
            accessibilityRole="radio"
            accessibilityState={{ checked: choice === index }}
            style={[styles.chip, choice === index && styles.chosen]}
            onPress={() => setLastFollowTime(tenOn(index + 1))}
          >
            <Text style={[styles.text, choice === index && styles.chosenText]}>{title}</Text>
          </TouchableOpacity>
        ))}
        <TouchableOpacity
          accessibilityRole="radio"
          accessibilityState={{ checked: isCustom }}
          style={[styles.chip, styles.field, isCustom && styles.chosen]}
          onPress={openPicker}
        >
          <Text numberOfLines={1} style={[styles.text, isCustom && styles.chosenText]}>
            {isCustom ? lastFollowTime : '请选择时间'}
          </Text>
          <Icon
            iconCode={glyphs.triangleDown}
            style={[styles.arrow, isCustom && styles.chosenText]}
          />
        </TouchableOpacity>
      </View>
    </View>
  );
}

const { space, grey, text, font, background, radius, height } = viewStyle;

const styles = StyleSheet.create({
  block: { paddingHorizontal: space.edge, paddingVertical: space.gap, gap: space.gap },
  // On a narrow phone the whole time stands below the others.
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap },
  chip: {
    height: height.rowButton,
    justifyContent: 'center',
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  field: {
    flexGrow: 1,
    minWidth: 160,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderColor: grey.frame,
    backgroundColor: background.white,
  },
  chosen: { borderColor: font.color.main, backgroundColor: font.color.main },
  text: { ...text.note, flexShrink: 1, color: font.color.c333 },
  chosenText: { color: font.color.white },
  arrow: { fontSize: 10, color: font.color.c999 },
});
