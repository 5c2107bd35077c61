import { useState, type ReactNode } from 'react';
import { Moving } from './Moving';
import type { MovingProps } from './movingProps';

interface Props<Content> {
  /** While there is some it shows; what was there last stays until it has left. */
  content?: Content;
  from: MovingProps['from'];
  children: (content: Content) => ReactNode;
}

/** Moves a message in from an edge of the screen, over everything else, and out again. */
export const Slide = <Content,>({ content, from, children }: Props<Content>) => {
  const [last, setLast] = useState(content);
  if (content !== undefined && content !== last) setLast(() => content);
  if (last === undefined) return null;
  return (
    <Moving isShown={content !== undefined} from={from} onGone={() => setLast(undefined)}>
      {children(last)}
    </Moving>
  );
};
