import { createContext, type ReactNode } from 'react';

export const OnTopContext = createContext<ReactNode>(null);

interface Props {
  /** Seen and pressed even while a dialog is open. */
  content: ReactNode;
  children: ReactNode;
}

/** A phone draws its modals over everything else, so each of them shows the content, too: the highest covers the others. */
export const OnTop = ({ content, children }: Props) => (
  <OnTopContext value={content}>
    {children}
    {content}
  </OnTopContext>
);
