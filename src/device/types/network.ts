export type NetworkChange = { isConnected: boolean };
