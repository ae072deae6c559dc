import { iphones } from './iphones';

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
/* A swipe to the side is the module's, not a step back in the browser. */
html, body { overscroll-behavior-x: none; }
body { overflow: hidden; background: #f5f5f5; font-family: "PingFang SC", "Noto Sans CJK SC", "Microsoft YaHei", sans-serif; }
#root { display: flex; flex-direction: column; }
/* As on a phone, a box for several lines is as high as its text unless it has a height. */
textarea { field-sizing: content; }
* { scrollbar-width: none; overflow-anchor: none; }
:focus { outline: none; }
.desk { display: flex; min-height: 100%; background: #dfe4ec; overflow: auto; }
.desk iframe { flex: none; margin: auto; border: 0 solid #fff; box-shadow: 0 0 0 1px #b9c1cf, 0 12px 48px rgba(30, 50, 90, .25); }
.desk .android { border-top-width: 24px; }
#title-bar { position: fixed; inset: 0 0 auto; z-index: 9998; border-top: 4px solid transparent; pointer-events: none; }
.host-spinner { width: 26px; height: 26px; margin: 2px auto 8px; border: 3px solid rgba(255,255,255,.3); border-top-color: #fff; border-radius: 50%; animation: turn 1s linear infinite; }
#keyboard:not([hidden]) { position: fixed; inset: auto 0 0; z-index: 10001; display: grid; place-items: center; background: #d1d4db; color: #666; }
#build-error { position: fixed; inset: 0; z-index: 10002; margin: 0; padding: 16px; overflow: auto; white-space: pre-wrap; background: #fff; }
@keyframes turn { to { transform: rotate(360deg); } }
</style>
<script>
function showBuildError(message) {
  const box = document.createElement('pre');
  box.id = 'build-error';
  box.textContent = message.replace(/\\x1b\\[\\d+m/g, '');
  document.body.append(box);
}
window.simulatedBackend = ${JSON.stringify(backend)};

function startPhone() {
  const script = document.createElement('script');
  script.src = '${BUNDLE}';
  script.onerror = async () => showBuildError((await (await fetch(script.src)).json()).message);
  document.body.append(script);
}
function showPhoneOnDesk() {
  const frame = document.createElement('iframe');
  const address = new URL(location.href);
  const models = ${JSON.stringify(iphones)};
  const { width, height } = models[address.searchParams.get('sim.model')] ?? models.notch;
  frame.style.width = width + 'px';
  frame.style.height = height + 'px';
  // Browsers load no frame with the address of the page that holds it.
  address.searchParams.set('sim.frame', '1');
  frame.src = address.href;
  frame.title = '手机';
  if (address.searchParams.get('os') !== 'ios') frame.className = 'android';
  // The Escape key is the phone's back key from the start.
  frame.onload = () => frame.contentWindow.focus();
  document.body.className = 'desk';
  document.body.replaceChildren(frame);
}
</script>
</head>
<body>
<div id="root"></div>
<div id="title-bar"></div>
<script>
if (window.innerWidth < 600) startPhone();
else showPhoneOnDesk();
</script>
</body>
</html>`;
}
