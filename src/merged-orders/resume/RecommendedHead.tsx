import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { ageText } from '../../shared/worker/ageText';
import { knownFacts } from '../../shared/worker/auntRowTexts';
import { avatarOf } from '../../shared/worker/avatarOf';
import type { RecommendedAunt } from '../../shared/merged-order/api';
import { initialOf } from '../../services/values/graphemes';

interface RecommendedHeadProps {
  aunt: RecommendedAunt;
  onPhoto: (url: string) => void;
  onCall: () => void;
}

/** Who she is, under her family name. */
export function RecommendedHead({ aunt, onPhoto, onCall }: RecommendedHeadProps) {
  const avatar = avatarOf(aunt);
  const { jobStatus, jobIntensionsList } = aunt;
  return (
    <>
      <View style={styles.band}>
        <TouchableOpacity
          accessibilityRole="imagebutton"
          accessibilityLabel="查看头像"
          onPress={() => onPhoto(avatar)}
        >
          <Image source={{ uri: resized(avatar) }} style={styles.photo} />
        </TouchableOpacity>
      </View>
      <Card style={styles.card}>
        <View style={styles.line}>
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text style={text.title}>{initialOf(aunt.identity?.name)}</Text>
              {!!jobStatus && (
                <View style={styles.state}>
                  <Icon iconCode={glyphs.jobs} style={styles.stateText} />
                  <Text style={styles.stateText}>{jobStatus}</Text>
                </View>
              )}
            </View>
            <Text style={text.note}>{knownFacts(ageText(aunt.identity?.age, ''), aunt)}</Text>
          </View>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="打电话"
            style={styles.call}
            onPress={onCall}
          >
            <Icon iconCode={glyphs.roundPhone} style={styles.callGlyph} />
          </TouchableOpacity>
        </View>
        <Text style={styles.jobs}>{jobIntensionsList?.join('  ') || '无'}</Text>
      </Card>
    </>
  );
}

const { text, space, radius, font, background, colours } = viewStyle;

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    height: 200,
    paddingTop: space.edge,
    backgroundColor: font.color.main,
  },
  photo: {
    width: 88,
    height: 88,
    borderWidth: 2,
    borderColor: background.white,
    borderRadius: 44,
  },
  card: { marginTop: -80 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  texts: { flex: 1, rowGap: space.line },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 2,
    paddingHorizontal: 6,
    borderRadius: radius.tag,
    backgroundColor: colours.chipChosen,
  },
  stateText: { fontSize: 11, lineHeight: 18, color: colours.pickerConfirm },
  call: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: background.mainThemeColor10,
  },
  callGlyph: { fontSize: 20, color: font.color.main },
  jobs: { ...text.body, marginTop: space.gap, color: font.color.main },
});
