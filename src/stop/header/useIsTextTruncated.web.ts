import { useRef, useState } from 'react';
import type { Text } from 'react-native';

/** The browser does not tell the lines of a text, but a text that is cut is higher than its element. */
export const useIsTextTruncated = (_limit: { numberOfLine: number }) => {
  const text = useRef<Text>(null);
  const [canExpand, setCanExpand] = useState(false);
  // Once the page is laid out: asked any earlier, the browser would have to do so for this alone.
  const onLayout = () => {
    const element = text.current as unknown as HTMLElement | null;
    if (element) setCanExpand(element.scrollHeight > element.clientHeight + 1);
  };
  return { canExpand, measure: { ref: text, onLayout } };
};
