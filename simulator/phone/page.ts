const WIDTH = 390;
const HEIGHT = 844;
const BUNDLE =
  '/simulator/phone/index.bundle?platform=web&dev=true&minify=false&inlineSourceMap=false';

/**
 * The face that the web toolkit takes on Linux, with the heights of the Chinese
 * one: as on a phone, digits and Chinese text then stand on one line.
 */
const systemFont = (weight: string, ...names: string[]) =>
  `@font-face { font-family: Roboto; font-weight: ${weight}; src: ${names
    .map((name) => `local("${name}")`)
    .join(', ')}; ascent-override: 116%; descent-override: 29%; line-gap-override: 0%; }`;

/** The page around the module. A wide window shows it once more, in a frame of a phone's size. */
export function phonePage(backend: { publicKey: string }): string {
  return `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>家政管理</title>
<link rel="icon" href="data:,">
<style>
@font-face { font-family: iconfont; src: url(/iconfont.ttf); font-display: block; }
${systemFont('normal', 'Roboto', 'Liberation Sans', 'Arial')}
${systemFont('bold', 'Roboto Bold', 'Liberation Sans Bold', 'Arial Bold')}
html, body, #root { height: 100%; margin: 0; }
body { overflow: hidden; background: #f5f5f5; font-family: "PingFang SC", "Noto Sans CJK SC", "Microsoft YaHei", sans-serif; }
#root { display: flex; flex-direction: column; }
* { scrollbar-width: none; overflow-anchor: none; }
:focus { outline: none; }
.desk { display: flex; min-height: 100%; background: #dfe4ec; overflow: auto; }
.desk iframe { flex: none; width: ${WIDTH}px; height: ${HEIGHT}px; margin: auto; border: 0; box-shadow: 0 0 0 1px #b9c1cf, 0 12px 48px rgba(30, 50, 90, .25); }
.host-spinner { width: 26px; height: 26px; margin: 2px auto 8px; border: 3px solid rgba(255,255,255,.3); border-top-color: #fff; border-radius: 50%; animation: turn 1s linear infinite; }
@keyframes turn { to { transform: rotate(360deg); } }
</style>
<script>
async function showBuildError(address) {
  const { message } = await (await fetch(address)).json();
  document.body.innerHTML = '<pre style="padding: 16px; white-space: pre-wrap; overflow: auto; height: 100%"></pre>';
  document.querySelector('pre').textContent = message.replace(/\\x1b\\[\\d+m/g, '');
}
// Loads the page again when a file of the module has changed. A page that a
// test drives stays as it is.
function followChanges() {
  const server = new WebSocket('ws://' + location.host + '/hot');
  const entryPoints = [location.origin + '${BUNDLE}'];
  let isFirst = true;
  server.onopen = () => server.send(JSON.stringify({ type: 'register-entrypoints', entryPoints }));
  server.onmessage = ({ data }) => {
    const { type, body } = JSON.parse(data);
    if (type === 'update-start') isFirst = body.isInitialUpdate;
    const hasChanged =
      type === 'update' && body.added.length + body.modified.length + body.deleted.length > 0;
    if (!isFirst && (hasChanged || type === 'error')) location.reload();
  };
}
window.simulatedBackend = ${JSON.stringify(backend)};

function startPhone() {
  const script = document.createElement('script');
  script.src = '${BUNDLE}';
  script.onerror = () => showBuildError(script.src);
  document.body.append(script);
  if (!navigator.webdriver) window.addEventListener('load', followChanges);
}
function showPhoneOnDesk() {
  const frame = document.createElement('iframe');
  const address = new URL(location.href);
  // Browsers load no frame with the address of the page that holds it.
  address.searchParams.set('sim.frame', '1');
  frame.src = address.href;
  frame.title = '手机';
  // The Escape key is the phone's back key from the start.
  frame.onload = () => frame.contentWindow.focus();
  document.body.className = 'desk';
  document.body.replaceChildren(frame);
}
</script>
</head>
<body>
<div id="root"></div>
<script>
if (window.innerWidth < 600) startPhone();
else showPhoneOnDesk();
</script>
</body>
</html>`;
}
