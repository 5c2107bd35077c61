import { useState } from 'react';
import { Platform, type TextLayoutEvent } from 'react-native';

interface TextLine {
  text: string;
}

/** An iPhone puts all that does not fit into the last line; Android tells of every line there would be. */
const isTruncated = (lines: TextLine[], numberOfLine: number) => {
  if (numberOfLine === 0) return false;
  if (Platform.OS !== 'ios') return lines.length > numberOfLine;
  return (lines.at(-1)?.text.length ?? 0) > (lines[0]?.text.length ?? 0);
};

/** Whether a text is cut. Give `measure` to it while it is limited, and only then. */
export const useIsTextTruncated = ({ numberOfLine }: { numberOfLine: number }) => {
  const [lines, setTextLines] = useState<TextLine[]>([]);
  return {
    canExpand: isTruncated(lines, numberOfLine),
    measure: { onTextLayout: ({ nativeEvent }: TextLayoutEvent) => setTextLines(nativeEvent.lines) },
  };
};
