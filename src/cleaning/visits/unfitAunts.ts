import { isSame } from '../../services/values/isSame';
import { queryAssignableAunts } from './api';
import type { DispatchedAunt } from './routes';

type Wanted = Omit<Parameters<typeof queryAssignableAunts>[0], 'pageNum' | 'auntNamePhone'>;

/** A worker as the chooser offers her for what is wanted, if it does. */
async function findOffered({ id, name, phone }: DispatchedAunt, wanted: Wanted) {
  const query = { jobIntensionsList: [], ...wanted, auntNamePhone: phone || name, pageNum: 0 };
  const page = await queryAssignableAunts(query);
  return page?.dataList?.find((aunt) => isSame(aunt.id, id));
}

async function namesWithout(
  aunts: DispatchedAunt[],
  isFit: (aunt: DispatchedAunt) => Promise<unknown>,
): Promise<string> {
  const fit = await Promise.all(aunts.map(isFit));
  return aunts
    .filter((_, index) => !fit[index])
    .map(({ name }) => name)
    .join('、');
}

/**
 * Names those who have another visit at that time than the one that is moved there from `moved`.
 * How long the new one lasts is not known: as long as the other, for want of anything better.
 */
export const busyAt = (
  aunts: DispatchedAunt[],
  assignDate: number | string,
  moved?: number | null,
): Promise<string> =>
  namesWithout(aunts, async (aunt) => {
    const visits = (await findOffered(aunt, { assignDate }))?.assignRecordList ?? [];
    return visits.every(
      ({ startTime, endTime }) =>
        isSame(startTime, moved) ||
        (startTime &&
          endTime &&
          Math.abs(Number(assignDate) - startTime) >= Number(endTime) - startTime),
    );
  });

/** Names those who do not do the service. */
export const unfitFor = (aunts: DispatchedAunt[], service: string): Promise<string> =>
  namesWithout(aunts, (aunt) => findOffered(aunt, { jobIntensionsList: [service] }));
