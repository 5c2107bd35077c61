/** The character references that occur in Dutch, French and English texts. */
const named: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  shy: '\u00ad',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  laquo: '«',
  raquo: '»',
  bull: '•',
  middot: '·',
  euro: '€',
  deg: '°',
  agrave: 'à',
  acirc: 'â',
  aelig: 'æ',
  ccedil: 'ç',
  eacute: 'é',
  egrave: 'è',
  ecirc: 'ê',
  euml: 'ë',
  icirc: 'î',
  iuml: 'ï',
  ocirc: 'ô',
  ouml: 'ö',
  oelig: 'œ',
  ugrave: 'ù',
  ucirc: 'û',
  uuml: 'ü',
};

const LAST_CHARACTER = 0x10ffff;

const decode = (reference: string, name: string): string => {
  if (!name.startsWith('#')) {
    const capital = name[0] === name[0]?.toUpperCase();
    const letter = named[name] ?? (capital ? named[name.toLowerCase()]?.toUpperCase() : undefined);
    return letter ?? reference;
  }
  const code = /^#x/i.test(name) ? parseInt(name.slice(2), 16) : Number(name.slice(1));
  return code > 0 && code <= LAST_CHARACTER ? String.fromCodePoint(code) : reference;
};

/** The consent service encodes some characters as in HTML; the result is plain text. */
export const decodeReferences = (text: string) => text.replace(/&(#x[\da-f]+|#\d+|[a-z]+);/gi, decode);
