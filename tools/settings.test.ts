/*
 * Runs the bundling tool in a process of its own with a settings file that holds six faults, then
 * compares the reasons on its error output and its exit code. The file lies in a fresh temporary
 * folder and reaches the tool through `SETTINGS`.
 */
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import settings from '../deployment/settings.json';

test('no bundle is built with settings that it could not work with', () => {
  const file = path.join(fs.mkdtempSync(path.join(os.tmpdir(), 'settings-')), 'own.json');
  const given = {
    ...settings,
    componentName: '',
    hosts: { ...settings.hosts, api: 'https://api.example.cn/', map: 'https://map.example.cn:443' },
    mapCentre: { longitude: '116.4', latitude: 39.9 },
    workerContractCompanies: 'A1',
    wechat: { ...settings.wechat, customers: undefined },
  };
  // Stringifying drops the undefined `customers`, so the tool finds no such key.
  fs.writeFileSync(file, JSON.stringify(given));
  const env = { ...process.env, SETTINGS: file };
  const { status, stderr } = spawnSync(process.execPath, ['tools/bundle.mjs'], {
    env,
    encoding: 'utf8',
    timeout: 10_000,
  });
  fs.rmSync(path.dirname(file), { recursive: true });
  // The cut drops the headline; the order is that of the keys in the deployment's settings.
  expect(stderr.split('\n  ').slice(1)).toEqual([
    'componentName is empty',
    'hosts.api is to be written as https://api.example.cn',
    'hosts.map is to be written as https://map.example.cn',
    'mapCentre.longitude is not a number',
    'workerContractCompanies is not a list of texts',
    'wechat.customers is missing\n',
  ]);
  expect(status).toBe(1);
});
