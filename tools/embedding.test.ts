import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { readPage } from './embedding';

test('EMBEDDING.md lists what the types say; `npx tsx tools/embedding.ts` writes it', () => {
  const { page, due } = readPage();
  expect(page).toBe(due);
});

test('with the links of EMBEDDING.md, projects beside this folder find all that they build with', () => {
  const { page } = readPage();
  const parent = fs.realpathSync(fs.mkdtempSync(path.join(os.tmpdir(), 'host-')));
  const host = `${parent}/host`;
  const run = (folder: string, command: string, ...args: string[]) =>
    execFileSync(command, args, { cwd: `${host}/${folder}`, encoding: 'utf8' });
  fs.symlinkSync(process.cwd(), `${parent}/business`);
  // The least that counts as a project.
  fs.mkdirSync(`${host}/android/app`, { recursive: true });
  fs.writeFileSync(`${host}/android/app/build.gradle`, 'namespace "org.example"');
  fs.mkdirSync(`${host}/ios`);
  fs.writeFileSync(`${host}/ios/Podfile`, '');

  run('.', 'bash', '-c', /^ln -s .+$/m.exec(page)![0]);

  // As the native builds of both phones ask.
  const { project, dependencies } = JSON.parse(run('android', 'npx', 'react-native', 'config'));
  expect(project).toMatchObject({
    android: { sourceDir: `${host}/android` },
    ios: { sourceDir: `${host}/ios` },
  });
  expect(page).toContain(`the ${Object.keys(dependencies).length} native packages`);
  const generator = '../node_modules/react-native/scripts/generate-codegen-artifacts.js';
  expect(run('ios', 'node', generator, '-p', '..', '-o', '.', '-t', 'ios')).toContain('Done.');
  fs.rmSync(parent, { recursive: true });
});
