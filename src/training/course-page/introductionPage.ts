import { pixelSizes } from '../../shared/editor/pixelSizes';

const fontSizes: Record<string, number> = { 2: 30, 3: 40, 5: 60, 6: 80 };

/** A font tag as a span, whose end fits whatever else the tag says. */
function spanOf(_: string, attributes: string): string {
  const size = fontSizes[/size="?(\d)/i.exec(attributes)?.[1] ?? ''];
  const [, colour] = /color="?([#\w]+)/i.exec(attributes) ?? [];
  const style = [size && `font-size:${size}px`, colour && `color:${colour}`].filter(Boolean);
  return `<span style="${style.join(';')}">`;
}

/**
 * The page that shows a written introduction. Without a word about its width,
 * phones lay it out some 980 points wide and shrink it: hence the large texts.
 * The padding keeps the space above and below the text within the body's height.
 */
export function introductionPage(introduction?: string | null): string {
  const content = (introduction || '')
    .replace(/<img/gi, '<br/><img')
    .replace(/width="375"/g, 'width="100%"')
    .replace(/<font\b([^>]*)>/gi, spanOf)
    .replace(/<\/font>/gi, '</span>');
  return `<!doctype html><html><head><meta charset="utf-8"><style>
*{word-break:break-all;overflow-wrap:break-word}
body{margin:0;padding:1px 32px}
${pixelSizes(3)}
</style></head><body><div style="font-size:40px">${content}</div></body></html>`;
}

/** How high the page comes out, as a share of the height that it tells itself. */
export const shrinkOn = (width: number) => Math.max(0.45, width / 980);

/** Runs in the page: tells each new height, as when a picture has come. */
export const tellHeight = `
  new ResizeObserver(() => {
    window.ReactNativeWebView.postMessage(String(document.body.scrollHeight));
  }).observe(document.body);`;
