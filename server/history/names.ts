export const PLAIN = require.resolve('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf');
/** Also has Greek, Cyrillic, Hebrew and Vietnamese letters. */
const BROAD = require.resolve('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf');

/** A document's current font, which the library's types leave out. */
interface WithFont {
  _font: { font: { hasGlyphForCodePoint: (code: number) => boolean } };
}

const canWrite = (pdf: PDFKit.PDFDocument, font: string, text: string) => {
  const { _font: current } = pdf.font(font) as unknown as WithFont;
  return [...text].every(letter => current.font.hasGlyphForCodePoint(letter.codePointAt(0)!));
};

/**
 * The name with a font that has all its letters. Letters that neither font has are written without their marks; if that
 * doesn't help, the name is replaced.
 */
export const fitName = (pdf: PDFKit.PDFDocument, name: string, replacement: string) => {
  const text = name.normalize('NFC');
  if (canWrite(pdf, PLAIN, text)) return { text, font: PLAIN };
  const plainer = [...text].map(letter =>
    canWrite(pdf, BROAD, letter) ? letter : letter.normalize('NFKD').replace(/\p{Mark}/gu, ''),
  );
  // Words are laid out one by one, from left to right, unless this kind of space keeps them together.
  const isHebrew = /^[\p{Script=Hebrew}\P{Letter}]+$/u.test(text);
  const closest = isHebrew ? plainer.join('').replaceAll(' ', '\u00a0') : plainer.join('');
  return { text: canWrite(pdf, BROAD, closest) ? closest : replacement, font: BROAD };
};
