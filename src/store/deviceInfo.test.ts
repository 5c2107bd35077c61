/* oxlint-disable typescript/consistent-type-imports -- the module is loaded anew on each phone */
import type { DeviceSpecs } from '@/device/facts';

const start = (
  os: 'ios' | 'android',
  facts: object = {},
  specs: () => Promise<DeviceSpecs> = async () => ({}),
) => {
  jest.doMock('@/device/facts', () => ({ ...facts, getDeviceSpecs: specs }));
  jest.resetModules();
  require('react-native').Platform.OS = os;
  return require('./deviceInfo') as typeof import('./deviceInfo');
};

it.each`
  cpuCount | cpuFrequency | totalMemory   | expected
  ${8}     | ${2500}      | ${6e9}        | ${'high'}
  ${8}     | ${2400}      | ${8e9}        | ${'medium'}
  ${8}     | ${2500}      | ${5999999999} | ${'medium'}
  ${8}     | ${2500}      | ${3e9}        | ${'low'}
  ${6}     | ${3000}      | ${12e9}       | ${'low'}
  ${8}     | ${2500}      | ${undefined}  | ${'high'}
  ${8}     | ${2000}      | ${undefined}  | ${'medium'}
  ${8}     | ${undefined} | ${8e9}        | ${'low'}
`(
  'rates $cpuCount cores, $cpuFrequency MHz and $totalMemory bytes as $expected',
  async ({ expected, ...specs }) => {
    const info = start('android', {}, async () => specs);
    expect(info.deviceClass).toBe('low');
    await info.initDeviceClass();
    expect(info.deviceClass).toBe(expected);
  },
);

it('starts all the same when the phone does not tell its parts, and asks no iPhone', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const refuse = async () => {
    throw new Error('unreadable');
  };
  const android = start('android', {}, refuse);
  await android.initDeviceClass();
  expect(android.deviceClass).toBe('low');
  expect(await start('ios', {}, refuse).calculateDeviceClass()).toBe('high');
});
