/** A phone shows the app once; in a browser it may be open in several pages. */
export const broadcastLogin = (_news?: string) => {};

export const onOtherPage = (_listener: (news?: string) => void) => () => {};

export const reloadPage = () => {};
