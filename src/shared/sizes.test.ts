/* oxlint-disable typescript/consistent-type-imports -- the module is loaded anew on each phone */
const start = (os: 'ios' | 'android', facts: object) => {
  jest.doMock('@/device/facts', () => facts);
  jest.resetModules();
  require('react-native').Platform.OS = os;
  return require('./sizes') as typeof import('./sizes');
};

it.each`
  os           | facts                                         | notchSize | contentOffset | tabBar
  ${'ios'}     | ${{ hasNotch: true, hasDynamicIsland: true }} | ${48}     | ${60}         | ${86}
  ${'ios'}     | ${{ hasNotch: true }}                         | ${33}     | ${45}         | ${86}
  ${'ios'}     | ${{}}                                         | ${20}     | ${28}         | ${56}
  ${'android'} | ${{ hasNotch: true }}                         | ${0}      | ${20}         | ${56}
`('leaves room at the top: $os $facts', ({ os, facts, notchSize, contentOffset, tabBar }) => {
  expect(start(os, facts)).toMatchObject({ notchSize, contentOffset, TAB_BAR_HEIGHT: tabBar });
});
