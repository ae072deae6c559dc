import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../../kit/ChoiceMark';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { Icon } from '../../../look/Icon';
import { PagedRows } from '../../../kit/list/PagedRows';
import { usePages } from '../../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { leaveWith, type ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryPosts } from '../api';
import type { PostAuthRecord } from '../records';
import { scopeOf } from './dataScope';

/** Lets the user choose the post of an employee, and keep the company's posts. */
export function ChoosePostAuth({ navigation, route }: ScreenProps<'ChoosePostAuth'>) {
  const { powerGroupId, callback } = route.params;
  const posts = usePages({ pageSize: 20 }, queryPosts, { quiet: true });

  const openForm = (post?: PostAuthRecord) =>
    pageTool.navigate(navigation, 'AddPostAuth', { postAuthId: post?.id });

  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={posts}
        renderItem={(post) => (
          <PostRow
            post={post}
            isChosen={String(post.id) === String(powerGroupId)}
            onPress={() => leaveWith(navigation, () => callback?.(post))}
            onEdit={() => openForm(post)}
          />
        )}
        line
        style={styles.list}
      />
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '新建岗位权限', click: () => openForm() }]} />
    </View>
  );
}

interface PostRowProps {
  post: PostAuthRecord;
  isChosen: boolean;
  onPress: () => void;
  onEdit: () => void;
}

const PostRow = ({ post, isChosen, onPress, onEdit }: PostRowProps) => (
  <View style={styles.row}>
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      style={styles.choice}
      onPress={onPress}
    >
      <ChoiceMark isOn={isChosen} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={text.row}>
          {post.name}
        </Text>
        <Text style={text.note}>{scopeOf(post.haveRight)?.text}</Text>
      </View>
    </TouchableOpacity>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`编辑${post.name}`}
      style={styles.edit}
      onPress={onEdit}
    >
      <Icon iconCode={glyphs.edit} style={styles.editGlyph} />
    </TouchableOpacity>
  </View>
);

const { text, space, height, font } = viewStyle;

const styles = StyleSheet.create({
  list: { marginTop: space.block },
  row: { flexDirection: 'row', backgroundColor: font.color.white },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    minHeight: height.listRow2,
    paddingLeft: space.edge,
  },
  texts: { flex: 1 },
  edit: { alignItems: 'flex-end', justifyContent: 'center', width: 54, paddingRight: space.edge },
  editGlyph: { fontSize: 20, color: font.color.c999 },
});
