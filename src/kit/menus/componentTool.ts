import type { SelectListConfig, SelectListItem } from './SelectBoxList';
import { component } from '../pickers/component';
import type { VersionGate } from '../../services/versionGate';
import { hostDraws } from '../hostDraws';

const LIST_GATE: VersionGate = ['2.0.3', '4.0.3'];
const MENU_GATE: VersionGate = ['2.0.4', '4.0.4'];

/**
 * The pop-up menu of a header's button, and the select list with ticks; one without is
 * opened by `openSheet`. Drawn by the host where it is new enough, else by the module.
 */
export const componentTool = {
  showSelectList: <Item extends SelectListItem>(
    config: SelectListConfig<Item> & { title?: string },
  ) => component.showSelectList(config, hostDraws(LIST_GATE)),
  showSelectMenu: (config: Parameters<typeof component.showSelectMenu>[0]) =>
    component.showSelectMenu(config, hostDraws(MENU_GATE)),
};
