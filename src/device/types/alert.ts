export interface AlertLook {
  background: string;
  text: string;
  accent: string;
  fontFamily: string;
  /** For titles and the main button. A font file of its own, since browsers render synthetic bold badly. */
  boldFontFamily: string;
}
