import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { equalsCode } from '../../services/values/companyCodes';
import { settings } from '../../config/settings';
import { isSame } from '../../services/values/isSame';
import type { Id, Sent } from '../../services/request/sent';

export type WorkspaceTile = Sent<{
  id: Id;
  name: string;
  /** What a tap opens. */
  path: string;
  /** Code point of its glyph, as in "0xe94a". */
  icon: string;
  color: string;
  /** 1 marks it as hot, any other number but 0 as new. */
  label: number | string;
  messageSize: number;
}>;

export type WorkspaceTileGroup = Sent<{
  tree: { id: Id; name: string };
  children: { tree: WorkspaceTile }[];
}>;

/** This group only tells that the user may see the account's balance. */
const BALANCE_GROUP = 9;

const testTile = (id: string, name: string, icon: string, path: string) => ({
  tree: { id, name, icon, path, color: viewStyle.colours.tileGreen },
});

const testGroup: WorkspaceTileGroup = {
  tree: { id: 'test', name: '测试快捷工具' },
  children: [
    testTile('test1', '测试页面', glyphs.test, 'rn://TestDebug'),
    testTile('test2', '热更新', glyphs.update, 'rn://AppHotUpdate'),
    testTile('test3', '退出登录', glyphs.addText, 'rn://AppLogOut'),
  ],
};

const isHiddenInReview = (id: Id, hidden: string[]) =>
  globalValueConfig.iosReview && hidden.some((each) => equalsCode(String(id), each));

function shownTiles(groupId: Id, children: WorkspaceTileGroup['children']): WorkspaceTile[] {
  const { reviewHiddenGroup, reviewHiddenTiles } = settings.workbench;
  if (!children || isHiddenInReview(groupId, [reviewHiddenGroup])) return [];
  return children.flatMap(({ tree: tile }) =>
    tile && !isHiddenInReview(tile.id, reviewHiddenTiles) ? [tile] : [],
  );
}

/** The groups with the tiles to draw. One without any is not drawn, but counts for the positions. */
export const groupsToDraw = (groups: WorkspaceTileGroup[]) =>
  [...groups, ...(globalValueConfig.debug ? [testGroup] : [])].flatMap(({ tree, children }) =>
    tree && !isSame(tree.id, BALANCE_GROUP)
      ? [{ ...tree, tiles: shownTiles(tree.id, children) }]
      : [],
  );

const { main, orange } = viewStyle.font.color;
const { tileRed, tileYellow, tileGreen } = viewStyle.colours;

const grounds: Record<string, [picture: string, color: string]> = {
  [orange]: ['red', orange],
  [tileRed]: ['red', orange],
  [tileYellow]: ['yellow', tileYellow],
  [tileGreen]: ['green', tileGreen],
};

/** The picture behind a tile's glyph, and the colour that stands in for it. */
export function tileGround(color?: string | null) {
  const [picture, backgroundColor] = grounds[color ?? ''] ?? ['blue', main];
  return { picture: `app_color_icon_${picture}.png`, backgroundColor };
}

export function tileFlag(label?: number | string | null): string | undefined {
  const kind = parseInt(String(label || 0), 10);
  if (kind === 0) return undefined;
  return kind === 1 ? 'app_free_hot_flag_icon.png' : 'app_free_new_flag_icon.png';
}
