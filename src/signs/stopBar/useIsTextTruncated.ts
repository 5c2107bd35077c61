import { useState } from 'react';
import { Platform, type TextLayoutEvent } from 'react-native';

interface TextLine {
  text: string;
}

/** iOS puts all remaining text in the last line; Android reports more lines than there are. */
const isTruncated = (lines: TextLine[], numberOfLine: number) => {
  if (numberOfLine === 0) return false;
  if (Platform.OS !== 'ios') return lines.length > numberOfLine;
  return (lines.at(-1)?.text.length ?? 0) > (lines[0]?.text.length ?? 0);
};

/** Whether a text is truncated. Pass `measure` to it only while its lines are limited. */
export const useIsTextTruncated = ({ numberOfLine }: { numberOfLine: number }) => {
  const [lines, setTextLines] = useState<TextLine[]>([]);
  return {
    canExpand: isTruncated(lines, numberOfLine),
    measure: { onTextLayout: ({ nativeEvent }: TextLayoutEvent) => setTextLines(nativeEvent.lines) },
  };
};
