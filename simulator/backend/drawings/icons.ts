/*
 * Draws the small icons of the app as SVG. Tab icons are built from a name that carries the tab
 * and its state, while the other icons are looked up in a table by file stem. Many stems share one
 * drawing, so a change to a shared function shows under several names. Helpers such as round, tile
 * and mark set the ground, size and scale, and their callers add the content.
 */
import { BLUE, box, disc, draw, gradient, line, shape, words, type Drawing } from './svg';

/**
 * Paths on a 24 by 24 grid, keyed in lower case because tabIcon lowers the name before it looks
 * here.
 */
const tabs: Record<string, string> = {
  workspace: 'M4 11.2 12 4l8 7.2M6 10v9.5h4.5V14h3v5.5H18V10',
  client:
    'M12 11.5a3.6 3.6 0 1 0 0-7.2 3.6 3.6 0 0 0 0 7.2zM4.5 20c.4-4 3.3-6 7.5-6s7.1 2 7.5 6zM17 4.8a3.2 3.2 0 0 1 1.2 5.8',
  aunt: 'M5 4.5h14v15H5zM9 11a1.9 1.9 0 1 0 0-3.8A1.9 1.9 0 0 0 9 11zM6.8 15.6c.2-1.7 1-2.5 2.2-2.5s2 .8 2.2 2.5M14 9h3M14 12h3M14 15h3',
  clean: 'M12 3.5v7M8 10.5h8l2.2 9.5H5.8zM9.6 16.5 9 20M14.4 16.5 15 20M12 16v4',
};

/** A tab's icon, drawn at three times its 24 points. */
export function tabIcon(name: string): Drawing | undefined {
  // "tab_client_selected" gives the key "client" and the state "selected". The underscore is
  // needed: in "tab_clients" the letters run on into the key, which matches no tab. A name of
  // another form leaves the key undefined, and so the result.
  const [, key, state] = /^tab_([a-z]+)_?(\w*)$/i.exec(name) ?? [];
  const path = key && tabs[key.toLowerCase()];
  // A state that starts with s, in either case, counts as selected and adds a faint blue fill
  // under a blue line.
  const isSelected = /^s/i.test(state ?? '');
  return path
    ? draw(
        24,
        24,
        (isSelected ? shape(path, BLUE, 'opacity=".14"') : '') +
          line(path, isSelected ? BLUE : '#999', 1.7),
        3,
      )
    : undefined;
}

/**
 * The disc has the full radius of 50, so the corners stay free. The content comes last and lies on
 * top of it.
 */
const round = (from: string, to: string, content: string) =>
  draw(100, 100, gradient(from, to) + disc(50, 50, 50, 'url(#g)') + content, 2);

const bubble =
  'M50 26c-17 0-30 10-30 23 0 8 5 15 12 19l-3 10 12-6c3 1 6 1 9 1 17 0 30-11 30-24S67 26 50 26z';

/**
 * The colour is a parameter, which lets the same house be drawn in white on the logo's gradient.
 */
const house = (colour: string) =>
  line('M26 50 50 29l24 21M33 46v26h34V46', colour, 6) +
  shape('M50 66c-7-5-11-9-11-13a6 6 0 0 1 11-3 6 6 0 0 1 11 3c0 4-4 8-11 13z', colour);

const logo = () =>
  draw(
    100,
    100,
    gradient('#5AA9FA', BLUE) + box(100, 100, 'url(#g)', { round: 22 }) + house('#fff'),
    3,
  );

/**
 * The smaller bubble follows the larger one and covers part of it. The dots come last: the pair at
 * y 42 belongs to the first bubble, the pair at y 59 to the second.
 */
const wechat = () =>
  round(
    '#3BD16F',
    '#1AAD4B',
    shape(
      'M42 27c-14 0-25 9-25 20 0 6 4 12 9 15l-2 8 9-5 9 1c14 0 25-9 25-20S56 27 42 27z',
      '#fff',
    ) +
      shape(
        'M65 45c-11 0-20 7-20 17s9 17 20 17l7-1 8 4-2-7c4-3 7-8 7-13 0-10-9-17-20-17z',
        '#E6F9EC',
      ) +
      disc(34, 42, 3, '#1AAD4B') +
      disc(50, 42, 3, '#1AAD4B') +
      disc(59, 59, 2.5, '#1AAD4B') +
      disc(72, 59, 2.5, '#1AAD4B'),
  );

