/**
 * Builds an alert box straight from DOM elements and appends it to the body of the page. A shade
 * over the whole window holds a card with the title, the message and a row of buttons, and
 * pressing one of these removes the shade and then runs that button's callback. Nothing is kept
 * between calls, so a second alert gets a shade of its own, which lies over the first.
 */
interface AlertButton {
  text?: string;
  style?: string;
  onPress?: () => void;
}

/** The phone's own alert box, drawn with plain elements so that it stands even when the module fails. */
export const Alert = {
  alert(title: string, message = '', buttons: AlertButton[] = [{ text: '确定' }]) {
    const shade = document.createElement('div');
    shade.setAttribute('role', 'alertdialog');
    Object.assign(shade.style, {
      position: 'fixed',
      inset: '0',
      zIndex: '10001',
      display: 'flex',
      alignItems: 'center',
      justifyContent: 'center',
      background: 'rgba(0, 0, 0, 0.4)',
      font: '15px/22px sans-serif',
    });
    const card = document.createElement('div');
    Object.assign(card.style, {
      width: '270px',
      borderRadius: '14px',
      background: '#fff',
      textAlign: 'center',
      overflow: 'hidden',
    });
    const text = document.createElement('div');
    text.style.padding = '20px 16px';
    const bold = document.createElement('b');
    // Set as text, so markup in a title or message shows as plain letters.
    bold.textContent = title;
    const body = document.createElement('div');
    body.textContent = message;
    text.append(bold, body);
    const row = document.createElement('div');
    row.style.display = 'flex';
    for (const button of buttons) {
      const key = document.createElement('button');
      key.textContent = button.text ?? '确定';
      Object.assign(key.style, {
        flex: '1',
        height: '44px',
        border: '0',
        borderTop: '1px solid #ddd',
        background: 'none',
        color: '#0a7aff',
        font: 'inherit',
      });
      key.addEventListener('click', () => {
        // Removed before the callback runs, so the box is gone even if that throws or opens
        // another alert.
        shade.remove();
        button.onPress?.();
      });
      row.append(key);
    }
    card.append(text, row);
    shade.append(card);
    document.body.append(shade);
  },
};
