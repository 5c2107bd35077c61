import { fontFiles } from './fontFiles';
import { isMagnified } from './styleUtil';

// Texts are shown at once in the system's font; a browser loads a font when a text uses it.
const faces = Object.entries(fontFiles).map(
  ([family, file]) => `@font-face{font-family:"${family}";src:url("${file}");font-display:swap}`,
);

// Two rings, so that the focus is visible on light, dark and yellow backgrounds. Around the whole text field; inside
// a tab, since the tab bar ends at the window's edge. `:where` lets components override the position.
const focus = `
:focus-visible,:has(>input:focus-visible){outline:3px solid #2f6bff;box-shadow:0 0 0 2px #fff;scroll-margin:8px}
:where(:focus-visible,:has(>input:focus-visible)){outline-offset:2px}
:focus:not(:focus-visible),[tabindex="-1"]:focus-visible,input:focus-visible{outline:none;box-shadow:none}
[role=tab]:focus-visible{outline-offset:-4px;box-shadow:none}
[data-card]>:focus-visible{border-radius:inherit}`;

// Hints in text fields keep their size if the traveller has set larger letters, since they can't wrap.
const hints = '::placeholder{text-size-adjust:100%}:placeholder-shown{text-overflow:ellipsis}';

// With large letters, texts take as many lines as they need. Those that usually have two get at most five, so that long
// lists of places stay short. Headings, whose words would have to break, and what is in a field grow less. Pictures leave
// them room.
const largeLetters = `
[data-large-letters] [data-lines]{white-space:pre-wrap!important;overflow-wrap:break-word!important;-webkit-line-clamp:none!important;flex-basis:min-content!important}
[data-large-letters] [data-lines="2"]{-webkit-line-clamp:5!important}
[data-large-letters] [data-heading]{zoom:.75}
[data-large-letters] [data-band]{height:88px!important}
[data-large-letters] :is(input,[data-field]){text-size-adjust:130%}`;

// Dialogs have their own shade, in the theme's colour.
const dialogs = 'dialog::backdrop{background:none}';

const hovered = ':is(button,a,[role=button],[role=tab]):where(:not(:disabled,[aria-disabled=true])):hover';

// Hover effect of buttons: darker in the light theme, lighter in the dark one. White cards would then sink into the page,
// so they get a shadow instead. A card can be the button, around it or inside it: the effect is on the whole card.
const hover = `@media (hover:hover){
${hovered}{filter:brightness(var(--hover,.92))}
:is(${hovered}:has([data-card]),[data-card]>${hovered}:first-child,[data-card]>:first-child>${hovered}:first-child){filter:none}
[data-card]:is(${hovered},${hovered} *,:has(>${hovered}:first-child,>:first-child>${hovered}:first-child)){filter:var(--card,drop-shadow(0 2px 6px rgba(0,0,0,.2)))}
[style*="color-scheme: dark"]{--hover:1.2;--card:brightness(1.2)}
@media (prefers-color-scheme:dark){[style*="color-scheme: light dark"]{--hover:1.2;--card:brightness(1.2)}}
}`;

/** Marks the page while letters are large. A page only learns that from the size of a text. */
const watchLetters = () => {
  const sample = document.createElement('div');
  sample.textContent = '\u00a0';
  sample.style.cssText = 'position:absolute;top:0;visibility:hidden;font:20px/1 system-ui';
  document.body.append(sample);
  new ResizeObserver(() => {
    document.documentElement.toggleAttribute('data-large-letters', isMagnified || sample.offsetHeight >= 30);
  }).observe(sample);
};

/** react-native-web only supports the space bar for buttons; this adds switches and similar controls. */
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
  style.textContent = [...faces, focus, hints, largeLetters, hover, dialogs].join('\n');
  document.head.append(style);
  document.addEventListener('keydown', pressWithSpace);
  watchLetters();
};
