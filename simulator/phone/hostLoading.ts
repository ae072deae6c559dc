/**
 * The host's own toasts and loading indicators, drawn over the page in a
 * browser. Tests read `hostFeedback` instead.
 */
interface LoadingMessage {
  type: string;
  msg?: string;
  timeOut?: number;
}

export const hostFeedback = { toast: '', loading: '' };

/** Apart: a toast outlasts the indicator that it has ended. */
const timers: { toast?: Timer; loading?: Timer } = {};
type Timer = ReturnType<typeof setTimeout>;

function box(id: string, text: string, spinner: boolean) {
  if (typeof document === 'undefined') return;
  document.getElementById(id)?.remove();
  if (!text && !spinner) return;
  const card = document.createElement('div');
  card.id = id;
  card.setAttribute('role', 'status');
  Object.assign(card.style, {
    position: 'fixed',
    // Above every dialog of the module.
    zIndex: '10002',
    left: '50%',
    top: '50%',
    transform: 'translate(-50%, -50%)',
    // Else it gets no wider than what is right of its middle.
    width: 'max-content',
    maxWidth: '70%',
    padding: '12px 18px',
    borderRadius: '8px',
    background: 'rgba(0, 0, 0, 0.75)',
    color: '#fff',
    font: '14px/20px sans-serif',
    textAlign: 'center',
    whiteSpace: 'pre-line',
    pointerEvents: 'none',
  });
  if (spinner) {
    const ring = document.createElement('div');
    ring.className = 'host-spinner';
    card.append(ring);
  }
  card.append(text);
  document.body.append(card);
}

/** Tests read what stands; only a person needs it to go away. */
function later(what: keyof typeof timers, step: () => void, ms: number) {
  if (typeof document !== 'undefined') timers[what] = setTimeout(step, ms);
}

export function hideHostToast() {
  clearTimeout(timers.toast);
  hostFeedback.toast = '';
  box('host-toast', '', false);
}

export function showHostToast(msg: string, duration = 2000) {
  clearTimeout(timers.toast);
  hostFeedback.toast = msg;
  box('host-toast', msg, false);
  later('toast', hideHostToast, duration);
}

function hideLoading() {
  clearTimeout(timers.loading);
  hostFeedback.loading = '';
  box('host-loading', '', false);
}

export function showHostLoading({ type, msg = '', timeOut }: LoadingMessage) {
  hideLoading();
  if (type === 'hideLoading') return;
  hideHostToast();
  if (type === 'Toast') return showHostToast(msg, timeOut || 2000);
  hostFeedback.loading = msg || type;
  box('host-loading', msg, type === 'loading');
  if (timeOut) later('loading', hideLoading, timeOut);
}