/**
 * One petal is repeated in eight colours, turned by 45 degrees a step, so the last stands at 315.
 * The white disc hides the inner tips; another number of colours needs another angle.
 */
const moments = () =>
  round(
    '#F8FAFC',
    '#E9EEF5',
    ['#F76E3C', '#FAB129', '#8BC34A', '#36C17B', '#2FB7C9', '#3271F6', '#8E6BE8', '#E8578F']
      .map(
        (colour, turn) =>
          `<path d="M50 20c10 0 18 4 23 11L50 44z" fill="${colour}" transform="rotate(${turn * 45} 50 50)"/>`,
      )
      .join('') + disc(50, 50, 8, '#fff'),
  );

const message = () =>
  round(
    '#6BB6FF',
    BLUE,
    shape(bubble, '#fff') +
      disc(38, 49, 3.5, BLUE) +
      disc(50, 49, 3.5, BLUE) +
      disc(62, 49, 3.5, BLUE),
  );

const link = () =>
  round(
    '#B59BF2',
    '#7E5FD9',
    line('M44 56l12-12M40 48l-7 7a9 9 0 0 0 13 13l7-7M60 52l7-7a9 9 0 0 0-13-13l-7 7', '#fff', 5),
  );

const save = () =>
  round('#FFC04D', '#F7952B', line('M50 28v30M38 47l12 12 12-12M30 66v6h40v-6', '#fff', 5));

/** Who is wanted, under a magnifying glass. */
const wanted = () =>
  round(
    '#FF9D7A',
    '#F76E3C',
    line('M45 22a23 23 0 1 1 0 46 23 23 0 0 1 0-46zM62 62l14 14', '#fff', 6) +
      disc(45, 39, 6, '#fff') +
      shape('M33 57c1-8 6-11 12-11s11 3 12 11a20 20 0 0 1-24 0z', '#fff'),
  );

// These three stand on a dark card.
const spinner = () =>
  draw(
    40,
    40,
    `<circle cx="20" cy="20" r="15" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="4"/>` +
      line('M20 5a15 15 0 0 1 15 15', '#fff', 4),
    3,
  );
/**
 * Two half circles of radius 16 make the ring around 20, 20; the given path has to fit inside it.
 */
const onCard = (path: string) =>
  draw(
    40,
    40,
    line('M20 4a16 16 0 1 1 0 32 16 16 0 0 1 0-32z', '#fff', 3) + line(path, '#fff', 3.4),
    3,
  );

/**
 * Three corners are rounded and the lower left one stays square, which gives the label its tail.
 */
const flag = (text: string, colour: string) =>
  draw(
    28,
    14,
    shape('M7 0h14a7 7 0 0 1 0 14H0V7a7 7 0 0 1 7-7z', colour) + words(text, 14, 10.3, 8.5),
    3,
  );

const coin = (sign: string, from: string, to: string) => round(from, to, words(sign, 50, 67, 46));

const tile = (from: string, to: string) =>
  draw(40, 40, gradient(from, to) + box(40, 40, 'url(#g)', { round: 10 }), 3);

const mark = (path: string) => draw(24, 24, line(path, '#666', 2), 3);

