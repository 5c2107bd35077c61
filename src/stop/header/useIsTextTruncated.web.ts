import { useLayoutEffect, useRef, useState } from 'react';
import type { Text } from 'react-native';

/** The browser does not tell the lines of a text, but a text that is cut is higher than its element. */
export const useIsTextTruncated = (_limit: { numberOfLine: number }) => {
  const text = useRef<Text>(null);
  const [canExpand, setCanExpand] = useState(false);
  const measure = () => {
    const element = text.current as unknown as HTMLElement | null;
    if (element) setCanExpand(element.scrollHeight > element.clientHeight + 1);
  };
  // After each drawing: another text may be cut without changing the size.
  useLayoutEffect(measure);
  return { canExpand, measure: { ref: text, onLayout: measure } };
};
