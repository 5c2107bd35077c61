import { useRef, useState } from 'react';
import type { Text } from 'react-native';

/** Browsers don't report text lines, but the content of a truncated text is higher than its element. */
export const useIsTextTruncated = (_limit: { numberOfLine: number }) => {
  const text = useRef<Text>(null);
  const [canExpand, setCanExpand] = useState(false);
  // Read after the layout, since reading earlier would force an additional one.
  const onLayout = () => {
    const element = text.current as unknown as HTMLElement | null;
    if (element) setCanExpand(element.scrollHeight > element.clientHeight + 1);
  };
  return { canExpand, measure: { ref: text, onLayout } };
};
