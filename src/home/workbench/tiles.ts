import { glyphs } from '../../kit/theme/glyphs';
import { globalValueConfig } from '../../services/config/globalValueConfig';
import { equalsCode } from '../../services/config/matching';
import { settings } from '../../services/config/settings';
import type { Id } from '../../services/request/sent';

export interface WorkspaceTile {
  id: Id;
  name: string;
  /** What a tap opens. */
  path?: string | null;
  /** Code point of its glyph, as in "0xe94a". */
  icon?: string | null;
  color?: string | null;
  /** 1 marks it as hot, any other number but 0 as new. */
  label?: number | string | null;
  messageSize?: number | null;
}

export interface WorkspaceTileGroup {
  tree: Pick<WorkspaceTile, 'id' | 'name'>;
  children?: { tree: WorkspaceTile }[] | null;
}

/** This group only tells that the user may see the account's balance. */
const BALANCE_GROUP = 9;

const testTile = (id: string, name: string, icon: string, path: string) => ({
  tree: { id, name, icon, path, color: '#3FC89A' },
});

const testGroup: WorkspaceTileGroup = {
  tree: { id: 'test', name: '测试快捷工具' },
  children: [
    testTile('test1', '测试页面', glyphs.test, 'rn://TestDebug'),
    testTile('test2', '热更新', glyphs.update, 'rn://AppHotUpdate'),
    testTile('test3', '退出登录', glyphs.addText, 'rn://AppLogOut'),
  ],
};

/** The groups that count for the positions, drawn or not. */
export const keptGroups = (groups: WorkspaceTileGroup[]): WorkspaceTileGroup[] => [
  ...groups.filter(({ tree }) => Number(tree.id) !== BALANCE_GROUP),
  ...(globalValueConfig.debug ? [testGroup] : []),
];

const isHiddenInReview = (id: Id, hidden: string[]) =>
  globalValueConfig.iosReview && hidden.some((each) => equalsCode(String(id), each));

/** The tiles of a group that are drawn. A group without any is not drawn either. */
export function shownTiles({ tree, children }: WorkspaceTileGroup): WorkspaceTile[] {
  const { reviewHiddenGroup, reviewHiddenTiles } = settings.workbench;
  if (!children || isHiddenInReview(tree.id, [reviewHiddenGroup])) return [];
  return children
    .map((child) => child.tree)
    .filter(({ id }) => !isHiddenInReview(id, reviewHiddenTiles));
}

const grounds: Record<string, [picture: string, color: string]> = {
  '#F76E3C': ['red', '#F76E3C'],
  '#F84871': ['red', '#F76E3C'],
  '#FAB129': ['yellow', '#FAB129'],
  '#3FC89A': ['green', '#3FC89A'],
};

/** The picture behind a tile's glyph, and the colour that stands in for it. */
export function tileGround(color?: string | null) {
  const [picture, backgroundColor] = grounds[color ?? ''] ?? ['blue', '#3271F6'];
  return { picture: `app_color_icon_${picture}.png`, backgroundColor };
}

export function tileFlag(label?: number | string | null): string | undefined {
  const kind = parseInt(String(label || 0), 10);
  if (kind === 0) return undefined;
  return kind === 1 ? 'app_free_hot_flag_icon.png' : 'app_free_new_flag_icon.png';
}

export function tileCount(messageSize?: number | null): string | undefined {
  if (!messageSize || messageSize < 0) return undefined;
  return messageSize > 99 ? '99+' : String(messageSize);
}
