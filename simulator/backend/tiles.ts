/*
 * Turns a fixed table of groups into the two-level tree of the workbench for one employee. Tiles
 * reserved for managers drop out unless managerFlag or adminFlag is a number other than zero. A
 * group stays even when it has no tiles, and positions become sort numbers, so moving a row in the
 * table changes the order served.
 */
import type { Employee } from './company';

/** The tiles of the workbench. */

// Group, colour of its tiles, and the tiles: name, path, glyph, flag (1 hot, 2 new), count.
type Tile = [name: string, path: string, icon: string, label?: number, messageSize?: number];
/**
 * A tile's id is its group's id times 100 plus its position, which leaves room for 100 tiles per
 * group: 招聘栏, second in group 22, gets 2201. It spells out a flag of 0 only to reach the count of
 * 3 behind it; values left out become 0.
 */
const groups: [id: number, name: string, color: string, tiles: Tile[]][] = [
  [
    20,
    '常用功能',
    '#3271F6',
    [
      ['合同管理', 'contractmanage', '0xea00'],
      ['档期表', 'schedulingList', '0xea01'],
      ['业务统计', 'statistics', '0xea02'],
      ['店铺账户', 'ExtractingMoneyAccount', '0xe933'],
      ['员工管理', 'rn://staffmanage', '0xea03'],
      ['待办提醒', 'rn://Remind', '0xea04'],
      ['专属售后', 'rn://ExclusiveServer', '0xe62d'],
      ['设置', 'setting', '0xea05'],
    ],
  ],
  // Only tells that the user may see the account's balance; it is never drawn.
  [9, '账户余额', '', []],
  [
    21,
    '家政员服务',
    '#F76E3C',
    [
      ['找阿姨', 'ResumeSummary', '0xea11'],
      ['自主填简历', 'InviteResume', '0xea13'],
      ['考试报证', 'rn://Certificate', '0xea0f', 1],
      ['家政保险', 'insurance', '0xe987'],
      ['信用查询', 'creditEnquiry', '0xea18'],
      ['入驻商务部', 'commerceMinistry', '0xe671'],
      ['远程面试', 'VideoInterview', '0xea06'],
      ['家政体检', 'h5://physicalExamination', '0xea07', 2],
    ],
  ],
  [
    22,
    '客户服务',
    '#FAB129',
    [
      ['同行合单', 'TorvinHetan', '0xea08', 1],
      ['招聘栏', 'wantedCol', '0xea15', 0, 3],
      ['自主填需求', 'IndependentDemand', '0xea19'],
      ['法律咨询', 'LegalAdvice', '0xea09'],
    ],
  ],
  [
    23,
    '营销推广',
    '#3FC89A',
    [
      ['微网站', 'microsite', '0xea10'],
      ['热文推广', 'h5://OfficialAccounts', '0xea0a'],
      ['宣传海报', 'DayPhoto', '0xe82e'],
      ['短信营销', 'smsMarketing', '0xea14'],
    ],
  ],
  [
    24,
    '在线培训',
    '#5AA9FA',
    [
      ['我的网校', 'SmallSchool', '0xea12'],
      ['我的录播课', 'RecordClass', '0xea16'],
      ['我要直播', 'LiveClass', '0xe97b'],
      ['云课堂', 'DoubleTeacherClass', '0xea0c'],
      ['老板讲堂', 'CommercialCollege', '0xea0d'],
      ['学员统计', 'OnlineTrainStudent', '0xea0e'],
      ['学员跟进', 'StudentFollowUp', '0xe949'],
      ['帮助中心', 'h5://helpCenter', '0xea17'],
    ],
  ],
];

const forManagers = ['statistics', 'ExtractingMoneyAccount', 'rn://staffmanage', 'setting'];

/** The groups with the tiles that the user's post grants. */
export const workbenchTree = ({ managerFlag, adminFlag }: Employee) =>
  groups.map(([id, name, color, tiles], sortNum) => ({
    tree: { id: String(id), name, path: id === 9 ? 'accountBalance' : '', sortNum },
    children: tiles
      .filter(([, path]) => Number(managerFlag) || Number(adminFlag) || !forManagers.includes(path))
      .map(([tile, path, icon, label = 0, messageSize = 0], index) => ({
        tree: {
          id: String(id * 100 + index),
          name: tile,
          path,
          icon,
          color,
          label,
          messageSize,
          sortNum: index,
        },
        children: [],
      })),
  }));
