/** The width of the tabs if they are on the left of the screens; never on phones. */
export const railWidth = (): number => 0;
