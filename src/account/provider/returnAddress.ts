/** The redirect address of the login page. */
export const returnAddress = () => 'ravelo://login/return';
