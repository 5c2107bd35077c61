const wish = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)');

export const prefersLessMotion = (): boolean => wish?.matches ?? false;
