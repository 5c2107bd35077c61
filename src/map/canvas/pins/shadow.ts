export const shadow = { boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.35)' } as const;
