interface NoticeOptions {
  stays?: boolean;
  picture?: string;
}

/** Web addresses open in a tab of their own, as at whom they were sent to. */
const withLinks = (text: string) =>
  text.split(/(https?:\/\/\S+)/).map((part, index) => {
    if (index % 2 === 0) return part;
    const link = { href: part, target: '_blank', textContent: part, style: 'color: inherit' };
    return Object.assign(document.createElement('a'), link);
  });

/** What the host would show outside the module: a line over the page in a browser, nothing in tests. */
export function showNotice(text: string, { stays = false, picture }: NoticeOptions = {}): void {
  if (typeof document === 'undefined') return;
  document.getElementById('host-notice')?.remove();
  const box = document.createElement('div');
  box.id = 'host-notice';
  box.append(...withLinks(text));
  Object.assign(box.style, {
    position: 'fixed',
    zIndex: '10000',
    left: '16px',
    right: '16px',
    bottom: '24px',
    padding: '12px 16px',
    borderRadius: '8px',
    background: 'rgba(20, 30, 50, 0.92)',
    color: '#fff',
    font: '14px/20px sans-serif',
    textAlign: 'center',
    whiteSpace: 'pre-line',
    overflowWrap: 'anywhere',
  });
  if (picture) {
    const shown = new Image();
    shown.src = picture;
    Object.assign(shown.style, { display: 'block', maxHeight: '96px', margin: '0 auto 8px' });
    box.prepend(shown);
  }
  box.addEventListener('click', () => box.remove());
  document.body.append(box);
  if (stays) return;
  const remove = () => box.remove();
  let timer = setTimeout(remove, 2500);
  // It also comes up under a mouse that rests: only one that moves on it is reading.
  box.addEventListener('mousemove', () => clearTimeout(timer));
  box.addEventListener('mouseleave', () => {
    clearTimeout(timer);
    timer = setTimeout(remove, 2500);
  });
}
