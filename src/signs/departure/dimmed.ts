/** Most things are not: they carry no style of their own, which a browser would have to work out for each. */
export const dimmed = (opacity: number) => (opacity === 1 ? undefined : { opacity });
