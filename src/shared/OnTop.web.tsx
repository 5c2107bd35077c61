import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { createPortal } from 'react-dom';

const createHost = () => {
  const host = document.createElement('div');
  host.style.display = 'contents';
  return host;
};

/** While a dialog is open, everything outside it is inert, so the content moves into the topmost dialog. */
export const OnTop = ({ content, children }: { content: ReactNode; children: ReactNode }) => {
  const home = useRef<HTMLDivElement>(null);
  const [host] = useState(createHost);
  useLayoutEffect(() => {
    const settle = () => {
      const place = [...document.querySelectorAll('dialog[open]')].at(-1) ?? home.current;
      if (host.parentNode !== place) place?.append(host);
    };
    settle();
    // Open dialogs, also the browser versions of system alerts, are children of the body.
    const observer = new MutationObserver(settle);
    observer.observe(document.body, { childList: true });
    return () => observer.disconnect();
  }, [host]);
  return (
    <>
      {children}
      <div ref={home} style={{ display: 'contents' }} />
      {createPortal(content, host)}
    </>
  );
};
