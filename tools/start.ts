/*
 * Starts Metro with two handlers of its own: one answers the phone's page and its icon font, the
 * other passes requests to a simulated back end. The back end is held behind a getter, which both
 * handlers call per request, so a reload takes effect without restarting the server.
 */
import fs from 'node:fs';
import path from 'node:path';
import type * as Http from '../simulator/backend/http';
import type * as Server from '../simulator/backend/server';
import { phonePage } from '../simulator/phone/page';

// eslint-disable-next-line @typescript-eslint/no-require-imports
const Metro = require('metro');

const simulation = path.join(__dirname, '../simulator/backend');

/**
 * Required here rather than imported above, so that each call runs the modules again once they
 * have left the cache. Key and handler come from the same back end and must stay together.
 */
function loadBackend() {
  const { createBackend } = require('../simulator/backend/server') as typeof Server;
  const { backendMiddleware } = require('../simulator/backend/http') as typeof Http;
  const backend = createBackend();
  return { publicKey: backend.publicKey, serve: backendMiddleware(backend) };
}

/** The simulated back end; a change of its files starts it anew, with fresh data. */
function watchBackend() {
  let current = loadBackend();
  let waiting: NodeJS.Timeout | undefined;
  // Modules outside the back end's folder stay cached. If the new code fails to load, the error is
  // printed and the previous back end goes on answering.
  const reload = () => {
    for (const file of Object.keys(require.cache)) {
      if (file.startsWith(simulation)) delete require.cache[file];
    }
    try {
      current = loadBackend();
    } catch (error) {
      console.error(error);
    }
  };
  // Each change restarts the wait: changes at 0, 100 and 200 ms lead to one reload, at 500 ms.
  fs.watch(simulation, { recursive: true }, () => {
    clearTimeout(waiting);
    waiting = setTimeout(reload, 300);
  });
  return () => current;
}

/**
 * Serves the module in a browser: one process for the page, the bundle and the
 * simulated back end, on the loopback interface only.
 */
async function start() {
  const root = path.join(__dirname, '..');
  const config = await Metro.loadConfig({ config: path.join(root, 'metro.config.js') });
  const backend = watchBackend();
  const font = fs.readFileSync(path.join(root, 'simulator/phone/iconfont/iconfont.ttf'));

  const page = (req: any, res: any, next: () => void) => {
    // The base only makes a bare path parseable. Comparing the path alone lets `/?os=ios` reach
    // the page too.
    const { pathname } = new URL(req.url, 'http://phone');
    if (pathname === '/') {
      res.setHeader('Content-Type', 'text/html; charset=utf-8');
      return res.end(phonePage({ publicKey: backend().publicKey }));
    }
    if (pathname === '/iconfont.ttf') {
      res.setHeader('Content-Type', 'font/ttf');
      return res.end(font);
    }
    next();
  };

  // The back end is looked up inside the handler; passing `backend().serve` itself would tie the
  // server to the first one.
  await Metro.runServer(config, {
    host: '127.0.0.1',
    unstable_extraMiddleware: [
      page,
      (req: any, res: any, next: any) => backend().serve(req, res, next),
    ],
    onReady: () => console.log(`\n  http://127.0.0.1:${config.server.port}/\n`),
  });
}

start().catch((error) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${error.port} is taken. Choose another one: PORT=${error.port + 1} npm start`
      : error,
  );
  process.exit(1);
});
