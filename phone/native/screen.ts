import { topDialog, type Dialog } from './dialogs';
import { emit, guard } from './events';
import { shownNotifications } from './notifications';
import { closeModal, sendEvent, topViews, walk, type View } from './views';

const isHidden = ({ name, props }: View) =>
  props.display === 'none' ||
  Boolean(props.accessibilityElementsHidden) ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  // A screen below others in a stack, which isn't drawn.
  (name === 'RNSScreen' && props.activityState === 0);

const isText = ({ name }: View) => /^(RCTText|RCTVirtualText|Paragraph)$/.test(name);
const isField = ({ name }: View) => name.includes('TextInput');

const textOf = (view: View): string =>
  view.name === 'RCTRawText'
    ? String(view.props.text)
    : view.children.map(textOf).join(isText(view) ? '' : ' ');

/** What a screen reader would say. */
const nameOf = (view: View) => {
  const { accessibilityLabel, placeholder, onClick } = view.props;
  const content = isText(view) || onClick ? textOf(view) : '';
  return String(accessibilityLabel ?? (content || (placeholder ?? '')))
    .replace(/\s+/g, ' ')
    .trim();
};

/** The role and name of a view and of everything in it, indented. What only repeats the name above is left out. */
const describe = (view: View, depth = 0, above = ''): string[] => {
  if (isHidden(view)) return [];
  const { accessibilityRole: role, text: value } = view.props;
  const name = nameOf(view);
  const isNew = Boolean(name) && !above.startsWith(name);
  const line = [role && `[${role}]`, name, value && `= ${value}`].filter(Boolean).join(' ');
  const inner = isText(view)
    ? []
    : view.children.flatMap(child => describe(child, depth + Number(isNew), isNew ? name : above));
  return isNew ? [`${'  '.repeat(depth)}${line}`, ...inner] : inner;
};

const describeDialog = ({ title, message, buttons }: Dialog) => [
  `[dialog] ${title}`,
  ...(message ? [`  ${message}`] : []),
  ...Object.keys(buttons).map(label => `  [button] ${label}`),
];

/** What can be seen and used: all texts, buttons and fields, one on each line. */
export const readScreen = () => {
  const dialog = topDialog();
  const notifications = shownNotifications().map(({ title, body }) => `[notification] ${title}: ${body}`);
  const content = dialog ? describeDialog(dialog) : topViews().flatMap(view => describe(view));
  return [...notifications, ...content].join('\n');
};

const findAll = (isWanted: (view: View) => boolean) => {
  const found: View[] = [];
  walk(topViews(), (view, parents) => {
    if (isWanted(view) && ![view, ...parents].some(isHidden)) found.push(view);
  });
  return found;
};

/** The outlines of all drawings, such as a ticket's code. */
export const readDrawings = () =>
  findAll(({ name }) => name === 'RNSVGPath').map(({ props }) => String(props.d));

const buttons = (): [name: string, press: () => void][] => {
  const dialog = topDialog();
  if (dialog) return Object.entries(dialog.buttons).map(([label, work]) => [label, () => guard(work)]);
  const place = { locationX: 20, locationY: 20, pageX: 20, pageY: 20 };
  return findAll(view => Boolean(view.props.onClick)).map(view => [
    nameOf(view),
    () => sendEvent(view, 'topClick', place),
  ]);
};

/** Presses the button whose name begins with this text; of several, the one with the shortest name. */
export const press = (text: string): boolean => {
  const [button] = buttons()
    .filter(([name]) => name.startsWith(text))
    .sort(([one], [other]) => one.length - other.length);
  if (!button) return false;
  button[1]();
  return true;
};

/** Types into the field whose name begins with this text. */
export const type = (text: string, name = ''): boolean => {
  const field = findAll(isField).find(view => nameOf(view).startsWith(name));
  if (!field) return false;
  sendEvent(field, 'topFocus');
  sendEvent(field, 'topChange', { text, eventCount: 1 });
  return true;
};

/** Android's back button. */
export const pressBack = () => {
  const dialog = topDialog();
  if (dialog) guard(() => dialog.onBack?.());
  else if (!closeModal()) emit('hardwareBackPress');
};
