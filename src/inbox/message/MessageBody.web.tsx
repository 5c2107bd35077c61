import { useEffect, useState, type SyntheticEvent } from 'react';
import { useTheme } from 'styled-components/native';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { localOrigin } from '@/config/localNetwork';
import { request } from '@/utils/http';
import { t } from '@/utils/translate';
import type { MessageBodyProps } from './messageBodyProps';

/** Whatever is pressed in the page is opened by the app, if at all: its links lead nowhere by themselves. */
const takeOverLinks = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
  const page = currentTarget.contentDocument;
  const follow = (event: Event) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a, area');
    if (!link) return;
    event.preventDefault();
    if (typeof link.href === 'string') void openInAppBrowser(link.href);
  };
  page?.addEventListener('click', follow);
  page?.addEventListener('auxclick', follow);
};

/** The page would follow the system, which may differ from the theme that the traveller chose. */
const inTheme = (html: string, theme: string) =>
  html.replace(/<head[^>]*>/i, `$&<style>:root { color-scheme: ${theme} !important }</style>`);

/** Shows a page from outside in a frame of its own, in which no script runs and no form is sent. */
export const MessageBody = ({ id, language }: MessageBodyProps) => {
  const address = `${localOrigin()}/push/messages/${encodeURIComponent(id)}?language=${language}`;
  const theme = useTheme();
  const [attempt, setAttempt] = useState(0);
  const [page, setPage] = useState<{ of: string; html?: string }>();
  const wanted = `${address}#${attempt}`;

  useEffect(() => {
    let isWanted = true;
    const show = (html?: string) => isWanted && setPage({ of: wanted, html });
    request(address, { timeout: 10_000 }).then(
      ({ text }) => show(text),
      () => show(),
    );
    return () => {
      isWanted = false;
    };
  }, [address, wanted]);

  if (page?.of !== wanted) return <LoadingIndicator />;
  if (page.html === undefined) {
    return <ErrorNotice flexible error="unknown" retry={() => setAttempt(attempt + 1)} />;
  }
  return (
    <iframe
      title={t('message')}
      // Sharing the app's origin lets the app hear presses; it gives the page nothing, as it cannot run anything.
      sandbox="allow-same-origin"
      srcDoc={inTheme(page.html, theme.name)}
      onLoad={takeOverLinks}
      style={{ flex: 1, border: 0, colorScheme: theme.name }}
    />
  );
};
