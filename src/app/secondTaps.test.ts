import { screen } from '@testing-library/react-native';
import {
  openScreen,
  type OpenOptions,
  shown,
  tap,
  tapTwice,
} from '../../simulator/phone/openScreen';

/*
 * The second of two taps meets what has taken the first one's place: the next row, the next
 * step, or the same button with another meaning. The pauses are those of a habit, of a
 * quick hand, and of one who sees nothing happen.
 */
const PAUSES = [150, 400, 800];

const text = (words: string | RegExp) => () => screen.queryAllByText(words)[0];
const crosses = () => screen.queryAllByLabelText(/^(删除|移除)/);
const cross = () => crosses()[0];

interface Case {
  params?: object;
  options?: OpenOptions;
  /** Tapped before, each at a place of its own. */
  steps?: (string | RegExp)[];
  first: () => ReturnType<typeof cross>;
  /** What has come there by the second tap, if it is not another `first`. */
  then?: Case['first'];
  /** The changes that go out, and the screen that the user is on. */
  result: string[];
}

const cases: Record<string, Case> = {
  AuntSelect: {
    params: { type: 'dispatchOrder', serverOrderId: 610001, auntList: [{ id: 10006, name: '甲' }] },
    first: text('下一步'),
    then: text('确定'),
    result: ['SetupCommission'],
  },
  cluemanage: {
    // Whose own leads are not among the first.
    options: { token: 'sample-E1002' },
    steps: ['失效公共池'],
    first: text('我来跟进'),
    result: ['/b/clue/createFollow', 'Home'],
  },
  MangerLabel: {
    params: { labelType: 1 },
    first: cross,
    result: ['/b/shoplibrary/delete', 'MangerLabel'],
  },
  StudentFollowUpLabelManage: {
    first: cross,
    result: ['/b/shoplibrary/delete', 'StudentFollowUpLabelManage'],
  },
  AuntEdit: {
    params: { id: 10001, type: 'edit' },
    first: text('保存'),
    then: text('下一步'),
    result: ['/b/aunt/saveAuntByFirstStep', 'AuntEdit'],
  },
  CleaningHome: {
    steps: ['订单'],
    first: text('关闭订单'),
    then: text('再来一单'),
    result: ['/b/order/cancel', 'Home'],
  },
  // A colleague was faster, and the first tap tells it.
  JointOrder: {
    params: {
      details: { id: 710001, jobRequirements: '会做饭' },
      parameter: { id: 710001, jobRequirements: '能住家' },
    },
    options: {
      answers: { '/b/collaorder/query': () => ({ id: 710001, jobRequirements: '有爱心' }) },
    },
    first: text('确认'),
    result: ['JointOrder'],
  },
  // A sheet closes over a button of its page.
  EmployeeDetail: {
    params: { employeeInfo: { id: 'E1003', name: '张老师', phone: '13800000000' } },
    steps: ['上传照片'],
    first: text('取消'),
    then: text('保存'),
    result: ['EmployeeDetail'],
  },
  AddFlight: {
    params: { id: 820000, auntId: '10001', name: 'schedulingList' },
    options: { os: 'ios' },
    first: text('删除档期'),
    then: text('确定'),
    result: ['AddFlight'],
  },
  FundSetting: {
    steps: [/^微信/],
    first: text('保存'),
    then: text(/^银行卡/),
    result: ['/b/companyacctsetting/update', 'FundSetting'],
  },
};

const ALL = Object.entries(cases).flatMap(([name, each]) =>
  PAUSES.map((pause) => [name, pause, each] as const),
);

test.each(ALL)('%s: two taps %i ms apart do what one does', async (name, pause, each) => {
  const { params, options, steps = [], first, then, result } = each;
  const backend = await openScreen(name as 'Home', params as never, options);
  for (const step of steps) await tap(step);
  backend.requests.length = 0;
  await tapTwice(pause, first, then);
  const changes = backend.requests.filter(({ headers }) =>
    /change|set/.test(headers['x-sim-verb'] ?? ''),
  );
  expect([...changes.map(({ path }) => path), shown().name]).toEqual(result);
});

const people = ['甲', '乙', '丙'];

test.each<[string, object]>([
  ['ClueLabel', { labelList: people }],
  [
    'InsuranceReplaceHuman',
    {
      insuranceOrder: {},
      insuredInfoList: people.map((insuredName) => ({ insuredName, insuredNo: insuredName })),
    },
  ],
])('%s: two taps on a cross take out one', async (name, params) => {
  await openScreen(name as 'ClueLabel', params as never);
  await tapTwice(400, cross);
  expect(crosses()).toHaveLength(2);
});

const banner = (label: string | RegExp) => () => screen.queryAllByLabelText(label)[0];

test.each<[string, object, number, Case['first'], Case['first'], Case['first']]>([
  ['ClueSelectNativePlace', {}, 150, text('全选'), text('全不选'), text('全选')],
  [
    'MicrositeSelectBanner',
    { bannerList: [{ url: 'a' }] },
    150,
    banner('宣传图'),
    banner(/已选第1张/),
    banner('宣传图'),
  ],
  // The list was scrolled in between.
  ['ChooseAunt', { multiple: true }, 600, text(/^王桂兰/), text(/^张丽萍/), text('确定(2)')],
])('%s: a second tap that is meant counts', async (name, params, pause, first, then, seen) => {
  await openScreen(name as 'ChooseAunt', params as never);
  await tapTwice(pause, first, then);
  expect(seen()).toBeTruthy();
});
