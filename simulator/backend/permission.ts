/*
 * Keeps the posts of the staff and answers what each of them may do. The nested operations are
 * grown into a tree whose ids come from position, and a post stores nothing but a list of such
 * ids. Each query grows the tree afresh and lays a post's list over it, either marking the chosen
 * nodes for editing or cutting away the others for the signed-in user.
 */
import type { PostAuthRecord, PowerTree } from '../../src/home/staff/records';
import { postNames } from './company';
import { newId, stored } from './database';
import type { Handlers } from './handlers';
import { adding, findRow, listing, updating } from './rows';
import { workbenchTree } from './tiles';

/** The posts of the company's staff and their operation permissions. */

export interface PowerNode {
  tree: PowerTree & { id: string; path: string; sortNum: number };
  children: PowerNode[];
}

interface Post extends PostAuthRecord {
  powerIdList: string[];
}

/** A branch of the tree: name, path, and its branches or the names of its leaves. */
type Branch = [name: string, path: string, children?: (Branch | string)[]];

function grow(branches: (Branch | string)[], prefix: string): PowerNode[] {
  return branches.map((branch, index) => {
    // A bare string is a leaf: it gets an empty path and no children, which ends the recursion.
    const [name, path, children = []] = typeof branch === 'string' ? [branch, ''] : branch;
    // Two digits per level are added to the parent's id, so an id begins with those of all its
    // ancestors. From prefix 1, 家政员 is 101, its second branch 分享 is 10102, and 对外分享 below that is
    // 1010201.
    const id = `${prefix}${String(index + 1).padStart(2, '0')}`;
    return { tree: { id, name, path, sortNum: index }, children: grow(children, id) };
  });
}

/**
 * The order decides the ids that posts store. Moving or inserting a branch makes saved lists point
 * at other operations, and 设置 must stay fifth as long as the posts below leave out 105.
 */
const operations: Branch[] = [
  [
    '家政员',
    'AuntManage',
    [
      ['简历', '', ['新增家政员', '编辑家政员', '删除家政员', '导出简历']],
      ['分享', '', [['对外分享', '', ['分享简历', '分享名片', '分享海报']], '邀请评价']],
      ['资金', '', ['家政员收款', '家政员支出']],
    ],
  ],
  [
    '客户',
    'cluemanage',
    [
      [
        '线索',
        '',
        [['线索操作', '', ['新增客户', '编辑客户', '删除客户']], '分配客户', '查看联系方式'],
      ],
      ['面试', '', ['安排面试', '取消面试']],
    ],
  ],
  [
    '合同',
    'contractmanage',
    [
      ['合同管理', '', ['新增合同', '修改合同状态', '换人', '作废合同']],
      ['收支', '', ['合同收款', '合同支出']],
    ],
  ],
  [
    '保洁',
    'CleaningHome',
    [
      ['订单', '', ['代客下单', '派单', '关闭订单']],
      ['服务项目', '', ['新增项目', '上下架项目']],
    ],
  ],
  [
    '设置',
    'setting',
    [
      ['公司设置', 'CompanySetting', ['修改公司设置']],
      ['公司电子合同设置', 'ContractSetup', ['设置印章', '设置签署方式']],
      ['门店管理', 'ShopManagger', ['新增门店', '编辑门店']],
      ['员工管理', 'staffmanage', ['新增员工', '编辑员工', '岗位权限']],
      ['门店电子合同设置', 'ShopContractSetup', ['设置门店合同']],
    ],
  ],
];

const operationTree = () => grow(operations, '1');

const allNodes = (nodes: PowerNode[]): PowerNode[] =>
  nodes.flatMap((node) => [node, ...allNodes(node.children)]);

const everyPower = allNodes(operationTree()).map(({ tree }) => tree.id);

/**
 * The first two posts get every id. The others lose 设置 with all that lies below it, since those
 * ids share the prefix 105.
 */
export const posts = stored<Post[]>(() =>
  postNames.map((name, index) => ({
    id: `P${index + 1}`,
    name,
    remark: index < 2 ? '拥有全部权限' : '',
    haveRight: index === 0 ? 3 : index === 1 ? 2 : 1,
    powerIdList: index < 2 ? everyPower : everyPower.filter((id) => !id.startsWith('105')),
  })),
);

const withChoices = (nodes: PowerNode[], chosen: string[]): PowerNode[] =>
  nodes.map(({ tree, children }) => ({
    tree: { ...tree, choiceFlag: chosen.includes(tree.id) ? 1 : 0 },
    children: withChoices(children, chosen),
  }));

/**
 * Goes from the top down, so a chosen node is lost when its parent is not chosen: a list with
 * 10101 but without 101 yields nothing of that branch.
 */
const onlyChosen = (nodes: PowerNode[], chosen: string[]): PowerNode[] =>
  nodes
    .filter(({ tree }) => chosen.includes(tree.id))
    .map(({ tree, children }) => ({ tree, children: onlyChosen(children, chosen) }));

export const permission: Handlers = {
  '/b/powergroup/queryTreeNew': ({ user }) => ({ treeContainer: workbenchTree(user) }),

  /** What the signed-in user may do below one node, or at all. */
  '/b/powergroup/queryTree': ({ db, body, user }) => {
    const post = posts(db).find(({ id }) => id === user.powerGroupId);
    const granted = onlyChosen(operationTree(), post?.powerIdList ?? []);
    // Searches only what was granted. A pid that is absent or not among those nodes finds nothing,
    // and the whole granted tree is returned.
    const parent = allNodes(granted).find(({ tree }) => tree.id === String(body.pid));
    return { treeContainer: parent ? parent.children : granted };
  },

  '/b/powergroup/queryPageList': listing(posts),
  '/b/powergroup/queryTreeById': ({ db, body }) => {
    // Without an id this serves the form of a new post: no fields, and the full tree with each
    // choiceFlag at 0.
    const post = body.id ? findRow(posts(db), body.id) : undefined;
    return { ...post, treeContainer: withChoices(operationTree(), post?.powerIdList ?? []) };
  },
  '/b/powergroup/add': adding(posts, ({ db }) => ({ id: `P${newId(db)}` })),
  '/b/powergroup/update': updating(posts),
};
