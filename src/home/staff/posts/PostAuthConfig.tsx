import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { WhiteTabBar } from '../../../kit/bars/WhiteTabBar';
import { TabView } from '../../../kit/bars/TabView';
import { Loaded } from '../../../kit/loading/Loaded';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { useOnLeave } from '../../../kit/leaving/useOnLeave';
import type { ScreenProps } from '../../../services/navigation/navigation';
import type { PowerTreeNode } from '../records';
import { queryPowerTree } from '../api';
import { PostAuthGroupList } from './PostAuthGroupList';
import { chosenPermissions, prepareTree, withChildren } from './powerTree';

const NOTHING_CHOSEN: never[] = [];

/** All permissions, a tab for each branch of their tree. Leaving the screen hands the choice back. */
export function PostAuthConfig({ navigation, route }: ScreenProps<'PostAuthConfig'>) {
  const { checkedDataListId = NOTHING_CHOSEN, postAuthId, callback } = route.params;
  const post = useLoad(queryPowerTree, [postAuthId], { loading: '' });
  const loaded = useMemo(
    () => prepareTree(post.value?.treeContainer, checkedDataListId),
    [post.value, checkedDataListId],
  );
  const [edited, setEdited] = useState<PowerTreeNode[]>();
  const branches = edited ?? loaded;

  // Without a tree the choice stays what it was.
  useOnLeave(navigation, () =>
    callback?.(branches.length ? chosenPermissions(branches) : checkedDataListId),
  );

  const drawBranches = () => (
    <TabView
      style={viewStyle.style.page}
      pages={branches.map(({ tree, children }) => ({
        title: tree.name,
        view: (
          <PostAuthGroupList
            navigation={navigation}
            dataSource={children ?? []}
            onChange={(group, nodes) =>
              setEdited((held = loaded) => withChildren(held, group.id, nodes))
            }
          />
        ),
      }))}
      renderTabBar={(bar) => (
        <WhiteTabBar {...bar} tabNormalTextColor={viewStyle.font.color.c666} />
      )}
    />
  );
  return (
    <View style={viewStyle.style.page}>
      <Loaded from={post} isEmpty={() => !branches.length} emptyText="暂无权限配置">
        {drawBranches}
      </Loaded>
    </View>
  );
}
