export interface AlertLook {
  background: string;
  text: string;
  accent: string;
  fontFamily: string;
  /** Of titles and of what an alert suggests: a browser would thicken the other one, badly. */
  boldFontFamily: string;
}
