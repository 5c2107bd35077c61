import { fontFiles } from './fontFiles';

// Texts show at once in the system's font; a browser fetches a face only when a text on the page uses it.
const faces = Object.entries(fontFiles).map(
  ([family, file]) => `@font-face{font-family:"${family}";src:url("${file}");font-display:swap}`,
);

// Two rings, so that the focus is seen on light, dark and yellow grounds alike. That of a text runs around its field,
// that of a tab inside it, because the bar ends with the window. `:where` lets a component say where its own ring runs.
const focus = `
:focus-visible,:has(>input:focus-visible){outline:3px solid #2f6bff;box-shadow:0 0 0 2px #fff}
:where(:focus-visible,:has(>input:focus-visible)){outline-offset:2px}
:focus:not(:focus-visible),[tabindex="-1"]:focus-visible,input:focus-visible{outline:none;box-shadow:none}
[role=tab]:focus-visible{outline-offset:-4px;box-shadow:none}`;

// A dialog dims the page by itself, as its theme says.
const dialogs = 'dialog::backdrop{background:none}';

// What can be pressed answers to the mouse. The dark theme lightens, as its scheme says.
const hover = `@media (hover:hover){
:is(button,a,[role=button],[role=tab]):where(:not(:disabled,[aria-disabled=true])):hover{filter:brightness(var(--hover,.955))}
[style*="color-scheme: dark"]{--hover:1.2}
@media (prefers-color-scheme:dark){[style*="color-scheme: light dark"]{--hover:1.2}}
}`;

/** React Native for web presses buttons alone with the space bar; switches and the like take it, too. */
const pressWithSpace = (event: KeyboardEvent) => {
  const { key, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role=switch],[role=checkbox],[role=radio],[role=tab]') || target.matches('input'))
    return;
  event.preventDefault();
  target.click();
};

export const prepareLook = async () => {
  const style = document.createElement('style');
  style.textContent = [...faces, focus, hover, dialogs].join('\n');
  document.head.append(style);
  document.addEventListener('keydown', pressWithSpace);
};
