/** A page of the app's own origin that hands its address to the waiting app and closes itself. */
export const returnAddress = () => `${window.location.origin}/login/return`;
