import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';

const LIBRARY = '/b/shoplibrary/queryPageList';
const ADD = '/b/shoplibrary/add';
const SAVE = '/b/coursestudentclue/follow/updateLabels';

/** Types into the dialog that asks for a label. */
async function typeLabel(text: string) {
  await tap('+ 添加标签');
  await type('请输入内容', text);
  await tap('确定');
}

test('a lead gets labels from the library and typed ones; a known text is refused', async () => {
  const saved = jest.fn();
  const backend = await openScreen(
    'ClueLabel',
    { objectId: 20001, labelList: ['旧'], clueLabelAddCallBack: saved },
    {
      answers: {
        '/b/clue/query': () => ({ id: 20001, labList: ['有宠物', '急单'] }),
        '/b/clue/updateLab': () => null,
        [LIBRARY]: () => ({
          dataList: [
            { id: 1, content: '有宠物', color: '#E80D0D' },
            { id: 2, content: '别墅' },
          ],
        }),
      },
    },
  );
  expect(screen.queryByText('旧')).toBeNull();
  await tap('添加有宠物');
  await tap('添加别墅');
  expect(screen.queryByLabelText('添加别墅')).toBeNull();
  await typeLabel('别墅');
  await typeLabel('一二三四五六七');
  await typeLabel('会开车');
  expect(toasts()).toEqual(['标签已存在!', '标签已存在!', '标签最多6个字']);
  await tap('删除别墅');
  screen.getByLabelText('添加别墅');
  // Nobody else knows this text yet: it goes into the library.
  await tap('删除急单');
  expect(backend.bodiesTo(ADD)).toEqual([{ type: 1, content: '急单' }]);
  await tap('删除有宠物');
  await tap('添加有宠物');
  await tap('完成', 2000);
  expect(backend.bodiesTo('/b/clue/updateLab')).toEqual([
    { id: 20001, labList: ['会开车', '有宠物'] },
  ]);
  expect([saved.mock.calls.length, routes()]).toEqual([1, ['EmptyPageHint']]);
});

test('nothing is chosen before the labels that others have added are there', async () => {
  const lead = { id: 20001, labList: ['急单', '有宠物'] };
  const slowly = () => new Promise((resolve) => setTimeout(() => resolve(lead), 3000));
  const backend = await openScreen(
    'ClueLabel',
    { objectId: 20001, labelList: ['急单'] },
    { answers: { '/b/clue/query': slowly } },
  );
  expect(screen.queryByText('完成')).toBeNull();
  await after(3000);
  await tap('完成', 4000);
  expect(backend.bodiesTo('/b/clue/updateLab')).toEqual([lead]);
});

test('a label that a colleague pins meanwhile stays beside those that the user chooses', async () => {
  const lead = { id: 20001, labList: ['急单', '有宠物'] };
  const backend = await openScreen(
    'ClueLabel',
    { objectId: 20001 },
    { answers: { '/b/clue/query': () => lead } },
  );
  await tap('删除急单');
  await typeLabel('会开车');
  await tap('管理标签');
  lead.labList = ['急单', '有宠物', '老客户'];
  await tap('返回');
  await tap('完成');
  expect(backend.bodiesTo('/b/clue/updateLab')).toMatchObject([
    { labList: ['有宠物', '老客户', '会开车'] },
  ]);
});

test('a label typed for a student is in the library before it is saved', async () => {
  const library = [{ id: 1, content: '勤快' }];
  const backend = await openScreen(
    'ClueLabel',
    { objectId: 5, labelType: 22, operationType: 1, labelList: [{ content: '老学员' }] },
    {
      answers: {
        '/b/coursestudentclue/follow/query': () => ({ labels: [{ content: '老学员' }] }),
        [LIBRARY]: () => ({ dataList: library }),
        [ADD]: ({ body }) => void library.push({ id: 2, content: body.content }),
        [SAVE]: () => {
          throw new ApiFailure('网络差');
        },
      },
    },
  );
  await typeLabel('想上户');
  await tap('完成');
  backend.answers[SAVE] = () => null;
  await tap('完成');
  expect(backend.requestsTo(ADD)).toHaveLength(1);
  expect(backend.bodiesTo(SAVE)[1]).toEqual({
    id: 5,
    labels: [{ content: '老学员' }, { id: 2, content: '想上户' }],
  });
});

test('a lead whose labels could not be read loses none of them', async () => {
  const backend = await openScreen('ClueLabel', { objectId: 20001 }, { state: 'error' });
  expect(screen.queryByText('完成')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  screen.getByText('完成');
});

test.each(['MangerLabel', 'StudentFollowUpLabelManage'] as const)(
  '%s: a label that has moved under the finger is not deleted',
  async (name) => {
    const backend = await openScreen(name, { labelType: 1 });
    const cross = screen.getAllByLabelText(/^删除/)[0]!;
    const lieAt = (x: number) =>
      fireEvent(cross, 'layout', { nativeEvent: { layout: { x, y: 0, height: 32 } } });
    const press = () => fireEvent.press(cross, { nativeEvent: { pageX: 80, pageY: 100 } });
    lieAt(90);
    await after(2000);
    lieAt(0);
    await after(800);
    await after(500, press);
    expect(backend.requestsTo('/b/shoplibrary/delete')).toHaveLength(0);
    await after(500, press);
    expect(backend.requestsTo('/b/shoplibrary/delete')).toHaveLength(1);
  },
);

test('a label whose answer was lost is known to the dialog that comes again', async () => {
  const backend = await openScreen('MangerLabel', { labelType: 1 });
  backend.state = 'lost';
  // Nor can it be read whether the label is there.
  backend.answers[LIBRARY] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await typeLabel('新标签');
  backend.state = 'ok';
  delete backend.answers[LIBRARY];
  await after(2000);
  await tap('确定');
  expect(toasts().at(-1)).toBe('标签已存在!');
  expect(backend.requestsTo(ADD)).toHaveLength(1);
});

test('only the shop’s own labels can be deleted from the library', async () => {
  const backend = await openScreen('ClueLabel', { objectId: 20001 });
  await tap('管理标签');
  expect(shown().name).toBe('MangerLabel');
  const own = screen.queryAllByLabelText(/^删除/).length;
  backend.answers[ADD] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await typeLabel('新标签');
  delete backend.answers[ADD];
  // It still stands in the dialog.
  await tap('确定');
  expect(screen.queryAllByLabelText(/^删除/)).toHaveLength(own + 1);
  backend.state = 'lost';
  await typeLabel('能做饭');
  backend.state = 'ok';
  // Only the answer was lost: nothing is asked again.
  expect(screen.queryByPlaceholderText('请输入内容')).toBeNull();
  expect(screen.queryAllByLabelText(/^删除/)).toHaveLength(own + 2);
  await tap('删除新标签');
  expect(screen.queryByText('新标签')).toBeNull();
});
