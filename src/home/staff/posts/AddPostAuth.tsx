import { useLayoutEffect } from 'react';
import type { Navigation } from '../../../services/navigation';
import type { ParamsOf } from '../../../services/routeGroup';
import type { PostAuthRecord } from '../records';
import { NoPowerTree } from './NoPowerTree';
import { PostForm } from './PostForm';
import { usePowerTree } from './usePowerTree';

interface AddPostAuthProps {
  navigation: Navigation;
  route: { params?: ParamsOf<'AddPostAuth'> };
}

/** Adds a post, or edits one. */
export function AddPostAuth({ navigation, route }: AddPostAuthProps) {
  const { postAuthId, callback } = route.params ?? {};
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
  const tree = usePowerTree(id);
  return tree.post ? (
    <PostForm {...form} id={id} post={tree.post} />
  ) : (
    <NoPowerTree {...tree} emptyText="岗位权限不存在或已被删除" />
  );
}
