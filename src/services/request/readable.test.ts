import { readable } from './readable';

test.each([
  [
    { publishUserName: 365, phone: 13800000001, insuredNo: 5, introduction: 360 },
    { publishUserName: '365', phone: '13800000001', insuredNo: '5', introduction: '360' },
  ],
  [
    { auntShareResumeName: 0, phone: 0, faxFee: 100, callPhoneCount: 2, phoneState: 1 },
    { auntShareResumeName: 0, phone: 0, faxFee: 100, callPhoneCount: 2, phoneState: 1 },
  ],
  [[null, { labels: ['月嫂', null] }], [{ labels: ['月嫂'] }]],
  [{ sums: [3, null, '5'] }, { sums: [3, null, '5'] }],
])('%j is read as %j', (answer, read) => expect(readable(answer)).toEqual(read));
