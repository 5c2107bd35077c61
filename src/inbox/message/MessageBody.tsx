import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { useTheme } from 'styled-components/native';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { openInAppBrowser } from '@/shared/openInAppBrowser';

/** Shows a page from outside without its scripts. What is pressed in it is opened by the app, if at all. */
export const MessageBody = ({ address }: { address: string }) => {
  const theme = useTheme();
  const view = useRef<WebView>(null);
  const mayLoad = ({ url, isTopFrame }: { url: string; isTopFrame: boolean }) => {
    if (url === address) return true;
    if (isTopFrame) void openInAppBrowser(url);
    return false;
  };
  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      javaScriptEnabled={false}
      domStorageEnabled={false}
      setSupportMultipleWindows={false}
      // Whatever is missing here the library would hand to the system without asking.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad}
      style={{ backgroundColor: theme.screen.background }}
      startInLoadingState
      renderLoading={() => <LoadingIndicator />}
      renderError={() => <ErrorNotice flexible error="unknown" retry={() => view.current?.reload()} />}
    />
  );
};
