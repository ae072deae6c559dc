import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage } from '../../kit/form/FormPage';
import { MissingOptions } from '../../kit/form/MissingOptions';
import { NotesRow } from '../../kit/form/rows';
import { Icon } from '../../look/Icon';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { SheetButtonView } from '../../kit/sheets/SheetButtonView';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { settings } from '../../config/settings';
import { confirm } from '../../services/feedback/confirm';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { querySharer } from '../../services/staff';
import { initialOf } from '../../services/values/graphemes';
import { queryTemplates } from '../api';
import type { PosterTemplate } from '../records';
import { modes, type Mode } from './modes';
import { linkOptions, makeLink } from './posterLinks';
import { SelfFillPoster } from './SelfFillPoster';
import { useOwnBackground } from './useOwnBackground';
import { usePosterShare, type PosterTarget } from './usePosterShare';

interface SelfFillPosterPageProps {
  navigation: Navigation;
  /** What people fill in: "resume" workers their résumé, anything else customers their demand. */
  fromType: string;
}

type Template = PosterTemplate & { canDelete?: boolean };

const nobody = async () => 0;
const MOST_SIGNS = 200;
const pictures = `${settings.hosts.objectStore}/queloresource/appimage`;
const targets: { target: PosterTarget; title: string; uri: string; desc?: string }[] = [
  { target: 'WEIXIN', title: '分享海报\n到微信', uri: `${pictures}/weixin.png`, desc: '海报' },
  {
    target: 'WEIXIN_CIRCLE',
    title: '分享海报\n到朋友圈',
    uri: `${pictures}/pengyouquan.png`,
    desc: '海报',
  },
  { target: 'SAVE', title: '保存海报\n到本地', uri: `${pictures}/download.png` },
];

/** A poster whose code opens a form that people fill in themselves. */
export function SelfFillPosterPage({ navigation, fromType }: SelfFillPosterPageProps) {
  const mode: Mode = fromType === 'resume' ? 'resume' : 'demand';
  const { title, template, countAll, countShared, explanation, texts } = modes[mode];
  const all = useLoad(countAll);
  const shared = useLoad(countShared ?? nobody, !!countShared && all.state !== 'loading' && []);
  // Without him a demand has no code, which is worth a word.
  const me = useLoad(querySharer, [], { quiet: mode === 'resume' });
  const employee = me.value;
  /** The user's own ones, which stand among the others and are stored nowhere. */
  const own = useRef<Template[]>([]);
  const templates = useLoad(
    async (): Promise<Template[]> => {
      const offered = await queryTemplates(template);
      return [...own.current, ...offered];
    },
    [template],
    { loading: '', once: true },
  );
  const [index, setIndex] = useState(0);
  const [textAt, setTextAt] = useState(0);
  const [typed, setTyped] = useState<Record<number, string>>({});

  const backgrounds = templates.value ?? [];
  const current = backgrounds[index];
  // Code, poster id and page come together. Those of a résumé belong to one background.
  const link = useLoad(
    makeLink[mode],
    mode === 'demand'
      ? me.value !== undefined && [employee?.id, employee?.name, employee?.shopId]
      : current && [current],
    { ...linkOptions[mode], once: true },
  );
  const offered = texts(employee?.shopName ?? '', initialOf(employee?.name));
  const text = typed[textAt] ?? offered[textAt]!;
  const { poster, send: share } = usePosterShare({
    navigation,
    mode,
    text,
    link,
    employee: me,
    hasBackground: !!current,
    photo: current?.picUrl,
  });

  const show = (next: number) => {
    if (backgrounds[next]) setIndex(next);
  };
  function keep(next: Template[]) {
    own.current = next.filter(({ canDelete }) => canDelete);
    templates.setValue(next);
    loadMissing(templates);
  }
  const add = useOwnBackground((picUrl) =>
    keep([
      ...backgrounds.slice(0, index),
      { picUrl, canDelete: true },
      ...backgrounds.slice(index),
    ]),
  );
  const askToDelete = () =>
    confirm('是否删除该海报模版？删除后数据不能恢复，请确认此操作。', '确认删除', () => {
      const rest = backgrounds.filter((each) => each !== current);
      keep(rest);
      setIndex(Math.max(Math.min(index, rest.length - 1), 0));
    });

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useHeaderButton(navigation, '上传', font.color.c333, add);

  return (
    <View style={styles.page}>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.banner}
        onPress={() =>
          pageTool.navigate(navigation, mode === 'resume' ? 'inviteDetail' : 'InviteClueDetail')
        }
      >
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.bannerText}>
          {`累计注册：${all.value ?? '--'}人`}
          {countShared && `，通过分享注册：${shared.value ?? '--'}人`}
        </Text>
        <Icon iconCode={glyphs.arrow} style={styles.bannerText} />
      </TouchableOpacity>
      <FormPage
        style={styles.page}
        footer={
          <View style={styles.foot}>
            <View style={styles.textHead}>
              <Text style={viewStyle.text.body}>编辑分享文案（{textAt + 1}/3）</Text>
              <TouchableOpacity
                accessibilityRole="button"
                style={styles.change}
                onPress={() => setTextAt((textAt + 1) % offered.length)}
              >
                <Icon iconCode={glyphs.refresh} style={styles.changeText} />
                <Text style={styles.changeText}>换文案</Text>
              </TouchableOpacity>
            </View>
            <NotesRow
              placeholder="请输入分享文案"
              maxLength={MOST_SIGNS}
              value={text}
              looks={{ row: styles.textItem, box: styles.textBox }}
              onChange={(next) => setTyped({ ...typed, [textAt]: next })}
            />
            <View style={styles.targets}>
              {targets.map(({ target, ...button }) => (
                <SheetButtonView
                  key={target}
                  button={{ ...button, color: font.color.main }}
                  onPress={() => void share(target)}
                />
              ))}
            </View>
          </View>
        }
      >
        {/* Beside the user's own ones. */}
        {!!templates.value && <MissingOptions of={[templates]} />}
        {templates.state === 'failed' && !templates.value ? (
          <WhyEmpty from={{ ...templates, load: () => loadMissing(templates, all, shared, me) }} />
        ) : (
          <View style={styles.card}>
            <View style={styles.turns}>
              <Turn
                glyph={glyphs.previous}
                label="上一张"
                isOn={index > 0}
                onPress={() => show(index - 1)}
              />
              <View>
                <SelfFillPoster
                  poster={poster}
                  background={current?.picUrl}
                  employee={employee}
                  code={link.value?.code}
                />
                {current?.canDelete && (
                  <TouchableOpacity
                    accessibilityRole="button"
                    accessibilityLabel="删除海报模版"
                    hitSlop={12}
                    style={styles.delete}
                    onPress={askToDelete}
                  >
                    <Icon iconCode={glyphs.closeBadge} style={styles.deleteGlyph} />
                  </TouchableOpacity>
                )}
              </View>
              <Turn
                glyph={glyphs.next}
                label="下一张"
                isOn={index < backgrounds.length - 1}
                onPress={() => show(index + 1)}
              />
            </View>
            <View style={styles.dots}>
              {backgrounds.map((each, at) => (
                <View key={at} style={[styles.dot, at === index && styles.currentDot]} />
              ))}
            </View>
          </View>
        )}
        <View style={styles.explanation}>
          <View style={styles.explanationHead}>
            <Text style={viewStyle.text.title}>家政老师邀请功能</Text>
            <Icon iconCode={glyphs.info} style={styles.info} />
          </View>
          <Text style={styles.explanationText}>{explanation}</Text>
        </View>
      </FormPage>
    </View>
  );
}

