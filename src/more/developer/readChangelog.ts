/** The text contains HTML for small headings, which is converted to Markdown. */
export const readChangelog = (text: string) =>
  text.replaceAll('<span style="font-size: 0.6em">', '\n ##### ').replaceAll('</span>', '');
