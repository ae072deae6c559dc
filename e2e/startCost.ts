import fs from 'node:fs';
import path from 'node:path';
import type { Page } from 'playwright-core';

const root = path.join(__dirname, '..');
const source = path.join(root, 'src');

/** Files that the screen tables open, without those that every screen may use. */
function screenFiles(): Set<string> {
  const tables = (fs.readdirSync(source, { recursive: true }) as string[]).filter(
    (file) => path.basename(file) === 'screens.ts',
  );
  const screens = tables.flatMap((table) => {
    const folder = path.dirname(path.join(source, table));
    const text = fs.readFileSync(path.join(source, table), 'utf8');
    return [...text.matchAll(/from '(\.[^']+)'/g)].map(([, name]) =>
      path.relative(root, path.join(folder, name!)),
    );
  });
  return new Set(screens.filter((file) => !/services\/|\/(routes|screens)$/.test(file)));
}

/** The screens whose modules have been evaluated: what a start costs must not grow with their number. */
export async function evaluatedScreens(page: Page): Promise<string[]> {
  const evaluated: string[] = await page.evaluate(() =>
    [...(globalThis as any).__r.getModules().values()]
      .filter((module: any) => module.isInitialized)
      .map((module: any) => module.verboseName),
  );
  const screens = screenFiles();
  return evaluated.filter((name) => screens.has(name.replace(/\.\w+$/, '')));
}
