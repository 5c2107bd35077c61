import { openMenu } from './dialogs';
import { emit } from './events';
import { expoModule } from './expo';
import { machine, onAndroid, onIPhone } from './machine';
import { doingNothing, nothing } from './nothing';

/** Opens a link in the app, as another app does. */
export const openLink = (url: string) => emit('url', { url });

const links = {
  getInitialURL: async () => machine.link ?? null,
  canOpenURL: async () => true,
  openSettings: async () => undefined,
  openURL: async (url: string) => {
    // The system gives the app's own links back to it.
    if (url.startsWith('ravelo:')) openLink(url);
    else machine.log(`The system opens ${url}`, 'info');
  },
};

type Answer = (isOn: boolean) => void;
const isOff = (tell: Answer) => tell(false);

let brightness = 0.5;

const log = (what: string) => async (value: unknown) => {
  machine.log(`${what}: ${typeof value === 'string' ? value : JSON.stringify(value)}`, 'info');
  return true;
};

const shareOnIPhone = (content: object, _fail: (error: object) => void, tell: (isShared: boolean) => void) =>
  void log('Shared')(content).then(tell);
const shareOnAndroid = async (content: object) => {
  await log('Shared')(content);
  return { action: 'sharedAction' };
};

interface Exception {
  message: string;
  isFatal: boolean;
  /** The components around the one that has thrown the error; missing in errors that were only logged. */
  componentStack: string | null;
}
const reportException = ({ message, isFatal, componentStack }: Exception) => {
  if (isFatal || componentStack) machine.fail(message);
};

export const systemModules = {
  IntentAndroid: onAndroid(links),
  LinkingManager: onIPhone(links),
  AccessibilityInfo: onAndroid({
    isReduceMotionEnabled: isOff,
    isTouchExplorationEnabled: isOff,
    isHighTextContrastEnabled: isOff,
    ...doingNothing('announceForAccessibility', 'setAccessibilityFocus'),
  }),
  AccessibilityManager: onIPhone({
    getCurrentReduceMotionState: isOff,
    getCurrentReduceTransparencyState: isOff,
    getCurrentVoiceOverState: isOff,
    ...doingNothing('announceForAccessibility', 'setAccessibilityFocus'),
  }),
  Appearance: { getColorScheme: () => 'light', setColorScheme: nothing },
  StatusBarManager: {
    getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
    ...doingNothing('setStyle', 'setHidden', 'setColor', 'setTranslucent'),
  },
  ExceptionsManager: { reportException },
  ExpoBrightness: expoModule({
    getBrightnessAsync: async () => brightness,
    setBrightnessAsync: async (value: number) => void (brightness = value),
    restoreSystemBrightnessAsync: async () => void (brightness = 0.5),
  }),
  ExpoClipboard: expoModule({ setStringAsync: log('Copied') }),
  ActionSheetManager: onIPhone({
    showActionSheetWithOptions: openMenu,
    showShareActionSheetWithOptions: shareOnIPhone,
  }),
  ShareModule: onAndroid({ share: shareOnAndroid }),
  ExpoSharing: expoModule({ shareAsync: log('Shared') }),
  ExpoSplashScreen: expoModule(doingNothing('preventAutoHideAsync', 'hide')),
  ExpoHaptics: expoModule(doingNothing('notificationAsync', 'impactAsync', 'performHapticsAsync')),
  ExpoKeepAwake: expoModule(doingNothing('activate', 'deactivate')),
  ExpoStoreReview: expoModule({
    isAvailableAsync: async () => true,
    requestReview: log('Asked for a review'),
  }),
  ExpoIntentLauncher: onAndroid(expoModule({ startActivity: log('Opened'), openApplication: log('Opened') })),
  Vibration: doingNothing('vibrate', 'vibrateByPattern', 'cancel'),
};
