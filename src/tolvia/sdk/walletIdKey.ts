/** The storage key for the id of the open wallet. */
export const WALLET_ID_KEY = 'tolvia.SDKWalletID';
