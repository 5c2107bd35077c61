/** The stack of the browser fades by itself. */
export const FadePreset = { animation: 'fade' } as const;
