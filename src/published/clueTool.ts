import { openRouterUri } from '../services/publicTool/openRouterUri';
import { palettes } from '../look/colours';
import { isSame } from '../services/values/isSame';
import type { Navigation } from '../services/navigation/navigation';
import { pageTool } from '../services/publicTool/pageTool';
import type { Id } from '../services/request/sent';
import { interviewPlaces } from '../leads/interviews/interviewPlaces';
import { clueStateOptions, getClueStateColorAndText } from '../shared/lead/clueState';

interface OrderStatus {
  /** 1 an order for a worker, 2 one for a service by the hour. */
  cateId?: number;
  flowStatus?: string;
  /** 0 under way, 8 being cancelled, 9 cancelled. */
  status?: number;
}

const workerSteps: Record<string, string> = {
  pending_choice_aunt: '待处理',
  pending_interview: '待面试',
  pending_signed: '待签约',
  pending_pay: '待付款',
  complete: '已完成',
};
const serviceSteps: Record<string, string> = {
  pending_pay: '待收款',
  pending_choice_aunt: '待派工',
  pending_complete: '已派工',
  complete: '已完成',
};

const { productGround } = palettes;

/** Grounds behind the service icons, by the names of their pictures. */
const iconGrounds: [color: string, icons: string][] = [
  [
    productGround.blue,
    'bj-001 bj-010 bj-013 bj-020 bj-024 bj-027 bj-030 bj-031 bj-041 bj-045 bj-051 bj-056 bj-061 lm-10 lm-65 lm-73',
  ],
  [productGround.green, 'bj-002 bj-007 bj-028 bj-033 bj-035 bj-052 lm-11 lm-69'],
  [
    productGround.teal,
    'bj-003 bj-006 bj-009 bj-022 bj-032 bj-037 bj-042 bj-047 bj-050 bj-053 bj-055 bj-058 bj-062 lm-2 lm-4 lm-70',
  ],
  [
    productGround.red,
    'bj-015 bj-016 bj-023 bj-025 bj-036 bj-043 bj-048 bj-049 bj-064 lm-3 lm-5 lm-71',
  ],
  [
    productGround.violet,
    'bj-012 bj-014 bj-018 bj-021 bj-029 bj-034 bj-038 bj-040 bj-046 bj-057 bj-060 bj-063 lm-6 lm-15 lm-74 lm-101',
  ],
  [productGround.slate, 'lm-14 lm-68'],
];

/** Texts and small tables of the leads. */
export const clueTool = {
  stateToText: (state?: number | null) => getClueStateColorAndText(state).text,

  /** Callers add choices of their own to it. */
  getStateDataList: () => clueStateOptions.map((option) => ({ ...option })),

  getInterViewAddress: (place?: number | null) =>
    interviewPlaces.find(({ value }) => isSame(value, place))?.text ?? '',

  orderStatusText({ cateId, flowStatus = '', status }: OrderStatus): string {
    const steps = isSame(cateId, 1) ? workerSteps : isSame(cateId, 2) ? serviceSteps : undefined;
    if (!steps) return '';
    if (isSame(status, 0)) return steps[flowStatus] ?? '待接单';
    return isSame(status, 8) ? '取消中' : isSame(status, 9) ? '已取消' : '';
  },

  /** Of several records with one id, the last. */
  productArrayToMap: <Product extends { id: Id }>(products: readonly Product[]) =>
    new Map(products.map((product) => [product.id, product])),

  getBGColorByIconUrl(address?: string | null): string {
    const icon = /([^/]*)\.[^./]*$/.exec(address ?? '')?.[1];
    const ground = iconGrounds.find(([, icons]) => icon && icons.split(' ').includes(icon));
    return ground?.[0] ?? productGround.yellow;
  },

  /** Opens a page of the host's menu: one of the module's own, or one that the router knows. */
  commonGoToTargetPage(
    navigation: Pick<Navigation, 'navigate'>,
    navigator: Pick<Navigation, 'navigate'>,
    route: string,
    childRoute: string,
    label: string,
  ): void {
    const message = `go to ${label} page -- router: ${route}`;
    console.log(message);
    if (route && childRoute) {
      const data = { name: '我的', router: route };
      pageTool.navigateByName(navigator, route, { title: '我的', data });
    } else {
      openRouterUri(navigation, route, { adminId: `rn ${message}`, Child_Route: childRoute });
    }
  },
};
