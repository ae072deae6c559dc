/*
 * Drives `PhotosStep` through its labels and menus, with the phone's answers set beforehand, and
 * then checks the calls made to the host, the toasts and the resulting record. `open` gives a
 * function that reads the record anew, so it can be asked after each step. The later tests hold
 * back the host's answer to see what happens when pictures arrive after the user has gone on.
 */
import { screen } from '@testing-library/react-native';
import { SortableGrid } from '../../../kit/form/SortableGrid';
import { after, tap, toasts } from '../../../../simulator/phone/openScreen';
import { phone, type PhoneOS } from '../../../../simulator/phone/phone';
import type { AuntRecord } from '../../../shared/worker/records';
import { openStep } from './openStep';
import { PhotosStep } from './PhotosStep';

const at = (name: string) => `https://files.example/${name}`;
/**
 * Names start at `0.jpg` on each call, so `many(10)` and `many(2)` overlap: the first test thereby
 * also shows that an address held twice is kept twice.
 */
const many = (count: number) => Array.from({ length: count }, (_, index) => at(`${index}.jpg`));

const open = (photoVideo: AuntRecord['photoVideo'], os?: PhoneOS) =>
  openStep(PhotosStep, { photoVideo }, {}, { os });
/**
 * The answer has to be in place before the menu is tapped, as that tap calls the host. Gives the
 * first argument of the latest call, for checking what was asked for.
 */
const fromAlbum = async (label: string, imageList: string[]) => {
  phone.answers['extra.photoAndUpload'] = { imageList };
  await tap(screen.getByLabelText(label));
  await tap('从相册选择');
  return phone.callsOf('extra.photoAndUpload').at(-1)?.[0];
};

test('what is chosen goes where it belongs', async () => {
  const aunt = await open({ photos: [at('1.jpg')], innerPhotos: many(10) });
  // The capital ending checks that case is ignored when pictures are told from videos. The step
  // itself allows 50, yet the host is asked for 9.
  expect(await fromAlbum('添加照片或视频', [at('2.PNG'), at('film.mp4')])).toEqual({
    maxSize: 9,
    needUploadImage: true,
    watermark: true,
    mediaType: 3,
  });
  // Ten of twelve are held, so there is room for 2.
  expect(await fromAlbum('添加内部可见照片', many(2))).toMatchObject({
    maxSize: 2,
    watermark: false,
    mediaType: 1,
  });
  // Now twelve are held: the tap gives the toast in place of the menu, which is why `fromAlbum`
  // can't be used here.
  await tap('添加内部可见照片');
  expect(toasts()).toEqual(['内部可见照片最多上传12张!']);
  await fromAlbum('上传生活照', [at('head.jpg')]);
  // An empty choice is reported to the host as an error and leaves the record alone, hence no
  // `certPhotos` below.
  await fromAlbum('添加资格证照片', []);
  expect(phone.callsOf('extra.recordError')).toMatchObject([
    [{ errorInfo: '家政员--上传照片--失败', showDialog: false }],
  ]);
  expect(aunt()).toEqual({
    auntHeadPhoto: at('head.jpg'),
    photoVideo: {
      photos: [at('1.jpg'), at('2.PNG')],
      videos: [at('film.mp4')],
      innerPhotos: [...many(10), ...many(2)],
    },
  });
});

test('tiles stand for their own picture or video', async () => {
  const videos = [at('a.mp4'), at('b.mp4')];
  // The empty address gets no tile, so the numbers in the labels count the three real pictures.
  const aunt = await open({ photos: ['', ...many(3)], videos });
  await tap('视频2');
  await tap('打开');
  expect(phone.callsOf('VideoManager.fullScreenPlay')).toEqual([[{ url: at('b.mp4') }]]);
  await tap('视频2');
  await tap('删除');
  // Deleting a video writes the videos alone, and the empty address among the photos survives.
  expect(aunt().photoVideo).toEqual({ photos: ['', ...many(3)], videos: [at('a.mp4')] });
  await tap('添加照片或视频2');
  await tap('打开');
  expect(screen.getByText('2/3')).toBeTruthy();
  await tap('关闭');
  await tap('添加照片或视频2');
  await tap('删除');
  // Writing the photos drops the empty address along with `1.jpg`, the second tile.
  expect(aunt().photoVideo?.photos).toEqual([at('0.jpg'), at('2.jpg')]);
});

test('photos are put in order among themselves', async () => {
  const aunt = await open({ photos: many(3), videos: [at('a.mp4')] }, 'ios');
  // The sort is handed to the grid's handler directly, without a gesture. The first grid is that
  // of photos and videos.
  const grid = screen.UNSAFE_getAllByType(SortableGrid)[0]!;
  const [first, second, third, ...fixed] = grid.props.items;
  expect(fixed.every(({ isFixed }: { isFixed: boolean }) => isFixed)).toBe(true);
  await after(0, () => grid.props.onSort([third, first, second, ...fixed]));
  expect(aunt().photoVideo).toEqual({
    photos: [at('2.jpg'), at('0.jpg'), at('1.jpg')],
    videos: [at('a.mp4')],
  });
  await tap('视频1');
  // Without a player from the host the menu offers deletion alone.
  expect(screen.queryByText('打开')).toBeNull();
});

test.each(['android', 'ios'] as const)(
  'who can touch the screen again goes on, and what he chose comes later: %s',
  async (os) => {
    const aunt = await open({}, os);
    // Set when the host is called, so it can be used only after the taps below.
    let answer: (chosen: object) => void;
    phone.answers['extra.photoAndUpload'] = () => new Promise((resolve) => (answer = resolve));
    await tap(screen.getByLabelText('添加照片或视频'));
    await tap('从相册选择', 1000);
    await tap('继续操作');
    expect(toasts().at(-1)).toMatch('传完会自动添加');
    expect(screen.queryByLabelText('继续操作')).toBeNull();
    await after(500, () => answer({ imageList: [at('1.jpg')] }));
    expect(aunt().photoVideo?.photos).toEqual([at('1.jpg')]);
  },
);

test('of two choices that were on their way together only as many stay as there is room for', async () => {
  const aunt = await open({ innerPhotos: many(10) });
  const answers: ((chosen: object) => void)[] = [];
  phone.answers['extra.photoAndUpload'] = () => new Promise((resolve) => answers.push(resolve));
  for (let choice = 0; choice < 2; choice += 1) {
    await tap(screen.getByLabelText('添加内部可见照片'));
    await tap('从相册选择');
    await tap('继续操作');
  }
  // One at a time, so that the second answer meets a record that already holds twelve.
  for (const answer of answers) await after(0, () => answer({ imageList: many(2) }));
  expect(aunt().photoVideo?.innerPhotos).toHaveLength(12);
  expect(toasts().at(-1)).toBe('内部可见照片最多上传12张!');
});
