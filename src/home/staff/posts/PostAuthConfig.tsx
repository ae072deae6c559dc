import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PublicTabBar } from '../../../kit/bars/PublicTabBar';
import { TabView } from '../../../kit/bars/TabView';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { useOnLeave } from '../../../kit/useOnLeave';
import type { Navigation } from '../../../services/navigation';
import type { ParamsOf } from '../../../services/routeGroup';
import type { PowerTreeNode } from '../records';
import { NoPowerTree } from './NoPowerTree';
import { PostAuthGroupList } from './PostAuthGroupList';
import { chosenPermissions, prepareTree, withChildren } from './powerTree';
import { usePowerTree } from './usePowerTree';

interface PostAuthConfigProps {
  navigation: Navigation;
  route: { params?: Partial<ParamsOf<'PostAuthConfig'>> };
}

const NOTHING_CHOSEN: never[] = [];

/** All permissions, a tab for each branch of their tree. Leaving the screen hands the choice back. */
export function PostAuthConfig({ navigation, route }: PostAuthConfigProps) {
  const { checkedDataListId = NOTHING_CHOSEN, postAuthId, callback } = route.params ?? {};
  const loading = usePowerTree(postAuthId);
  const { post } = loading;
  const loaded = useMemo(
    () => prepareTree(post?.treeContainer, checkedDataListId),
    [post, checkedDataListId],
  );
  const [edited, setEdited] = useState<PowerTreeNode[]>();
  const branches = edited ?? loaded;

  // Without a tree the choice stays what it was.
  useOnLeave(navigation, () =>
    callback?.(branches.length ? chosenPermissions(branches) : checkedDataListId),
  );

  if (!branches.length) return <NoPowerTree {...loading} emptyText="暂无权限配置" />;
  return (
    <TabView
      style={styles.page}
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
        <PublicTabBar
          {...bar}
          tabBackgroundColor="#FFFFFF"
          tabActiveTextColor={viewStyle.font.color.c333}
          tabActiveTextSize={16}
          tabNormalTextColor={viewStyle.font.color.c666}
          tabSelectSplitColor={viewStyle.font.color.main}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: viewStyle.background.default } });
