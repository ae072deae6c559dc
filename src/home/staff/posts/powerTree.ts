import type { Id } from '../../../services/request/sent';
import type { PowerTree, PowerTreeNode } from '../records';

/** Gives every node the ids of its ancestors, and marks the nodes of `chosen`. */
export function prepareTree(
  nodes: readonly PowerTreeNode[] | null | undefined,
  chosen: readonly PowerTree[] = [],
  parentId: Id[] = [],
): PowerTreeNode[] {
  return (nodes ?? []).map(({ tree, children }) => {
    const isChosen = chosen.some(({ id }) => id === tree.id);
    return {
      tree: { ...tree, parentId, choiceFlag: isChosen ? 1 : tree.choiceFlag },
      children: prepareTree(children, chosen, [...parentId, tree.id]),
    };
  });
}

/** A section stands for the permissions in it, a node without children is one itself. */
const permissionsOf = (node: PowerTreeNode): PowerTreeNode[] =>
  node.children?.length ? node.children : [node];

export const isChosen = ({ tree }: PowerTreeNode): boolean => tree.choiceFlag === 1;

/** The chosen permissions of groups, in the order of the tree. */
export const configData = (groups: readonly PowerTreeNode[]): PowerTree[] =>
  groups.flatMap(({ children }) =>
    (children ?? []).flatMap((node) =>
      permissionsOf(node)
        .filter(isChosen)
        .map(({ tree }) => tree),
    ),
  );

/** The chosen permissions of the whole tree. */
export const chosenPermissions = (branches: readonly PowerTreeNode[]): PowerTree[] =>
  branches.flatMap(({ children }) => configData(children ?? []));

/** Every node that a post with these permissions holds: each permission, then its ancestors from the top. */
export const powerIdList = (permissions: readonly PowerTree[]): Id[] => [
  ...new Set(permissions.flatMap(({ id, parentId = [] }) => [id, ...parentId])),
];

/** Chooses the permissions with the given ids, or gives them up. */
export const withChoice = (
  nodes: readonly PowerTreeNode[],
  ids: readonly Id[],
  choiceFlag: 0 | 1,
): PowerTreeNode[] =>
  nodes.map((node) => ({
    tree: ids.includes(node.tree.id) ? { ...node.tree, choiceFlag } : node.tree,
    children: node.children && withChoice(node.children, ids, choiceFlag),
  }));

/** Puts other children under the node with that id. */
export const withChildren = (
  nodes: readonly PowerTreeNode[],
  id: Id,
  children: PowerTreeNode[],
): PowerTreeNode[] =>
  nodes.map((node) =>
    node.tree.id === id
      ? { ...node, children }
      : { ...node, children: node.children && withChildren(node.children, id, children) },
  );
