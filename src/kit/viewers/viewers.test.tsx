import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Modal, StyleSheet } from 'react-native';
import { NavigationContext } from '@react-navigation/native';
import { after, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { Layer } from '../../look/layer/Layer';
import { Image } from '../../look/primitives';
import { AutoSizeImage } from './AutoSizeImage';
import { ImageViewerModal } from './ImageViewerModal';
import { Video } from './Video';
import { VideoPlayer } from './VideoPlayer';
import { ZoomGallery } from './ZoomGallery';

const FILM = 'https://object-store.example.com/film.mp4';

/** The platform's own player, as far as the module steers it. */
const player = () => screen.UNSAFE_getByType('RCTVideo' as never);
const tell = (event: string, nativeEvent: object = {}) =>
  fireEvent(player(), event, { nativeEvent });

beforeEach(() => {
  startPhone('android');
});

test.each([
  [{}, {}, { width: 100, height: 50 }],
  [{ width: 200.7 }, {}, { width: 200.7, height: 100 }],
  [{ height: 60 }, {}, { width: 100, height: 60 }],
  [{ height: 60 }, { initialWidth: 0 }, { width: 120, height: 60 }],
  [{}, { initialWidth: 0, initialHeight: 0 }, { width: 400, height: 200 }],
])('a picture with style %j and %j is drawn at %j', (style, initial, size) => {
  render(<AutoSizeImage testID="picture" source={{ uri: 'a' }} style={style} {...initial} />);
  const picture = () => screen.getByTestId('picture');
  fireEvent(picture(), 'load', { nativeEvent: { source: { width: 400, height: 200 } } });
  expect(StyleSheet.flatten(picture().props.style)).toEqual(size);
});

test('an iPhone has a picture sharp enough to be zoomed', () => {
  phone.os = 'ios';
  render(<ZoomGallery imageUrls={[{ url: 'a' }]} />);
  const picture = () => screen.UNSAFE_getByType(Image);
  const { width } = Dimensions.get('window');
  fireEvent(picture(), 'load', { nativeEvent: { source: { width: 300, height: 300 } } });
  expect(StyleSheet.flatten(picture().props.style)).toMatchObject({
    width: 3 * width,
    left: -width,
    transform: [{ scale: 1 / 3 }],
  });
});

describe('Video', () => {
  test('returns to its start at the end, and stops wherever it is moved to the start', () => {
    const view = render(<Video url={FILM} />);
    fireEvent.press(screen.getByLabelText('播放'));
    tell('videoLoad', { duration: 9, naturalSize: { width: 320, height: 180 } });
    expect(player().props.paused).toBe(false);
    tell('videoEnd');
    expect(phone.callsOf('VideoManager.seekCmd')).toEqual([[expect.anything(), 0, 0]]);
    tell('videoSeek', { seekTime: 0, currentTime: 0 });
    expect(player().props.paused).toBe(true);
    expect(screen.getByLabelText('播放')).toBeTruthy();

    view.rerender(<Video url={FILM} repeat />);
    fireEvent.press(screen.getByLabelText('播放'));
    tell('videoEnd');
    expect(phone.callsOf('VideoManager.seekCmd')).toHaveLength(1);
  });
});

describe('VideoPlayer', () => {
  const full = () => phone.callsOf('VideoManager.fullScreenPlay');

  test('starts paused on iOS whatever it is told, and plays on a tap', () => {
    const view = render(<VideoPlayer url={FILM} paused={false} />);
    expect(player().props.paused).toBe(false);
    view.unmount();
    phone.os = 'ios';
    render(<VideoPlayer url={FILM} paused={false} />);
    expect(player().props.paused).toBe(true);
    fireEvent.press(screen.getByLabelText('播放视频'));
    expect(player().props.paused).toBe(false);
    tell('videoEnd');
    expect(phone.callsOf('VideoManager.seekCmd')).toEqual([[expect.anything(), 0, 0]]);
    fireEvent.press(screen.getByLabelText('播放视频'));
    expect(player().props.paused).toBe(false);
  });

  test('shows a poster and plays full screen by the host', () => {
    const onDelete = jest.fn();
    const shown = (props: object) => (
      <VideoPlayer
        url={FILM}
        paused
        needPoster
        clickFullPlay
        showFullScreenPlay
        showDelete
        deleteClick={onDelete}
        style={{ width: 100.5, height: 80 }}
        {...props}
      />
    );
    const view = render(shown({}));
    const poster = `${FILM}?x-oss-process=video/snapshot,t_10000,h_160,w_200`;
    expect(JSON.stringify(view.toJSON())).toContain(poster);
    fireEvent.press(screen.getByLabelText('播放视频'));
    expect(full()).toEqual([[{ url: FILM }]]);

    view.rerender(shown({ disabled: true }));
    fireEvent.press(screen.getByLabelText('播放视频'));
    expect(full()).toHaveLength(1);
    fireEvent.press(screen.getByLabelText('全屏播放'));
    fireEvent.press(screen.getByLabelText('删除视频'));
    expect(full()).toHaveLength(2);
    expect(onDelete).toHaveBeenCalledTimes(1);

    view.rerender(shown({ url: '' }));
    expect(JSON.stringify(view.toJSON())).not.toContain('snapshot');
  });

  test('with controls asks before each start, and a later "not paused" never stops it', () => {
    const answers: ((play: boolean) => void)[] = [];
    const shown = (paused: boolean) => (
      <VideoPlayer
        url={FILM}
        controls
        paused={paused}
        onPlayBefore={(answer) => answers.push(answer)}
      />
    );
    const view = render(shown(true));
    fireEvent.press(screen.getByLabelText('开始播放'));
    expect(player().props.paused).toBe(true);
    act(() => answers[0]!(false));
    expect(player().props.paused).toBe(true);
    fireEvent.press(screen.getByLabelText('开始播放'));
    act(() => answers[1]!(true));
    expect(player().props.paused).toBe(false);
    view.rerender(shown(false));
    act(() => answers[2]!(true));
    expect(player().props.paused).toBe(false);
  });
});

describe('the page of the phone’s own player', () => {
  const paused = () => phone.callsOf('VideoManager.setPlayerPauseStateCmd').map(([, is]) => is);

  test('plays at once, and what it plays rests with it', () => {
    startPhone('android', { lack: ['VideoManager.fullScreenPlay'] });
    render(<VideoPlayer url={FILM} paused clickFullPlay />);
    fireEvent.press(screen.getByLabelText('播放视频'));
    tell('videoFullscreenPlayerWillPresent');
    tell('videoFullscreenPlayerDidPresent');
    expect(paused()).toEqual([false]);
    tell('videoFullscreenPlayerWillDismiss');
    tell('videoFullscreenPlayerDidDismiss');
    expect(paused()).toEqual([false, true]);
  });

  test('goes before the layer around the film when another screen opens', async () => {
    jest.useFakeTimers();
    startPhone('ios');
    let isShown = true;
    const watchers = new Set<() => void>();
    const navigation = {
      isFocused: () => isShown,
      addListener: (_: string, watcher: () => void) => {
        watchers.add(watcher);
        return () => watchers.delete(watcher);
      },
    };
    render(
      <NavigationContext value={navigation as never}>
        <Layer onClose={() => {}}>
          <VideoPlayer url={FILM} clickFullPlay />
        </Layer>
      </NavigationContext>,
    );
    await after(1000);
    fireEvent.press(screen.getByLabelText('播放视频'));
    await after(1000, () => tell('videoFullscreenPlayerWillPresent'));
    tell('videoFullscreenPlayerDidPresent');
    isShown = false;
    await after(300, () => watchers.forEach((watcher) => watcher()));
    expect(phone.callsOf('VideoManager.setFullScreenCmd').map(([, is]) => is)).toEqual([
      true,
      false,
    ]);
    expect(screen.UNSAFE_getByType(Modal).props.visible).toBe(true);
    tell('videoFullscreenPlayerWillDismiss');
    await after(0, () => tell('videoFullscreenPlayerDidDismiss'));
    expect(screen.UNSAFE_getByType(Modal).props.visible).toBe(false);
    jest.useRealTimers();
  });
});

test('a long press saves the picture, and only a success is told', async () => {
  const images = [{ url: 'https://image.example.com/a.jpg' }];
  render(<ImageViewerModal visible imageUrls={images} onDismiss={() => {}} />);
  await after(100);
  const {
    fireGestureHandler,
    getByGestureTestId,
  } = require('react-native-gesture-handler/jest-utils');
  const save = async () => {
    act(() => fireGestureHandler(getByGestureTestId('longPress')));
    await tap('保存到相册');
  };
  await save();
  expect(phone.callsOf('util.saveImageToAlbum')).toEqual([
    [{ image: images[0]!.url, fileType: 'jpg', fileName: '' }],
  ]);
  expect(toasts().at(-1)).toBe('保存成功');
  phone.failures['util.saveImageToAlbum'] = '没有权限';
  await save();
  expect(toasts().at(-1)).toBe('没有权限');
});
