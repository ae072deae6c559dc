/*
 * Draws example parts and top banners for a shop's site, taking what to show from the picture's
 * name. Texts also choose colours, so the same name gives the same picture again.
 */
import { BLUE, box, disc, draw, gradient, numberOf, words, type Drawing } from './svg';
import { groundOf, person } from './workbench';

/**
 * Pattern, title and rows. The first pattern found anywhere in the name wins.
 */
const parts: [RegExp, string, string[]][] = [
  [/service_assurance/, '服务保障', ['严选阿姨', '背景调查', '意外保险']],
  [/wx_share/, '分享文案', ['把家交给放心的人，', '点击查看阿姨和服务']],
  [/recommend_aunt/, '优秀推荐', ['王阿姨  月嫂', '李阿姨  育儿嫂', '张阿姨  养老护理']],
  [/aunt_module/, '全部家政员', ['王阿姨  杭州', '李阿姨  信阳', '张阿姨  衢州']],
  [/comment/, '客户评价', ['做事细心，很满意', '宝宝很喜欢阿姨']],
  [/knowledge/, '家政知识', ['请阿姨前先问五件事', '宝宝辅食时间表']],
];

/** A part of a shop's site, as the settings explain it. */
export function siteExample(name: string): Drawing {
  // A name that fits no pattern shows the first part instead of failing.
  const [, title, rows] = parts.find(([pattern]) => pattern.test(name)) ?? parts[0]!;
  const drawn = rows.map((row, index) => {
    // Rows are 110 high with a gap of 20, so three start at 190, 320 and 450 and end at 560,
    // within the height of 640.
    const y = 190 + index * 130;
    return (
      box(470, 110, '#fff', { x: 30, y, round: 12 }) +
      disc(85, y + 55, 32, ['#DCE8FE', '#FEE9DC', '#DDF6E9'][numberOf(row) % 3]!) +
      words(row, 135, y + 64, 26, { fill: '#333', anchor: 'start', weight: 400 })
    );
  });
  return draw(
    530,
    640,
    box(530, 640, '#F5F5F5') +
      box(530, 90, BLUE) +
      words('微网站', 265, 57, 30) +
      words(title, 30, 152, 32, { fill: '#333', anchor: 'start' }) +
      drawn.join(''),
  );
}

/** "shoptempbanner-title-text": a picture at the top of a shop's site. */
export function siteBanner(name: string): Drawing {
  // Splits at every hyphen and uses the second and third pieces, so a hyphen inside the title
  // would push its rest into the text. Missing pieces become empty strings.
  const [, title = '', text = ''] = name.split('-');
  const [from, to] = groundOf(title);
  return draw(
    850,
    320,
    gradient(from, to) +
      box(850, 320, 'url(#g)') +
      disc(700, 170, 210, '#fff', 'opacity=".12"') +
      words(title, 50, 150, 64, { anchor: 'start' }) +
      words(text, 50, 215, 36, { anchor: 'start', weight: 400 }) +
      person(title, 590, 70, 230),
  );
}
