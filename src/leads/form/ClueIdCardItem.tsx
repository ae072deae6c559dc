/*
 * Fills five of the customer's details from a photo of the identity card and lets four of them be
 * corrected by hand. `capture` runs `takeCard`, which takes the photo and has it read, and then
 * writes the whole result through `settingValue`. The typed fields and the two pickers go through
 * the same function, each with its own field only. Nothing is kept here: what is shown comes from
 * `values`, so the parent has to merge each part into what it holds.
 */
import { StyleSheet, View } from 'react-native';
import { plainCode } from '../../kit/form/items/inputText';
import { TextBox } from '../../kit/form/items/TextBox';
import { PictureBox } from '../../kit/form/PictureBox';
import { useTaking } from '../../kit/form/useTaking';
import type { Hold } from '../../kit/form/useFilling';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';
import { CertificatePhotoType } from '../../services/enums';
import type { Failure } from '../../services/failure';
import { takePhoto } from '../../services/nativeAPI/media';
import { openDate } from '../../kit/pickers/openDate';
import { selectNativePlace } from '../../kit/pickers/selectNativePlace';
import { timeTool } from '../../services/publicTool/timeTool';
import { told, tellFailure } from '../../services/feedback/tellFailure';
import { readCustomerCard } from '../api';
import type { Family } from './clueDraft';

interface ClueIdCardItemProps {
  values: Family;
  settingValue: (part: Family) => void;
  /** Has a save wait for the card that is being read. */
  hold: Hold;
}

const CARD = {
  returnOriginal: false,
  returnType: 0,
  photoType: CertificatePhotoType.ID_CARD_FRONT,
} as const;

/**
 * The reading starts only once there is a photo. Either step fails with what `told` makes of the
 * failure; a failed reading also puts its own words before the message, so the user can tell it
 * from a camera that didn't work.
 */
async function takeCard(onChosen: () => void) {
  const { filePath } = await takePhoto(CARD, onChosen).catch((failure) => {
    throw told(failure);
  });
  return readCustomerCard(filePath).catch((failure: Failure) => {
    throw told(failure, `图片解析失败,${failure.message}`);
  });
}

/** The customer's identity card: a photo, and what the back end reads on it. */
export function ClueIdCardItem({ values, settingValue, hold }: ClueIdCardItemProps) {
  const { idcardFace, nativePlace } = values;
  // One form of the date serves both the text on the page and the day at which the picker starts.
  const birthday = timeTool.YYYY_MM_DD(values.birthday);

  // All five fields are written together, and one that couldn't be read becomes empty. Otherwise
  // the number or birthday of a former card could stand beside the name of the new one. A filled
  // `idcardFace` also turns the empty picture box into the photo.
  const capture = useTaking(
    takeCard,
    (card) =>
      settingValue({
        birthday: card.birthday ?? '',
        nativePlace: card.nativePlace ?? '',
        customerName: card.name ?? '',
        idcard: card.cardNo ?? '',
        idcardFace: card.imgUrl ?? '',
      }),
    { hold, replaces: true },
  );

  // Only the first area of the selection is used, and an empty selection clears the field. Without
  // a stored place the picker gets undefined and not a list with an empty entry.
  const chooseNativePlace = () =>
    selectNativePlace(nativePlace ? [nativePlace] : undefined, false, false).then(
      ({ area }) => settingValue({ nativePlace: area[0] ?? '' }),
      tellFailure,
    );
  // The latest day is worked out when the picker opens, so a form left open past midnight accepts
  // the new day.
  const chooseBirthday = () =>
    openDate(
      {
        value: birthday,
        // Customers may be old: the picker's own years begin too late for them.
        min: '1900-01-01',
        max: dayjs().format('YYYY-MM-DD'),
      },
      (day) => settingValue({ birthday: day }),
    );

  // Only the card number is restricted while typing. Whether it is a valid number is decided on
  // saving, by `refusalOf` of the draft; the limit of 30 characters doesn't check that.
  const input = (field: 'customerName' | 'idcard', placeholder: string, isWide = false) => (
    <TextBox
      placeholder={placeholder}
      value={values[field] ?? ''}
      onChangeText={(typed) => settingValue({ [field]: typed })}
      accept={field === 'idcard' ? plainCode : undefined}
      maxLength={30}
      style={[styles.field, isWide && styles.wide]}
    />
  );
  // Looks like a text field but opens a picker. An empty text counts as missing, just like null,
  // and shows the placeholder in the paler colour.
  const choice = (
    text: string | null | undefined,
    placeholder: string,
    open: () => void,
    isWide = false,
  ) => (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.field, styles.choice, isWide && styles.wide]}
      onPress={open}
    >
      <Text numberOfLines={1} style={[styles.text, !text && styles.hint]}>
        {text || placeholder}
      </Text>
    </TouchableOpacity>
  );

  // A tap on the photo starts the same `capture` as the empty box, so retaking it overwrites the
  // details below, including those corrected by hand.
  return (
    <View style={styles.item}>
      <Text style={viewStyle.text.label}>身份证:</Text>
      {idcardFace ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="重新拍摄身份证"
          style={styles.photo}
          onPress={capture}
        >
          <Image source={{ uri: idcardFace }} resizeMode="contain" style={styles.picture} />
        </TouchableOpacity>
      ) : (
        <PictureBox
          text="添加身份证"
          isTall
          onPress={capture}
          style={[styles.photo, styles.picture]}
        />
      )}
      <View style={styles.pair}>
        {input('customerName', '姓名')}
        {choice(nativePlace, '籍贯', chooseNativePlace, true)}
      </View>
      <View style={styles.pair}>
        {choice(birthday, '生日', chooseBirthday)}
        {input('idcard', '身份证号', true)}
      </View>
    </View>
  );
}

const { space, radius, grey, height, font } = viewStyle;

/**
 * `minWidth: 0` lets a field shrink below the width of its text, so a long place name can't push
 * its neighbour out. With 240 points to share, a plain field gets 100 and a wide one 140.
 */
const styles = StyleSheet.create({
  item: { padding: space.edge },
  photo: { alignSelf: 'center', marginVertical: space.gap },
  /** The proportions of the card. */
  picture: { width: 196, height: 116 },
  pair: { flexDirection: 'row', gap: space.gap, marginTop: space.gap },
  field: {
    flex: 1,
    minWidth: 0,
    height: height.chip,
    paddingHorizontal: space.gap,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
    fontSize: 14,
    color: font.color.c333,
  },
  /** Has the eighteen digits of a card fit on narrow phones. */
  wide: { flex: 1.4 },
  choice: { justifyContent: 'center' },
  text: { fontSize: 14, color: font.color.c333 },
  hint: { color: font.color.cccc },
});
