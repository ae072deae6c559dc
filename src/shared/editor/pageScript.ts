/**
 * Runs in the editor's page, whichever it is. The page can neither scroll, since it is as high as
 * its text, nor store a picture that was pasted: such a picture is known to this one page only, or
 * written into the text with all its bytes.
 */
export const pageScript = `(() => {
  const post = (type, value) =>
    window.ReactNativeWebView.postMessage(JSON.stringify({ type, value }));
  const listen = (name, take) => document.addEventListener(name, take, true);

  // A picture that has come makes the text longer.
  listen('load', () => window.RE.loadEditorHeight());

  listen('selectionchange', () => {
    const { focusNode, focusOffset } = getSelection();
    if (!focusNode || !document.activeElement.isContentEditable) return;
    const cursor = document.createRange();
    cursor.setStart(focusNode, focusOffset);
    // In an empty line and beside a picture it has no place of its own.
    const beside = focusNode.childNodes[focusOffset] || focusNode.lastChild || focusNode;
    const element = beside.getBoundingClientRect ? beside : beside.parentNode;
    post('cursor', (cursor.getClientRects()[0] || element.getBoundingClientRect()).bottom);
  });

  let before = [];
  const pictures = () => [...document.querySelectorAll('img')];
  listen('beforeinput', () => (before = pictures()));
  listen('input', ({ inputType }) => {
    if (!/^insertFrom/.test(inputType)) return;
    const pasted = pictures().filter((each) => !before.includes(each));
    const lost = pasted.filter(({ src }) => /^(blob|data):/.test(src));
    lost.forEach((each) => each.remove());
    if (lost.length) post('lostPicture');
  });
})(); true;`;
