import { useState, type ReactNode } from 'react';
import { Moving } from './Moving';

interface Props<Content> {
  /** While there is some it shows; what was there last stays until it has left. */
  content?: Content;
  children: (content: Content) => ReactNode;
}

/** Moves a message down from the top of the screen, over everything else, and out again. */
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
