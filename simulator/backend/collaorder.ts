import { aunts } from './aunts';
import type { Handlers } from './handlers';
import { findRow } from './rows';

/** Orders that companies share, with the workers whom other companies recommend for them. */

const dictionaries: Record<string, string[]> = {
  RESUME_FEEDBACK: ['合适，安排面试', '价格偏高', '经验不足', '时间不合适', '已找到家政员'],
};

export const collaorder: Handlers = {
  '/b/collaorder/queryResumeDetail': ({ db, body }) => ({
    ...findRow(aunts(db), body.resumeUserId, '该简历不存在或已被撤回'),
    shopName: '邻里帮家政（城西店）',
    addUserName: '',
  }),
  '/b/collaorder/queryDictionary': ({ body }) =>
    (dictionaries[body.type] ?? []).map((value, index) => ({ key: String(index + 1), value })),
  '/b/collaorder/resumeFeedback': () => null,
};
