/** A page that sends its address to the waiting app and closes itself. */
export const returnAddress = () => `${window.location.origin}/login/return`;
