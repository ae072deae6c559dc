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

  let hasPlace = false;
  listen('selectionchange', () => {
    const { focusNode, focusOffset } = getSelection();
    if (!focusNode || !document.activeElement.isContentEditable) return;
    hasPlace = true;
    const cursor = document.createRange();
    cursor.setStart(focusNode, focusOffset);
    // In an empty line and beside a picture it has no place of its own.
    const beside = focusNode.childNodes[focusOffset] || focusNode.lastChild || focusNode;
    const element = beside.getBoundingClientRect ? beside : beside.parentNode;
    post('cursor', (cursor.getClientRects()[0] || element.getBoundingClientRect()).bottom);
  });

  let before = new Set();
  const elements = () => [...document.querySelectorAll('[contenteditable] *')];
  listen('beforeinput', () => (before = new Set(elements())));
  listen('input', ({ inputType }) => {
    // What is removed below comes back when the pasting is done again.
    if (!/^insertFrom|^historyRedo/.test(inputType)) return;
    const pasted = elements().filter((each) => !before.has(each));
    // What was fixed to the window of its own page would cover the text.
    // A line that can't break would be cut off.
    pasted.forEach(({ style }) => {
      style.position = '';
      if (style.whiteSpace === 'nowrap') style.whiteSpace = '';
      if (style.whiteSpace === 'pre') style.whiteSpace = 'pre-wrap';
    });
    const lost = pasted.filter(({ src }) => /^(blob|data):/.test(src));
    lost.forEach((each) => each.remove());
    if (lost.length) post('lostPicture');
  });

  // A page that had to come again knows the cursor's place no more: a picture goes to the end.
  window.RE.findPlace = () => {
    if (hasPlace) return;
    getSelection().selectAllChildren(document.querySelector('[contenteditable]'));
    getSelection().collapseToEnd();
  };
})(); true;`;
