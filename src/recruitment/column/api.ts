import { appConfig } from '../../config/appConfig';
import { queryCode } from '../../services/publicTool/qrCodeTool';
import { given } from '../../services/request/envelope';
import { ask, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

export type ColumnCounts = Sent<{
  unContactNum: number;
  followingNum: number;
  interviewedNum: number;
  cancelNum: number;
}>;

/** Leads outside the column, by their state. */
export const countClues = () =>
  ask<ColumnCounts | null>('/b/clue/countStatistics', { recruitFlag: 0 });

export const changeColumn = (idList: Id[], recruitFlag: 0 | 1) =>
  set('/b/clue/batchUpdateRecruitFlag', { idList, recruitFlag });

export const queryColumnState = () =>
  ask<Sent<{ recruitState: number }> | null>('/b/shoporderset/query', {});

export const saveColumnState = (recruitState: 0 | 1) =>
  set('/b/shoporderset/actRecruitState', { recruitState });

/** The notice that a worker has taken one of the user's orders. */
const GRAB_NOTICE = { tplId: 301103 };

export const queryGrabNotice = () =>
  ask<Sent<{ selectedFlag: number }> | null>('/b/scenario/auntGrabStatus', GRAB_NOTICE);

export const changeGrabNotice = (isOn: boolean) =>
  set(`/b/scenario/${isOn ? 'choiceTpl' : 'removeTpl'}`, GRAB_NOTICE);

/** Picture of the code that opens the column in its mini program. */
export const queryColumnCode = async (contentId: Id): Promise<string> =>
  given(
    await queryCode({
      width: 3000,
      auto_color: false,
      is_hyaline: false,
      appId: appConfig.ampNewAppId,
      page: 'pages/wantedColumn/list',
      scene: `id=${contentId}`,
    }),
  );
