/*
 * Collects the cover, name, price mode and lessons of a live course in one form and sends them to
 * the back end as a new course. The values live in useForm: the rows and the cover chooser write
 * to them through enter, missingIn judges them, and send delivers them once the footer button
 * calls submit. A cover comes from the template screen, the host's editor or the module's own
 * editor, and each of these hands its address to the same takeCover. Lessons are told apart by a
 * key given out here, not by their position.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '../../config/settings';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { SumRow, TextRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { usePicture } from '../../kit/form/usePicture';
import { useLoad } from '../../kit/loading/useLoad';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { Failure } from '../../services/failure';
import { whenShown, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isHvRApp } from '../../services/nativeAPI/versionGate';
import { TOO_FINE } from '../coursePrice';
import { addLiveCourse, queryFreeTimes } from './api';
import { CoverChooser } from './CoverChooser';
import { editCoverInHost, hostEditsCovers, ownCoverEditor } from './coverEditor';
import { LiveLessonRow } from './LiveLessonRow';
import { courseOf, missingIn, type FormLesson, type LiveCourseForm } from './newCourse';

/** Until the back end has told how many courses may still be free. */
const USUAL_QUOTA = 10;

const agreement = `${settings.hosts.static}/quelocloud/document/anchor-agreement.html`;

/**
 * The key lives as long as the lesson does: it is the React key of the row and what changeLesson
 * and dropLesson search by. Begin time and name start blank for the user to fill in.
 */
const newLesson = (key: number): FormLesson => ({ key, beginTime: '', name: '' });

/**
 * Starts as a paid course with one lesson. That lesson takes key 0, which is why lastKey also
 * starts at 0.
 */
const empty: LiveCourseForm = {
  coverUrl: '',
  name: '',
  saleMode: 2,
  salePrice: '',
  marketPrice: '',
  lessons: [newLesson(0)],
};

