import { namesThatFit } from '../../kit/namesThatFit';

const isIn = (names: readonly string[]) => (name: string) => names.includes(name);

/** Whether the whole group is chosen; a group without names never is. */
export const holdsGroup = (chosen: readonly string[], group: readonly string[]): boolean =>
  group.length > 0 && group.every(isIn(chosen));

/** Takes the whole group out, or puts what is missing of it behind the chosen names. */
export function toggleGroup(chosen: readonly string[], group: readonly string[]): string[] {
  const isInGroup = isIn(group);
  return holdsGroup(chosen, group)
    ? chosen.filter((name) => !isInGroup(name))
    : [...new Set([...chosen, ...group])];
}

export function placeSummary(chosen: readonly string[]): string {
  const shown = namesThatFit(chosen);
  if (shown.length === 0) return '请选择城市';
  const text = shown.join('、');
  return shown.length < chosen.length ? `${text} 等${chosen.length}个城市` : text;
}
