import { levelOfSize } from '../../shared/editor/EditorToolbar';
import { pixelSizes } from '../../shared/editor/pixelSizes';

/** Runs in the page: tells each new height, as when a picture has come, and whenever it is asked. */
export const measuring = (isPublic: boolean) => `
  const text = document.getElementById('editor');
  window.RE = {
    editor: text,
    loadEditorHeight: () =>
      window.ReactNativeWebView.postMessage(
        JSON.stringify({
          type: 'editorSize',
          value: {
            width: text.offsetWidth,
            height: ${isPublic ? 'document.body' : 'text'}.offsetHeight,
          },
        })
      ),
  };
  new ResizeObserver(window.RE.loadEditorHeight).observe(text);`;

/** The sizes of a text that was written on an iPhone: a browser's own are others. */
const sizes = (scale: number) =>
  Object.entries(levelOfSize)
    .map(
      ([size, level]) =>
        `font[size="${level}"] { font-size: ${Number(size) * scale}px !important; }`,
    )
    .join(' ');

/** How many times smaller a phone draws a wide page. */
const SHRUNK = 2.5;

/** An article of all companies: written for a wide page, which the phone makes small. */
export const publicPage = (html: string) => `<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <style>
      * { margin: 0; padding: 0; list-style: none; word-break: break-all; }
      body { font: 28px/1.7 "PingFang SC", "Noto Sans CJK SC", "Microsoft YaHei", sans-serif; color: #333; }
      article { padding: 2vw; background: #fff; }
      img, video { display: block; width: 95%; height: auto; margin: 1vw auto; }
      ${sizes(SHRUNK)}
      ${pixelSizes(SHRUNK)}
    </style>
  </head>
  <body><article id="editor">${html}</article></body>
</html>`;

/** An article of the company's own. */
export const plainPage = (html: string) => `<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <style>
      html { line-height: 1.7; -webkit-text-size-adjust: 100%; }
      body { margin: 0; user-select: none; -webkit-user-select: none; }
      h1 { font-size: 2em; margin: 0.67em 0; }
      img { border-style: none; }
      ${sizes(1)}
      /* The space above the first line and below the last one is part of its height. */
      #editor { display: flow-root; word-break: break-word; }
    </style>
  </head>
  <body><div id="editor">${html}</div></body>
</html>`;
