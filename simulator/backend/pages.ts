import fs from 'node:fs';
import path from 'node:path';

const read = (name: string) => fs.readFileSync(path.join(__dirname, name), 'utf8');
const contractPage = read('contractPage.html');
const otherPage = read('hostedPage.html');

/** What users paste or load must bring no script along. */
const editorPage = read('editorPage.html').replace('/* dompurify */', () =>
  fs.readFileSync(require.resolve('dompurify/dist/purify.min.js'), 'utf8'),
);

/** The stand-in for every hosted page; electronic contracts and texts have one of their own. */
export function hostedPage(address: string): string {
  if (/editor\.html/.test(address)) return editorPage;
  return /contract/i.test(address) ? contractPage : otherPage;
}
