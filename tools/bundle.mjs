// Writes the bundles that the Android and the iOS host load, with their assets,
// source maps and Hermes bytecode, below build/. `SETTINGS=file.json` puts a
// deployment's settings in place of the stand-ins.
import { spawn } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';

const compilers = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};
const hermesc = path.resolve('node_modules/hermes-compiler/hermesc', compilers[process.platform]);

// The bundler reads only what lies below the project, where a deployment's
// settings have no place.
const settings = path.resolve('build/settings.json');
if (process.env.SETTINGS) {
  fs.mkdirSync('build', { recursive: true });
  // Whoever unpacks an app reads what it holds: settings of earlier versions held secrets.
  const given = JSON.parse(fs.readFileSync(process.env.SETTINGS, 'utf8'), (name, value) =>
    name === 'secret' ? undefined : value,
  );
  process.on('exit', () => fs.rmSync(settings, { force: true }));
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
    ...['--platform', platform, '--dev', 'false', '--entry-file', 'index.js'],
    ...['--bundle-output', bundle, '--sourcemap-output', `${bundle}.map`],
    ...['--assets-dest', path.join(folder, platform === 'android' ? 'res' : 'assets')],
  ]);
  await run(hermesc, ['-O', '-emit-binary', '-w', '-out', `${bundle}.hbc`, bundle]);
  const size = (file) => `${(fs.statSync(file).size / 1e6).toFixed(1)} MB`;
  console.log(`${path.relative('.', bundle)}  ${size(bundle)}, bytecode ${size(`${bundle}.hbc`)}`);
}
