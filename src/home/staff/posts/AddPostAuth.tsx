import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { Loaded } from '../../../kit/Loaded';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/useLoad';
import type { Navigation, ScreenProps } from '../../../services/navigation';
import { queryPowerTree } from '../api';
import type { PostAuthRecord } from '../records';
import { PostForm } from './PostForm';

/** Adds a post, or edits one. */
export function AddPostAuth({ navigation, route }: ScreenProps<'AddPostAuth'>) {
  const { postAuthId, callback } = route.params;
  useLayoutEffect(() => {
    navigation.setOptions({ title: postAuthId ? '编辑岗位权限' : '新建岗位权限' });
  }, [navigation, postAuthId]);

  const form = { navigation, onSaved: callback };
  return postAuthId ? <EditedPost id={postAuthId} {...form} /> : <PostForm {...form} />;
}

interface EditedPostProps {
  id: PostAuthRecord['id'];
  navigation: Navigation;
  onSaved?: () => void;
}

/** The form comes with its post: what is typed before would be written over. */
function EditedPost({ id, ...form }: EditedPostProps) {
  const post = useLoad(queryPowerTree, [id], { loading: '' });
  return (
    <View style={viewStyle.style.page}>
      <Loaded from={post} emptyText="岗位权限不存在或已被删除">
        {(found) => <PostForm {...form} id={id} post={found} />}
      </Loaded>
    </View>
  );
}
