import path from 'node:path';

const COLOR = /^(#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})|rgba?\(.*\))$/i;
/** What a `Date` reads or sets by the phone's zone. */
const PHONE_CLOCK = /^[gs]et(FullYear|Month|Date|Day|Hours|Minutes|TimezoneOffset)$/;

/**
 * The folders of src/ from the ground up. A file uses its own folder and the floors below it:
 * features stand side by side, and the pages for developers show pieces of all.
 */
const FLOORS = [
  'config',
  'look',
  'services',
  'kit',
  'shared',
  'FEATURE',
  'published',
  'devtools',
  'app',
];

function floorOf(file) {
  const folder = /[\\/]src[\\/]([^\\/]+)[\\/]/.exec(file)?.[1];
  const named = FLOORS.indexOf(folder);
  return { folder, level: named < 0 ? FLOORS.indexOf('FEATURE') : named };
}

/** The rooms of src/services on which the others stand, from the ground up. */
const ROOMS = ['values', 'host'];

const roomOf = (file) => /[\\/]src[\\/]services[\\/]([^\\/]+)[\\/]/.exec(file)?.[1];

/** Rules of this house, for the linter. */
export default {
  meta: { name: 'house' },
  rules: {
    'theme-colors': {
      create: (context) => ({
        Literal(node) {
          if (typeof node.value !== 'string' || !COLOR.test(node.value)) return;
          context.report({ node, message: 'Take the colour from src/look by its name.' });
        },
      }),
    },
    'back-end-clock': {
      create(context) {
        const message =
          'Take `dayjs` of src/services/values/dates: the phone may be set to another zone.';
        return {
          NewExpression(node) {
            if (node.callee.name === 'Date' && node.arguments.length > 1)
              context.report({ node, message });
          },
          CallExpression(node) {
            if (PHONE_CLOCK.test(node.callee.property?.name)) context.report({ node, message });
          },
        };
      },
    },
    failure: {
      create: (context) => ({
        NewExpression(node) {
          if (node.callee.name !== 'Error') return;
          const message = 'Take `Failure` of src/services/failure, with the words for the user.';
          context.report({ node, message });
        },
      }),
    },
    floors: {
      create(context) {
        const own = floorOf(context.filename);
        function check({ source }) {
          if (!own.folder || !source?.value.startsWith('.')) return;
          const target = floorOf(path.resolve(path.dirname(context.filename), source.value));
          if (!target.folder || target.folder === own.folder || target.level < own.level) return;
          const message = `src/${own.folder} stands below src/${target.folder} or beside it: what both use belongs in a floor below.`;
          context.report({ node: source, message });
        }
        return {
          ImportDeclaration: check,
          ExportNamedDeclaration: check,
          ExportAllDeclaration: check,
        };
      },
    },
    rooms: {
      create: (context) => ({
        ImportDeclaration({ source, importKind }) {
          const own = roomOf(context.filename);
          if (importKind === 'type' || !ROOMS.includes(own) || !source.value.startsWith('.'))
            return;
          const room = roomOf(path.resolve(path.dirname(context.filename), source.value));
          if (!room || ROOMS.slice(0, ROOMS.indexOf(own) + 1).includes(room)) return;
          const message = `services/${own} knows nothing of services/${room}, which stands on it.`;
          context.report({ node: source, message });
        },
      }),
    },
  },
};
