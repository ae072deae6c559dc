/** Positions at which the back end places advertisements. */
export const AdvertisingTypeEnum = {
  workspace: 1,
  article: 2,
  article_detail: 3,
  merge_order: 4,
  insurance: 5,
  // Spelled as the screens of the two kinds of course know them.
  record_calss: 6,
  live_class: 7,
  kestrin_class: 8,
  boss_classroom: 9,
  sms: 10,
  recruitment: 11,
  clue: 12,
  aunt: 13,
  /** Shown over the workbench at the start, not as a banner. */
  app_launch: 14,
} as const;
export type AdvertisingType = (typeof AdvertisingTypeEnum)[keyof typeof AdvertisingTypeEnum];
