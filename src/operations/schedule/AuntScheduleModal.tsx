/*
 * Shows one worker's bookings in a card over the board, with a short portrait of her on top and
 * three ways on at the foot. It keeps no state: the worker, the bookings and the visibility come
 * in as props, and taps go back out through the parent's callbacks, save the jump to her résumé,
 * which it makes itself. The buttons at the foot close the card as part of their action, while a
 * tap on a booking only hands that entry to the parent, which then has to close the card.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { joined } from '../../services/values/joined';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { ageText } from '../../shared/worker/ageText';
import type { AuntRecord } from '../../shared/worker/records';
import type { ScheduleEntry } from './records';

/**
 * The two callbacks for adding take no arguments, so the parent has to know by itself which worker
 * is shown.
 */
interface AuntScheduleModalProps {
  navigation: Navigation;
  visible: boolean;
  auntDetail: AuntRecord;
  scheduleList: readonly ScheduleEntry[];
  modalClose: () => void;
  addSchedule: () => void;
  addContract: () => void;
  itemClick: (entry: ScheduleEntry) => void;
}

/** A worker's bookings, and the ways on from them. It is left by its own buttons only. */
export function AuntScheduleModal({
  navigation,
  visible,
  auntDetail,
  scheduleList,
  modalClose,
  addSchedule,
  addContract,
  itemClick,
}: AuntScheduleModalProps) {
  // The board renders this card while it is hidden too, so `auntDetail` has to be an object from
  // the start: destructuring null would throw. Its parts may be missing, and without a photo the
  // header falls back to an avatar chosen by sex.
  const { id, auntHeadPhoto, identity, detail, skills, jobIntensionsList } = auntDetail;
  // Each title is also the React key of its button, so the titles have to differ. The map below
  // renames `text` to `title`, because `text` already stands for the shared text styles in this
  // module.
  const actions = [
    {
      text: '查看阿姨',
      // The card closes in any case. Without an id there is no résumé to open, and the tap does
      // nothing more.
      act() {
        modalClose();
        // The board may be the host's first screen: the résumé must not end the micro app.
        if (id) pageTool.navigate(navigation, 'AuntDetail', { id, goPrePage: true });
      },
    },
    {
      text: '添加合同',
      // The parent's handler runs first, while its worker is still the tapped one, and only then
      // does the card close.
      act() {
        addContract();
        modalClose();
      },
    },
    {
      text: '添加档期',
      act() {
        addSchedule();
        modalClose();
      },
    },
  ];
  // Experience of 0 years, or none given, hands `false` to `joined` instead of a text, while 5
  // gives "5年经验". A booking without an id takes its place in the list as its key.
  return (
    <Layer visible={visible} shade={background.black_0_6}>
      <View style={styles.card}>
        <View style={styles.head}>
          <Image
            source={{
              uri: auntHeadPhoto
                ? resized(auntHeadPhoto, SIZE_240)
                : viewStyle.getAuntAvatar(identity?.sex),
            }}
            style={styles.photo}
          />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={text.body}>
              {joined([identity?.name, ageText(identity?.age, ''), detail?.nativePlace])}
            </Text>
            <Text numberOfLines={1} style={text.hint}>
              {joined([
                !!skills?.workingLife && `${skills.workingLife}年经验`,
                ...(jobIntensionsList ?? []),
              ])}
            </Text>
          </View>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="关闭"
            style={styles.close}
            onPress={modalClose}
          >
            <Icon iconCode={glyphs.close} style={styles.closeGlyph} />
          </TouchableOpacity>
        </View>
        <FlatList
          style={styles.list}
          data={scheduleList}
          keyExtractor={(entry, index) => String(entry.id ?? index)}
          renderItem={({ item }) => <EntryRow entry={item} onPress={itemClick} />}
          ListEmptyComponent={<Text style={styles.empty}>暂无档期</Text>}
        />
        <View style={styles.actions}>
          {actions.map(({ text: title, act }) => (
            <TouchableOpacity
              key={title}
              accessibilityRole="button"
              style={styles.action}
              onPress={act}
            >
              <Text style={styles.actionText}>{title}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </View>
    </Layer>
  );
}

/**
 * Object keys are strings, so the lookup goes through `String(source)` and finds the label for the
 * number 1 as well as for "1". Any source without a label here is shown as 未知.
 */
const sources: Record<string, string> = { 1: '合同', 2: '手动' };
const longDay = (time?: number | null) => timeTool.format(time, 'YYYY年MM月DD日');

interface EntryRowProps {
  entry: ScheduleEntry;
  onPress: (entry: ScheduleEntry) => void;
}

function EntryRow({ entry, onPress }: EntryRowProps) {
  const { startTime, endTime, source, customerName, customerPhone, productName } = entry;
  // Only the last four digits are shown: a number ending in 5678 becomes "(*5678)". `String` is
  // needed because `slice` fails on a phone that arrives as a number. Without a phone the brackets
  // go too.
  const phone = customerPhone ? `(*${String(customerPhone).slice(-4)})` : '';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.entry}
      onPress={() => onPress(entry)}
    >
      <View style={styles.dot} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={text.note}>
          {`${longDay(startTime)}- ${longDay(endTime)}`}
        </Text>
        <View style={styles.facts}>
          <Text style={styles.source}>{sources[String(source)] ?? '未知'}</Text>
          <Text numberOfLines={1} style={styles.customer}>
            {`${customerName ?? ''}${phone}-${productName ?? ''}`}
          </Text>
        </View>
      </View>
      <RowArrow size={16} />
    </TouchableOpacity>
  );
}

/**
 * Declared below the components that use it, which works because they read it only when they
 * render, after the whole module has run. It has to stay above `styles`, which reads it at once.
 */
const { text, space, radius, grey, height, font, background } = viewStyle;
/**
 * Width and height of the portrait; half of it, 16, is the corner radius that makes it a circle.
 */
const PHOTO = 32;

/**
 * The card has a fixed height and the list takes what the head and the buttons leave, so a long
 * list scrolls between them. In a booking's second line the source keeps its width and the
 * customer's text is the one to shrink.
 */
const styles = StyleSheet.create({
  card: {
    width: '92%',
    maxWidth: 318,
    height: 346,
    maxHeight: '100%',
    borderRadius: radius.card,
    backgroundColor: background.white,
    overflow: 'hidden',
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    paddingVertical: space.gap,
    paddingLeft: space.edge,
    backgroundColor: grey.page,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2, backgroundColor: grey.off },
  texts: { flex: 1 },
  close: { alignItems: 'center', justifyContent: 'center', width: height.bar, height: height.bar },
  closeGlyph: { fontSize: 16, color: font.color.c999 },
  list: { flex: 1 },
  empty: { ...text.hint, padding: space.wide, textAlign: 'center' },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: font.color.orange },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: space.gap },
  source: { ...text.hint, flexShrink: 0 },
  customer: { ...text.hint, flexShrink: 1 },
  actions: {
    flexDirection: 'row',
    height: height.bar,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
  },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  actionText: { ...text.body, color: font.color.main },
});
