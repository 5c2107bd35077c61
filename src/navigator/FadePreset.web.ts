/** The browser's stack has its own fade. */
export const FadePreset = { animation: 'fade' } as const;
