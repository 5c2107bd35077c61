import { getPreferredLanguages } from '../facts';
import { add, openDialog } from './dialog';
import { phone, type SimulatedPermission } from './phone';

const words = {
  en: {
    title: 'Settings',
    message:
      'A web page cannot open the settings of your browser. These stand in for the settings of a phone.',
    location: 'Location while the app is open',
    locationAlways: 'Location always',
    notifications: 'Notifications',
    bluetooth: 'Bluetooth',
    alarms: 'Alarms and reminders',
    nfc: 'NFC',
    services: 'Location services of the phone',
    done: 'Done',
  },
  nl: {
    title: 'Instellingen',
    message:
      'Een webpagina kan de instellingen van je browser niet openen. Deze nemen de plaats in van die van een telefoon.',
    location: 'Locatie terwijl de app open is',
    locationAlways: 'Locatie altijd',
    notifications: 'Meldingen',
    bluetooth: 'Bluetooth',
    alarms: 'Wekkers en herinneringen',
    nfc: 'NFC',
    services: 'Locatievoorzieningen van de telefoon',
    done: 'Klaar',
  },
  fr: {
    title: 'Paramètres',
    message:
      "Une page web ne peut pas ouvrir les paramètres de votre navigateur. Ceux-ci remplacent les paramètres d'un téléphone.",
    location: "Position quand l'app est ouverte",
    locationAlways: 'Position toujours',
    notifications: 'Notifications',
    bluetooth: 'Bluetooth',
    alarms: 'Alarmes et rappels',
    nfc: 'NFC',
    services: 'Service de localisation du téléphone',
    done: 'Terminé',
  },
};

const isSpoken = (code: string): code is keyof typeof words => code in words;

const allow = (permission: SimulatedPermission) => (isAllowed: boolean) => {
  phone.setPermission(permission, isAllowed ? 'granted' : 'denied');
  // Notifications outside the page also need the browser's permission.
  if (permission === 'notifications' && isAllowed && 'Notification' in window) {
    void Notification.requestPermission();
  }
};

/**
 * The settings of the simulated phone. Meanwhile the app is in the background, and checks its permissions when it
 * returns.
 */
export const showSettings = (isAllowed: Record<SimulatedPermission, boolean>) => {
  const text = words[getPreferredLanguages().find(isSpoken) ?? 'en'];
  const rows: [string, boolean, (isOn: boolean) => void][] = [
    [text.location, isAllowed.location, allow('location')],
    [text.locationAlways, isAllowed.locationAlways, allow('locationAlways')],
    [text.notifications, isAllowed.notifications, allow('notifications')],
    [text.bluetooth, isAllowed.bluetooth, allow('bluetooth')],
    [text.alarms, phone.state.canScheduleExactAlarms, phone.setExactAlarms],
    [text.services, phone.state.hasLocationServices, phone.setLocationServices],
  ];
  if (phone.state.nfc !== 'none') {
    rows.push([text.nfc, phone.state.nfc === 'on', isOn => phone.setNfc(isOn ? 'on' : 'off')]);
  }

  phone.change({ isInSettings: true });
  const goBack = () => phone.change({ isInSettings: false });
  const dialog = openDialog({ role: 'dialog', title: text.title, message: text.message, onEscape: goBack });
  for (const [name, isOn, change] of rows) {
    const row = add(dialog.content, 'label', '', {
      display: 'flex',
      alignItems: 'center',
      gap: '12px',
      minHeight: '44px',
    });
    const box = add(row, 'input', '', { width: '20px', height: '20px', flexShrink: '0' });
    box.type = 'checkbox';
    box.checked = isOn;
    box.addEventListener('change', () => change(box.checked));
    add(row, 'span', name);
  }
  dialog.addButton(text.done, goBack);
};
