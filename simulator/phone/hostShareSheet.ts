import type { ShareItem } from '../../src/services/sharing/ShareItem';
import { BackHandler } from './BackHandler';
import { showShared } from './shareNotice';

interface HostShareSheet {
  config: ShareItem[];
  cancelBtnText?: string;
  lineLmitSize?: number;
}

function element(style: Partial<CSSStyleDeclaration>, ...content: (Node | string)[]) {
  const box = document.createElement('div');
  Object.assign(box.style, style);
  box.append(...content);
  return box;
}

function picture({ icon, desc, descBgColor, newFlag }: ShareItem) {
  const image = new Image(32, 32);
  image.src = icon;
  image.style.margin = desc?.trim() ? '4px auto' : '12px auto';
  const box = element(
    {
      position: 'relative',
      width: '56px',
      height: '56px',
      margin: '0 auto 8px',
      borderRadius: '12px',
      background: '#fff',
      overflow: 'hidden',
    },
    image,
  );
  const label = { position: 'absolute', color: '#fff', font: '10px/16px sans-serif' };
  if (desc?.trim()) {
    box.append(element({ ...label, inset: '40px 0 0', background: descBgColor ?? '' }, desc));
  }
  if (newFlag) {
    box.append(
      element({ ...label, top: '0', right: '0', padding: '0 4px', background: '#F74747' }, '新'),
    );
  }
  return box;
}

/**
 * The share sheet that the Android host draws. It shares by itself, and answers
 * only when the user chose something.
 */
export function showHostShareSheet({ config, cancelBtnText, lineLmitSize }: HostShareSheet) {
  if (typeof document === 'undefined') return {};
  return new Promise((resolve) => {
    const close = () => {
      backKey.remove();
      shade.remove();
      return true;
    };
    const backKey = BackHandler.addEventListener('hardwareBackPress', close);
    const choose = ({ shareContentData: data }: ShareItem) => {
      close();
      const { needCustomClick, platform } = data;
      if (!needCustomClick) showShared(platform, data);
      resolve({ customClick: needCustomClick, platform, shareBtnData: data });
    };
    const targets = config.map((item) => {
      const target = element(
        { flex: lineLmitSize ? '0 0 25%' : '1', minWidth: '72px', whiteSpace: 'pre-line' },
        picture(item),
        item.name,
      );
      target.addEventListener('click', () => choose(item));
      return target;
    });
    const panel = element(
      {
        display: 'flex',
        flexWrap: lineLmitSize ? 'wrap' : 'nowrap',
        rowGap: '16px',
        overflowX: 'auto',
        padding: '20px 0',
        borderRadius: '12px 12px 0 0',
        background: '#F2F4F8',
      },
      ...targets,
    );
    const cancel = element(
      { background: '#fff', color: '#333', font: '16px/48px sans-serif' },
      cancelBtnText || '取消',
    );
    const shade = element(
      {
        position: 'fixed',
        inset: '0',
        zIndex: '10001',
        display: 'flex',
        flexDirection: 'column',
        justifyContent: 'flex-end',
        background: 'rgba(0, 0, 0, 0.5)',
        color: '#666',
        font: '12px/16px sans-serif',
        textAlign: 'center',
        cursor: 'pointer',
      },
      panel,
      cancel,
    );
    shade.id = 'host-share-sheet';
    shade.addEventListener('click', ({ target }) => {
      if (target === shade || target === cancel) close();
    });
    document.body.append(shade);
  });
}
