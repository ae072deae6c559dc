import { BLUE, box, disc, draw, gradient, line, words, type Drawing } from './svg';

/** Colours of the services' icons, by their type from 1 on. */
const iconColours = [
  '7684FC',
  'FF4FA2',
  'FF5671',
  'FFAF49',
  'FF3A44',
  'FF9114',
  '3271F6',
  '39A0FF',
];

const swatches = Object.fromEntries(
  iconColours.flatMap((name) => {
    const colour = `#${name}`;
    return [
      [name, () => draw(60, 60, disc(30, 30, 30, colour))],
      [
        `ac-${name}`,
        () => draw(60, 60, disc(30, 30, 30, colour) + line('M18 31l9 9 16-18', '#fff', 5)),
      ],
    ];
  }),
);

/** What the services are done with or to. */
const things = [
  // House, bucket, broom, window
  'M26 50 50 29l24 21M33 46v26h34V46M45 72V58h10v14',
  'M30 42h40l-5 32H35zM32 42c0-22 36-22 36 0',
  'M50 24v26M38 50h24l6 24H32zM44 62v12M56 62v12',
  'M30 28h40v44H30zM50 28v44M30 50h40',
  // Refrigerator, air conditioner, washing machine, cooker hood
  'M34 24h32v52H34zM34 44h32M41 32v6M41 52v8',
  'M24 34h52v20H24zM32 46h36M36 62v8M50 62v12M64 62v8',
  'M30 26h40v48H30zM30 38h40M50 68a12 12 0 1 0 0-24 12 12 0 0 0 0 24M36 32h6',
  'M42 26h16v16H42zM42 42 26 62h48L58 42M36 70v4M50 70v4M64 70v4',
  // Sofa, bottle, baby's bottle, cooking pot
  'M30 48V36h40v12M24 48h8v10h36V48h8v20H24zM32 68v6M68 68v6',
  'M42 40h16l6 10v24H36V50zM44 40V28h18M44 28h-8',
  'M40 44h20v30H40zM42 44v-6h16v6M46 38c0-12 8-12 8 0M40 54h8M40 64h8',
  'M30 44h40v28H30zM24 50h6M70 50h6M34 38h32M50 38v-6',
  // Pram, which the gallery of the cleaning services lacks
  'M28 46h44c0 13-9 20-22 20S28 59 28 46zM50 46V26c12 0 22 8 22 20M28 46l-6-10M40 66v4M60 66v4M40 70a3 3 0 1 0 .1 0M60 70a3 3 0 1 0 .1 0',
];

/** One of the gallery's icons: "service-7-2" is the third thing in the seventh colour. */
export function serviceIcon(name: string): Drawing {
  const [colour = 1, thing = 0] = (name.match(/\d+/g) ?? []).map(Number);
  const path = things[thing % things.length]!;
  return draw(100, 100, disc(50, 50, 50, `#${iconColours[colour - 1]}`) + line(path, '#fff', 4), 2);
}

/** Pictures of the cleaning business. */
export const cleaningPictures: Record<string, () => Drawing> = {
  ...swatches,
  'bjfx-banner': () =>
    draw(
      780,
      176,
      gradient('#5AA9FA', BLUE) +
        box(780, 176, 'url(#g)') +
        disc(690, 60, 90, '#fff', 'opacity=".14"') +
        words('推荐好服务，赚取佣金', 100, 100, 40, { anchor: 'start' }),
    ),
  'bjfx-share-tile-bg': () => draw(508, 48, gradient('#5AA9FA', BLUE) + box(508, 48, 'url(#g)')),
  'bjfx-coupon': () => draw(16, 26, box(16, 26, '#F76E3C', { round: 3 })),
  /** Behind the workers' days, 6:00 to 21:00: a line for every second hour. */
  work_bg: () =>
    draw(750, 600, box(750, 600, '#fff') + line('M0 0v600' + 'm100 -600v600'.repeat(7), '#EEE', 2)),
  /** Invites a client to review a visit. */
  EvaluateImage: () =>
    draw(
      480,
      508,
      gradient('#5AA9FA', BLUE) +
        box(480, 508, 'url(#g)') +
        disc(240, 300, 120, '#fff', 'opacity=".16"') +
        words('服务已完成', 240, 110, 52) +
        words('请为我们的服务评分', 240, 166, 28) +
        words('★★★★★', 240, 320, 64, { fill: '#FFB433' }),
    ),
  ShareEvaluateSave: () =>
    draw(
      100,
      100,
      disc(50, 50, 44, '#FCC92C') + line('M50 28v34M36 50l14 14 14-14M32 74h36', '#fff', 6),
    ),
  /** Where a coupon would be torn off. */
  client_coupon: () =>
    draw(
      750,
      24,
      box(750, 24, '#fff') +
        line('M30 12h690', '#E0E0E0', 2).replace('/>', ' stroke-dasharray="8 10"/>') +
        disc(0, 12, 12, '#F5F5F5') +
        disc(750, 12, 12, '#F5F5F5'),
    ),
};
