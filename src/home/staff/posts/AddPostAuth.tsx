import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { Loaded } from '../../../kit/loading/Loaded';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { queryPowerTree } from '../api';
import { PostForm } from './PostForm';

/** Adds a post, or edits one. */
export function AddPostAuth({ navigation, route }: ScreenProps<'AddPostAuth'>) {
  const { postAuthId, callback } = route.params;
  useLayoutEffect(() => {
    navigation.setOptions({ title: postAuthId ? '编辑岗位权限' : '新建岗位权限' });
  }, [navigation, postAuthId]);

  const post = useLoad(queryPowerTree, postAuthId && [postAuthId], { loading: '' });
  const form = { navigation, record: post, onSaved: callback };
  if (!postAuthId) return <PostForm {...form} />;
  return (
    <View style={viewStyle.style.page}>
      <Loaded from={post} emptyText="岗位权限不存在或已被删除">
        {(found) => <PostForm {...form} id={postAuthId} post={found} />}
      </Loaded>
    </View>
  );
}
