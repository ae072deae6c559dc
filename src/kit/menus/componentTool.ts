import type { SelectListConfig, SelectListItem } from './SelectBoxList';
import { component } from '../pickers/component';
import { tellNothing } from '../pickers/tellNothing';
import { hostVersions } from '../../services/nativeAPI/hostVersions';
import { hostDraws } from '../hostDraws';

const { list, menu } = hostVersions.showChoosePicker;

/**
 * The pop-up menu of a header's button, and the select list with ticks; one without is
 * opened by `openSheet`. Drawn by the host where it is new enough, else by the module.
 */
export const componentTool = {
  showSelectList: <Item extends SelectListItem>(
    // `emptyText` is told when there is nothing to choose, and names the page where it is made.
    { emptyText, ...config }: SelectListConfig<Item> & { title?: string; emptyText?: string },
  ) => {
    if (config.dataSource?.length) component.showSelectList(config, hostDraws(list));
    else {
      tellNothing(emptyText);
      config.onCancel?.();
    }
  },
  showSelectMenu: (config: Parameters<typeof component.showSelectMenu>[0]) =>
    component.showSelectMenu(config, hostDraws(menu)),
};
