/** A4, in points. */
const PAGE = { width: 595, height: 842 };

export interface Words {
  x: number;
  /** The distance of the baseline from the top of the page. */
  y: number;
  text: string;
  size?: number;
  bold?: boolean;
  /** Right-aligned, for prices. */
  endsThere?: boolean;
}

export interface Sheet {
  words: Words[];
  /** Horizontal lines, by distance from the top. */
  lines: number[];
}

/** Characters with another code in PDF fonts than in Latin-1. */
const places: Record<string, number> = { '€': 0x80, '‘': 0x91, '’': 0x92, '–': 0x96 };

const placeOf = (letter: string) => {
  const code = places[letter] ?? letter.codePointAt(0)!;
  return code < 256 ? code : '?'.charCodeAt(0);
};

const inBrackets = (text: string) =>
  `(${[...text].map(letter => `\\${placeOf(letter).toString(8).padStart(3, '0')}`).join('')})`;

/** All digits have the same width; punctuation and spaces are half as wide. */
const widthOf = (sum: string, size: number) =>
  [...sum].reduce((width, sign) => width + (/[\d€]/.test(sign) ? 0.556 : 0.278), 0) * size;

const drawn = ({ x, y, text, size = 10, bold = false, endsThere = false }: Words) => {
  const start = endsThere ? x - widthOf(text, size) : x;
  const place = `${start.toFixed(1)} ${PAGE.height - y}`;
  return `BT /${bold ? 'Bold' : 'Plain'} ${size} Tf ${place} Td ${inBrackets(text)} Tj ET`;
};

const ruled = (y: number) => `0.8 G 50 ${PAGE.height - y} m ${PAGE.width - 50} ${PAGE.height - y} l S`;

const font = (name: string) => `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`;

/** A simple PDF that only uses standard fonts. */
export const writePdf = (title: string, sheets: Sheet[]): Buffer => {
  const FIRST = 6;
  const pages = sheets.flatMap(({ words, lines }, index) => {
    const content = [...lines.map(ruled), ...words.map(drawn)].join('\n');
    return [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${PAGE.width} ${PAGE.height}]/Contents ${FIRST + 2 * index + 1} 0 R` +
        `/Resources<</Font<</Plain 3 0 R/Bold 4 0 R>>>>>>`,
      `<</Length ${content.length}>>stream\n${content}\nendstream`,
    ];
  });
  const kids = sheets.map((_, index) => `${FIRST + 2 * index} 0 R`).join(' ');
  const objects = [
    '<</Type/Catalog/Pages 2 0 R/ViewerPreferences<</DisplayDocTitle true>>>>',
    `<</Type/Pages/Count ${sheets.length}/Kids[${kids}]>>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    `<</Title${inBrackets(title)}/Producer(Ravelo)>>`,
    ...pages,
  ];

  let text = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = text.length;
    text += `${index + 1} 0 obj${object}endobj\n`;
    return offset;
  });
  const table = offsets.map(offset => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  const size = objects.length + 1;
  text += `xref\n0 ${size}\n0000000000 65535 f \n${table}trailer<</Size ${size}/Root 1 0 R/Info 5 0 R>>\n`;
  return Buffer.from(`${text}startxref\n${text.indexOf('xref\n')}\n%%EOF\n`, 'latin1');
};
