import type { Id } from '../../../services/request/sent';
import { isSame } from '../../../services/values/isSame';
import type { PostAuthRecord, PowerTree, PowerTreeNode } from '../records';

/** The tree as the screens hold it: every node with the ids of its ancestors, those of `chosen` marked. */
export function prepareTree(
  nodes: PostAuthRecord['treeContainer'],
  chosen: readonly PowerTree[] = [],
  parentId: Id[] = [],
): PowerTreeNode[] {
  return (nodes ?? []).flatMap(({ tree, children }) => {
    if (!tree) return [];
    const { id, name, choiceFlag } = tree;
    const isHeld = isSame(choiceFlag, 1) || chosen.some((held) => isSame(held.id, id));
    return {
      tree: { id, name: name ?? '', parentId, choiceFlag: isHeld ? 1 : 0 },
      children: prepareTree(children, chosen, [...parentId, id]),
    };
  });
}

export const isSection = ({ children }: PowerTreeNode): boolean => !!children?.length;

/** A section stands for the permissions in it, a node without children is one itself. */
const permissionsOf = (node: PowerTreeNode): PowerTreeNode[] =>
  isSection(node) ? node.children! : [node];

/** How the nodes of a group lie on the page: each section by itself, the permissions between them together. */
export function blocksOf(nodes: readonly PowerTreeNode[]): PowerTreeNode[][] {
  const blocks: PowerTreeNode[][] = [];
  nodes.forEach((node, index) => {
    const last = nodes[index - 1];
    if (!last || isSection(last) || isSection(node)) blocks.push([node]);
    else blocks.at(-1)!.push(node);
  });
  return blocks;
}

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
