/*
 * Collects a name, a picture and a convention for a new alliance and sends them as one record. The
 * form hook holds the values; each input hands its change to enter, and the button in the footer
 * starts submit, which asks refusal before send.
 */
import { StyleSheet, View } from 'react-native';
import { useForm } from '../../kit/form/useForm';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { usePicture } from '../../kit/form/usePicture';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { umeng } from '../../services/nativeAPI/umeng';
import { type ScreenProps } from '../../services/navigation/navigation';
import { addUnion } from '../api';
import { ConventionBox } from './ConventionBox';

/**
 * Both the text the form starts with and the placeholder, so emptying the box shows the same words
 * as a hint but leaves the convention empty.
 */
const CONVENTION = '诚信合单，合作共赢，拒绝虚假信息！';
/**
 * Given to the row as its limit, so a longer name is cut while it is typed: of 12 characters the
 * first 10 stay. That is why refusal need not look at the length.
 */
const LONGEST_NAME = 10;
const TIP = [
  '提示：',
  '1.创建合单联盟，联盟内的成员互相发布共享合单信息，推荐阿姨简历信息；',
  '2.您可以创建3个联盟，也可以加入别人的联盟(最多3个)；',
  '3.联盟发起人可以邀请和踢出成员加入，成员不超过15人。',
].join('\n');

/** Founds a circle of companies that share orders. */
export function CreatingAlliances({ navigation }: ScreenProps<'CreatingAlliances'>) {
  const {
    values: union,
    enter,
    submit,
    hold,
  } = useForm(navigation, {
    start: { unionName: '', headImgUrl: '', convention: CONVENTION },
    // Only the name is required: without a picture its address goes out as an empty string.
    refusal: ({ unionName }) => (unionName ? undefined : '请输入合单联盟名称'),
    // The event is reported before the request, so it counts tries that passed refusal, also those
    // the back end turns down.
    send(founded) {
      umeng.onEventWithMap('createUnionSecondClick', {});
      return addUnion(founded);
    },
    pause: 0,
  });

  // The picture's address goes through enter like typed text.
  const choosePicture = usePicture((headImgUrl) => enter({ headImgUrl }), {
    shape: [300, 300],
    hold,
  });

  return (
    <FormPage
      footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '确认创建', click: submit }]} />}
    >
      <TouchableOpacity accessibilityRole="button" style={styles.head} onPress={choosePicture}>
        <View style={styles.picture}>
          {union.headImgUrl ? (
            <Image source={{ uri: union.headImgUrl }} style={styles.picture} />
          ) : (
            <Icon iconCode={glyphs.plus} style={styles.plus} />
          )}
        </View>
        <Text style={viewStyle.text.note}>上传头像</Text>
      </TouchableOpacity>
      <FormRows>
        <TextRow
          required
          label="联盟名称"
          placeholder="请输入联盟名称"
          maxLength={LONGEST_NAME}
          value={union.unionName}
          onChange={(unionName) => enter({ unionName })}
        />
        <ConventionBox
          placeholder={CONVENTION}
          value={union.convention}
          onChange={(convention) => enter({ convention })}
        />
      </FormRows>
      <Text style={styles.tip}>{TIP}</Text>
    </FormPage>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    rowGap: space.gap,
    marginTop: space.block,
    padding: space.edge,
    backgroundColor: background.white,
  },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: background.mainThemeColor10,
  },
  plus: { fontSize: 28, color: font.color.main },
  tip: { ...text.hint, padding: space.edge },
});
