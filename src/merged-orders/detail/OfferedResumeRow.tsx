import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { joined } from '../../services/values/joined';
import { ageText } from '../../shared/worker/ageText';
import type { OfferedResume } from '../records';
import { shortened } from '../../services/values/graphemes';

const LONGEST_NAME = 4;

const factsOf = ({ age, workingLife, nativePlaceProvince }: OfferedResume) =>
  joined([ageText(age, ''), !!workingLife && `${workingLife}年经验`, nativePlaceProvince], ' | ');

interface OfferedResumeRowProps {
  resume: OfferedResume;
  isChosen: boolean;
  onPress: (resume: OfferedResume) => void;
  onOpen: (resume: OfferedResume) => void;
}

export const OfferedResumeRow = ({ resume, isChosen, onPress, onOpen }: OfferedResumeRowProps) => (
  <View style={styles.row}>
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChosen }}
      style={styles.choice}
      onPress={() => onPress(resume)}
    >
      <ChoiceMark isOn={isChosen} />
      <Image
        source={{
          uri: resume.auntHeadPhoto
            ? resized(resume.auntHeadPhoto, SIZE_240)
            : viewStyle.defaultHeader.defaultAunt,
        }}
        style={styles.photo}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={viewStyle.text.title}>
          {shortened(resume.name || '--', LONGEST_NAME)}
        </Text>
        <Text numberOfLines={1} style={viewStyle.text.note}>
          {factsOf(resume)}
        </Text>
        <Text numberOfLines={1} style={viewStyle.text.note}>
          {resume.description || '暂无'}
        </Text>
      </View>
    </TouchableOpacity>
    <TouchableOpacity accessibilityRole="button" style={styles.open} onPress={() => onOpen(resume)}>
      <Text style={viewStyle.text.body}>查看</Text>
      <RowArrow />
    </TouchableOpacity>
  </View>
);

const { space, radius, background } = viewStyle;

const styles = StyleSheet.create({
  row: { backgroundColor: background.white },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    padding: space.edge,
  },
  photo: { width: 74, height: 74, borderRadius: radius.chip },
  texts: { flex: 1, rowGap: space.line },
  open: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    height: 44,
    paddingHorizontal: space.edge,
  },
});
