/** No style at all for full opacity: in a long list each inline style costs the browser time. */
export const dimmed = (opacity: number) => (opacity === 1 ? undefined : { opacity });
