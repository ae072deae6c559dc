/**
 * Colours that belong to one place, or to a few that mean the same. A screen
 * that has no such place takes its colours from `font.color` and `grey`.
 */
export const colours = {
  // Forms, pickers and bars
  /** Star of a required item, and title of one that was found empty. */
  required: '#D5544F',
  previewBar: '#F0F0F0',
  /** Heads of pickers and of groups, note bands, pages of bookkeeping. */
  panel: '#F3F4F5',
  chipAtRest: '#F3F3F3',
  chipChosen: 'rgba(90, 169, 250, 0.1)',
  /** Around tags and what is offered beside the options. */
  extraFrame: 'rgba(0, 0, 0, 0.15)',
  textBox: 'rgba(0, 0, 0, 0.02)',
  uploadFrame: '#B9C4D6',
  uploadGround: '#F7F9FC',
  pickerTitle: '#141414',
  pickerCancel: '#8C8C8C',
  pickerConfirm: '#5AA9FA',
  pickerShade: '#CCCCCCCC',
  tabLine: '#CCCCCC99',
  rowLine: '#EFEFEF',

  /** Behind toasts and indicators. */
  notice: 'rgba(0, 0, 0, 0.78)',
  /** The number on a reward card, and the way back to a login that has ended. */
  lightBlue: '#5AA9FA',
  seekBarAhead: 'rgba(255, 255, 255, 0.4)',

  // States and results
  /** What is barred, refused, warned of or paid out. */
  alarm: '#E80D0D',
  countBadge: '#FA4C51',
  /** Orders paid, leads interviewed, courses on sale. */
  settled: '#3EC07D',
  /** Leads signed, contracts paused, the step under way. */
  paused: '#FABF5A',
  unfit: '#27344D',
  rewardPending: '#F2994A',
  rewardItem: '#F08557',
  checkPassed: '#36D38B',

  // Sharing and paying
  wechat: '#2ECC71',
  moments: '#69D400',
  album: '#FCC92C',
  linkShare: '#3FB83D',
  wechatPay: '#289532',
  shareTile: '#0033FF',
  shareFrame: '#D0D0D0',

  noticeLink: '#594C1F',
  invitation: '#DD4650',
  mergedOrderPoster: '#FDCF2F',
  posterPage: '#222222',
  posterConfirm: '#1078DF',
  deleteZone: '#FF0000',
  mergedOrderPosterName: 'rgba(89, 76, 31, 0.5)',

  // Workbench and presents
  tileRed: '#F84871',
  tileYellow: '#FAB129',
  tileGreen: '#3FC89A',
  presentBody: '#EB243C',
  presentButton: '#E02334',
  presentCount: '#FA5055',
  dialogShade: 'rgba(56, 56, 56, 0.8)',
  dialogRing: 'rgba(255, 255, 255, 0.4)',

  // Workers
  updatedFlag: '#35B74E',
  moneyIn: '#67D100',
  moneyUnit: '#151515',
  booked: 'rgba(247, 110, 60, 0.3)',
  /** The same on white, where it covers what lies below. */
  bookedBlock: '#FDD4C5',
  /** Behind tags in orange. */
  orangeTag: 'rgba(247, 110, 60, 0.15)',
  voiceGlow: 'rgba(247, 110, 60, 0.35)',
  voiceWave: '#ff0000',
  voiceLayer: 'rgba(255, 255, 255, 0.9)',

  // Offers, shops and posters
  /** Dark brown on yellow. */
  onYellow: '#594C1F',
  contactFrame: '#D7D8DC',
  inviter: '#DD4650',

  // Signing
  penBlue: '#1178DF',
  signHere: 'rgba(233, 233, 233, 0.3)',

  // Credit, insurance and legal advice
  creditBand: '#2D6DAD',
  verified: '#09C384',
  verifiedMark: '#52B07E',
  verifiedBand: '#F1FBF8',
  unverified: '#F56E44',
  unverifiedBand: '#FEF7F4',
  goodStamp: '#ADC6FB',
  badStamp: '#F69E9E',
  creditBadge: '#FAE15A',
  syncing: '#FFA100',
  premium: '#EB5040',
  clauseLink: '#1B6CED',
  coin: '#F5C53A',
  /** Behind what costs nothing in an order. */
  freeTag: 'rgba(247, 71, 71, 0.1)',
  countdown: '#D51B1B',
  cancelCall: '#ED3B3B',
  call: '#30D323',

  // Training and statistics
  coursePrice: '#F96E32',
  /** Bars and chosen parts of the chart pages, and what has gone well there. */
  chartBlue: '#5AA9FA',
  chartOngoing: '#FCA818',
  chartDone: '#41C422',
};

/** Colours that a user may choose from, in their order. */
export const palettes = {
  poster: [
    '#000000',
    '#FFFFFF',
    '#7F7F7F',
    '#CCCCCC',
    '#F71638',
    '#FD663C',
    '#FED700',
    '#A9FE00',
    '#0A891E',
    '#86D5FF',
    '#1078DF',
    '#CC65FF',
  ],
  editor: ['#333333', '#EB3934', '#FFBE01', '#A1CA5A', '#49B0E9', '#654399', '#F28DB6', '#32B69C'],
  /** Behind the icons of products, by the hue of the icon. */
  productGround: {
    yellow: '#FFF5E5',
    red: '#FEEFF0',
    blue: '#EBF3FA',
    green: '#EFF5EA',
    teal: '#E5F5F8',
    violet: '#F0F0F6',
    slate: '#EAEFF5',
  },
};
