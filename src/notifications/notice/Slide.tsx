import { useState, type ReactNode } from 'react';
import { Moving } from './Moving';

interface Props<Content> {
  /** Shown while it is set; the last one stays until it has slid out. */
  content?: Content;
  children: (content: Content) => ReactNode;
}

/** Slides a message in from the top of the screen, above everything else, and out again. */
export const Slide = <Content,>({ content, children }: Props<Content>) => {
  const [last, setLast] = useState(content);
  if (content !== undefined && content !== last) setLast(() => content);
  if (last === undefined) return null;
  return (
    <Moving isShown={content !== undefined} onGone={() => setLast(undefined)}>
      {children(last)}
    </Moving>
  );
};
