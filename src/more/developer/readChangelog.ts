/** The notes are also read elsewhere, where small type is written as HTML: here it becomes a heading of its own. */
export const readChangelog = (text: string) =>
  text.replaceAll('<span style="font-size: 0.6em">', '\n ##### ').replaceAll('</span>', '');
