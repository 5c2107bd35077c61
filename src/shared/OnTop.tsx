import { createContext, type ReactNode } from 'react';

export const OnTopContext = createContext<ReactNode>(null);

interface Props {
  /** Stays visible and usable while a dialog is open. */
  content: ReactNode;
  children: ReactNode;
}

/** On phones, modals cover everything else, so each of them renders the content again. */
export const OnTop = ({ content, children }: Props) => (
  <OnTopContext value={content}>
    {children}
    {content}
  </OnTopContext>
);
