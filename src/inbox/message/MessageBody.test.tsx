import { WebView, type WebViewProps } from 'react-native-webview';
import { renderInTheme } from '@/shared/testing/inTheme';
import { MessageBody } from './MessageBody';

const mockOpened = jest.fn();
jest.mock('@/device/links', () => ({ openURL: async (url: string) => mockOpened(url) }));
jest.mock('@/device/browser', () => ({
  closePage: async () => undefined,
  openPage: async (url: string) => mockOpened(url),
}));
jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

test('a message runs no script, and the app decides what its buttons open', async () => {
  const address = 'https://push.example/messages/1';
  renderInTheme(<MessageBody address={address} />);
  const [props] = jest.mocked(WebView as unknown as (given: WebViewProps) => null).mock.lastCall!;
  expect(props).toMatchObject({ javaScriptEnabled: false, originWhitelist: ['*'] });

  const load = (url: string, isTopFrame = true) =>
    props.onShouldStartLoadWithRequest!({ url, isTopFrame } as never);
  expect(load(address)).toBe(true);
  const links = ['https://shop.example/', 'tel:0800', 'ravelo://inbox', 'intent://x', 'file:///etc', 'sms:1'];
  expect(links.map(link => load(link))).not.toContain(true);
  expect(load('https://frame.example/', false)).toBe(false);
  await new Promise(resolve => setTimeout(resolve));
  expect(mockOpened.mock.calls.flat().sort()).toEqual([
    'https://shop.example/',
    'ravelo://inbox',
    'tel:0800',
  ]);
});
