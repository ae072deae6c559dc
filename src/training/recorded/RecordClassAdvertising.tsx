/*
 * Lets the user choose a poster and a text and pass them on, for one course when the route brings
 * an id and for the whole school when it doesn't. `usePromotion` supplies posters, texts and card
 * picture, while the carousel and the refresh button move two separate indexes, so poster and text
 * are chosen independently. A tap on a target reaches `handOn` through `send`, or directly for a
 * link when posters are there. `handOn` records the tap, copies the text where one goes along, and
 * runs the matching entry of `ways`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { copy } from '../../kit/copy';
import { Card } from '../../kit/Card';
import { FormPage } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import type { ShareTargetProps } from '../../kit/sheets/ShareTarget';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLatest } from '../../kit/useLatest';
import { useTimeOnScreen, wholeSeconds } from '../../kit/time/useTimeOnScreen';
import { settings } from '../../config/settings';
import { SharePlatform } from '../../services/enums';
import { MessageTips } from '../../services/feedback/MessageTips';
import { file } from '../../services/nativeAPI/file';
import { share } from '../../services/nativeAPI/share';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { PosterCarousel } from '../PosterCarousel';
import { shareCourse } from '../promotion/shareCourse';
import { coursePage, SCHOOL_PAGE, sharerParams } from '../promotion/sharer';
import { ShareRow } from '../promotion/ShareRow';
import { usePromotion } from '../promotion/usePromotion';

/**
 * Goes with the school's link, which has no course cover to show.
 */
const schoolCard = `${settings.hosts.image}/queloresource/appimage/recordClassShare.png`;

/** Posters, texts and links that win students for a course, or for the company's whole school. */
export function RecordClassAdvertising({
  navigation,
  route,
}: ScreenProps<'RecordClassAdvertising'>) {
  // The route may come without params, hence the `{}`. A missing `id` is what turns the page from
  // one course to the whole school.
  const { id, title = '', type, subTitle = '', coverUrl, fromSource = '4' } = route.params ?? {};
  // Set by the carousel and handed to `usePromotion`, so the hook knows which poster is in view.
  const [posterIndex, setPosterIndex] = useState(0);
  const { from, posters, contents, cardPicture, send } = usePromotion({
    courseId: id,
    type,
    index: posterIndex,
    missing: '暂无可分享的图片',
  });
  const [textIndex, setTextIndex] = useState(0);
  /** Of the present text, once it was changed. */
  const [typed, setTyped] = useState<string>();
  // `??` lets an emptied box stay empty: '' counts as typed, and just `undefined` falls back to
  // the offered text. The last '' covers the time before any text is there.
  const text = typed ?? contents[textIndex] ?? '';
  useTimeOnScreen('promoteView', (seconds) => ({
    ...wholeSeconds(seconds),
    source: fromSource,
  }));

  // Steps through the texts in a ring. With three of them, index 2 leads to (2 + 1) % 3 = 0. Fewer
  // than two leave nothing to change to, and the early return also keeps the remainder from being
  // taken by zero.
  function showNextText() {
    if (contents.length < 2) {
      MessageTips.showTips('没有可更换的文案');
      return;
    }
    setTextIndex((textIndex + 1) % contents.length);
    // What was typed takes precedence in `text`, so without this the next text would stay hidden
    // behind it.
    setTyped(undefined);
  }

  // Takes no poster, which is why `press` can run it without one. A course link shows the
  // promotion's card picture, or the cover from the route where that is empty.
  const shareLink = () =>
    shareCourse(
      navigation,
      id
        ? {
            title,
            content: subTitle,
            picture: cardPicture || coverUrl,
            page: coursePage(type),
            param: () => ({ id, ...sharerParams() }),
          }
        : {
            title: '',
            offer: '家政培训课程',
            fixedPicture: schoolCard,
            page: SCHOOL_PAGE,
            param: sharerParams,
          },
    );

  // The order matters: `handOn` looks the entry up by its index, reports that index as the type of
  // the tap, and copies the text for the first three. A new or moved entry changes all of these.
  const ways: [Omit<ShareTargetProps, 'press'>, (poster: string) => Promise<unknown>][] = [
    [
      { title: '分享海报\n到微信', picture: 'WEIXIN', strip: '海报', stripColor: font.color.main },
      (poster) => share.shareImage(poster, SharePlatform.WEIXIN),
    ],
    [
      {
        title: '分享海报\n到朋友圈',
        picture: 'WEIXIN_CIRCLE',
        strip: '海报',
        stripColor: font.color.main,
      },
      (poster) => share.shareImage(poster, SharePlatform.WEIXIN_CIRCLE),
    ],
    [
      {
        title: '分享链接\n到微信',
        picture: 'WEIXIN',
        strip: '链接',
        stripColor: colours.linkShare,
      },
      shareLink,
    ],
    [
      { title: '保存海报\n到本地', picture: 'SAVE' },
      (poster) => file.saveNetImageToAlbum(poster, 'png'),
    ],
  ];
  /** What the tap itself had to load is in the texts and on the card by then. */
  const handOn = useLatest((index: number, poster: string) => {
    // '0' stands for the whole school, where there is no course id.
    umeng.onEventWithMap('shareCourseTypeClick', { type: index, courseId: id || '0' });
    // Indexes 0 to 2 share something, so the text is put on the clipboard to go with it; 3 saves
    // the poster and leaves the clipboard alone. An emptied box falls back to the offered text
    // here, though the box itself stays empty.
    if (index < 3) copy(text || contents[textIndex], '文案已复制');
    return ways[index]![1](poster);
  });
  const targets = ways.map(([target, run], index) => ({
    ...target,
    // `ways` and `shareLink` come from the same render, so comparing the functions finds the link
    // entry. With no posters yet, even a link goes through `send`, which then has the loading to
    // do.
    press() {
      // A link needs no code.
      if (run === shareLink && posters.length) handOn(index, '').catch(() => {});
      else void send((poster) => handOn(index, poster));
    },
  }));

  return (
    <FormPage
      footer={
        <View style={styles.foot}>
          <ShareRow targets={targets} />
        </View>
      }
    >
      <View style={styles.posters}>
        {!from.value && from.state === 'failed' ? (
          <WhyEmpty from={from} />
        ) : (
          <PosterCarousel
            imageUrls={posters}
            switchCallback={(_, index) => setPosterIndex(index)}
          />
        )}
      </View>
      <Card>
        <View style={styles.head}>
          <Text style={viewStyle.text.title}>
            分享文案（
            {from.value ? `${contents.length && textIndex + 1}/${contents.length}` : '--'}）
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={space.edge}
            style={styles.next}
            onPress={showNextText}
          >
            <Icon iconCode={glyphs.refresh} style={styles.nextGlyph} />
            <Text style={styles.nextText}>换文案</Text>
          </TouchableOpacity>
        </View>
        <NotesRow maxLength={200} value={text} onChange={setTyped} />
      </Card>
    </FormPage>
  );
}

/**
 * Stands below the component, which reads these names when it renders, after the module has run.
 * The styles read them at once and so must follow.
 */
const { space, font, colours, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  posters: { marginTop: space.card, marginHorizontal: space.edge },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  next: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  nextGlyph: { fontSize: 14, color: font.color.main },
  nextText: { ...viewStyle.text.body, color: font.color.main },
  foot: { paddingBottom: bottomSafeHeight, backgroundColor: background.white },
});
