/*
 * Opens every screen of the built phone bundles, as the hosts do, on phones
 * without a screen, and tells what went wrong: `npm run phones`. Names of
 * routes open only those.
 */
// First: whoever reads the settings does so at once.
import './builtSettings';
import { fork, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import fs from 'node:fs';
import { SourceMap } from 'node:module';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import vm from 'node:vm';
import { hermesc } from '../../tools/hermesc.mjs';
import type { PhoneOS } from '../phone/phone';
import samples from '../phone/routeSamples.json';
import { hiddenFields } from './hiddenFields';
import { leavingTexts } from './leavingTexts';
import { LEVELS, lostLetter } from './lostLetter';
import { lostTouches } from './lostTouches';
import { openRoute, type Opened } from './openRoute';
import { hasWords } from './text';
import type { NativeView } from './views';

interface Job {
  os: PhoneOS;
  route: string;
}

const bundles: Record<PhoneOS, string> = {
  android: 'build/android/index.android.bundle',
  ios: 'build/ios/main.jsbundle',
};

const compiled = new Map<PhoneOS, vm.Script>();

function open({ os: system, route }: Job) {
  const filename = bundles[system];
  const script =
    compiled.get(system) ?? new vm.Script(fs.readFileSync(filename, 'utf8'), { filename });
  compiled.set(system, script);
  return openRoute(script, system, route, (samples as Record<string, object>)[route]);
}

/** Blank by design: Android hosts start the module there to have it loaded. */
const BLANK = 'androidPreLoadInitPage';

const FAILURE = /(加载|读取)失败|网络连接异常|页面出错了/;

/** What is seen of a view itself: not its room, nor a text of icons alone. */
const isSeen = ({ name, children, props }: NativeView) =>
  !children.length && name !== 'RCTView' && (props.text === undefined || hasWords(props.text));

const isSpinner = ({ name }: NativeView) => /ActivityIndicator|ProgressBar/.test(name);

async function faultsOf(opened: Opened, route: string): Promise<string[]> {
  const { views, faults } = opened;
  const seen = views.inFront().filter(isSeen);
  const failure = seen.find(({ props }) => FAILURE.test(props.text));
  if (failure) faults.push(`The screen shows “${failure.props.text}”`);
  // Web pages never end loading here.
  if (seen.some(isSpinner) && !seen.some(({ name }) => name === 'RNCWebView')) {
    faults.push('The screen still loads');
  }
  const shown = views.stack.routes.flatMap(({ name, state }) => [
    name,
    ...(state?.routeNames ?? []),
  ]);
  if (!shown.includes(route)) faults.push('The screen has left again');
  if (seen.every(isSpinner) && route !== BLANK) faults.push('The screen is empty');
  faults.push(...leavingTexts(views));
  faults.push(...(await lostTouches(opened)));
  faults.push(...(await hiddenFields(opened)));
  if (route === LEVELS) faults.push(...(await lostLetter(opened)));
  return [...new Set(faults)];
}

const maps = new Map<string, SourceMap>();

/** Names lines of the source in place of the bundle's, and only those of the module's own. */
function toSource(fault: string): string {
  const named = fault.replace(/(build\/[\w/.]+):(\d+):(\d+)/g, (place, file, line, column) => {
    const map = maps.get(file) ?? new SourceMap(JSON.parse(fs.readFileSync(`${file}.map`, 'utf8')));
    maps.set(file, map);
    const found = map.findEntry(line - 1, column - 1);
    if (!('originalSource' in found)) return place;
    return `${path.relative('.', found.originalSource)}:${found.originalLine + 1}`;
  });
  const lines = named.split('\n').filter((line) => !/^ +at .*(node_modules|bundle)/.test(line));
  return lines.slice(0, 6).join('\n    ');
}

/** The screens open from the plain bundle; what ships beside it must be what the phones' engine reads. */
function checkBytecode(bundle: string) {
  const { status } = spawnSync(hermesc, ['-b', '-dump-bytecode', `${bundle}.hbc`], {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status === 0) return;
  console.log(`\nThe phones' engine does not read ${bundle}.hbc`);
  process.exit(1);
}

async function main(asked: string[]) {
  Object.values(bundles).forEach(checkBytecode);
  const jobs: Job[] = [];
  for (const system of ['android', 'ios'] as const) {
    const { views, faults } = await open({ os: system, route: 'Home' });
    const routes = views.stack.routeNames;
    if (!routes.length) console.log(`\nNothing starts, ${system}\n  ${faults.map(toSource)[0]}`);
    const chosen = routes.filter((route) => !asked.length || asked.includes(route));
    jobs.push(...chosen.map((route) => ({ os: system, route })));
  }

  const count = jobs.length;
  let failed = 0;
  async function openSome() {
    const worker = fork(__filename, ['--worker'], {
      execArgv: [...process.execArgv, '--max-old-space-size=600'],
    });
    let job = jobs.shift();
    worker.on('exit', () => {
      if (!job) return;
      console.log(`The phone died at ${job.route}, ${job.os}`);
      process.exit(1);
    });
    for (; job; job = jobs.shift()) {
      worker.send(job);
      const [faults]: string[][] = await once(worker, 'message');
      if (!faults!.length) continue;
      failed++;
      console.log(`\n${job.route}, ${job.os}\n  ${faults!.map(toSource).join('\n  ')}`);
    }
    worker.kill();
  }
  await Promise.all(Array.from({ length: availableParallelism() }, openSome));
  console.log(`${count - failed} of ${count} screens opened well`);
  process.exit(failed || !count ? 1 : 0);
}

if (process.argv[2] === '--worker') {
  process.on('message', async (job: Job) =>
    process.send!(await faultsOf(await open(job), job.route)),
  );
} else {
  main(process.argv.slice(2)).catch((error) => {
    console.error(error);
    process.exit(1);
  });
}
