/** How long a lesson is, without the parts that are nothing: "1小时2分5秒". */
export function lengthText(timeLength?: number | null): string {
  const seconds = Math.floor(timeLength ?? 0);
  const parts: [number, string][] = [
    [Math.floor(seconds / 3600), '小时'],
    [Math.floor(seconds / 60) % 60, '分'],
    [seconds % 60, '秒'],
  ];
  return parts.map(([count, unit]) => (count > 0 ? `${count}${unit}` : '')).join('');
}

/** What the player is opened with. */
export interface WatchedLesson {
  pageTitle?: string;
  title?: string;
  url?: string;
  isLock?: boolean | number | null;
  free?: number | null;
}
