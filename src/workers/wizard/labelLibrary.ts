import { getUrl } from '../../app/config';
import { HTTP_App } from '../../app/routes';
import { request } from '../../services/request/request';

/** Kinds of label in the company's library that a résumé draws on. */
export const LabelType = { SKILL: 3, CERTIFICATE: 4 } as const;
export type LabelType = (typeof LabelType)[keyof typeof LabelType];

/** The texts of that kind, oldest first. */
export async function loadLabels(type: LabelType): Promise<string[]> {
  const answer = await request.post<{ dataList?: { content: string }[] } | null>(
    getUrl(HTTP_App.queryLabelList),
    { type, pageSize: 1000, sortInfos: [{ field: 'addTime', sort: 'asc' }] },
  );
  return (answer?.dataList ?? []).map(({ content }) => content);
}

export const addLabel = (type: LabelType, content: string) =>
  request.post(getUrl(HTTP_App.addLabel), { type, content });
