import fs from 'node:fs';
import path from 'node:path';

const read = (name: string) => fs.readFileSync(path.join(__dirname, name), 'utf8');
const contractPage = read('contractPage.html');
const otherPage = read('hostedPage.html');

/** The stand-in for every hosted page; those of electronic contracts have one of their own. */
export const hostedPage = (address: string) =>
  /contract/i.test(address) ? contractPage : otherPage;
