import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { openPage } from '@/device/browser';
import { openURL } from '@/device/links';
import { Markdown } from './Markdown';
import { openInAppBrowser } from './openInAppBrowser';
import { PartialBoldText } from './PartialBoldText';
import { renderInTheme } from './testing/inTheme';

jest.mock('@/device/browser', () => ({ openPage: jest.fn(), closePage: jest.fn() }));
jest.mock('@/device/links', () => ({ openURL: jest.fn() }));

const familyOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).fontFamily;

test('a link opens over the app, once at a double tap, in the colour that the caller gave it', async () => {
  globalThis.countsEveryPress = false;
  renderInTheme(<Markdown content="[More](https://a.org)" style={{ link: { color: 'red' }, margin: 3 }} />);
  const link = screen.getByRole('link');
  expect(StyleSheet.flatten(link.props.style)).toMatchObject({ color: 'red' });
  fireEvent.press(link, { preventDefault: jest.fn() });
  fireEvent.press(link, { preventDefault: jest.fn() });
  await Promise.resolve();
  expect(jest.mocked(openPage).mock.calls).toEqual([['https://a.org', { showInRecents: true }]]);
});

test('an address that could run something is only text', () => {
  renderInTheme(<Markdown content="[Press](javascript:alert`1`)" />);
  expect(screen.queryByRole('link')).toBeNull();
  expect(screen.getByText('Press')).toBeTruthy();
});

test.each([
  ['https://a.org', 'page'],
  ['http://localhost:4100/help', 'page'],
  ['tel:+3212345678', 'link'],
  ['mailto:a@b.org', 'link'],
  ['http://a.org', 'nothing'],
  ['http://localhost.evil.org', 'nothing'],
  ['http://localhost:80@evil.org', 'nothing'],
  ['file:///etc/passwd', 'nothing'],
  ['intent://x', 'nothing'],
  ['', 'nothing'],
])('%s opens as %s', async (address, kind) => {
  jest.clearAllMocks();
  await openInAppBrowser(address);
  const calls = { page: openPage, link: openURL } as Record<string, unknown>;
  for (const [name, open] of Object.entries(calls)) expect(open).toHaveBeenCalledTimes(name === kind ? 1 : 0);
});

test('stars make bold, whatever weight the caller asked for', () => {
  renderInTheme(<PartialBoldText light content="Stop **North" />);
  expect([familyOf('Stop '), familyOf('North')]).toEqual(['VestrelArtSans-Light', 'VestrelArtSans-Bold']);
});
