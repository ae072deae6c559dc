/*
 * Sends requests about leads through a simulated backend and checks that the answers agree with
 * one another. The tests compare counts with lists, one lead with the records linked to it, and
 * what was written with what is read back. Each test creates a backend of its own and works on
 * that.
 */
import { ask } from './askBackend';
import { createBackend } from './server';

test('the counts of the customers tab are those of its lists', async () => {
  const backend = createBackend();
  // Reads totalCount and not the length of dataList, since a list comes back page by page.
  const total = async (query: object) =>
    (await ask(backend, '/b/clue/queryPageList', query)).totalCount;

  const states = await ask(backend, '/b/clue/countStatistics', { groupField: 'state' });
  expect(states.totalNum).toBeGreaterThan(4000);
  expect(await total({ state: 1 })).toBe(states.unContactNum);
  expect(await total({ state: 9, source: '' })).toBe(states.cancelNum);

  const signed = await ask(backend, '/b/clue/followStatistics', { state: 5 });
  expect(signed.totalNum).toBe(states.signedNum);
  expect(await total({ state: 5, serviceState: 3 })).toBe(signed.expireServiceNum);
  const labelled = await total({ state: 5, lab: '老客户', dealUserId: 'E1001' });
  // The lower bound catches filters that find nothing, the upper bound filters that are ignored.
  expect(labelled).toBeGreaterThan(10);
  expect(labelled).toBeLessThan(signed.totalNum);
});

test('a lead, its notes, its order and its messages speak of one customer', async () => {
  const backend = createBackend();
  // The id is sent as text here and as a number for the notes; both forms have to lead to the same
  // record.
  const lead = await ask(backend, '/b/clue/query', { id: '20002' });
  const notes = await ask(backend, '/b/clue/queryFollowPage', { clueId: 20002, pageSize: 50 });
  // Notes come newest first, so the first one must be the lead's lastFollow, and the last one must
  // not be older than the lead itself.
  expect(notes.dataList[0]).toMatchObject({
    content: lead.lastFollow.content,
    clueState: lead.state,
  });
  expect(notes.dataList.at(-1).addTime).toBeGreaterThanOrEqual(lead.addTime);

  const order = await ask(backend, '/b/order/queryInfo', { id: 'D202600002' });
  expect(order).toMatchObject({
    buyerUserId: lead.customerId,
    buyerUserName: lead.customerName,
    buyerUserPhone: lead.customerPhone,
  });
  const messages = await ask(backend, '/core/sitemessage/queryPageList', { scenarioType: 4 });
  expect(messages.dataList[0].content).toContain(lead.customerName);
});

test('a lead is entered, followed up, taken over and edited', async () => {
  const backend = createBackend();
  const body = {
    productIdList: ['1103'],
    customerName: '测试女士',
    customerPhone: '13900009999',
    dealUserId: 'E1002',
  };
  const { id } = await ask(backend, '/b/clue/create', body);
  // A function, so that each call reads the lead afresh after a write.
  const query = () => ask(backend, '/b/clue/query', { id });
  expect(await query()).toMatchObject({
    state: 1,
    dealUserName: '李晓梅',
    productList: [{ name: '月嫂' }],
  });

  const nextFollowTime = Date.now() + 3600_000;
  const note = { clueId: id, content: '周末面试', clueState: '3', nextFollowTime };
  await ask(backend, '/b/clue/createFollow', note);
  // Handing a lead over is itself a note: followUserId names the new owner, and clueState takes
  // the lead from 3 back to 1.
  const takeOver = {
    clueId: id,
    content: '线索归属变更为王店长',
    clueState: 1,
    followUserId: 'E1001',
  };
  await ask(backend, '/b/clue/createFollow', takeOver);
  expect(await query()).toMatchObject({ state: 1, dealUserName: '王店长' });
  const { dataList } = await ask(backend, '/b/clue/queryFollowPage', { clueId: id });
  // Matching against an array also fixes its length, so there must be exactly two notes, the
  // takeover first.
  expect(dataList).toMatchObject([{ clueState: 1 }, { content: '周末面试', nextFollowTime }]);

  // body still names the first owner, so this edit also undoes the takeover, which the last check
  // relies on. The search then uses only the end of the phone number.
  await ask(backend, '/b/clue/update', { ...body, id: String(id), remark: '要会做月子餐' });
  const { dataList: found } = await ask(backend, '/b/clue/queryPageList', { multi: '00009999' });
  expect(found).toMatchObject([{ id, remark: '要会做月子餐', dealUserName: '李晓梅' }]);
});
