import { expoModule } from './expo';

export type Permission = 'location' | 'locationAlways' | 'notifications' | 'bluetooth';
/** "denied" means that the traveller can be asked, "blocked" that they have refused. */
export type Status = 'granted' | 'denied' | 'blocked';

const statuses = new Map<string, Status>();

export const setPermission = (permission: Permission, status: Status) =>
  void statuses.set(permission, status);
export const statusOf = (permission: Permission) => statuses.get(permission) ?? 'denied';

/** The traveller agrees, unless a journey has set another answer. */
const request = (permission: string) => {
  if (statuses.get(permission) !== 'blocked') statuses.set(permission, 'granted');
  if (permission === 'locationAlways' && statuses.get(permission) === 'granted')
    statuses.set('location', 'granted');
  return statuses.get(permission)!;
};

/** From a name such as "android.permission.ACCESS_BACKGROUND_LOCATION". */
const permissionOf = (name: string) => {
  if (/BACKGROUND_LOCATION|LOCATION_ALWAYS/.test(name)) return 'locationAlways';
  if (name.includes('LOCATION')) return 'location';
  if (name.includes('NOTIFICATIONS')) return 'notifications';
  return name.includes('BLUETOOTH') ? 'bluetooth' : name;
};

const check = (name: string) => statuses.get(permissionOf(name)) ?? 'denied';
const forEach = (names: string[], answer: (name: string) => Status) =>
  Object.fromEntries(names.map(name => [name, answer(name)]));
const notifications = (status: Status) => ({ status, settings: { alert: true, sound: true, badge: true } });

/** As Expo's modules answer. */
export const answerOf = (status: Status) => ({
  status: { granted: 'granted', denied: 'undetermined', blocked: 'denied' }[status],
  granted: status === 'granted',
  canAskAgain: status !== 'blocked',
  expires: 'never',
});
export const requestFromExpo = async (permission: Permission) => answerOf(request(permission));

export const permissionModules = {
  RNPermissions: {
    check: async (name: string) => check(name),
    request: async (name: string) => request(permissionOf(name)),
    checkMultiple: async (names: string[]) => forEach(names, check),
    requestMultiple: async (names: string[]) => forEach(names, name => request(permissionOf(name))),
    checkNotifications: async () => notifications(statusOf('notifications')),
    requestNotifications: async () => notifications(request('notifications')),
    canScheduleExactAlarms: async () => true,
    shouldShowRequestRationale: async () => false,
    openSettings: async () => undefined,
  },
  ExpoNotificationPermissionsModule: expoModule({
    getPermissionsAsync: async () => answerOf(statusOf('notifications')),
    requestPermissionsAsync: () => requestFromExpo('notifications'),
  }),
};
