import { onAndroid, onIPhone } from './machine';
import { nothing } from './nothing';

/** Something that the system or another app shows over the app: an alert, a web page, the payment sheet. */
export interface Dialog {
  title: string;
  message?: string;
  /** The functions of the buttons by their labels. */
  buttons: Record<string, () => void>;
  /** What Android's back button does. */
  onBack?: () => void;
}

const dialogs: Dialog[] = [];

export const topDialog = () => dialogs.at(-1);

/** Shows a dialog and returns a function that closes it. */
export const openDialog = (dialog: Dialog) => {
  dialogs.push(dialog);
  return () => void (dialogs.includes(dialog) && dialogs.splice(dialogs.indexOf(dialog), 1));
};

/** A dialog that any of its buttons closes. */
const openAlert = ({ buttons, onBack = nothing, ...alert }: Dialog) => {
  const closing = (work: () => void) => () => {
    close();
    work();
  };
  const close = openDialog({
    ...alert,
    buttons: Object.fromEntries(Object.entries(buttons).map(([label, press]) => [label, closing(press)])),
    onBack: closing(onBack),
  });
};

/** The iPhone's menu. */
export const openMenu = (
  { title = '', message, options }: { title?: string; message?: string; options: string[] },
  choose: (index: number) => void,
) =>
  openAlert({
    title,
    message,
    buttons: Object.fromEntries(options.map((option, index) => [option, () => choose(index)])),
  });

interface IPhoneAlert {
  title?: string;
  message?: string;
  /** Each with its number and label. */
  buttons?: Record<string, string>[];
}

const showOnIPhone = ({ title = '', message, buttons = [] }: IPhoneAlert, choose: (id: number) => void) => {
  const entries = buttons.flatMap(Object.entries) as [string, string][];
  openAlert({
    title,
    message,
    buttons: Object.fromEntries(entries.map(([id, label]) => [label, () => choose(Number(id))])),
  });
};

const BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
type AndroidButton = keyof typeof BUTTONS;

interface AndroidAlert extends Partial<Record<AndroidButton, string>> {
  title?: string;
  message?: string;
  cancelable?: boolean;
}

const showOnAndroid = (
  alert: AndroidAlert,
  _fail: (error: string) => void,
  choose: (action: string, button?: number) => void,
) => {
  const names = (Object.keys(BUTTONS) as AndroidButton[]).filter(name => alert[name]);
  openAlert({
    title: alert.title ?? '',
    message: alert.message,
    buttons: Object.fromEntries(
      names.map(name => [alert[name]!, () => choose('buttonClicked', BUTTONS[name])]),
    ),
    onBack: alert.cancelable ? () => choose('dismissed') : undefined,
  });
};

export const dialogModules = {
  AlertManager: onIPhone({ alertWithArgs: showOnIPhone }),
  DialogManagerAndroid: onAndroid({
    getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...BUTTONS }),
    showAlert: showOnAndroid,
  }),
};
