/*
 * Checks how pictures, films and avatars get from the phone to the owner of an item. The simulated
 * phone answers the camera and album calls, and the simulated backend answers uploads. `reported`
 * collects what the owner is told; the tests compare it with the calls that the phone and the
 * backend received.
 */
import { useState } from 'react';
import { act, render, screen } from '@testing-library/react-native';
import { after, tap } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import type { Backend } from '../../../simulator/backend/server';
import { HeadPhotoItem } from './HeadPhotoItem';
import { PhotoPickerItem, type PhotoPickerItemProps } from './PhotoPickerItem';
import { thumbnail } from '../../kit/form/items/thumbnail';

let backend: Backend;
const reported = jest.fn();

// Both the phone and the spy start anew, so calls and prepared answers do not leak from one test
// into the next.
beforeEach(() => {
  backend = startPhone('android');
  reported.mockReset();
});

/**
 * Goes through the same two taps as a user: the add box, then the source. What the phone returns
 * must be prepared before this is called.
 */
async function take(from: '相机' | '从相册选择') {
  await tap(screen.getAllByText(/添加照片/)[0]!);
  await tap(from);
}

const picker = (props: Partial<PhotoPickerItemProps>) => (
  <PhotoPickerItem onSelectPhoto={reported} {...props} />
);
const stored = (count: number) =>
  Array.from({ length: count }, (_, index) => `https://image.example.com/${index}.png`);

// The album is offered the free places, 9 - 7 = 2, but never more than nine at once, even with 20
// free. The phone is made to fail as if the user had cancelled, so nothing may be reported.
test.each([
  [9, 7, 2],
  [20, 0, 9],
])('of %s places with %s taken the album gives %s at most', async (maxCount, taken, most) => {
  phone.failures['extra.photoAndUpload'] = '用户取消';
  render(picker({ maxCount, imgUrls: stored(taken) }));
  await take('从相册选择');
  expect(phone.callsOf('extra.photoAndUpload')).toMatchObject([[{ maxSize: most }]]);
  expect(reported).not.toHaveBeenCalled();
});

test('pictures are uploaded together and join what the owner holds by then', async () => {
  phone.answers['extra.photoAndUpload'] = { imageList: ['/phone/a.jpg', '/phone/b.jpg'] };
  // Assigned while `Owner` is drawn, which lets the test change the list from outside during the
  // upload.
  let hold!: (urls: string[]) => void;
  function Owner() {
    const [urls, setUrls] = useState(stored(1));
    hold = setUrls;
    return picker({ imgUrls: urls });
  }
  render(<Owner />);
  const dataList = ['https://a', 'https://b'];
  // The delay of 1000 ms leaves time for the owner to go from one picture to two. The report must
  // then hold both of these plus the two new ones, not the list from when the upload began.
  backend.answers['resource:/batchUploadGuard'] = () =>
    new Promise((answer) => setTimeout(answer, 1000, { dataList }));
  await take('从相册选择');
  act(() => hold(stored(2)));
  await after(1000);
  expect(backend.requestsTo('/batchUploadGuard')).toMatchObject([
    { host: 'resource', files: [{ field: 'codes' }, { field: 'codes' }] },
  ]);
  expect(reported.mock.calls).toEqual([[[...stored(2), ...dataList]]]);
});

test('file mode hands over the local path, cut to size, without an upload', async () => {
  phone.answers['util.photo'] = { filePath: '/phone/a.jpg' };
  const croppingSize = { width: 300, height: 200 };
  const { rerender } = render(picker({ urlType: 'file', cropping: true, croppingSize }));
  await take('相机');
  expect(phone.callsOf('util.photo')).toMatchObject([
    [{ clip: true, cropBoxRatioWidth: 1.5, cropBoxRatioHeight: 1 }],
  ]);
  expect(reported.mock.calls).toEqual([[['/phone/a.jpg']]]);
  rerender(picker({ urlType: 'file', imgUrls: ['/phone/a.jpg'] }));
  expect(JSON.stringify(screen.toJSON())).toContain('"file:///phone/a.jpg"');
  expect(backend.requests).toHaveLength(0);
});

// In file mode the local path is reported and nothing is uploaded; in http mode one upload is made
// and its address is reported.
test.each([
  ['file' as const, [], '/phone/a.mp4'],
  ['http' as const, [{ files: [{ field: 'codes' }] }], 'https://a'],
])('a film that is recorded for an item of %s goes the way of a chosen one', async (...row) => {
  const [urlType, uploads, address] = row;
  phone.answers['util.photo'] = { filePath: '/phone/a.mp4' };
  backend.answers['resource:/batchUploadGuard'] = () => ({ dataList: ['https://a'] });
  render(picker({ urlType, mediaType: 'video' }));
  await take('相机');
  expect(backend.requests).toHaveLength(uploads.length);
  expect(backend.requestsTo('/batchUploadGuard')).toMatchObject(uploads);
  expect(reported.mock.calls).toEqual([[[address]]]);
});

// The single request proves that the upload was tried, so the missing report is due to the error
// and not to a tap that went nowhere.
test('a failed upload leaves the avatar as it was', async () => {
  phone.answers['util.photo'] = { filePath: '/phone/a.jpg' };
  backend.state = 'error';
  render(<HeadPhotoItem title="头像" onSelectPhoto={reported} />);
  await tap('选择头像');
  await tap('相机');
  expect(backend.requestsTo('/batchUploadGuard')).toHaveLength(1);
  expect(reported).not.toHaveBeenCalled();
});

// Deleting goes by address, not by position: from [first, second, first] only [second] is left.
test('a delete takes every picture of that address; only stored ones have small copies', async () => {
  const [first, second] = stored(2) as [string, string];
  render(picker({ imgUrls: [first, second, first] }));
  await tap(screen.getAllByLabelText('删除')[0]!);
  expect(reported.mock.calls).toEqual([[[second]]]);
  expect(thumbnail(first)).toContain('.png?x-oss-process=');
  expect(thumbnail('/phone/a.jpg')).toBe('/phone/a.jpg');
});
