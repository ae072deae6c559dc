// Several screens side by side in one picture:
//   node tools/sheet.mjs out.png "ContractSetup" "ClueDetails&id=20001" ... [--widths 320,390]
//     [--os android,ios] [--height 844] [--scale 0.5] [--backend ok,error] [--port 8080]
import { execSync } from 'node:child_process';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';

/**
 * Values arrive as texts: lists are split at commas and numbers converted where they are used.
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    widths: { type: 'string', default: '390' },
    os: { type: 'string', default: 'android' },
    height: { type: 'string', default: '844' },
    scale: { type: 'string', default: '0.6' },
    backend: { type: 'string', default: 'ok' },
    port: { type: 'string', default: process.env.PORT ?? '8080' },
  },
});
const [file, ...routes] = positionals;

/**
 * The shell ends its answer with a line break, which would otherwise be part of the path. If no
 * chromium is found, the command fails and the script stops here.
 */
const executablePath = execSync('command -v chromium', { encoding: 'utf8' }).trim();
const browser = await chromium.launch({ executablePath });
const shots = [];
// One picture per combination, with the widths innermost so that they stand next to each other:
// one route with two systems, two back ends and two widths gives eight.
for (const route of routes)
  for (const os of values.os.split(','))
    for (const backend of values.backend.split(','))
      for (const width of values.widths.split(',').map(Number)) {
        const page = await browser.newPage({
          viewport: { width, height: Number(values.height) },
          deviceScaleFactor: 1.5,
          hasTouch: true,
        });
        const name = [route, os, backend, width].join(' ');
        page.on('pageerror', (error) =>
          console.log(name, 'uncaught:', error.message.slice(0, 300)),
        );
        page.on('console', (line) => {
          if (line.type() === 'error') console.log(name, 'error:', line.text().slice(0, 300));
        });
        // The route goes in unescaped on purpose: in `ClueDetails&id=20001` the `&` has to start a
        // parameter of its own.
        await page.goto(
          `http://127.0.0.1:${values.port}/?os=${os}&sim.backend=${backend}&initialroute=${route}`,
          { waitUntil: 'networkidle' },
        );
        await page.waitForTimeout(1200);
        // Kept as base64, since the sheet embeds the pictures in its own HTML.
        shots.push({ name, width, picture: (await page.screenshot()).toString('base64') });
        await page.close();
      }
/**
 * Scales the tiles, not the screenshots: a width of 390 at 0.6 becomes 234 pixels, so six tiles
 * with their gaps fit into a row of the 1600 wide sheet.
 */
const scale = Number(values.scale);
const sheet = await browser.newPage({ viewport: { width: 1600, height: 900 } });
await sheet.setContent(
  `<body style="margin:8px;display:flex;flex-wrap:wrap;gap:8px;background:#888;font:11px sans-serif;overflow-wrap:anywhere">${shots
    .map(
      ({ name, width, picture }) =>
        `<div style="width:${width * scale}px">${name}<br><img width="${width * scale}" src="data:image/png;base64,${picture}"></div>`,
    )
    .join('')}</body>`,
);
await sheet.screenshot({ path: file, fullPage: true });
await browser.close();
