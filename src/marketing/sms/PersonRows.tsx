import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { StateTag } from '../../kit/StateTag';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { joined } from '../../services/values/joined';
import { noteLines } from '../../shared/lead/clueTexts';
import { ageText } from '../../shared/worker/ageText';
import { getAuntStateColor } from '../../shared/worker/getAuntStateColor';
import { PersonName } from './PersonName';
import { maskedPhone, type SmsPerson } from './records';

interface PersonRowProps {
  person: SmsPerson;
  isChosen: boolean;
  onTick: () => void;
}

const Tick = ({ person, isChosen, onTick }: PersonRowProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    accessibilityLabel={`选择${person.name ?? ''}`}
    accessibilityState={{ checked: isChosen }}
    style={styles.tick}
    onPress={onTick}
  >
    <ChoiceMark isOn={isChosen} />
  </TouchableOpacity>
);

const titleOf = ({ name, source, phone, productNameList }: SmsPerson) =>
  `${name || '--'} ${source ? `（${source}）` : ''} *${phone ? maskedPhone(phone) : ''}  ${(productNameList ?? []).join('、')}`;

function addressOf({ customerAddress }: SmsPerson): string {
  if (!customerAddress) return '--';
  const { province, city, district, address } = customerAddress;
  return `${province ?? ''} ${city ?? ''} ${district ?? ''}  ${address ?? ''}`;
}

export function CustomerRow(props: PersonRowProps) {
  const { person } = props;
  return (
    <View style={styles.row}>
      <Text style={text.row}>{titleOf(person)}</Text>
      <View style={styles.line}>
        <Icon iconCode={glyphs.place} style={styles.glyph} />
        <Text numberOfLines={1} ellipsizeMode="head" style={styles.fill}>
          {addressOf(person)}
        </Text>
        <Tick {...props} />
      </View>
      <View style={styles.line}>
        <Icon iconCode={glyphs.comment} style={styles.glyph} />
        <Text numberOfLines={1} style={styles.fill}>
          {noteLines(person.clueFollow?.content).join(' ') || '--'}
        </Text>
        <Text style={text.hint}>{person.addUserName}</Text>
      </View>
    </View>
  );
}

const factsOf = (person: SmsPerson) =>
  joined(
    [
      ageText(person.age, ''),
      !!person.workingLife && `${person.workingLife}年经验`,
      (person.nativePlaceProvince || person.nativePlaceCity) &&
        `${person.nativePlaceProvince ?? ''} ${person.nativePlaceCity ?? ''} `,
    ],
    ' | ',
  );

export function WorkerRow(props: PersonRowProps) {
  const { person } = props;
  const { name, phone, headImgUrl, jobIntensionsList, description, jobStatus } = person;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Image source={{ uri: headImgUrl || viewStyle.image.placeHolder }} style={styles.photo} />
        <View style={styles.worker}>
          <View style={styles.line}>
            <View style={styles.name}>
              <PersonName name={name} phone={phone} style={text.title} />
            </View>
            {!!jobStatus && <StateTag text={jobStatus} color={getAuntStateColor(jobStatus)} />}
          </View>
          <View style={styles.line}>
            <View style={styles.facts}>
              <Text numberOfLines={1} style={text.body}>
                {factsOf(person)}
              </Text>
              {!!jobIntensionsList?.length && (
                <Text numberOfLines={1} style={styles.jobs}>
                  {jobIntensionsList.join(',')}
                </Text>
              )}
            </View>
            <Tick {...props} />
          </View>
        </View>
      </View>
      {!!description && (
        <Text numberOfLines={1} style={text.hint}>
          {description}
        </Text>
      )}
    </View>
  );
}

const { text, space, radius, colours, font, background } = viewStyle;
const PHOTO = 80;

const styles = StyleSheet.create({
  row: {
    marginTop: space.block,
    padding: space.edge,
    rowGap: space.line,
    backgroundColor: background.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  glyph: { fontSize: 14, color: font.color.c999 },
  fill: { ...text.body, flex: 1, color: font.color.c666 },
  tick: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  photo: { width: PHOTO, height: PHOTO, borderRadius: radius.card },
  worker: { flex: 1, rowGap: space.line },
  facts: { flex: 1, rowGap: space.line },
  name: { flex: 1 },
  jobs: {
    ...text.tag,
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: colours.extraFrame,
    borderRadius: radius.tag,
  },
});
