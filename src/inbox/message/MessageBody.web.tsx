import { useEffect, useState } from 'react';
import { useTheme } from 'styled-components/native';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { openInAppBrowser } from '@/shared/openInAppBrowser';
import { useFirstPress, usePress } from '@/shared/usePress';
import { localOrigin } from '@/config/localNetwork';
import { request } from '@/utils/http';
import { t } from '@/utils/translate';
import type { MessageBodyProps } from './messageBodyProps';

/** Handles presses on links, so that the app opens them instead of the frame. */
const takeOverLinks = (page: Document | null, open?: (address: string) => void) => {
  const follow = (event: Event) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a, area');
    if (!link) return;
    event.preventDefault();
    if (typeof link.href === 'string') open?.(link.href);
  };
  page?.addEventListener('click', follow);
  page?.addEventListener('auxclick', follow);
};

/** By default the page would follow the system's theme instead of the app's. */
const inTheme = (html: string, theme: string) =>
  html.replace(/<head[^>]*>/i, `$&<style>:root { color-scheme: ${theme} !important }</style>`);

/** Shows the page in a sandboxed frame, without scripts and forms. */
export const MessageBody = ({ id, language }: MessageBodyProps) => {
  const address = `${localOrigin()}/push/messages/${encodeURIComponent(id)}?language=${language}`;
  const theme = useTheme();
  const [attempt, setAttempt] = useState(0);
  const [page, setPage] = useState<{ of: string; html?: string }>();
  const wanted = `${address}#${attempt}`;
  const openLink = usePress(useFirstPress((link: string) => void openInAppBrowser(link)));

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
      // With the same origin the app can listen for presses. That is safe, since the page can't run scripts.
      sandbox="allow-same-origin"
      srcDoc={inTheme(page.html, theme.name)}
      onLoad={({ currentTarget }) => takeOverLinks(currentTarget.contentDocument, openLink)}
      style={{ flex: 1, border: 0, colorScheme: theme.name }}
    />
  );
};
