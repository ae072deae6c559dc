// Writes the bundles that the Android and the iOS host load, with their assets,
// source maps and Hermes bytecode, and the icon font, below build/.
// `SETTINGS=file.json` puts a deployment's settings in place of the stand-ins,
// `ENTRY=file.js` takes in what that file imports beside the module.
import { spawn } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { hermesc } from './hermesc.mjs';
import { readSettings } from './settings.mjs';

// The bundler reads only what lies below the project, where a deployment's
// settings have no place. The copy tells `npm run phones` how the bundles were built.
const settings = path.resolve('build/settings.json');
const given = process.env.SETTINGS && readSettings(process.env.SETTINGS);
fs.rmSync(settings, { force: true });
if (given) {
  fs.mkdirSync('build', { recursive: true });
  fs.writeFileSync(settings, JSON.stringify(given));
  process.env.SETTINGS = settings;
}
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));

const run = (command, args) =>
  new Promise((resolve) => {
    const child = spawn(command, args, { stdio: ['ignore', 'ignore', 'inherit'] });
    const stop = () => child.kill();
    process.on('exit', stop);
    child.on('close', (code) => {
      if (code !== 0) process.exit(1);
      process.off('exit', stop);
      resolve();
    });
  });

const entry = path.resolve(process.env.ENTRY || 'index.js');

for (const [platform, name] of [
  ['android', 'index.android.bundle'],
  ['ios', 'main.jsbundle'],
]) {
  const folder = path.resolve('build', platform);
  const bundle = path.join(folder, name);
  fs.rmSync(folder, { recursive: true, force: true });
  fs.mkdirSync(folder, { recursive: true });
  await run(process.execPath, [
    'node_modules/react-native/cli.js',
    'bundle',
    ...['--platform', platform, '--dev', 'false', '--entry-file', entry],
    ...['--bundle-output', bundle, '--sourcemap-output', `${bundle}.map`],
    ...['--assets-dest', path.join(folder, platform === 'android' ? 'res' : 'assets')],
  ]);
  if (platform === 'android') {
    // Hosts may have a `keep.xml` of their own; what else lies beside it counts as well.
    const raw = path.join(folder, 'res/raw');
    fs.renameSync(path.join(raw, 'keep.xml'), path.join(raw, 'keep_housekeeping.xml'));
  }
  const bytecode = `${bundle}.hbc`;
  await run(hermesc, ['-O', '-emit-binary', '-output-source-map', '-w', '-out', bytecode, bundle]);
  await run(process.execPath, [
    'node_modules/react-native/scripts/compose-source-maps.js',
    ...[`${bundle}.map`, `${bytecode}.map`, '-o', `${bytecode}.map`],
  ]);
  const size = (file) => `${(fs.statSync(file).size / 1e6).toFixed(1)} MB`;
  console.log(`${path.relative('.', bundle)}  ${size(bundle)}, bytecode ${size(bytecode)}`);
}
for (const file of ['iconfont.ttf', 'glyphs.json', 'LICENSE']) {
  fs.cpSync(`simulator/phone/iconfont/${file}`, `build/iconfont/${file}`);
}
