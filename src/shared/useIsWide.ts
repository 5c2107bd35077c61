/** Whether panels are beside the map instead of above it; never on phones. */
export const useIsWide = (): boolean => false;