/** Fixed icons, by the stem of their file. */
export const icons: Record<string, () => Drawing> = {
  weixin: wechat,
  'share-weichat': wechat,
  ShareEvaluateImage: wechat,
  wechatText: message,
  wechatPoster: wechat,
  wPoster: moments,
  pay_mode_wechat: wechat,
  pengyouquan: moments,
  'share-pengyouquan': moments,
  msm_icon: message,
  duanxin: message,
  zhaoping: wanted,
  lianjie: link,
  copy_link: link,
  poster_link: link,
  wLink: link,
  copy_mini_program: link,
  poster_save: save,
  'ok@3x': () => draw(24, 24, line('M5 12.5l4.5 4.5L19 7.5', '#fff', 2.4), 3),
  poster_edit_save_to_local: save,
  download: save,
  download_icon: save,
  'share-img': save,
  pay_mode_balance: () => coin('¥', '#FFC04D', '#F7952B'),
  loading: spinner,
  success: () => onCard('M12.5 20.5l5.5 5.5 10-11'),
  info: () => onCard('M20 18v10M20 12.2v.1'),
  logo,
  default_app_logo: logo,
  defalutAppLogo: logo,
  defaultAppLogo: logo,
  // White lines without a ground of their own, so the icon needs a coloured surface behind it.
  signInIcon: () =>
    draw(20, 20, line('M4 4h12v13H4zM4 8h12M7 2.5v3M13 2.5v3M7.5 12l2 2 3.5-4', '#fff', 1.6), 3),
  app_free_hot_flag_icon: () => flag('HOT', '#FA4C51'),
  app_free_new_flag_icon: () => flag('NEW', '#36C17B'),
  app_color_icon_blue: () => tile('#6DB2FF', BLUE),
  app_color_icon_red: () => tile('#FF9D7A', '#F76E3C'),
  app_color_icon_yellow: () => tile('#FFD169', '#FAB129'),
  app_color_icon_green: () => tile('#6CDDB0', '#3FC89A'),
  // This arrow and the next mirror each other across the middle of the 24 wide grid: x 15 becomes
  // 9, and the tip at 8 becomes 16.
  left: () => mark('M15 5l-7 7 7 7'),
  right: () => mark('M9 5l7 7-7 7'),
  ...Object.fromEntries(
    ['#F76E3C', '#36C17B', '#E80D0D'].map((colour, state) => [
      `invite_state_${state}`,
      () =>
        draw(375, 70, shape('M0 0h375v70H0z', colour) + disc(330, 10, 60, '#fff', 'opacity=".14"')),
    ]),
  ),
  ...Object.fromEntries(
    ['#FF9D7A', '#6DB2FF', '#6CDDB0', '#FFD169'].map((colour, entry) => [
      `aunt-icon-${entry}`,
      () =>
        draw(
          40,
          40,
          box(40, 40, colour, { round: 8 }) +
            disc(20, 15, 6, '#fff') +
            shape('M8 33c1-8 6-11 12-11s11 3 12 11z', '#fff'),
          3,
        ),
    ]),
  ),
  iconClose: () => mark('M6 6l12 12M18 6 6 18'),
  // Both rings, of radius 31 and 26, are centred on 35, 35, the point of the rotation, so the turn
  // of -18 degrees shows in the words alone.
  thclose: () =>
    draw(
      70,
      70,
      `<g transform="rotate(-18 35 35)">${line('M35 4a31 31 0 1 1 0 62 31 31 0 0 1 0-62zM35 9a26 26 0 1 1 0 52 26 26 0 0 1 0-52z', '#C4C4C4', 1.6)}${words('已关闭', 35, 40.5, 14, { fill: '#B0B0B0' })}</g>`,
    ),
  help: () =>
    mark(
      'M12 3a9 9 0 1 1 0 18 9 9 0 0 1 0-18zM9.5 9.5a2.5 2.5 0 1 1 3.5 2.3c-.7.3-1 .8-1 1.7M12 16.5v.1',
    ),
  toolbar_image: () => mark('M4 5h16v14H4zM4 16l5-5 4 4 3-3 4 4M15.5 9v.1'),
  toolbar_font_size: () => mark('M3 6h11M8.5 6v13M13 11.5h8M17 11.5V19'),
  // The blue triangle fills the lower right half of the square, and the tick's points lie within
  // that half, where white stands out.
  select_box_grid_checked: () =>
    draw(20, 20, shape('M20 0v20H0z', BLUE) + line('M10.5 14.5l2.3 2.3 4.4-5', '#fff', 1.6), 3),
};
