import { BackHandler } from '../BackHandler';
import type { HostModule } from '../hostModule';

/** Plays a film over the whole phone; what plays in the module pauses, as behind any other activity. */
function playFilm({ url }: { url: string }) {
  if (typeof document === 'undefined') return;
  document.querySelectorAll('video').forEach((video) => video.pause());
  const layer = document.createElement('div');
  layer.id = 'host-film';
  Object.assign(layer.style, {
    position: 'fixed',
    inset: '0',
    zIndex: '10000',
    background: '#000',
  });
  const film = document.createElement('video');
  Object.assign(film, { src: url, controls: true, playsInline: true });
  Object.assign(film.style, { width: '100%', height: '100%' });
  const close = document.createElement('button');
  close.textContent = '✕';
  close.setAttribute('aria-label', '关闭全屏播放');
  Object.assign(close.style, {
    position: 'absolute',
    top: '12px',
    left: '12px',
    width: '40px',
    height: '40px',
    border: '0',
    color: '#fff',
    background: 'none',
    font: '22px sans-serif',
  });
  const end = () => {
    backKey.remove();
    layer.remove();
    return true;
  };
  const backKey = BackHandler.addEventListener('hardwareBackPress', end);
  close.addEventListener('click', end);
  layer.append(film, close);
  document.body.append(layer);
  film.play().catch(() => {});
}

/** The inline player's package talks to a module of the same name. */
const ofPackage = { seekCmd: {}, setFullScreenCmd: {}, setPlayerPauseStateCmd: {} };

/** The Android host's full-screen player. */
export const VideoManager: HostModule<'VideoManager'> = {
  ...ofPackage,
  fullScreenPlay: { on: 'android', run: playFilm },
};
