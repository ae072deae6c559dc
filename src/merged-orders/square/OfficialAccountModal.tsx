/*
 * Fetches the address of a QR picture from a dictionary, shows it in a sheet with the steps for
 * following the account, and saves it to the phone's album on request. One load feeds both the
 * picture on display and the save button. The sheet keeps no open state of its own: the parent
 * drives it through `visible` and hears through the two callbacks that it was closed, that the
 * picture was saved or that saving failed.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { NO_CODE, usePoster } from '../../kit/usePoster';
import { useRetryAtOpening } from '../../kit/loading/useRetryAtOpening';
import { Failure } from '../../services/failure';
import { file } from '../../services/nativeAPI/file';
import { heDanPictures } from '../pictures';
import { queryDictionary } from '../../shared/merged-order/api';

interface OfficialAccountModalProps {
  visible: boolean;
  /**
   * Serves three ways out: the sheet's own closing, the X, and a save to the album that fails.
   */
  onCancel: () => void;
  /** The code has been saved. */
  onSubmit: () => void;
}

/**
 * Only the first entry counts. An empty list gives undefined and no error, so the load can succeed
 * and still bring no code; `take` below has to check for that.
 */
const queryCode = async () => (await queryDictionary('OFFICIAL_ACCOUNT_QR'))[0]?.value;

/** Shows the code of the WeChat account that tells of new orders. */
export function OfficialAccountModal({ visible, onCancel, onSubmit }: OfficialAccountModalProps) {
  // Until this holds a value, the sheet shows the avatar placeholder where the code belongs.
  const code = useLoad(queryCode, [], { once: true });
  useRetryAtOpening(visible, code);
  const { send: save } = usePoster({
    from: [code],
    code: false,
    take() {
      // Tests the loaded value and not what is on display. With no value, or an empty one, the
      // placeholder is on screen, and without this check there would be no address to save.
      if (!code.value) throw new Failure(NO_CODE);
      return code.value;
    },
  });
  // In the save button, `then(onSubmit, onCancel)` runs one of the two: `onSubmit` after a save,
  // `onCancel` after a rejected one, whose error goes no further. An error thrown by `onSubmit`
  // itself would not reach `onCancel`.
  return (
    <EntrySheet visible={visible} onClose={onCancel}>
      <View style={styles.sheet}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={styles.close}
          onPress={onCancel}
        >
          <Text style={text.page}>X</Text>
        </TouchableOpacity>
        <Text style={styles.title}>开启消息通知</Text>
        <Text style={styles.promise}>关注后，可免费第一时间通知您接受微信提醒消息</Text>
        <View style={styles.reasons}>
          <View style={styles.reason}>
            <View style={styles.disc}>
              <Text style={styles.isNew}>NEW</Text>
            </View>
            <Text style={styles.note}>1.联盟、大厅有新合单发布</Text>
          </View>
          <View style={styles.reason}>
            <View style={styles.disc}>
              <Icon iconCode={glyphs.resume} style={styles.resume} />
            </View>
            <Text style={styles.note}>2.您的合单有推荐简历</Text>
          </View>
        </View>
        <View style={styles.box}>
          <Image source={{ uri: code.value || heDanPictures.avatar }} style={styles.code} />
          <View style={styles.steps}>
            {['1.保存图片', '2.微信扫码识别', '3.关注公众号'].map((step) => (
              <Text key={step} style={text.body}>
                {step}
              </Text>
            ))}
          </View>
        </View>
        <Line />
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.save}
          onPress={() =>
            save((picture) => file.saveNetImageToAlbum(picture, 'png').then(onSubmit, onCancel))
          }
        >
          <Icon iconCode={glyphs.save} style={styles.saveText} />
          <Text style={styles.saveText}>保存图片去扫描</Text>
        </TouchableOpacity>
      </View>
    </EntrySheet>
  );
}

const { text, space, radius, grey, height, font, background, bottomSafeHeight } = viewStyle;

/**
 * The negative margin of `close` cancels the sheet's side padding, so the 44 wide touch area ends
 * at the sheet's right edge and the X has its centre 22 from it. `disc` and `save` are rounded by
 * half their height: 56 gives 28.
 */
const styles = StyleSheet.create({
  sheet: {
    minHeight: 500,
    paddingHorizontal: space.edge,
    paddingBottom: bottomSafeHeight,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  close: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginRight: -space.edge,
  },
  title: { ...text.page, textAlign: 'center' },
  promise: { ...text.note, marginTop: space.gap, color: font.color.main, textAlign: 'center' },
  reasons: { flexDirection: 'row', columnGap: space.gap, marginVertical: space.wide },
  reason: { flex: 1, alignItems: 'center' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    marginBottom: space.gap,
    borderRadius: 28,
    backgroundColor: background.mainThemeColor10,
  },
  isNew: { ...text.title, color: font.color.main },
  resume: { fontSize: 24, color: font.color.main },
  note: { ...text.note, textAlign: 'center' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.wide,
    marginBottom: space.wide,
    padding: space.edge,
    borderRadius: radius.card,
    backgroundColor: grey.page,
  },
  code: { width: 96, height: 96 },
  steps: { rowGap: space.gap },
  save: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.gap,
    height: height.formButton,
    marginVertical: space.edge,
    borderRadius: height.formButton / 2,
    backgroundColor: font.color.main,
  },
  saveText: { fontSize: 16, color: font.color.white },
});
