export interface Fragment {
  text: string;
  isBold: boolean;
  isHighlighted: boolean;
}

/** First and last character of each occurrence, whatever its letter case; occurrences never overlap. */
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

/** Cuts the text wherever one of the two marks begins or ends. */
export const splitFragments = (text: string, { bold, highlight, onlyFirstFragmentInBold }: Marks) => {
  const boldRanges = getFragmentRange(text, bold).slice(0, onlyFirstFragmentInBold ? 1 : undefined);
  const highlightRanges = getFragmentRange(text, highlight);
  const fragments: Fragment[] = [];
  // By the code unit, as the ranges count.
  for (let index = 0; index < text.length; index++) {
    const isBold = covers(boldRanges, index);
    const isHighlighted = covers(highlightRanges, index);
    const last = fragments.at(-1);
    if (last?.isBold === isBold && last.isHighlighted === isHighlighted) last.text += text.charAt(index);
    else fragments.push({ text: text.charAt(index), isBold, isHighlighted });
  }
  return fragments;
};
