/** Under it stands which wallet the partner's software has open. */
export const WALLET_ID_KEY = 'tolvia.SDKWalletID';
