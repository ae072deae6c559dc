/*
 * Shows a full page on which an address is chosen, and answers with the place picked or rejects
 * when the user goes back. The start becomes a point, around which the map is centred and the
 * places are listed. Dragging the map lists the places around its new centre and chooses the
 * first; clicking a row chooses that one and glides the map to it. The variable `chosen` joins
 * both ways to the confirm button, and each way out closes the page before it settles the promise.
 */
import { findAddress, homeCity, placesAround, type Place, type Point } from '../../backend/places';
import { BackHandler } from '../BackHandler';
import { ownPosition } from '../position';
import { DrawnMap } from './DrawnMap';
import { drawPin } from './labels';

interface Start extends Point {
  city: string;
  address: string;
}

/**
 * Takes the best start there is: coordinates, then the place found for the address, then its city,
 * then the phone's own position. A coordinate of 0 counts as not given.
 */
function startOf({ longitude, latitude, city, address }: Start): Point {
  if (longitude && latitude) return { longitude, latitude };
  const found = findAddress(address || city, city);
  return found?.place ?? found?.city ?? ownPosition();
}

const toAnswer = ({ city, name, adname, address, longitude, latitude }: Place) => ({
  province: city.province,
  city: city.name,
  district: adname,
  address,
  longitude,
  latitude,
  title: name,
});

type Chosen = ReturnType<typeof toAnswer>;

/**
 * Strings are appended as text, so a name with markup in it is shown as written.
 */
function element(className: string, ...content: (Node | string)[]) {
  const box = document.createElement('div');
  box.className = className;
  box.append(...content);
  return box;
}

/**
 * The pin hangs with its lower edge on the middle of the ground, and lets touches through to the
 * map below it.
 */
const LOOKS = `
.host-map { position: fixed; inset: 0; z-index: 10001; display: flex; flex-direction: column; background: #fff; color: #333; font: 16px/22px sans-serif; }
.host-map * { box-sizing: border-box; }
.host-map-bar { display: flex; justify-content: space-between; padding: 11px 16px; border-bottom: 1px solid #eee; }
.host-map-bar b { font-weight: 600; }
.host-map-act { color: #3271f6; cursor: pointer; }
.host-map-ground { position: relative; flex: 3; }
.host-map-pin { position: absolute; left: 50%; top: 50%; transform: translate(-50%, -100%); pointer-events: none; }
.host-map-list { flex: 2; overflow: auto; }
.host-map-row { padding: 10px 16px; border-bottom: 1px solid #eee; cursor: pointer; }
.host-map-row.chosen { color: #3271f6; }
.host-map-row small { display: block; color: #999; font-size: 12px; line-height: 18px; }
`;

/**
 * The canvas has more pixels on dense screens but keeps its size of 28 by 38. The tip at 14, 37 is
 * centred just above the lower edge, which the styles put on the centre of the map.
 */
function pin() {
  const canvas = document.createElement('canvas');
  const scale = window.devicePixelRatio;
  Object.assign(canvas, { width: 28 * scale, height: 38 * scale, className: 'host-map-pin' });
  Object.assign(canvas.style, { width: '28px', height: '38px' });
  const draw = canvas.getContext('2d')!;
  draw.scale(scale, scale);
  drawPin(draw, 14, 37);
  return canvas;
}

/** The Android host's own page for choosing an address: the map is dragged under the pin. */
export function openMapPicker(start: Start): Promise<Chosen> | Chosen {
  const from = startOf(start);
  // Without a page there is nobody to ask: the first place around the start is answered at once,
  // not as a promise, and one of the home city if there is none.
  if (typeof document === 'undefined') {
    return toAnswer(placesAround(from)[0] ?? placesAround(homeCity)[0]!);
  }
  return new Promise((resolve, reject) => {
    const looks = document.createElement('style');
    looks.textContent = LOOKS;
    const back = element('host-map-act', '返回');
    const confirm = element('host-map-act', '确定');
    const title = document.createElement('b');
    title.textContent = '选择地址';
    const ground = element('host-map-ground', pin());
    const list = element('host-map-list');
    // The styles lie inside the page and go away with it.
    const page = element('host-map', looks, element('host-map-bar', back, title, confirm));
    page.append(ground, list);
    document.body.append(page);

    const map = new DrawnMap(ground);
    let chosen: Place | undefined;
    const choose = (place: Place | undefined) => {
      chosen = place;
      // Goes through all rows, so the mark of the row chosen before is taken off too. With no
      // place, no row is marked.
      [...list.children].forEach((row) =>
        row.classList.toggle('chosen', row.id === `host-map-${place?.id}`),
      );
    };
    const listAround = (point: Point) => {
      const places = placesAround(point);
      list.replaceChildren(
        ...places.map((place) => {
          const street = document.createElement('small');
          street.textContent = place.city.name + place.adname + place.address;
          const row = element('host-map-row', place.name, street);
          row.id = `host-map-${place.id}`;
          row.addEventListener('click', () => {
            choose(place);
            // A glide does not call `onMoved`, so the list stays and the clicked row remains
            // chosen.
            map.moveTo(place);
          });
          return row;
        }),
      );
      list.scrollTop = 0;
      // Must follow the new rows, as it marks one of them. An empty list leaves nothing chosen.
      choose(places[0]);
    };
    // The key goes through the button's own handler, so both cancel in the same way.
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      back.click();
      return true;
    });
    const close = () => {
      backKey.remove();
      map.remove();
      page.remove();
    };

    map.onMoved = () => listAround(map.center);
    map.show({ ownPosition: ownPosition() });
    map.moveTo(from, 15);
    // Uses the start and not the map's centre, which may still be gliding there.
    listAround(from);
    back.addEventListener('click', () => {
      close();
      reject('用户取消');
    });
    confirm.addEventListener('click', () => {
      // With nothing chosen the page stays open and the promise waits.
      if (!chosen) return;
      close();
      resolve(toAnswer(chosen));
    });
  });
}
