/** The login page's redirect. Android delivers it to every listener, but only the login itself may handle it. */
export const isLoginAnswer = (link: string) => link.startsWith('ravelo://login/return');
