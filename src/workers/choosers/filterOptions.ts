import { LabelType, queryLabels } from '../../shared/labels/api';
import { queryStaffForFilter } from '../../services/staff';
import { queryServiceTypes, queryWorkerLevels, type Named } from '../api';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { Option } from '../../shared/worker/filterRecords';

/** What a grid takes as its choice, of which there is one at the most. */
export const listOf = <T>(entry?: T): T[] => (entry ? [entry] : []);

const optionsOf = (rows?: Named[] | null): Option[] =>
  (rows ?? []).flatMap(({ id, name }) => (name ? { text: name, value: id } : []));

export const loadServiceTypes = async () => optionsOf((await queryServiceTypes())?.dataList);
export const loadLevels = async () => optionsOf((await queryWorkerLevels())?.dataList);
/** Told where the company has made no levels yet. */
export const noLevels = () => `暂无级别，请到“设置>公司设置>${getAuntCallName()}级别和工资”添加`;
export const loadStaff = async () => optionsOf(await queryStaffForFilter());
export const loadSkills = async () =>
  (await queryLabels(LabelType.skill, { pageSize: 100 })).map(({ id, content }): Option => ({
    text: content,
    value: id,
  }));
