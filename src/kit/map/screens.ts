import type { RouterStackScreenItem } from '../../services/routeGroup';
import { CitySelect } from './CitySelect';
import { MapSelect } from './MapSelect';
import { MapViewPage } from './MapViewPage';
import { TRouterNameEnum_Map as Route } from './routes';

export const RouterStackScreen_Map: RouterStackScreenItem[] = [
  {
    name: Route.CitySelect,
    get component() {
      return CitySelect;
    },
    options: { title: '选择城市' },
  },
  {
    name: Route.MapViewPage,
    get component() {
      return MapViewPage;
    },
    options: { title: '查看地图' },
  },
  {
    name: Route.MapSelect,
    get component() {
      return MapSelect;
    },
    options: { title: '地址选择' },
  },
];
