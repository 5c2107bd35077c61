export interface Fragment {
  text: string;
  isBold: boolean;
  isHighlighted: boolean;
}

/** First and last index of each occurrence, ignoring case; occurrences don't overlap. */
export const getFragmentRange = (text: string, query?: string): [number, number][] => {
  if (!query) return [];
  const ranges: [number, number][] = [];
  const [source, wanted] = [text.toLowerCase(), query.toLowerCase()];
  for (let at = source.indexOf(wanted); at >= 0; at = source.indexOf(wanted, at + wanted.length)) {
    ranges.push([at, at + wanted.length - 1]);
  }
  return ranges;
};

const covers = (ranges: [number, number][], index: number) =>
  ranges.some(([first, last]) => first <= index && index <= last);

interface Marks {
  bold?: string;
  highlight?: string;
  onlyFirstFragmentInBold?: boolean;
}

/** Splits the text at every start and end of a bold or highlighted range. */
export const splitFragments = (text: string, { bold, highlight, onlyFirstFragmentInBold }: Marks) => {
  const boldRanges = getFragmentRange(text, bold).slice(0, onlyFirstFragmentInBold ? 1 : undefined);
  const highlightRanges = getFragmentRange(text, highlight);
  const fragments: Fragment[] = [];
  // By UTF-16 code unit, like the ranges.
  for (let index = 0; index < text.length; index++) {
    const isBold = covers(boldRanges, index);
    const isHighlighted = covers(highlightRanges, index);
    const last = fragments.at(-1);
    if (last?.isBold === isBold && last.isHighlighted === isHighlighted) last.text += text.charAt(index);
    else fragments.push({ text: text.charAt(index), isBold, isHighlighted });
  }
  return fragments;
};
