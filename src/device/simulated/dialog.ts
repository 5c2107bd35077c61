import { isUnreadAnswer } from '@/utils/doubleTap';
import type { AlertLook } from '../alert';
import { addBackButtonListener } from '../backButton';

interface Given {
  role: 'dialog' | 'alertdialog';
  title: string;
  message?: string;
  /** Without it Escape does nothing. */
  onEscape?: () => void;
}

export const look: AlertLook = {
  background: 'Canvas',
  text: 'CanvasText',
  accent: 'LinkText',
  fontFamily: 'system-ui, sans-serif',
  boldFontFamily: 'system-ui, sans-serif',
};

export const styleDialogs = (given: AlertLook) => void Object.assign(look, given);

export const add = <Tag extends keyof HTMLElementTagNameMap>(
  parent: HTMLElement,
  tag: Tag,
  text = '',
  style: Partial<CSSStyleDeclaration> = {},
) => {
  const element = document.createElement(tag);
  element.textContent = text;
  Object.assign(element.style, style);
  parent.append(element);
  return element;
};

/** A modal dialog over the whole page. */
export const openDialog = ({ role, title, message, onEscape }: Given) => {
  const font = `16px/1.4 ${look.fontFamily}`;
  const dialog = add(document.body, 'dialog', '', {
    boxSizing: 'border-box',
    width: 'min(340px, calc(100vw - 32px))',
    maxHeight: 'calc(100vh - 32px)',
    margin: 'auto',
    padding: '20px 20px 8px',
    border: '0',
    borderRadius: '16px',
    boxShadow: '0 0 0 100vmax rgb(0 0 0 / 40%)',
    background: look.background,
    color: look.text,
    font,
  });
  dialog.setAttribute('role', role);
  dialog.setAttribute('aria-label', title);
  add(dialog, 'h2', title, { margin: '0 0 8px', font: `18px/1.3 ${look.boldFontFamily}` });
  if (message)
    add(dialog, 'p', message, { margin: '0 0 8px', whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' });
  const content = add(dialog, 'div');
  const buttons = add(dialog, 'div', '', { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end' });

  const escape = () => {
    if (!onEscape) return;
    close();
    onEscape();
  };
  const stopListening = addBackButtonListener(() => {
    escape();
    return true;
  });
  const close = () => {
    stopListening();
    dialog.close();
    dialog.remove();
  };
  dialog.addEventListener('cancel', event => {
    event.preventDefault();
    escape();
  });
  dialog.showModal();

  const addButton = (text: string, onPress?: () => void, isSuggested = true) => {
    const button = add(buttons, 'button', text, {
      minHeight: '44px',
      padding: '0 12px',
      border: '0',
      background: 'none',
      color: look.accent,
      font: `16px/1.4 ${isSuggested ? look.boldFontFamily : look.fontFamily}`,
      cursor: 'pointer',
    });
    button.type = 'button';
    button.addEventListener('click', event => {
      if (isUnreadAnswer(dialog, event)) return;
      close();
      onPress?.();
    });
    return button;
  };
  return { content, addButton };
};
