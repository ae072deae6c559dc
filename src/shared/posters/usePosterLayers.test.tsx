/*
 * Checks how elements on a poster are moved, kept within reach and deleted. Two tests drive the
 * real poster screen with simulated touches and layouts, and one calls onPoster directly with
 * numbers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { after, openScreen, tap, type } from '../../../simulator/phone/openScreen';
import { onPoster } from './placement';
import { PosterElement } from './PosterElement';

test('a turned tablet deletes what is dropped at the foot of its window, and nothing above', async () => {
  await openScreen('DayPhotoEditPoster', { photoUrlList: ['https://a/1.jpg'] });
  const { width, height } = Dimensions.get('window');
  const turn = (upright: boolean) => {
    // Upright doubles the height, so the foot of the old window becomes the middle of the new one.
    const window = { width, height: upright ? 2 * height : height, scale: 2, fontScale: 1 };
    act(() => Dimensions.set({ window, screen: window }));
  };
  const drop = (text: string, pageY: number) =>
    after(0, () => {
      const event = { nativeEvent: { pageX: 1, pageY, touches: [] } };
      fireEvent(screen.getByText(text), 'responderGrant', event);
      jest.advanceTimersByTime(300);
      fireEvent(screen.getByText(text), 'responderRelease', event);
    });
  await tap('添加文字');
  await type('输入文字', '高薪');
  await tap('确定');
  turn(true);
  // Once the foot of the window, this is now far above the zone, so the text has to survive the
  // drop. It would vanish if the height were remembered from before the turn.
  await drop('高薪', height);
  screen.getByText('高薪');
  // 40 above the bottom edge is inside the zone, which is at least 86 high.
  await drop('高薪', 2 * height - 40);
  expect(screen.queryByText('高薪')).toBeNull();
  // Dimensions are shared by the tests of this file, so the first size is put back.
  turn(false);
});

test('of an enlarged picture each part can be shown on the poster', () => {
  // At scale 4 the allowance is 3 * 152 / 3 = 152, so left may go down to -76 - 152 = -228 and
  // -200 is kept as it is.
  const placement = { left: -200, top: 30, scale: 4, rotation: 0 };
  const own = { width: 152, height: 152 };
  expect(onPoster(placement, own, { width: 300, height: 480 })).toEqual(placement);
});

test('a text that is dragged off the poster stays within reach', async () => {
  await openScreen('DayPhotoEditPoster', { photoUrlList: ['https://a/1.jpg'] });
  await tap('添加文字');
  await type('输入文字', '高薪');
  await tap('确定');
  const element = screen.getByLabelText('海报文字');
  const layOut = (width: number, height: number) => ({
    nativeEvent: { layout: { width, height } },
  });
  fireEvent(element, 'layout', layOut(100, 50));
  // PosterElement is given no layout handler, so the event climbs to the view around the layers,
  // which records the poster's size.
  fireEvent(screen.UNSAFE_getByType(PosterElement), 'layout', layOut(360, 500));
  const touch = (name: string, pageX: number, pageY: number) =>
    fireEvent(element, name, {
      nativeEvent: { pageX, pageY, touches: [{ identifier: 1, pageX, pageY }] },
    });
  touch('responderGrant', 80, 150);
  // The step is 100 to the right and 130 up. From the start at 30, 30 that gives left 130 and top
  // -100, and the top is held at -25, half the height of 50, since scale 1 adds no allowance.
  touch('responderMove', 180, 20);
  await after(300, () => touch('responderRelease', 180, 20));
  expect(element).toHaveStyle({
    transform: [{ translateX: 130 }, { translateY: -25 }, { scale: 1 }, { rotate: '0deg' }],
  });
});
