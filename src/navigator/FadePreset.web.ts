/** In a browser the new screen is there at once: the old one is already gone, so it would fade in from an empty page. */
export const FadePreset = { animation: 'none' } as const;
