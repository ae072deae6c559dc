import type { EmployeeRecord } from '../../../services/staff';

export interface StaffGroup {
  /** The shop's name. */
  key: string;
  data: EmployeeRecord[];
}

/** The staff under their shops, both in the order of the list, with the chosen ones marked. */
export function staffGroups(
  staff: readonly EmployeeRecord[],
  chosenIds: readonly EmployeeRecord['id'][] = [],
): StaffGroup[] {
  const groups = new Map<string, EmployeeRecord[]>();
  for (const employee of staff) {
    const key = employee.shopName ?? '';
    if (!groups.has(key)) groups.set(key, []);
    groups.get(key)!.push({ ...employee, checked: chosenIds.includes(employee.id) });
  }
  return Array.from(groups, ([key, data]) => ({ key, data }));
}
