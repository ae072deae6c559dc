import { ask } from './askBackend';
import { createBackend } from './server';

test('the counts of the customers tab are those of its lists', async () => {
  const backend = createBackend();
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
  expect(labelled).toBeGreaterThan(10);
  expect(labelled).toBeLessThan(signed.totalNum);
});

test('a lead, its notes, its order and its messages speak of one customer', async () => {
  const backend = createBackend();
  const lead = await ask(backend, '/b/clue/query', { id: '20002' });
  const notes = await ask(backend, '/b/clue/queryFollowPage', { clueId: 20002, pageSize: 50 });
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
