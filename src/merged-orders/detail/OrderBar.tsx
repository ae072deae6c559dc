import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

/** The bar under an order, with small buttons beside the main one. */
export const FootBar = ({ children, style }: { children: ReactNode; style?: ViewStyle }) => (
  <View style={[styles.bar, style]}>{children}</View>
);

interface MarkButtonProps {
  title: string;
  glyph: Glyph;
  color?: string;
  onPress: () => void;
}

export const MarkButton = ({ title, glyph, color, onPress }: MarkButtonProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.mark} onPress={onPress}>
    <Icon iconCode={glyph} style={[styles.glyph, color ? { color } : undefined]} />
    <Text style={viewStyle.text.tag}>{title}</Text>
  </TouchableOpacity>
);

interface OwnerBarProps {
  isOpen: boolean;
  onMore: () => void;
  onShare: () => void;
}

export const OwnerBar = ({ isOpen, onMore, onShare }: OwnerBarProps) => (
  <FootBar style={styles.owner}>
    <MarkButton title="更多" glyph={glyphs.more} onPress={onMore} />
    <Button
      size="foot"
      title="分享"
      style={[styles.wide, !isOpen && styles.closed]}
      onPress={onShare}
    />
  </FootBar>
);

interface VisitorBarProps {
  isOpen: boolean;
  isFollowed: boolean;
  onShare: () => void;
  onFollow: () => void;
  onRecommend: () => void;
}

export const VisitorBar = (props: VisitorBarProps) => {
  const { isOpen, isFollowed, onShare, onFollow, onRecommend } = props;
  return (
    <FootBar>
      <MarkButton title="分享" glyph={glyphs.share} onPress={onShare} />
      <MarkButton
        title={isFollowed ? '已关注' : '关注'}
        glyph={isFollowed ? glyphs.heart : glyphs.emptyHeart}
        color={isFollowed ? viewStyle.font.color.red : undefined}
        onPress={onFollow}
      />
      <Button
        size="foot"
        title="推荐阿姨简历"
        style={[styles.wide, !isOpen && styles.closed]}
        onPress={onRecommend}
      />
    </FootBar>
  );
};

const { space, background, font, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    height: 64 + bottomSafeHeight,
    paddingHorizontal: space.edge,
    paddingBottom: bottomSafeHeight,
    backgroundColor: background.white,
  },
  owner: { minHeight: 68 },
  mark: { alignItems: 'center', justifyContent: 'center', minWidth: 44, height: 48 },
  glyph: { fontSize: 20, color: font.color.c666 },
  wide: { flex: 1 },
  closed: { backgroundColor: background.CCCCCC },
});
