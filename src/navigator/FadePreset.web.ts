/** In a browser the new screen is there at once: it would turn pale, since the old one is already gone. */
export const FadePreset = { animation: 'none' } as const;
