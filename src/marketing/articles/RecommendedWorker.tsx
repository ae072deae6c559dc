import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { joined } from '../../services/values/joined';
import { telTool } from '../../services/publicTool/telTool';
import { fittedPicture } from '../../look/pictures';
import { ageText } from '../../shared/worker/ageText';
import type { AuntRecord } from '../../shared/worker/records';

const PHOTO = 96;

/** "45岁 | 8年经验 | 安徽阜阳" */
const factsOf = ({ identity, skills }: AuntRecord) =>
  joined(
    [
      ageText(identity?.age),
      !!skills?.workingLife && `${skills.workingLife}年经验`,
      identity?.birthPlace,
    ],
    ' | ',
  );

/** A worker whom the shop recommends to the readers of an article. */
export const RecommendedWorker = ({ aunt }: { aunt: AuntRecord }) => (
  <View style={styles.row}>
    <Image
      source={{
        uri: aunt.auntHeadPhoto
          ? fittedPicture(aunt.auntHeadPhoto, 3 * PHOTO, 3 * PHOTO)
          : viewStyle.getAuntAvatar(aunt.identity?.sex),
      }}
      style={styles.photo}
    />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={text.title}>
        {aunt.identity?.name}
      </Text>
      <Text numberOfLines={1} style={text.body}>
        {factsOf(aunt)}
      </Text>
      <Text numberOfLines={1} style={styles.jobs}>
        {(aunt.jobIntensionsList ?? []).join(',')}
      </Text>
      <Button
        size="small"
        title="打电话"
        style={styles.call}
        onPress={() => telTool.call(aunt.phone ?? '')}
      />
    </View>
  </View>
);

const { text, space, radius, grey, font } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: space.edge, paddingVertical: space.edge },
  photo: { width: PHOTO, height: PHOTO, borderRadius: radius.chip, backgroundColor: grey.page },
  texts: { flex: 1 },
  jobs: { ...text.body, color: font.color.c666 },
  call: { alignSelf: 'flex-end', marginTop: 'auto' },
});
