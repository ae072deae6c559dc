import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { useForm } from '../../kit/form/useForm';
import { usePicture } from '../../kit/form/usePicture';
import { Grid } from '../../kit/Grid';
import { glyphs } from '../../look/glyphs';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { addressesOf, isStockBanner, MOST_BANNERS } from './banners';
import { GlyphLink } from './GlyphLink';

/** The pictures that take turns at the top of the site. */
export function MicrositeSelectBanner({ navigation, route }: ScreenProps<'MicrositeSelectBanner'>) {
  const { bannerList, selectedBanner, callback } = route.params;
  const [offered, setOffered] = useState(() => addressesOf(bannerList));
  const { values, enter, submit, hold } = useForm(navigation, {
    /** In the order of the choice. */
    start: () => ({ chosen: addressesOf(selectedBanner) }),
    refusal: ({ chosen }) => (chosen.length ? undefined : '请选择宣传图'),
    tell: ({ chosen }) =>
      callback?.(
        'bannerList',
        chosen.map((url) => ({ url })),
      ),
  });
  const { chosen } = values;

  // A question may be open while an upload adds one.
  const drop = (url: string) =>
    enter((held) => ({ chosen: held.chosen.filter((each) => each !== url) }));
  function press(url: string) {
    if (chosen.includes(url)) drop(url);
    else if (chosen.length >= MOST_BANNERS) MessageTips.showTips('最多选5个哦');
    else enter({ chosen: [...chosen, url] });
  }

  const upload = usePicture(
    (url) => {
      setOffered((last) => [url, ...last]);
      enter((held) => ({ chosen: [...held.chosen, url].slice(0, MOST_BANNERS) }));
    },
    { shape: [300, 164], hold, replaces: false },
  );
  const askToRemove = (url: string) =>
    confirm('是否删除该图片？删除后不可恢复', '确定', () => {
      setOffered((last) => last.filter((each) => each !== url));
      drop(url);
    });

  return (
    <View style={viewStyle.style.page}>
      <ScrollView>
        <View style={styles.panel}>
          <View style={styles.head}>
            <Text style={styles.title}>宣传图</Text>
            <GlyphLink glyph={glyphs.write} text="上传自定义图片" onPress={upload} />
          </View>
          <Text style={text.hint}>选择多个背景图，会自动轮播（最多选5个）</Text>
        </View>
        <View style={styles.pictures}>
          <Grid columns={2} gap={space.edge}>
            {offered.map((url) => (
              <Banner
                key={url}
                url={url}
                place={chosen.indexOf(url) + 1}
                onPress={() => press(url)}
                onRemove={isStockBanner(url) ? undefined : () => askToRemove(url)}
              />
            ))}
          </Grid>
        </View>
      </ScrollView>
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '确定', click: submit }]} />
    </View>
  );
}

interface BannerProps {
  url: string;
  /** Among the chosen ones, from 1; 0 when it is none of them. */
  place: number;
  onPress: () => void;
  onRemove?: () => void;
}

const Banner = ({ url, place, onPress, onRemove }: BannerProps) => (
  <View>
    <TouchableOpacity
      accessibilityRole="imagebutton"
      accessibilityLabel={place ? `宣传图，已选第${place}张` : '宣传图'}
      accessibilityState={{ selected: place > 0 }}
      onPress={onPress}
    >
      <Image source={{ uri: url }} style={styles.picture} />
      {place ? (
        <View style={[styles.mark, styles.place]}>
          <Text style={styles.number}>{place}</Text>
        </View>
      ) : (
        <Icon iconCode={glyphs.circle} style={[styles.mark, styles.circle]} />
      )}
    </TouchableOpacity>
    {onRemove && (
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={8}
        style={styles.remove}
        onPress={onRemove}
      >
        <Text style={styles.removeText}>删除</Text>
      </TouchableOpacity>
    )}
  </View>
);

const { text, space, radius, grey, font, background } = viewStyle;
const MARK = 20;

const styles = StyleSheet.create({
  panel: {
    marginTop: space.block,
    padding: space.edge,
    rowGap: space.line,
    backgroundColor: background.white,
  },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { ...text.title, flex: 1 },
  pictures: { padding: space.edge },
  picture: {
    width: '100%',
    aspectRatio: 85 / 32,
    borderRadius: radius.chip,
    backgroundColor: grey.off,
  },
  mark: { position: 'absolute', right: 4, bottom: 4 },
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    backgroundColor: font.color.main,
  },
  number: { fontSize: 12, color: font.color.white },
  circle: { fontSize: MARK, color: font.color.c999 },
  remove: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    paddingHorizontal: 6,
    borderTopRightRadius: radius.chip,
    borderBottomLeftRadius: radius.chip,
    backgroundColor: background.black_0_6,
  },
  removeText: { ...text.tag, color: font.color.white },
});
