import type { AlertLook } from '../alert';

interface Given {
  title: string;
  message?: string;
  look: AlertLook;
  /** Without it Escape does nothing. */
  onEscape?: () => void;
}

const add = <Tag extends keyof HTMLElementTagNameMap>(
  parent: HTMLElement,
  tag: Tag,
  text: string,
  style: Partial<CSSStyleDeclaration>,
) => {
  const element = document.createElement(tag);
  element.textContent = text;
  Object.assign(element.style, style);
  parent.append(element);
  return element;
};

export const plainButton = (text: string, { accent, fontFamily }: AlertLook) => {
  const button = document.createElement('button');
  button.type = 'button';
  button.textContent = text;
  Object.assign(button.style, {
    minHeight: '44px',
    padding: '0 12px',
    border: '0',
    background: 'none',
    color: accent,
    font: `16px ${fontFamily}`,
    cursor: 'pointer',
  });
  return button;
};

/** A dialog over the whole page: what lies under it can be neither reached nor read. */
export const openDialog = ({ title, message, look, onEscape }: Given) => {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  Object.assign(dialog.style, {
    boxSizing: 'border-box',
    width: 'min(320px, calc(100vw - 32px))',
    maxHeight: 'calc(100vh - 32px)',
    margin: 'auto',
    padding: '20px 20px 8px',
    border: '0',
    borderRadius: '16px',
    boxShadow: '0 0 0 100vmax rgb(0 0 0 / 40%)',
    background: look.background,
    color: look.text,
    font: `16px/1.4 ${look.fontFamily}`,
  });
  add(dialog, 'h2', title, { margin: '0 0 8px', font: `600 18px/1.3 ${look.fontFamily}` });
  if (message) add(dialog, 'p', message, { margin: '0 0 8px', whiteSpace: 'pre-wrap' });
  const content = add(dialog, 'div', '', {});
  const actions = add(dialog, 'div', '', { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end' });

  const close = () => {
    dialog.close();
    dialog.remove();
  };
  dialog.addEventListener('cancel', event => {
    event.preventDefault();
    if (!onEscape) return;
    close();
    onEscape();
  });
  document.body.append(dialog);
  dialog.showModal();
  return { content, actions, close };
};
