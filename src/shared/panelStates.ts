/** The height of a panel, which decides how much of the map behind it is visible. */
export type PanelState = 'CLOSED' | 'HALF' | 'OPEN';

/** By index of the sheet's snap point. */
export const panelStates: PanelState[] = ['CLOSED', 'HALF', 'OPEN'];
