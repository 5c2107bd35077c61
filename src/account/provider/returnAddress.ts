/** Where the login page leads back to. */
export const returnAddress = () => 'ravelo://login/return';
