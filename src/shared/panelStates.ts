/** How high a panel stands: the map behind it shows its places in what is left free. */
export type PanelState = 'CLOSED' | 'HALF' | 'OPEN';

/** By the position of the panel's sheet. */
export const panelStates: PanelState[] = ['CLOSED', 'HALF', 'OPEN'];
