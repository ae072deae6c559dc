/*
 * Shows a worker's card and sends a picture of it to the place the user taps. useBusinessCard
 * loads the worker, shop, sharing rule and code; the worker's load decides whether the card
 * appears, while the others fill in its details. The card is drawn inside PosterView, and a tap
 * hands the target's send function to the poster, which supplies it with the picture.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TopBar } from '../../kit/bars/TopBar';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Loaded } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { PosterView, usePoster } from '../../kit/usePoster';
import { file } from '../../services/nativeAPI/file';
import { isSame } from '../../services/values/isSame';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { BusinessCard } from './BusinessCard';
import { CardBackground } from './CardBackground';
import { shareResumeCard } from '../../shared/resume-sharing/shareResume';
import { shownName } from '../../shared/resume-sharing/shareTexts';
import { useBusinessCard } from './useBusinessCard';

/**
 * Built while the module loads, before the lines below have run. That works because share and save
 * are hoisted function declarations; as const arrows they would throw here.
 */
const targets = [
  { title: '微信', glyph: glyphs.wechat, color: viewStyle.colours.wechat, send: share('WEIXIN') },
  {
    title: '朋友圈',
    glyph: glyphs.moments,
    color: viewStyle.colours.moments,
    send: share('WEIXIN_CIRCLE'),
  },
  { title: '相册', glyph: glyphs.album, color: viewStyle.colours.album, send: save },
];

/**
 * Fixes the target first and leaves a function of the picture, the same shape as save, so the
 * buttons can treat both alike.
 */
function share(target: 'WEIXIN' | 'WEIXIN_CIRCLE') {
  return (picture: string) => shareResumeCard(target, picture);
}

function save(picture: string) {
  return file.saveLocalImageToSystemPictures(picture);
}

/** A worker's business card, to be shared or kept as a picture. */
export function AuntCard({ navigation, route }: ScreenProps<'AuntCard'>) {
  useNavigatorBgColor(navigation, font.color.main, font.color.white);
  const { id, showPhone } = route.params;
  const { aunt, shop, sharing, code } = useBusinessCard(id!, showPhone);
  // Three states: undefined until the sharing rule is there, true for a flag of 0, false for other
  // values.
  const isSurnameOnly = sharing.value ? isSame(sharing.value.auntShareResumeName, 0) : undefined;
  // A failure counts only while no worker is held; with a record at hand the screen stays.
  useLeaveIf(navigation, aunt.state === 'failed' && !aunt.value);

  // The shop is among the sources only when its panel is drawn; without showPhone that entry is
  // false.
  const poster = usePoster({
    from: [code, sharing, !!showPhone && shop],
    code: code.value,
    loading: '名片生成中',
    failed: (failure) => `生成失败,${failure.message}`,
  });

  // The background is placed twice, here behind the bar and again in the card's header, so that
  // the two pieces meet as one picture. A shop without a value becomes an empty record, which
  // still draws the panel.
  return (
    <View style={viewStyle.style.page}>
      <View>
        <CardBackground behindBar />
        <TopBar title="名片" style={styles.bar} onBack={() => goBack(navigation)} />
      </View>
      <Loaded from={aunt} emptyText="暂无名片信息">
        {(worker) => (
          <>
            <ScrollView bounces={false} overScrollMode="never" style={styles.scroll}>
              <PosterView of={poster} style={styles.card}>
                <BusinessCard
                  aunt={worker}
                  name={shownName(worker, isSurnameOnly, true)}
                  shop={showPhone ? (shop.value ?? {}) : undefined}
                  code={code.value ?? ''}
                />
              </PosterView>
            </ScrollView>
            <Line />
            <View style={styles.buttons}>
              {targets.map(({ title, glyph, color, send }) => (
                <TouchableOpacity
                  key={title}
                  accessibilityRole="button"
                  style={styles.button}
                  onPress={() => poster.send(send)}
                >
                  <View style={[styles.disc, { backgroundColor: color }]}>
                    <Icon iconCode={glyph} style={styles.glyph} />
                  </View>
                  <Text style={text.note}>{title}</Text>
                </TouchableOpacity>
              ))}
            </View>
          </>
        )}
      </Loaded>
    </View>
  );
}

/**
 * The component reads these when it renders, so they may stand below it, but styles needs them at
 * once and must come after.
 */
const { background, font, space, text, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  bar: { backgroundColor: background.transparent },
  scroll: { flex: 1 },
  card: { backgroundColor: background.default },
  buttons: {
    flexDirection: 'row',
    paddingTop: space.edge,
    paddingBottom: space.edge + bottomSafeHeight,
    backgroundColor: background.white,
  },
  button: { flex: 1, alignItems: 'center', rowGap: space.line },
  disc: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  glyph: { fontSize: 24, color: font.color.white },
});
