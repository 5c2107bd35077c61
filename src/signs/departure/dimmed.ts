/** Undefined for full opacity, since inline styles are slow in long lists in a browser. */
export const dimmed = (opacity: number) => (opacity === 1 ? undefined : { opacity });