/** Offers a new live course. */
export function LiveClassCreate({ navigation, route }: ScreenProps<'LiveClassCreate'>) {
  const { callback } = route.params ?? {};
  // The fallback also holds when the answer fails to arrive, so the free choice stays open. An
  // answered 0 is kept, because ?? replaces only null and undefined, and it disables the free
  // chip.
  const quota = useLoad(queryFreeTimes, [], { quiet: true }).value ?? USUAL_QUOTA;
  // Highest lesson key given out so far. It only grows, so a key is not used twice: with lessons
  // 0, 1 and 2, dropping 1 and adding one gives key 3, where the list's length would give 2 again.
  const lastKey = useRef(0);
  const {
    values: form,
    enter,
    submit,
    hold,
  } = useForm(navigation, {
    start: empty,
    refusal: missingIn,
    async send(entered) {
      // A colleague may have used the last one since it was chosen, or the try before this one: of
      // that the user is asked first.
      if (entered.saleMode === 1 && quota <= 0) {
        // Throwing here ends send before addLiveCourse is called, so no course is requested.
        throw new Failure('免费次数已用完，请选择收费', { saysWhy: true });
      }
      // The form holds prices as typed texts in yuan, while addLiveCourse takes numbers in fen, so
      // courseOf has to stand between the two.
      return addLiveCourse(courseOf(entered));
    },
    loading: '',
    done: '创建成功',
    failed: '创建失败',
    tell: () => callback?.(),
  });

  // Enters the address alone and leaves the other fields out, so it can be called whenever an
  // editor or the template screen is done.
  const takeCover = (coverUrl: string) => enter({ coverUrl });
  // Gets a picture first and then opens the module's own editor with it, going through whenShown
  // because the picker may still cover this screen. The shape 480 by 270 is 16:9, the same as the
  // clip size given to the host's editor.
  const editOwnPicture = usePicture(
    (address) =>
      whenShown(navigation, () =>
        pageTool.navigate(navigation, 'DayPhotoEditPoster', {
          ...ownCoverEditor,
          photoUrlList: [address],
          callback: takeCover,
        }),
      ),
    { shape: [480, 270], hold },
  );
  // The two ways differ in who picks the picture. The host gets an empty list and is told to let
  // the user select from the gallery; without the host's editor, usePicture does the picking
  // before the own editor opens.
  function uploadCover() {
    if (hostEditsCovers()) {
      editCoverInHost({ imageUrl: [], needGallerySelectImage: true }, takeCover);
    } else editOwnPicture();
  }

  // Swaps in the whole lesson with the same key and keeps the order. It works from the values
  // enter passes in, not from those of the last render, and a key that is no longer listed changes
  // nothing.
  const changeLesson = (next: FormLesson) =>
    enter(({ lessons }) => ({
      lessons: lessons.map((lesson) => (lesson.key === next.key ? next : lesson)),
    }));
  // The remaining lessons keep their keys, so their rows stay matched to them. The first row is
  // shown without a delete button, so the list cannot become empty this way.
  const dropLesson = ({ key }: FormLesson) =>
    enter(({ lessons }) => ({ lessons: lessons.filter((lesson) => lesson.key !== key) }));

  // Builds a row for either price; the field name serves as React key, as the value to read and as
  // the property to write. Choosing free merely hides these rows, and what was typed in them stays
  // in the form.
  const price = (labelText: string, field: 'salePrice' | 'marketPrice') => (
    <SumRow
      key={field}
      label={labelText}
      placeholder="请输入价格"
      unit="元"
      refusal={TOO_FINE}
      value={form[field]}
      onChange={(yuan) => enter({ [field]: yuan })}
    />
  );
  // The free chip shows the quota cut off at zero: with -1 it reads 剩余0次 and is disabled, just as
  // with 0.
  return (
    <FormPage
      footer={
        <View style={styles.foot}>
          <Text style={styles.agreement}>
            确认创建直播课程则视为同意
            <Text
              accessibilityRole="link"
              style={styles.link}
              onPress={() =>
                pageTool.openH5Page(navigation, agreement, 'TorvinHomvera主播开播协议')
              }
            >
              《TorvinHomvera主播开播协议》
            </Text>
          </Text>
          <PublicPageBtn needWhiteBg btnConfig={[{ text: '确认创建直播课', click: submit }]} />
        </View>
      }
    >
      <CoverChooser
        coverUrl={form.coverUrl}
        onTemplate={() =>
          pageTool.navigate(navigation, 'SelectCourseTemplate', { callback: takeCover })
        }
        onUpload={uploadCover}
      />
      <FormRows>
        <TextRow
          required
          label="课程名称"
          placeholder="请输入课程名称"
          maxLength={30}
          value={form.name}
          onChange={(name) => enter({ name })}
        />
        <View style={styles.mode}>
          <Text style={text.label}>收费方式</Text>
          <View style={styles.modes}>
            <ChoiceChip
              hasTick
              width={76}
              text="收费"
              isChosen={form.saleMode === 2}
              onPress={() => enter({ saleMode: 2 })}
            />
            <ChoiceChip
              hasTick
              width={112}
              text={`免费(剩余${Math.max(quota, 0)}次)`}
              disabled={quota <= 0}
              isChosen={form.saleMode === 1}
              onPress={() => enter({ saleMode: 1 })}
            />
          </View>
        </View>
        {form.saleMode === 2 && price('售价', 'salePrice')}
        {form.saleMode === 2 && price('原价', 'marketPrice')}
      </FormRows>
      <Text style={styles.note}>
        直播所获得收益的10%作为综合网络服务费{isHvRApp() ? '由TorvinHomvera' : ''}扣除
      </Text>
      {form.lessons.map((lesson, index) => (
        <LiveLessonRow
          key={lesson.key}
          item={lesson}
          showDelete={index > 0}
          onChange={changeLesson}
          onDelete={dropLesson}
        />
      ))}
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.add}
        onPress={() => {
          // Counts up before use, since key 0 already belongs to the lesson the form starts with:
          // the first one added gets key 1.
          lastKey.current += 1;
          enter({ lessons: [...form.lessons, newLesson(lastKey.current)] });
        }}
      >
        <Text style={styles.addText}>+ 添加直播课程</Text>
      </TouchableOpacity>
    </FormPage>
  );
}

/**
 * Stands below the component but is read when that renders, by which time the whole module has
 * been evaluated.
 */
const { text, space, font, background, height } = viewStyle;

const styles = StyleSheet.create({
  mode: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: height.formRow,
    paddingHorizontal: space.edge,
  },
  modes: { flexDirection: 'row', columnGap: space.gap },
  note: { ...text.hint, paddingTop: space.gap, paddingHorizontal: space.edge },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    height: height.formRow,
    marginTop: space.block,
    backgroundColor: background.white,
  },
  addText: { ...text.row, color: font.color.main },
  foot: { backgroundColor: background.white },
  agreement: {
    ...text.note,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    textAlign: 'center',
  },
  link: { color: font.color.main },
});
