import { nextBannerState } from './bannerState';

const offline = { isActive: true, isConnected: false, isClosed: false };
const online = { ...offline, isConnected: true };

test.each([
  ['HIDDEN', offline, 'ANIM_SHOW'],
  ['HIDDEN', online, 'HIDDEN'],
  ['HIDDEN', { ...offline, isClosed: true }, 'HIDDEN'],
  ['HIDDEN', { ...offline, isActive: false }, 'HIDDEN'],
  ['SHOWN', online, 'ANIM_HIDE'],
  ['SHOWN', offline, 'SHOWN'],
  ['SHOWN', { ...online, isActive: false }, 'SHOWN'],
  ['ANIM_SHOW', online, 'ANIM_SHOW'],
  ['ANIM_HIDE', offline, 'ANIM_HIDE'],
] as const)('%s with %j becomes %s', (state, situation, next) => {
  expect(nextBannerState(state, situation)).toBe(next);
});
