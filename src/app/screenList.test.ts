import fs from 'node:fs';
import path from 'node:path';
import { navigationRouters } from './screenList';

const source = path.join(__dirname, '..');
const tables = (fs.readdirSync(source, { recursive: true }) as string[]).filter(
  (file) => path.basename(file) === 'screens.ts',
);

test.each(tables)('the screens of %s can be opened', (table) => {
  const rows = Object.values(require(path.join(source, table))).flat() as { name: string }[];
  expect(navigationRouters).toEqual(expect.arrayContaining(rows.map(({ name }) => name)));
});
