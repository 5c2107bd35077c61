import { locationStep } from './locationStep';

const asked = {
  permissionType: 'always',
  hasConsent: true,
  areServicesOn: true,
  wasAsked: true,
  isIOS: false,
};

it.each([
  ['no consent', { hasConsent: false }, 'consents_bullet', 'giveConsent'],
  ['services off', { areServicesOn: false }, 'location_disabled_bullet', 'openLocationServices'],
  ['services off, not asked', { areServicesOn: false, wasAsked: false }, 'location_disabled_bullet', 'ask'],
  ['asked, Android', {}, 'change_permission_bullet_android', 'openSettings'],
  ['asked, iOS', { isIOS: true }, 'change_permission_bullet_ios', 'openSettings'],
  ['asked, in use', { permissionType: 'when_in_use' }, 'bullet_android_in_use', 'openSettings'],
  ['not asked, Android', { wasAsked: false }, 'modal_bullet_android', 'ask'],
  ['not asked, iOS', { wasAsked: false, isIOS: true }, 'modal_bullet_ios', 'ask'],
])('says what comes next: %s', (_, situation, bullet, action) => {
  const step = locationStep({ ...asked, ...situation } as Parameters<typeof locationStep>[0]);
  expect(step.bullet.endsWith(bullet)).toBe(true);
  expect(step.action).toBe(action);
});