interface TurnProps {
  glyph: Glyph;
  label: string;
  isOn: boolean;
  onPress: () => void;
}

const Turn = ({ glyph, label, isOn, onPress }: TurnProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={8}
    onPress={onPress}
  >
    <Icon iconCode={glyph} style={[styles.turn, isOn && styles.turnOn]} />
  </TouchableOpacity>
);

const { text, space, radius, grey, font, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.defaultToPlatform },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 36,
    paddingHorizontal: space.edge,
    backgroundColor: background.hint,
  },
  bannerText: { flexShrink: 1, fontSize: 14, color: font.color.hint },
  card: {
    margin: space.edge,
    paddingVertical: space.edge,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  turns: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  turn: { fontSize: 30, color: background.EEEEEE },
  turnOn: { color: font.color.c999 },
  delete: { position: 'absolute', top: -8, right: -8 },
  deleteGlyph: { fontSize: 16, color: font.color.red },
  dots: { flexDirection: 'row', justifyContent: 'center', columnGap: 6, marginTop: space.edge },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: background.EEEEEE },
  currentDot: { backgroundColor: font.color.main },
  explanation: { paddingHorizontal: space.edge },
  explanationHead: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  info: { fontSize: 16, color: font.color.main },
  explanationText: { fontSize: 12, lineHeight: 24, color: font.color.c666 },
  foot: {
    paddingTop: space.edge,
    paddingBottom: bottomSafeHeight || space.edge,
    borderTopLeftRadius: radius.card,
    borderTopRightRadius: radius.card,
    backgroundColor: background.white,
  },
  textHead: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: space.edge,
  },
  change: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  changeText: { ...text.body, color: font.color.main },
  textItem: { paddingVertical: space.gap },
  textBox: { height: 100, backgroundColor: grey.page },
  targets: { flexDirection: 'row', justifyContent: 'space-around' },
});
