// Takes a screenshot of the module in the simulated phone:
//   node tools/shot.mjs "/?initialroute=EmptyApp" out.png [--os ios] [--width 390] [--height 844]
//     [--full] [--wait 800] [--tap "text"]... [--port 8080]
// A tap "=text" types into the field that has the focus, "~500" waits 500 ms.
import { execSync } from 'node:child_process';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    os: { type: 'string' },
    width: { type: 'string', default: '390' },
    height: { type: 'string', default: '844' },
    full: { type: 'boolean', default: false },
    wait: { type: 'string', default: '800' },
    tap: { type: 'string', multiple: true, default: [] },
    port: { type: 'string', default: process.env.PORT ?? '8080' },
  },
});
const [address, file] = positionals;
/**
 * A path is resolved against the local server, whereas a full address replaces it, port included.
 */
const url = new URL(address, `http://127.0.0.1:${values.port}`);
// Overrides an `os` that the address already has.
if (values.os) url.searchParams.set('os', values.os);

const executablePath = execSync('command -v chromium', { encoding: 'utf8' }).trim();
const browser = await chromium.launch({ executablePath });
/**
 * `--full` takes a viewport 3000 high and ignores `--height`. The picture has twice the pixels
 * each way: 390 by 844 gives 780 by 1688.
 */
const page = await browser.newPage({
  viewport: { width: Number(values.width), height: values.full ? 3000 : Number(values.height) },
  deviceScaleFactor: 2,
  hasTouch: true,
});
page.on('console', (line) => {
  if (line.type() === 'error') console.log('console error:', line.text().slice(0, 600));
});
page.on('pageerror', (error) => console.log('uncaught:', error.message.slice(0, 600)));
/**
 * Loading may take up to five minutes, so a notice appears after five seconds; it is cancelled
 * once the page has loaded.
 */
const building = setTimeout(
  () => console.log('The page is being built, which may take minutes'),
  5000,
);
await page.goto(url.href, { waitUntil: 'networkidle', timeout: 300_000 });
clearTimeout(building);
await page.waitForTimeout(Number(values.wait));
// Steps run in the order given, so a text to type must come after the tap that focuses its field.
for (const step of values.tap) {
  if (step.startsWith('=')) await page.keyboard.type(step.slice(1));
  else if (step.startsWith('~')) await page.waitForTimeout(Number(step.slice(1)));
  else {
    // The whole text must match, as content, placeholder or label. Of several matches the last in
    // the document is tapped. If none can be clicked within five seconds, the script fails without
    // a picture.
    const shown = page
      .getByText(step, { exact: true })
      .or(page.getByPlaceholder(step, { exact: true }))
      .or(page.getByLabel(step, { exact: true }));
    await shown.last().click({ timeout: 5000 });
    await page.waitForTimeout(Number(values.wait));
  }
}
await page.screenshot({ path: file });
await browser.close();
